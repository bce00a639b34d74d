using Lumetto.Product;
using Lumetto.Zorbly;

namespace Zorbly.Home;

/// <summary>The finch says good night and goes into its house, where the light goes out. A parent can let the child play on.</summary>
public sealed class GoodNight : Component
{
    public HomeFinch? Finch;
    public Transform? Door;
    public SpriteRenderer? Light;
    public AudioClip? Hop;

    public void PlayOn() => ParentVerification.Ins.Show(static () =>
    {
        Bedtime.MayStayUp = true;
        Road.Home();
    }, null);

    protected override void OnStarted()
    {
        MainScene.Init();
        UMengEventControl.CurrentGame = ""; // it isn't played any more
        StartRoutine(Play());
    }

    protected override void OnFrame()
    {
        if (!TimePushManager._isProtocolSleepping) Road.Home(); // it is morning
    }

    protected override void OnDestroyed() => TimePushManager._isSleepping = false;

    IEnumerator Play()
    {
        Finch!.IsOnStage = true;
        yield return Wait.Seconds(1);
        Finch.Do("wave");
        yield return Wait.Seconds(MathF.Max(FinchVoice.Say("bed_night", interrupts: true), 1.5f) + 0.5f);
        Finch.Do("idle");
        var (start, end) = (Finch.Transform.Position, Door!.Position);
        for (int hop = 1; hop <= 3; hop++)
        {
            Audio.Play(Hop, 0.4f);
            yield return Finch.JumpTo(Vector3.Lerp(start, end, hop / 3f), 0.7f);
        }
        yield return Finch.Transform.ScaleTo(0, 0.3f);
        Finch.Object.Active = false;
        yield return Wait.Seconds(1);
        Light!.Object.Active = false;
    }
}
