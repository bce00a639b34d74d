/// <summary>Slides a texture over its surface, and turns it.</summary>
public class UV_Animation : Component
{
    /// <summary>Widths and heights of the texture in a second.</summary>
    public float USpeed, VSpeed;

    /// <summary>Degrees in a second. What is 0 at the start never turns.</summary>
    public float WSpeed;
    public Vector2 centerUV = new(0.5f);

    Mesh? mesh;
    Vector2[]? uvs;
    private protected Vector2 m_offset;

    protected override void OnStarted()
    {
        var (surface, particles) = (Get<MeshRenderer>(), Get<ParticleSystem>());
        if (WSpeed == 0 || (surface?.Mesh ?? particles?.Mesh) is not { } shared) return;
        // Others may show the same mesh, and stand still.
        mesh = new()
        {
            Positions = shared.Positions, Normals = shared.Normals, Colors = shared.Colors, Uvs = [.. shared.Uvs], Triangles = shared.Triangles, Parts = shared.Parts,
        };
        if (surface?.Mesh is not null) surface.Mesh = mesh;
        else particles!.Mesh = mesh;
        uvs = mesh.Uvs;
    }

    protected override void OnFrame()
    {
        if (USpeed != 0 || VSpeed != 0)
        {
            m_offset = new(Wrap(m_offset.X + USpeed * Time.Delta), Wrap(m_offset.Y + VSpeed * Time.Delta));
            Get<Renderer>()?.Material.SetTextureOffset("_MainTex", m_offset);
        }
        if (uvs is null || WSpeed == 0) return;
        var turn = Matrix3x2.CreateRotation(float.DegreesToRadians(WSpeed * Time.Delta), centerUV);
        for (int i = 0; i < uvs.Length; i++) uvs[i] = Vector2.Transform(uvs[i], turn);
        mesh!.Uvs = uvs;
    }

    /// <summary>If only this part goes, the thing keeps its mesh as it has turned.</summary>
    protected override void OnDestroyed()
    {
        if (Get<Renderer>() == null) mesh?.Unload();
    }

    static float Wrap(float offset) => offset > 1 ? offset - 1 : offset < -1 ? offset + 1 : offset;
}
