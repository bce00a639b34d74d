namespace Engine;

/// <summary>Data that scenes share: pictures, meshes, sounds, clips, templates.</summary>
public abstract class Asset : EngineObject
{
    /// <summary>Where it was loaded from, as scene files write it; empty for one made in code.</summary>
    public string Source { get; internal set; } = "";

    /// <summary>Frees what it holds outside of managed memory. References to it then equal null.</summary>
    public void Unload()
    {
        if (IsDestroyed) return;
        IsDestroyed = true;
        OnUnload();
    }

    /// <summary>One of its own with the same authored data. Only for data that can be made without any.</summary>
    public Asset CopyData() => Copying.Copy(this);

    protected virtual void OnUnload() { }
}
