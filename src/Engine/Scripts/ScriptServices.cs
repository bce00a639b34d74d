using System.Reflection;

namespace Engine;

/// <summary>Static fields for services that a script may replace, such as the log or the one that knows the language.</summary>
static class ScriptServices
{
    static FieldInfo[] all = [], fields = [];

    /// <summary>What the program itself has put there.</summary>
    static readonly Dictionary<FieldInfo, object?> own = [];

    /// <summary>To be called before a library comes.</summary>
    public static void Remember()
    {
        if (!ReferenceEquals(all, ScriptSweep.StaticFields()))
        {
            all = ScriptSweep.StaticFields();
            var program = ScriptSweep.Program();
            fields = Array.FindAll(all, field => !field.IsInitOnly && ScriptSweep.IsQuiet(field.DeclaringType!)
                && (field.FieldType == typeof(Type) || IsService(field.FieldType) && program.Contains(field.FieldType.Assembly)));
        }
        ScriptTraces.Prepare();
        foreach (var field in fields)
            if (field.GetValue(null) is var service && !IsScript(service)) own[field] = service;
    }

    /// <summary>What a script has replaced there.</summary>
    public static object? OwnOf(FieldInfo field) => own.GetValueOrDefault(field);

    static bool IsService(Type type) => type is { IsSealed: false, IsArray: false } && !type.IsAssignableTo(typeof(EngineObject));
    static bool IsScript(object? service) => service is not null && ScriptLibrary.IsScript(TypeOf(service).Assembly);
    static Type TypeOf(object service) => service as Type ?? service.GetType();
}
