namespace Engine;

/// <summary>What renderers draw with: the camera that looks, and the ways to the graphics card.</summary>
sealed class View
{
    public Camera Camera = null!;
    public QuadBatch Batch = null!;
    public Matrix4x4 ToClip;

    /// <param name="isMirrored">Some scale on the way to the world turns the mesh into its mirror image.</param>
    public void DrawMesh(GpuMesh mesh, Material[] materials, in Matrix4x4 toWorld, bool isMirrored)
    {
        Batch.Flush();
        for (int i = 0; i < materials.Length; i++)
        {
            if (materials[i] is null) continue; // that part of the mesh isn't seen
            for (int pass = 0; pass < materials[i].Shader.Passes.Count; pass++)
            {
                Gpu.Use(materials[i], pass, ToClip, toWorld, null, isMirrored);
                mesh.Draw(i);
            }
        }
    }
}
