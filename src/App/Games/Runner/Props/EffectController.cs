namespace Lumetto.Zorbly;

/// <summary>Shows pieces of the land only while the car is near.</summary>
public class EffectController : Singleton<EffectController>
{
    const float every = 0.5f; // seconds

    public List<SceneObject> effectList = [];
    [NotAuthored] public float timer;
    [NotAuthored] public Transform driverTransform = null!;

    /// <summary>From here on, a thing is far.</summary>
    public float distance;

    protected override void OnStarted()
    {
        driverTransform = DriveCar.Instance.Transform;
        timer = every; // a run may go on anywhere
    }

    protected override void OnFrame()
    {
        timer += Time.Delta;
        if (timer < every) return;
        timer = 0;
        foreach (var effect in effectList)
            effect.Active = Vector3.Distance(effect.Transform.Position, driverTransform.Position) < distance;
    }
}
