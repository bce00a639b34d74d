/// <summary>A beam of light: a cone that hangs down from its object, to be seen from within too.</summary>
public class Lightbeam : Component
{
    /// <summary>For editors.</summary>
    public bool IsModifyingMesh;
    public Material? DefaultMaterial;
    public LightbeamSettings? Settings;

    Mesh? beam;

    public float RadiusTop { get => Shape.RadiusTop; set => Shape.RadiusTop = value; }
    public float RadiusBottom { get => Shape.RadiusBottom; set => Shape.RadiusBottom = value; }
    public float Length { get => Shape.Length; set => Shape.Length = value; }
    public int Subdivisions { get => Shape.Subdivisions; set => Shape.Subdivisions = value; }
    public int SubdivisionsHeight { get => Shape.SubdivisionsHeight; set => Shape.SubdivisionsHeight = value; }

    LightbeamSettings Shape => Settings ??= new();

    /// <summary>Makes it anew by its settings.</summary>
    public void GenerateBeam()
    {
        var renderer = Object.GetOrAdd<MeshRenderer>();
        if (renderer.Mesh == null) renderer.Mesh = beam = new();
        if (DefaultMaterial != null) renderer.SharedMaterial = DefaultMaterial;
        Mesh outside = GenerateMesh(false), inside = GenerateMesh(true);
        int count = outside.Positions.Length;
        renderer.Mesh.Triangles = [];
        renderer.Mesh.Positions = [.. outside.Positions, .. inside.Positions];
        renderer.Mesh.Normals = [.. outside.Normals, .. inside.Normals];
        renderer.Mesh.Uvs = [.. outside.Uvs, .. inside.Uvs];
        renderer.Mesh.Triangles = [.. outside.Triangles, .. inside.Triangles.Select(corner => corner + count)];
    }

    /// <summary>One of its two sides.</summary>
    /// <param name="reverseDirection">Seen from within.</param>
    public Mesh GenerateMesh(bool reverseDirection)
    {
        int around = Math.Max(3, Subdivisions), along = Math.Max(1, SubdivisionsHeight), row = along + 1;
        int count = (around + 1) * row; // the first and the last column meet, with their own end of the picture
        var points = new Vector3[count];
        var normals = new Vector3[count];
        var uvs = new Vector2[count];
        int[] triangles = new int[6 * around * along];
        float slope = (RadiusBottom - RadiusTop) / Length, side = reverseDirection ? -1 : 1;
        for (int i = 0, corner = 0; i <= around; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / around);
            for (int j = 0; j <= along; j++)
            {
                int at = i * row + j;
                float share = (float)j / along, radius = float.Lerp(RadiusTop, RadiusBottom, share);
                points[at] = new(cos * radius, -Length * share, sin * radius);
                normals[at] = Vector3.Normalize(new Vector3(cos, slope, sin)) * side;
                uvs[at] = new((float)i / around, 1 - share);
                if (i == around || j == along) continue;
                int next = at + row;
                ReadOnlySpan<int> cell = reverseDirection ? [at, next, at + 1, at + 1, next, next + 1] : [at, at + 1, next, next, at + 1, next + 1];
                cell.CopyTo(triangles.AsSpan(corner));
                corner += 6;
            }
        }
        return new() { Positions = points, Normals = normals, Uvs = uvs, Triangles = triangles };
    }

    protected override void OnDestroyed() => beam?.Unload();
}
