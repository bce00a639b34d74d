using Lumetto.CodingTools;

namespace Zorbly.Stories;

/// <summary>A faint button that leads out of a story while the others have faded.</summary>
public sealed class StoryWayBack : Component, IPointerDown
{
    public void OnPointerDown(PointerEvent pointer) => StoryVideoPlayerUI.Ins.DownBackButton(Object);
}
