namespace Gofishing;

/// <summary>Shows something a while after its own object has appeared.</summary>
public sealed class FishDelay : Component
{
    /// <summary>In seconds.</summary>
    public float delayTime = 1;
    public SceneObject? ActiveEffect;

    protected override void OnEnabled() => this.InvokeWaitForSeconds(() => ActiveEffect!.Active = true, delayTime);
    protected override void OnDisabled() { if (ActiveEffect != null) ActiveEffect.Active = false; }
}
