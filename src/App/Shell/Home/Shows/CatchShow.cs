/// <summary>The finch goes fishing. What it catches says hello and jumps back into the pond.</summary>
public sealed class CatchShow : HomeShow
{
    public SceneObject? Rod, Fish;
    public Vector3 Pond, Shore;
    public ParticleSystem? Drops;
    public AudioClip? Hop, Reel, Splash, Pop;

    public override IEnumerator Play(HomeFinch finch)
    {
        Sound.Play(Hop);
        yield return finch.JumpTo(Shore);
        yield return finch.Transform.FaceTo(Pond + new Vector3(1, 0, -3), 0.25f);

        // Its line falls from the tip of the rod to the left, into the pond.
        var rod = Rod!.Copy(Shore + new Vector3(-0.62f, 0.75f, -0.2f), Quaternion.FromEuler(0, 180, 0), Transform.Parent);
        Sound.Play(Pop);
        yield return rod.Transform.ScaleFrom(0, 0.35f).Ease(Ease.OutBack);
        finch.Do("talk");
        yield return Wait.Seconds(0.9f);
        Sound.Play(Reel);
        yield return rod.Transform.ShakeRotation(7, 0.9f);

        var hook = rod.Transform.ToWorld(new(1.5f, 0.05f, 0));
        var fish = Fish!.Copy(hook with { Y = Pond.Y - 0.6f }, Quaternion.FromEuler(-80, 100, 0), Transform.Parent);
        fish.Transform.LocalScale = new(0.62f);
        fish.Get<Animator>()!.Play("happy");
        Wet(hook);
        rod.Transform.LocalRotateTo(new Vector3(0, 180, 14), 0.5f).Ease(Ease.OutBack);
        yield return fish.Transform.MoveTo(hook + new Vector3(0.1f, 0.35f, 0), 0.5f).Ease(Ease.OutBack);
        finch.Do("happy");
        yield return Wait.Seconds(1.2f);

        fish.Transform.RotateTo(new Vector3(70, -90, 0), 0.7f);
        yield return fish.Transform.JumpTo(Pond - new Vector3(0.5f, 0.6f, 0), 1.6f, 0.8f).Ease(Ease.Linear);
        Wet(fish.Transform.Position);
        fish.Destroy();
        yield return rod.Transform.ScaleTo(0, 0.2f);
        rod.Destroy();
        Sound.Play(Hop);
        yield return finch.GoHome();
    }

    void Wet(Vector3 place)
    {
        Sound.Play(Splash);
        if (Drops == null) return;
        Drops.Transform.Position = place with { Y = Pond.Y };
        Drops.Emit(16);
    }
}
