namespace Lumetto.Zorbly;

/// <summary>Where another land begins: its light and air come slowly.</summary>
public sealed class LookZone : Component
{
    public Look Look = new();
    public float Seconds = 4;

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Object.Tag == "Player") SceneLook.Current?.BlendTo(Look, Seconds);
    }
}
