/*
 * Runs one scripted scene as a coroutine, while OnLateFrame pins the rod to the wing and, as long
 * as hangs is set, the fish to the hook. Play looks up the wing before it switches the rod on,
 * because the late frame does nothing until both are there. Rod and Fish must be assigned, whereas
 * Drops may be missing and then only the splash sound is left.
 */
namespace Zorbly.Home;

/// <summary>The finch goes fishing. What it catches says hello and jumps back into the pond.</summary>
public sealed class CatchShow : HomeShow
{
    static readonly Vector3 hookOfRod = new(1.5f, 0.05f, 0), tipOfWing = new(0.27f, -0.34f, 0.14f);

    public Transform? Rod;
    public Animator? Fish;
    public Vector3 Pond, Shore;
    public ParticleSystem? Drops;
    public AudioClip? Hop, Reel, Splash, Pop;

    Transform? wing;
    bool hangs;

    public override IEnumerator Play(HomeFinch finch)
    {
        Audio.Play(Hop);
        yield return finch.JumpTo(Shore);
        yield return finch.Transform.FaceTo(Pond + new Vector3(1, 0, -3), 0.25f);

        // Its line falls from the tip of the rod to the left, into the pond.
        var rod = Rod!;
        wing = finch.Transform.Find("Root/Body/ArmR");
        rod.LocalEuler = new(0, 180, -14);
        rod.LocalScale = Vector3.One;
        rod.Object.Active = true;
        Audio.Play(Pop);
        yield return rod.ScaleFrom(0, 0.35f).Ease(Ease.OutBack);
        yield return Wait.Seconds(0.9f);
        Audio.Play(Reel);
        yield return rod.ShakeRotation(7, 0.9f);

        // Taken before the rod swings up, so the splash is where the hook was in the water.
        var hook = rod.ToWorld(hookOfRod);
        var fish = Fish!.Transform;
        fish.Euler = new(-80, 100, 0);
        hangs = true;
        fish.Object.Active = true;
        Fish.Play("talk");
        Wet(hook);
        // Not waited for here: the swing runs during the half second of waiting below.
        rod.LocalRotateTo(new Vector3(0, 180, 20), 0.5f).Ease(Ease.OutBack);
        yield return Wait.Seconds(0.5f);
        finch.Do("happy");
        yield return Wait.Seconds(1.2f);

        // Must come before the jump, or OnLateFrame would put the fish back on the hook in each
        // frame.
        hangs = false;
        fish.RotateTo(new Vector3(70, -90, 0), 0.7f);
        yield return fish.JumpTo(Pond - new Vector3(0.5f, 0.6f, 0), 1.6f, 0.8f).Ease(Ease.Linear);
        Wet(fish.Position);
        fish.Object.Active = false;
        yield return rod.ScaleTo(0, 0.2f);
        rod.Object.Active = false;
        Audio.Play(Hop);
        yield return finch.GoHome();
    }

    /// <summary>After the motions: the rod stays in the wing, and the fish on the hook.</summary>
    protected override void OnLateFrame()
    {
        // The wing stays known after the first show, so it is the rod's active flag that ends the
        // pinning.
        if (wing is null || !Rod!.Object.Active) return;
        Rod.Position = wing.ToWorld(tipOfWing);
        // Needs the rod's new position from the line above, or the fish would trail a frame
        // behind.
        if (hangs) Fish!.Transform.Position = Rod.ToWorld(hookOfRod) - new Vector3(0, 0.35f, 0);
    }

    void Wet(Vector3 place)
    {
        Audio.Play(Splash);
        if (Drops == null) return;
        Drops.Transform.Position = place with { Y = Pond.Y };
        Drops.Emit(16);
    }
}
