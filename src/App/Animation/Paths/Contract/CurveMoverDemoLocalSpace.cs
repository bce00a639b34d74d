namespace Lumetto.Yiro.Lib;

/// <summary>The same twice at once, to compare arcs that stay in the world with arcs that move with the parent.</summary>
public class CurveMoverDemoLocalSpace : Component
{
    public Transform sourceGlobal = null!, sourceLocal = null!, target = null!;
    public SceneObject pf0 = null!, pf1 = null!;
    public float frequency = 0.2f;

    float timer;

    protected override void OnFrame()
    {
        if (Input.WentDown(Key.Space)) timer = frequency;
        if (!Input.IsDown(Key.Space)) return;
        timer += Time.Delta;
        if (timer < frequency) return;
        timer = 0;
        var direction = Chance.Value < 0.5f ? Vector3.UnitY : -Vector3.UnitY;
        float multiplier = Chance.Range(0, 0.7f);
        CurveMoverDemo1.Launch(pf0, sourceGlobal, target, direction, multiplier, localSpace: false);
        CurveMoverDemo1.Launch(pf1, sourceLocal, target, direction, multiplier, localSpace: true);
    }
}
