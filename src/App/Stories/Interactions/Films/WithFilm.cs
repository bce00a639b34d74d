using Lumetto.CodingTools;

namespace Zorbly.Stories;

/// <summary>Shows what lies below it exactly as long as a certain film is seen.</summary>
public sealed class WithFilm : Component
{
    /// <summary>The film's file.</summary>
    public string Film = "";

    protected override void OnLateFrame()
    {
        bool isSeen = VideoPlayerManager.Ins.SeenFilm == Film;
        foreach (var thing in Transform.Children) thing.Object.Active = isSeen;
    }
}
