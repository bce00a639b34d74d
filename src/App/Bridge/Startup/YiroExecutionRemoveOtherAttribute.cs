namespace Lumetto.Yiro;

/// <summary>Puts its class in the place of another one, named in full.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false, AllowMultiple = true)]
public sealed class YiroExecutionRemoveOtherAttribute(string typeFullName) : Attribute
{
    public string TypeFullName => typeFullName;
}
