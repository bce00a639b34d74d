namespace Zorbly.Home;

/// <summary>Makes its element smaller on screens that are too narrow for it.</summary>
public sealed class FitWidth : Component
{
    /// <summary>What it needs at full size, in screen units.</summary>
    public float Width = 1400;

    protected override void OnStarted()
    {
        Screen.Changed += Fit;
        Fit();
    }

    protected override void OnDestroyed() => Screen.Changed -= Fit;

    void Fit() => Transform.LocalScale = new(MathF.Min(1, Screen.Width / Width));
}
