using Lumetto.Zorbly;

namespace Zorbly.Runner;

/// <summary>
/// The party at the finish. Each touch in the sky bursts there. The sky is never dark for long, and each burst lights up
/// the land.
/// </summary>
public sealed class Festival : Component
{
    /// <summary>Units from the eye to what a touch sets off.</summary>
    const float away = 60;

    /// <summary>Of each firework, so that quick fingers find one that has faded.</summary>
    const int copies = 2;

    public Transform[] Places = [];
    public SceneObject[] Fires = [];

    /// <summary>Seconds until it begins.</summary>
    public float After = 2.5f;

    /// <summary>The shortest pause between two bursts, in seconds.</summary>
    public float From = 0.7f;

    /// <summary>The longest one.</summary>
    public float To = 1.5f;

    /// <summary>Points at the sky until the child has touched it.</summary>
    public SceneObject? Hand;

    readonly List<Transform> bursts = [];
    int next;
    bool wasTouched;

    /// <summary>For a moment it's nearly day.</summary>
    internal static void Flash()
    {
        if (SceneLook.Current is not { } sky) return;
        Tweens.Change(1.35f, 1, 0.6f, light => sky.Look.Tint = new(light, light, light)).OwnedBy(sky);
    }

    protected override void OnEnabled()
    {
        for (int i = 0; i < copies; i++)
            foreach (var fire in Fires) bursts.Add(fire.Copy(Transform).Transform);
        Tweens.DelayedCall(After, () => Hand?.Active = !wasTouched, this);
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
        var (origin, way) = Camera.Main!.ScreenRay(place);
        Burst(origin + away * way, Places[0].Scale);
        wasTouched = true;
        Hand?.Active = false;
    }

    IEnumerator Celebrate()
    {
        yield return Wait.Seconds(After);
        while (true)
        {
            var place = Places[Chance.Range(0, Places.Length)];
            Burst(place.Position, place.Scale);
            yield return Wait.Seconds(Chance.Range(From, To));
        }
    }

    void Burst(Vector3 place, Vector3 size)
    {
        var burst = bursts[next++ % bursts.Count];
        burst.Position = place;
        burst.LocalScale = size;
        CommonUtility.PlayTransformAllParticle(burst);
        RunnerSound.Play(RoadSounds.Firework, once: true, pitch: Chance.Range(0.9f, 1.15f));
        Flash();
    }
}
