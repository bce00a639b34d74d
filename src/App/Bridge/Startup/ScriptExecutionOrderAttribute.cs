namespace Lumetto.Yiro;

/// <summary>Notes for scene tools when a component should run. The game heeds <see cref="ExecutionOrderAttribute"/>.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class ScriptExecutionOrderAttribute(short order) : Attribute
{
    public short Order => order;
}
