namespace Lumetto.Zorbly;

/// <summary>Begins a new streak each time it is switched on.</summary>
public class TrailEffectControl : Component
{
    TrailRenderer? _line;

    protected override void OnCreated() => _line = Get<TrailRenderer>();
    protected override void OnEnabled() => _line?.Clear();
}
