namespace Lumetto.Yiro.Quapi;

/// <summary>Names the facade's group that a class serves.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public class QuapiModuleAttribute(string moduleName, string comment) : Attribute
{
    public string ModuleName => moduleName;
    public string Comment => comment;
}
