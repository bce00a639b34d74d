using Gofishing;
using Lumetto.Zorbly;

namespace Zorbly.Fishing;

/// <summary>
/// A clock that children understand: as time runs out, the sun sinks. It also sinks with each fish, so that quick hands
/// see the evening, too, and at the end it sets in full view.
/// </summary>
public sealed class EveningLight : Singleton<EveningLight>
{
    const float byCatch = 0.75f;   // how far it sinks for the order alone
    const float slow = 0.04f;      // share of the whole way a second at work
    const float fast = 0.1f;       // the same at the end

    public Look Day = new(), Dusk = new();
    public Renderer? Water;
    public Color WaterAtDusk, FarAtDusk;

    /// <summary>The sun itself, and how deep it sinks.</summary>
    public Transform? Sun;
    public float Depth;

    Color near, far;
    float shown = -1, high;
    bool sets;
    SceneLook look = null!;

    /// <summary>The day is over.</summary>
    internal void SetSun() => sets = true;

    protected override void OnStarted()
    {
        look = Get<SceneLook>()!;
        (near, far) = (Water!.Material.Color, Water.Material.GetColor("_Far"));
        high = Sun!.Position.Y;
    }

    protected override void OnFrame()
    {
        var clock = FishingUI.Instance;
        float share = MathF.Max(1 - (float)clock.currentTime / clock.AllTime, byCatch * FishGameControl.Arrestfish / Math.Max(1, clock.Totalnumtarget));
        if (sets) share = 1;
        // A second on the clock is a small step; it is taken slowly.
        float most = (sets ? fast : slow) * Time.Delta, before = shown;
        shown = shown < 0 ? share : shown + Math.Clamp(share - shown, -most, most);
        if (shown == before) return;
        if (sets) clock.calculatingMachine!.FillAmount = clock.timePosition!.Value = MathF.Min(clock.timePosition.Value, 1 - shown);
        float late = MathF.Pow(shown, 1.2f);
        look.Look = Engine.Look.Mix(Day, Dusk, late);
        Water!.Material.Color = Color.Mix(near, WaterAtDusk, late);
        Water.Material.SetColor("_Far", Color.Mix(far, FarAtDusk, late));
        Sun!.Position = Sun.Position with { Y = high - Depth * shown };
    }
}
