namespace Zorbly.Runner;

/// <summary>Covers the picture behind a question. Small hands miss the button: the second touch beside it presses it for them.</summary>
public sealed class PatientShade : Component, IPointerDown
{
    const int patience = 2;

    /// <summary>What they most likely want.</summary>
    public Button Main = null!;
    int misses;

    public void OnPointerDown(PointerEvent pointer)
    {
        RunnerSound.Play(RoadSounds.BallPops, pitch: 1 + 0.2f * misses);
        if (++misses >= patience && Main.Object.Active) Main.OnPointerClick(pointer);
    }

    protected override void OnEnabled() => misses = 0;
}
