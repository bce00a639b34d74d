namespace Lumetto.CodingTools;

/// <summary>A value in a list.</summary>
public sealed class KqObjectDataTwo : KqSlot
{
    public KqObjectDataTwo() { }
    public KqObjectDataTwo(KqAutoSetBehaviourDataEnum kind) => kqAutoSetBehaviourDataEnum = kind;
}
