namespace Lumetto.Yiro.Quapi;

/// <summary>Describes a service's method for tools that list what scripts can call.</summary>
[AttributeUsage(AttributeTargets.Method, Inherited = false)]
public class QuapiAttribute(Type moduleType, QuapiPlatform platform, string comment) : Attribute
{
    public readonly struct Null
    {
        public static readonly Null Value;
    }

    public Type ModuleType => moduleType;
    public QuapiPlatform Platform => platform;
    public string Comment => comment;
    public object? DefaultValue { get; set; }
    public bool EditorOnly { get; set; }
}
