namespace Zorbly.Stories;

/// <summary>Lies exactly over the picture of a film, as 1920 by 1080 units: what is placed in it stays where the film shows it.</summary>
public sealed class FilmFrame : Component
{
    const float filmWidth = 1920;

    protected override void OnEnabled()
    {
        Screen.Changed += Fit;
        Fit();
    }

    protected override void OnDisabled() => Screen.Changed -= Fit;

    /// <summary>Narrow screens show the film's whole width, wide ones its whole height.</summary>
    void Fit() => Transform.LocalScale = new(1 / Screen.Shape > 0.6f ? Screen.Width / filmWidth : 1);
}
