/// <summary>Tells tasks what happens to the object to which they are tied.</summary>
public class CorotineTaskLife : Component
{
    public Action? DestoryAc, EnableAc, DisableAc;

    protected override void OnEnabled() => EnableAc?.Invoke();
    protected override void OnDisabled() => DisableAc?.Invoke();
    protected override void OnDestroyed() => DestoryAc?.Invoke();
}
