using Lumetto.LittleGame.FishEatFish;

namespace Zorbly.FishEatFish;

/// <summary>A crowned fish that turns a somersault throws its crown up and catches it again with its head.</summary>
public sealed class CrownToss : Component
{
    /// <summary>Canvas units.</summary>
    public float Height = 80;

    const float from = 0.12f;   // share of the dance after which it leaves the head
    const float to = 0.72f;     // and after which it is back

    static readonly NameId happy = new("happy"), won = new("won");

    protected override void OnFrame()
    {
        if (UIController.Instance?.gameoverUI.Dancer is not { } fish || fish == null) return;
        var dance = fish.GetInChildren<Animator>(includeInactive: true)!.CurrentState();
        float flight = dance.Is(happy) || dance.Is(won) ? Math.Clamp((dance.NormalizedTime % 1 - from) / (to - from), 0, 1) : 0;
        for (int i = 0; i < Transform.ChildCount; i++) Transform[i].LocalPosition = new(0, Height * MathF.Sin(flight * MathF.PI), 0);
    }
}
