namespace Lumetto.Yiro.Downloading;

/// <summary>A piece of a file, for tools that show how it fills.</summary>
public class DebugBaseInfo
{
    public long startPos, length;
}
