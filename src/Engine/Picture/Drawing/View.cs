namespace Engine;

/// <summary>What renderers draw with: the camera that looks, and the ways to the graphics card.</summary>
sealed class View
{
    public Camera Camera = null!;
    public QuadBatch Batch = null!;
    public Matrix4x4 ToClip;

    public void DrawMesh(GpuMesh mesh, Material[] materials, in Matrix4x4 toWorld)
    {
        Batch.Flush();
        foreach (var material in materials)
            for (int pass = 0; pass < material.Shader.Passes.Count; pass++)
            {
                Gpu.Use(material, pass, ToClip, toWorld);
                mesh.Draw();
            }
    }
}
