using Lumetto.CodingTools;

namespace Meadow;

/// <summary>A frog hops into the pond, and the child is home again.</summary>
[SceneEntrance("InitScene")]
public sealed class MeadowScene : SScene<MeadowParts>
{
    public override void Assemble() => StartRoutine(Play());

    IEnumerator Play()
    {
        yield return Wait.Seconds(1);
        yield return Parts.Frog!.HopTo(Parts.Pond!.Position);
        GameEvent.GameBack("Meadow");
    }
}
