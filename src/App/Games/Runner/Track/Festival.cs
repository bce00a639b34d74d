namespace Lumetto.Zorbly;

/// <summary>Keeps the sky over the festival busy, and lights up the land with each burst.</summary>
public sealed class Festival : Component
{
    public Transform[] Places = [];
    public SceneObject[] Fires = [];

    /// <summary>Seconds until it begins, and between two bursts.</summary>
    public float After = 2.5f, From = 0.7f, To = 1.5f;

    readonly List<Transform> bursts = [];
    int next;

    protected override void OnEnabled()
    {
        TestUpAndDown.Instance.Transform.Find("BackHome")?.Object.Active = true; // the way home is open during the show as well
        foreach (var fire in Fires) bursts.Add(fire.Copy(Transform).Transform);
        StartRoutine(Celebrate());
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
            RunnerSound.Play("BZWK01004", once: true);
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
