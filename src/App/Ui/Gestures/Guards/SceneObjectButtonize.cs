namespace Lumetto.Yiro;

/// <summary>Makes any object a button that moves and sounds when it is clicked, however fast that happens.</summary>
public class SceneObjectButtonize : Component
{
    /// <summary>The component that moves it when it is clicked.</summary>
    public readonly string simpleAnimationType = typeof(SimpleAnimation).FullName!;

    /// <param name="intervalTime">Seconds between two clicks.</param>
    /// <param name="animData">How it moves.</param>
    /// <param name="audioKey">Its sound.</param>
    public void OnInitial(float intervalTime, SimpleAnimationData? animData, string audioKey)
    {
        var guard = Add<AntiSpamClicker3D>();
        guard._interval = intervalTime;
        var motion = Add<SimpleAnimation>();
        motion.Take(animData);
        guard.clickEvent.Listen(() =>
        {
            motion.Play();
            SceneObjectButtonizeSoundPlayer.PlayButtonSound(audioKey);
        });
    }
}
