/// <summary>Tells tasks what happens to the object to which they are tied.</summary>
public class CorotineTaskLife : Component
{
    public Action? DestoryAc, EnableAc, DisableAc;

    protected override void OnEnabled() => EnableAc.Tell();
    protected override void OnDisabled() => DisableAc.Tell();
    protected override void OnDestroyed() => DestoryAc.Tell();
}
