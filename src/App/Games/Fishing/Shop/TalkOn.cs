using Gofishing;

namespace Zorbly.Fishing;

/// <summary>A child that has heard enough taps, and the voice in the shop comes to the point.</summary>
public sealed class TalkOn : Component
{
    /// <summary>Each voice is heard for so many seconds at least.</summary>
    const float patience = 0.7f;

    protected override void OnFrame()
    {
        if (Input.WentDown() && FishGameControl.currentGamestate is FishGameState.顾客进入 or FishGameState.售卖) AudioManager.HurryVoice(patience);
    }
}
