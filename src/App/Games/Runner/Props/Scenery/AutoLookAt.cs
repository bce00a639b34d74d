namespace Lumetto.Zorbly;

/// <summary>Looks at somebody, wherever he goes.</summary>
public class AutoLookAt : Component
{
    public Transform fenx = null!;

    protected override void OnFrame() => Transform.LookAt(fenx.Position);
}
