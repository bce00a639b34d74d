namespace Lumetto.Yiro;

/// <summary>Says which event of the host a static method is for.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true, Inherited = false)]
public sealed class HandleNativeMessageAttribute(string messageName) : Attribute
{
    public string MessageName => messageName;
}
