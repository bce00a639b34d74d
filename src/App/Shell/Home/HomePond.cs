namespace Zorbly.Home;

/// <summary>The pond: a fish leaps out where a finger touches the water.</summary>
public sealed class HomePond : Component, IPointerDown
{
    public HomeStage? Stage;
    public LeapShow? Fish;

    public void OnPointerDown(PointerEvent pointer)
    {
        if (!Stage!.IsPlaying) Fish!.LeapOnce(0.8f);
    }
}
