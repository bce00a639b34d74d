namespace Zorbly.Home;

/// <summary>Fish leap out of the pond, one after the other, each a little higher.</summary>
public sealed class LeapShow : HomeShow
{
    public Animator[] Fish = [];
    public Vector3 Pond;
    public ParticleSystem? Drops;
    public AudioClip? Out, In;

    /// <summary>One fish leaps by itself, or the water splashes if all do. The first ones may be wanted for a show any moment.</summary>
    public void LeapOnce(float loudness = 0.3f)
    {
        List<Animator> resting = [.. Fish.Skip(2).Where(static fish => !fish.Object.Active)];
        if (resting.Count > 0) StartRoutine(Leap(resting[Chance.Range(0, resting.Count)], 1, 1.6f, loudness));
        else Splash(Pond, In, loudness);
    }

    public override IEnumerator Play(HomeFinch finch)
    {
        finch.Transform.FaceTo(Pond with { Y = finch.Transform.Position.Y }, 0.3f);
        finch.Do("wave");
        for (int i = 0; i < Fish.Length; i++)
        {
            StartRoutine(Leap(Fish[i], i % 2 == 0 ? 1 : -1, 2 + i * 0.35f));
            yield return Wait.Seconds(0.7f);
        }
        yield return Wait.Seconds(0.8f);
        yield return finch.GoHome();
    }

    IEnumerator Leap(Animator fish, int way, float height, float loudness = 0.8f)
    {
        Vector3 from = Pond - new Vector3(way * 0.7f, 0.5f, 0), to = Pond + new Vector3(way * 0.7f, -0.5f, 0);
        fish.Transform.Position = from;
        fish.Transform.Euler = new(-75, way * 90, 0);
        fish.Object.Active = true;
        fish.Play("talk");
        Splash(from, Out, loudness);
        fish.Transform.RotateTo(new Vector3(75, way * 90, 0), 1);
        yield return fish.Transform.JumpTo(to, height, 1).Ease(Ease.Linear);
        Splash(to, In, loudness);
        fish.Object.Active = false;
    }

    void Splash(Vector3 place, AudioClip? sound, float loudness)
    {
        Audio.Play(sound, loudness);
        if (Drops == null) return;
        Drops.Transform.Position = place with { Y = Pond.Y };
        Drops.Emit(14);
    }
}
