namespace Gofishing;

/// <summary>The clock that everybody understands: as time runs out, the sun sets.</summary>
public sealed class EveningLight : Component
{
    public Look Day = new(), Dusk = new();
    public Renderer? Water;
    public Color WaterAtDusk, FarAtDusk;
    Color near, far;
    float shown = -1;
    SceneLook look = null!;

    protected override void OnStarted()
    {
        look = Get<SceneLook>()!;
        (near, far) = (Water!.Material.Color, Water.Material.GetColor("_Far"));
    }

    protected override void OnFrame()
    {
        var clock = FishingUI.Instance;
        float share = 1 - (float)clock.currentTime / clock.AllTime;
        // A second on the clock is a small step; it is taken slowly.
        shown = shown < 0 ? share : shown + Math.Clamp(share - shown, -0.02f * Time.Delta, 0.02f * Time.Delta);
        float late = shown * shown;
        look.Look = Look.Mix(Day, Dusk, late);
        Water!.Material.Color = Color.Mix(near, WaterAtDusk, late);
        Water.Material.SetColor("_Far", Color.Mix(far, FarAtDusk, late));
    }
}
