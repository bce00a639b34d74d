namespace Zorbly.Runner;

/// <summary>Jumps onto the screen for a second, each time the countdown begins.</summary>
public sealed class CountdownDigit : Component
{
    /// <summary>Seconds after the begin.</summary>
    public float At;

    protected override void OnEnabled()
    {
        Tweens.Of(Transform).Kill();
        Transform.LocalScale = default;
        Transform.ScaleTo(1, 0.3f).Ease(Ease.OutBack).After(At).Then().ScaleTo(0, 0.2f).Ease(Ease.InBack).After(0.5f).InRealTime();
    }
}
