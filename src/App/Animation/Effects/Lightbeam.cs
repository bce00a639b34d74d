/// <summary>A beam of light: a cone that hangs down from its object, to be seen from within too.</summary>
public class Lightbeam : Component
{
    /// <summary>For editors.</summary>
    public bool IsModifyingMesh;
    public Material? DefaultMaterial;
    /// <summary>
    /// Setting a size through the properties below writes into this object, so beams that share it
    /// get the new value too. The mesh keeps its old shape until GenerateBeam runs.
    /// </summary>
    public LightbeamSettings? Settings;

    /// <summary>
    /// Set only when the renderer had no mesh and one was made here. A mesh that the renderer
    /// already had is refilled in place and not unloaded at the end.
    /// </summary>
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
        if (Get<MeshRenderer>() is not { } renderer)
        {
            renderer = Add<MeshRenderer>();
            if (DefaultMaterial != null) renderer.SharedMaterial = DefaultMaterial;
        }
        if (renderer.Mesh == null) renderer.Mesh = beam = new();
        Mesh outside = GenerateMesh(false), inside = GenerateMesh(true);
        int count = outside.Positions.Length;
        // Emptied first, since the old corners could point past the end of a shorter list of
        // positions while the lists are being replaced.
        renderer.Mesh.Triangles = [];
        renderer.Mesh.Positions = [.. outside.Positions, .. inside.Positions];
        renderer.Mesh.Normals = [.. outside.Normals, .. inside.Normals];
        renderer.Mesh.Tangents = [.. outside.Tangents, .. inside.Tangents];
        renderer.Mesh.Uvs = [.. outside.Uvs, .. inside.Uvs];
        // The inside's points lie behind the outside's, so its corners move up by that number:
        // with 25 pieces around and 6 along, corner 0 becomes 182.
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
        // How far the normals tilt upwards: radii 1 and 5 over a length of 10 give 0.4. A beam
        // that narrows downwards gets a negative slope, and a straight one 0.
        float slope = (RadiusBottom - RadiusTop) / Length, side = reverseDirection ? -1 : 1;
        for (int i = 0, corner = 0; i <= around; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / around);
            for (int j = 0; j <= along; j++)
            {
                // Points run down one column after the other, so at + 1 is one step lower and at +
                // row is the same height in the next column.
                int at = i * row + j;
                float share = (float)j / along, radius = float.Lerp(RadiusTop, RadiusBottom, share);
                points[at] = new(cos * radius, -Length * share, sin * radius);
                normals[at] = Vector3.Normalize(new Vector3(cos, slope, sin)) * side;
                uvs[at] = new((float)i / around, 1 - share);
                // The last column and the lowest row only close the cells before them; no cell
                // starts there.
                if (i == around || j == along) continue;
                int next = at + row;
                // Both orders cut the cell along the same diagonal but go round it in opposite
                // directions, which makes the inner side face the axis.
                ReadOnlySpan<int> cell = reverseDirection ? [at, at + 1, next, next, at + 1, next + 1] : [at, next, at + 1, at + 1, next, next + 1];
                cell.CopyTo(triangles.AsSpan(corner));
                corner += 6;
            }
        }
        var mesh = new Mesh { Positions = points, Normals = normals, Uvs = uvs, Triangles = triangles };
        // Comes after the mesh is filled, because it reads the positions, normals, texture
        // coordinates and triangles.
        CalculateMeshTangents(mesh);
        return mesh;
    }

    /// <summary>Finds a mesh's tangents from its normals and texture coordinates.</summary>
    public static void CalculateMeshTangents(Mesh mesh)
    {
        int count = mesh.Positions.Length;
        var alongU = new Vector3[count];
        var alongV = new Vector3[count];
        for (int i = 0; i < mesh.Triangles.Length; i += 3)
        {
            var corners = mesh.Triangles.AsSpan(i, 3);
            int a = corners[0], b = corners[1], c = corners[2];
            Vector3 toB = mesh.Positions[b] - mesh.Positions[a], toC = mesh.Positions[c] - mesh.Positions[a];
            Vector2 uvToB = mesh.Uvs[b] - mesh.Uvs[a], uvToC = mesh.Uvs[c] - mesh.Uvs[a];
            // Twice the triangle's area in the texture, negative where the texture is mirrored.
            float area = uvToB.X * uvToC.Y - uvToC.X * uvToB.Y;
            if (area == 0) continue; // the texture has no direction there
            foreach (int corner in corners)
            {
                // Solves for how far one moves in space per unit of U, summed over the triangles
                // that meet at the corner. With 25 pieces, toB spans 1/25 of U in a cell's first
                // outside triangle, which adds toB * 25.
                alongU[corner] += (toB * uvToC.Y - toC * uvToB.Y) / area;
                alongV[corner] += (toC * uvToB.X - toB * uvToC.X) / area;
            }
        }
        var tangents = new Vector4[count];
        for (int i = 0; i < count; i++)
        {
            var normal = mesh.Normals[i];
            // Takes away the part along the normal, so that the tangent lies flat on the surface.
            var tangent = alongU[i] - normal * Vector3.Dot(normal, alongU[i]);
            if (tangent.LengthSquared() < 1e-12f) continue; // the tip of a cone, where a texture has no width
            tangent = Vector3.Normalize(tangent);
            // W tells on which side V runs, as the cross product alone can't show a mirrored
            // texture.
            tangents[i] = new(tangent, Vector3.Dot(Vector3.Cross(normal, tangent), alongV[i]) < 0 ? -1 : 1);
        }
        mesh.Tangents = tangents;
    }

    protected override void OnDestroyed() => beam?.Unload();
}
