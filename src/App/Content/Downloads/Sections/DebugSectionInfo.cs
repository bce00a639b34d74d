namespace Lumetto.Yiro.Downloading;

public class DebugSectionInfo : DebugBaseInfo
{
    /// <summary>Where its file was last read or written.</summary>
    public long curPos;

    /// <summary>Its data reaches into the next section.</summary>
    public bool overflowed;
}
