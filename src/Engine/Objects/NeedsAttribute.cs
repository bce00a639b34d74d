namespace Engine;

/// <summary>Adding a component of this type also adds the other one, unless the object has it. That holds where scenes are made, too.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class NeedsAttribute(Type component) : Attribute
{
    public Type Component => component;
}
