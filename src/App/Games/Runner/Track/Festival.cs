using Lumetto.Zorbly;

namespace Zorbly.Runner;

/// <summary>
/// The party at the finish. Each touch in the sky sends up some of what the child has collected, and goes on sending when
/// all is gone. The sky is never dark for long, and each burst lights up the land.
/// </summary>
public sealed class Festival : Component
{
    /// <summary>Collected rockets that one launch takes along.</summary>
    internal const int Share = 13;

    public Transform[] Places = [];
    public SceneObject[] Fires = [];

    /// <summary>Seconds until it begins, and between two bursts.</summary>
    public float After = 2.5f, From = 0.7f, To = 1.5f;

    /// <summary>Points at the sky until the child has touched it.</summary>
    public SceneObject? Hand;

    readonly List<Transform> bursts = [];

    /// <summary>Where touches send their rockets, used in turn.</summary>
    readonly Transform[] aims = new Transform[8];
    int next, nextAim;

    float lastLaunch = float.NegativeInfinity;

    /// <summary>Rockets that the child has sent up.</summary>
    public int Launched { get; private set; }

    /// <summary>The next touch can't be far.</summary>
    internal bool IsChildBusy => Time.Now - lastLaunch < 1.5f;

    protected override void OnEnabled()
    {
        TestUpAndDown.Instance.Transform.Find("BackHome")?.Object.Active = true; // the way home is open during the show as well
        foreach (var fire in Fires) bursts.Add(fire.Copy(Transform).Transform);
        for (int i = 0; i < aims.Length; i++) aims[i] = new SceneObject("Aim", TestUpAndDown.Instance.Transform).Transform;
        if (Hand is not null) Tweens.DelayedCall(After, () => Hand.Active = Launched == 0, this);
        StartRoutine(Celebrate());
    }

    protected override void OnFrame()
    {
        if (DataManager.Instance._finalChoosePenal is { Active: true }) Hand?.Active = false;
        foreach (var touch in Input.Touches)
            if (touch.Phase == TouchPhase.Began) Answer(touch.Position);
    }

    /// <summary>Buttons, friends and the car answer for themselves.</summary>
    void Answer(Vector2 place)
    {
        if (DriveCar.IsOnButton(place) || Pointers.Cast(place).Object is { } met && (met.Get<Onlooker>() != null || met.Get<Horn>() != null)) return;
        var aim = (RectTransform)aims[nextAim++ % aims.Length];
        aim.AnchoredPosition = DriveCar.Instance.OnCanvas(place);
        var counter = ScoreManager.Instance;
        if (!counter.Launch(aim)) return;
        RunnerSound.Play(RoadSounds.SpeedUp, pitch: Chance.Range(1.3f, 1.6f));
        counter.Score = Math.Max(0, counter.Score - Share);
        Launched++;
        lastLaunch = Time.Now;
        Hand?.Active = false;
    }

    IEnumerator Celebrate()
    {
        yield return Wait.Seconds(After);
        while (true)
        {
            var (burst, place) = (bursts[next++ % bursts.Count], Places[Chance.Range(0, Places.Length)]);
            burst.Position = place.Position;
            burst.LocalScale = place.Scale;
            CommonUtility.PlayTransformAllParticle(burst);
            RunnerSound.Play(RoadSounds.Firework, once: true);
            Flash();
            yield return Wait.Seconds(Chance.Range(From, To));
        }
    }

    /// <summary>For a moment it's nearly day.</summary>
    internal static void Flash()
    {
        if (SceneLook.Current is not { } sky) return;
        Tweens.Change(1.35f, 1, 0.6f, light => sky.Look.Tint = new(light, light, light)).OwnedBy(sky);
    }
}
