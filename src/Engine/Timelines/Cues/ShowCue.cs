namespace Engine;

/// <summary>Switches an object on while its clip lasts. Outside such clips it is off.</summary>
public sealed class ShowCue : TimelineCue
{
    protected internal override void Prepare(EngineObject bound) => Switch(bound, false);
    protected internal override void Begin(TimelineNode node, EngineObject bound) => Switch(bound, true);
    protected internal override void End(EngineObject bound) => Switch(bound, false);

    static void Switch(EngineObject bound, bool active)
    {
        if (bound is SceneObject thing) thing.Active = active;
    }
}
