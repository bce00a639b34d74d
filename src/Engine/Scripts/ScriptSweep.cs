using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Runtime.Loader;

namespace Engine;

/// <summary>Ends what the scripts of one library have left in the program: components, tweens, routines, listeners, and services in the place of the program's own.</summary>
public sealed class ScriptSweep(ScriptLibrary library)
{
    /// <summary>How many references lead from a tween or an entry of a hub to the script's own object, at most.</summary>
    const int farthest = 6;

    static readonly ConcurrentDictionary<Type, FieldInfo[]> fieldsOf = new(); // of the program's own types

    static HashSet<Assembly> program = [];
    static FieldInfo[] staticFields = [];
    static int loaded, looked; // how many libraries the two are of

    readonly List<string> found = [];

    /// <summary>What was ended, for the log.</summary>
    public IReadOnlyList<string> Found => found;

    /// <summary>Whether it is the script's, or leads to something of the script's. What hangs on scene objects doesn't count.</summary>
    public bool Holds(object? thing) => Holds(thing, farthest);

    public void Note(string what) => found.Add(what);

    internal void Run()
    {
        foreach (var component in SceneObject.All<Component>())
        {
            if (component.IsDestroyed || !IsOurs(component.GetType())) continue;
            Note($"{component.GetType().Name} on {component.Name}");
            component.DestroyNow();
        }
        foreach (var tween in Tweens.Running.ToArray())
        {
            if (!Holds(tween)) continue;
            Note("a tween");
            tween.Drop();
        }
        foreach (var routine in Routines.Running.ToArray())
        {
            if (routine.IsOver || !Holds(routine)) continue;
            Note($"the routine {routine.Name}");
            routine.Stop();
        }
        new ScriptTraces(this).Remove();
    }

    bool Holds(object? thing, int steps)
    {
        if (thing is null or string) return false;
        if (thing is Type named) return IsOurs(named);
        var type = thing.GetType();
        if (IsOurs(type)) return true;
        if (steps == 0 || thing is EngineObject or MemberInfo or Assembly or AssemblyLoadContext) return false;
        if (thing is Delegate listener)
            return IsOurs(listener.Method.DeclaringType!) || listener.HasSingleTarget && Holds(listener.Target, steps - 1)
                || !listener.HasSingleTarget && listener.GetInvocationList().Any(each => Holds(each, steps));
        if (thing is Array array)
            return MayLead(type.GetElementType()!) && array.Cast<object?>().Any(item => Holds(item, steps - 1));
        return FieldsOf(type).Any(field => Holds(field.GetValue(thing), steps - 1));
    }

    internal bool IsOurs(Type type) =>
        type.HasElementType ? IsOurs(type.GetElementType()!) : library.Owns(type) || type.IsConstructedGenericType && type.GenericTypeArguments.Any(IsOurs);

    /// <summary>Fields of objects of that type through which others can be reached.</summary>
    internal static FieldInfo[] FieldsOf(Type type) => type.IsCollectible ? Fields(type) : fieldsOf.GetOrAdd(type, Fields);

    static FieldInfo[] Fields(Type type)
    {
        var fields = new List<FieldInfo>();
        for (var level = type; level is not null; level = level.BaseType)
            fields.AddRange(level.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
                .Where(static field => MayLead(field.FieldType)));
        return [.. fields];
    }

    internal static bool MayLead(Type type) => !type.IsPrimitive && !type.IsEnum && !type.IsPointer && !type.IsFunctionPointer && type != typeof(string)
        && (!type.IsValueType || FieldsOf(type).Length > 0);

    /// <summary>Those that the program writes itself, not the compiler. The same array until the program uses another library.</summary>
    internal static FieldInfo[] StaticFields()
    {
        if (Program().Count == looked) return staticFields;
        looked = Program().Count;
        return staticFields = [.. ProgramTypes().Where(static type => !type.IsDefined(typeof(CompilerGeneratedAttribute)))
            .SelectMany(static type => type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
            .Where(static field => !field.IsLiteral)];
    }

    /// <summary>Whether its fields can be looked at without running a static constructor, which may do more than to fill them.</summary>
    internal static bool IsQuiet(Type type) => type.Attributes.HasFlag(TypeAttributes.BeforeFieldInit);

    /// <summary>The types of the engine and of all that is built on it. A generic class counts once for each that derives from it: so often it has its static fields.</summary>
    internal static IEnumerable<Type> ProgramTypes()
    {
        var program = Program();
        return program.SelectMany(static assembly => assembly.GetTypes()).Where(static type => !type.ContainsGenericParameters).SelectMany(WithGenericBases).Distinct();

        IEnumerable<Type> WithGenericBases(Type type)
        {
            yield return type;
            for (var level = type.BaseType; level is not null; level = level.BaseType)
                if (level.IsGenericType && program.Contains(level.Assembly)) yield return level;
        }
    }

    /// <summary>The engine and all libraries that are built on it and in use by now.</summary>
    internal static HashSet<Assembly> Program()
    {
        var engine = typeof(ScriptSweep).Assembly;
        Assembly[] all = [.. AssemblyLoadContext.GetLoadContext(engine)!.Assemblies];
        if (all.Length == loaded) return program;
        loaded = all.Length;
        return program = [.. all.Where(assembly => assembly == engine || assembly.GetReferencedAssemblies().Any(used => used.Name == engine.GetName().Name))];
    }
}
