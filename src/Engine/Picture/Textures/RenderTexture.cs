namespace Engine;

/// <summary>A picture that cameras and materials draw into. What is drawn for a moment only comes from the pool: <see cref="Borrow"/>.</summary>
public sealed class RenderTexture(int width, int height) : Texture
{
    static readonly List<RenderTexture> pool = [];
    GpuTarget? target;

    public override int Width => width;
    public override int Height => height;

    /// <summary>One from the pool, with whatever was left in it. Give it back with <see cref="Return"/>.</summary>
    public static RenderTexture Borrow(int width, int height)
    {
        int found = pool.FindIndex(texture => texture.Width == width && texture.Height == height);
        if (found < 0) return new(width, height);
        var texture = pool[found];
        pool.RemoveAt(found);
        return texture;
    }

    public void Return()
    {
        if (IsDestroyed || pool.Contains(this)) return;
        pool.Add(this);
        // Sizes change with the window: what nobody borrowed for long makes room.
        if (pool.Count <= 16) return;
        pool[0].Unload();
        pool.RemoveAt(0);
    }

    internal uint Framebuffer => (target ??= new(width, height)).Framebuffer;

    internal override uint Uploaded()
    {
        if (IsDestroyed) return 0;
        target ??= new(width, height);
        if (IsLookStale) target.Picture.Look(Wrap, Filter);
        IsLookStale = false;
        return target.Picture.Id;
    }

    protected override void OnUnload() => target?.Dispose();
}
