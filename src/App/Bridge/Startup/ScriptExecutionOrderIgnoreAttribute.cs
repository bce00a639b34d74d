namespace Lumetto.Yiro;

/// <summary>Tells scene tools to leave a component's order alone.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class ScriptExecutionOrderIgnoreAttribute : Attribute;
