namespace Engine;

/// <summary>Components of a type with a smaller order are created, started and run before the others. The default is 0.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class ExecutionOrderAttribute(int order) : Attribute
{
    public int Order => order;
}
