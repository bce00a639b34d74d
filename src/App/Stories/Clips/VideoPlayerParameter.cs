namespace Lumetto.CodingTools;

/// <summary>A film to be played.</summary>
public class VideoPlayerParameter
{
    public string Url = "";
    public bool IsLoop;
}
