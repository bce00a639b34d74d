namespace Lumetto.Zorbly;

/// <summary>Shows or hides waves when anything passes.</summary>
public class OpenBolang : Component
{
    public SceneObject? bolang;
    public bool isShow;

    protected override void OnTriggerEnter(Collider other) => bolang?.Active = isShow;
}
