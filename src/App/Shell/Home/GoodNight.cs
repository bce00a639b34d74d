using Lumetto.Product;
using Lumetto.Zorbly;

namespace Zorbly.Home;

/// <summary>
/// The friends say good night, and the finch goes into its house, where the light goes out. Then a shooting star passes now
/// and then. A parent can let the child play on.
/// </summary>
public sealed class GoodNight : Component
{
    /// <summary>Of the finch before its own door.</summary>
    const float smallest = 0.5f;

    /// <summary>How far the view comes towards the door with the finch, as a share of the way.</summary>
    const float nearer = 0.3f;

    /// <summary>Seconds from one shooting star to the next.</summary>
    const float calm = 12;

    public HomeFinch? Finch;
    public Neighbour[] Friends = [];

    /// <summary>The door's hinge.</summary>
    public Transform? Door;

    /// <summary>The place in front of the door.</summary>
    public Transform? Step;
    public SpriteRenderer? DoorLight, WindowLight, ShootingStar;
    public AudioClip? Hop, Latch, Chime;

    Vector3 garden;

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
        foreach (var friend in Friends) friend.Peep();
        Finch.Do("wave");
        yield return Wait.Seconds(MathF.Max(FinchVoice.Say("bed_night", interrupts: true), 1.5f) + 1);
        Finch.Do("idle");
        yield return GoIn(Finch.Transform);
        yield return Wait.Seconds(1.5f);
        Audio.Play(Latch, 0.4f);
        yield return WindowLight!.FadeTo(0, 1);
        Watch(0);
        while (true)
        {
            yield return Wait.Seconds(calm / 4);
            yield return FlyBy(ShootingStar!.Transform);
            yield return Wait.Seconds(calm);
        }
    }

    IEnumerator GoIn(Transform finch)
    {
        const int hops = 3;
        Open(100);
        Watch(nearer);
        DoorLight!.FadeTo(0.8f, 0.5f);
        var (start, end) = (finch.Position, Step!.Position);
        for (int hop = 1; hop <= hops; hop++)
        {
            float way = hop / (float)hops;
            Audio.Play(Hop, 0.4f);
            finch.ScaleTo(1 + (smallest - 1) * way, 0.55f);
            yield return Finch!.JumpTo(Vector3.Lerp(start, end, way), 0.7f);
        }
        Finch!.Do("wave");
        yield return Wait.Seconds(1.7f);
        Finch.Do("walk");
        yield return finch.FaceTo(Door!.Position with { Y = finch.Position.Y }, 0.3f);
        yield return finch.MoveTo(finch.Position + (Door.Position - finch.Position) with { Y = 0 } * 2.5f, 0.9f).Ease(Ease.Linear);
        Finch.Object.Active = false;
        DoorLight!.FadeTo(0, 0.5f);
        yield return Open(0);
    }

    /// <summary>From where the whole garden is seen towards the door, or back.</summary>
    void Watch(float share)
    {
        var view = Camera.Main!.Transform;
        if (share > 0) garden = view.Position;
        view.MoveTo(Vector3.Lerp(garden, Step!.Position with { Y = garden.Y }, share), 4).Ease(Ease.InOutSine);
    }

    Tween Open(float degrees)
    {
        Audio.Play(Latch, 0.6f);
        return Door!.LocalRotateTo(new Vector3(0, degrees, 0), 0.6f).Ease(Ease.InOutSine);
    }

    /// <summary>From one side of the sky to the other.</summary>
    IEnumerator FlyBy(Transform star)
    {
        var start = star.LocalPosition;
        Audio.Play(Chime, 0.3f);
        star.Object.Active = true;
        star.SpinBy(new(0, 0, -360), 1.6f);
        yield return star.LocalMoveTo(start + new Vector3(34, -4, 0), 1.6f).Ease(Ease.InSine);
        star.Object.Active = false;
        star.LocalPosition = start;
    }
}
