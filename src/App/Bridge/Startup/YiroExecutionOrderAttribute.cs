namespace Lumetto.Yiro;

/// <summary>When a step of the start-up runs: lower ones first, those without it last.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class YiroExecutionOrderAttribute(int order) : Attribute
{
    public int Order => order;
}
