/*
 * Reflects over a component type and keeps the result, so that later lookups needn't repeat the
 * work. Instances come from Of, which caches one for each type. The constructor reads the
 * attributes and works out the overridden callbacks at once, while Method searches for a name when
 * it is first asked for and remembers what it found.
 */
using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>What the engine knows of one component type: which callbacks it overrides, its order, its methods by name.</summary>
sealed class ComponentKind
{
    /// <summary>
    /// DeclaredOnly makes each level yield just its own methods, so the walks up the base types see
    /// private ones too and know their order.
    /// </summary>
    const BindingFlags anyInstance = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
    static readonly ConditionalWeakTable<Type, ComponentKind> kinds = []; // weakly, so that libraries of scripts can be unloaded

    static readonly (Callback Callback, string[] Methods)[] overridable =
    [
        (Callback.Started, ["OnStarted"]),
        (Callback.PhysicsStep, ["OnPhysicsStep"]),
        (Callback.Frame, ["OnFrame"]),
        (Callback.LateFrame, ["OnLateFrame"]),
        (Callback.Gui, ["OnGui"]),
        (Callback.Paused, ["OnPaused"]),
        (Callback.Focused, ["OnFocused"]),
        (Callback.Quit, ["OnQuit"]),
        (Callback.SceneLoaded, ["OnSceneLoaded"]),
        (Callback.Touching, ["OnTriggerEnter", "OnTriggerStay", "OnTriggerExit", "OnCollisionEnter", "OnCollisionStay", "OnCollisionExit"]),
        (Callback.Seen, ["OnBecameVisible", "OnBecameInvisible"]),
        (Callback.Image, ["OnImage"]),
        (Callback.ParticleHit, ["OnParticleHit"]),
    ];

    readonly ConcurrentDictionary<string, MethodInfo[]> methods = new();
    readonly Type type;

    public readonly Callback Overrides;
    public readonly int Order;

    /// <summary>A component that has to stand beside it.</summary>
    public readonly Type? Needs;

    ComponentKind(Type type)
    {
        this.type = type;
        Order = type.GetCustomAttribute<ExecutionOrderAttribute>()?.Order ?? 0;
        Needs = type.GetCustomAttribute<NeedsAttribute>()?.Component;
        var overridden = new HashSet<string>();
        // Stops before Component, whose own virtual methods would otherwise count as overrides. An
        // override in a class between counts for the types derived from it.
        for (var level = type; level != typeof(Component) && level is not null; level = level.BaseType)
            foreach (var method in level.GetMethods(anyInstance))
                if (method.IsVirtual && method.Name.StartsWith("On", StringComparison.Ordinal)) overridden.Add(method.Name);
        // One name is enough for its flag: a type that overrides only OnTriggerExit gets Touching.
        foreach (var (callback, names) in overridable)
            if (names.Any(overridden.Contains)) Overrides |= callback;
    }

    public static ComponentKind Of(Type type) => kinds.GetValue(type, static type => new(type));

    /// <summary>The method of that name, public or not, the most derived first, that takes this many arguments.</summary>
    public MethodInfo? Method(string name, int arguments)
    {
        // An empty result is kept as well, so an unknown name is searched for once. Overloads
        // share the entry, since the key is the name alone.
        var found = methods.GetOrAdd(name, static (name, kind) => kind.FindMethods(name), this);
        foreach (var method in found)
            if (method.GetParameters().Length == arguments) return method;
        return null;
    }

    MethodInfo[] FindMethods(string name)
    {
        var found = new List<MethodInfo>();
        // Goes on through Component, unlike the constructor's walk. An overridden method is listed
        // again at its base level, but the derived one comes first and wins.
        for (var level = type; level is not null && level != typeof(object); level = level.BaseType)
            found.AddRange(level.GetMethods(anyInstance).Where(method => method.Name == name && !method.IsGenericMethod));
        return [.. found];
    }
}
