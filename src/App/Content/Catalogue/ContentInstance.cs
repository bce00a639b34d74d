namespace Lumetto.CodingTools;

/// <summary>On a copy of a template from a catalogue: the copy and its handle end together.</summary>
sealed class ContentInstance : Component
{
    ContentHandle? handle;

    /// <summary>Null if it can't be found by the copy.</summary>
    public ContentHandle? Handle { get; private set; }

    public void Follow(ContentHandle handle, bool isTracked)
    {
        this.handle = handle;
        if (isTracked) Handle = handle;
        handle.Released += _ => { if (!IsDestroyed) Object.Destroy(); };
    }

    protected override void OnDestroyed() => handle?.Release();
}
