using System.Globalization;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// Takes what one script library has hung on the program out of everything that stays. It goes from the static fields and the
/// components of all scenes through the objects, lists and maps in them. A field that may be empty is emptied; an entry that
/// can't do without the script goes as a whole.
/// </summary>
sealed class ScriptTraces(ScriptSweep sweep)
{
    static FieldInfo[] lookedAt = [], statics = [];
    static readonly Dictionary<Type, FieldInfo[]> fieldsOf = []; // of the program's own types

    readonly HashSet<Assembly> program = ScriptSweep.Program();
    readonly NullabilityInfoContext nullability = new();

    /// <summary>Whether each object that was looked at can stay.</summary>
    readonly Dictionary<object, bool> seen = new(ReferenceEqualityComparer.Instance);

    /// <summary>Finds the static fields where scripts can leave something. Takes time only after the program has come to use another library.</summary>
    public static void Prepare()
    {
        if (ReferenceEquals(lookedAt, ScriptSweep.StaticFields())) return;
        lookedAt = ScriptSweep.StaticFields();
        statics = Array.FindAll(lookedAt, static field => MayHold(field.FieldType) && (IsListener(field.FieldType) ? !field.IsInitOnly
            : ScriptSweep.IsQuiet(field.DeclaringType!) && !(field.IsInitOnly && IsFinal(field.FieldType))));
    }

    public void Remove()
    {
        Prepare();
        foreach (var field in statics) Try(null, field);
        foreach (var component in SceneObject.All<Component>())
            foreach (var field in FieldsOf(component.GetType())) Try(component, field);
    }

    /// <summary>Keys of scripts run their code when they are removed, and other threads may be at work on a list.</summary>
    void Try(object? holder, FieldInfo field)
    {
        try { Clean(holder, field); }
        catch (Exception error) { Log.Exception(error); }
    }

    /// <returns>False if the field leads to the script and can't do without.</returns>
    bool Clean(object? holder, FieldInfo field)
    {
        object? value = field.GetValue(holder), rest = Rest(value, field);
        if (ReferenceEquals(rest, value)) return true;
        if (holder is null) rest ??= ScriptServices.OwnOf(field);
        if (rest is null && !MayBeEmpty(field) || holder is null && field.IsInitOnly) return false;
        field.SetValue(holder, rest);
        Note(value!, field);
        return true;
    }

    /// <summary>What the program keeps of a value: all of it, the listeners that aren't the script's, or nothing.</summary>
    /// <param name="value">Of the field itself or from a list in it.</param>
    /// <param name="field">Where it hangs.</param>
    object? Rest(object? value, FieldInfo field)
    {
        switch (value)
        {
            case null or string:
            case EngineObject { IsDestroyed: false } when !sweep.IsOurs(value.GetType()): // living ones are looked at by themselves
                return value;
            case Delegate listeners:
                var rest = listeners;
                foreach (var listener in Delegate.EnumerateInvocationList(listeners))
                    if (Calls(listener, field)) rest = Delegate.Remove(rest, listener);
                return rest;
            case Delegate[] all: // replaced, for an event may be going through the old ones
                Delegate[] others = Array.FindAll(all, listener => ReferenceEquals(Rest(listener, field), listener));
                if (others.Length == all.Length) return all;
                var typed = Array.CreateInstance(all.GetType().GetElementType()!, others.Length); // as the field wants it, such as Action[]
                others.CopyTo(typed, 0);
                return typed;
            case Enum choice when sweep.IsOurs(choice.GetType()): // stores keep them for the child
                return Convert.ChangeType(choice, Enum.GetUnderlyingType(choice.GetType()), CultureInfo.InvariantCulture);
            case EngineObject when field.DeclaringType!.Assembly == typeof(ScriptTraces).Assembly: // the engine itself lets go of what is destroyed
                return value;
            default:
                return sweep.IsOurs(TypeOf(value)) || value is EngineObject dead && StoodWithScripts(dead) || !Stays(value, field) ? null : value;
        }
    }

    /// <summary>
    /// Whether it calls the script, be it through the program's own closures. Where else its object leads doesn't count:
    /// the program needs its listeners.
    /// </summary>
    bool Calls(Delegate listener, FieldInfo field) =>
        listener.Method.DeclaringType is { } type && sweep.IsOurs(type) || !ReferenceEquals(Rest(listener.Target, field), listener.Target);

    /// <summary>Destroyed objects still know their components, parents and children.</summary>
    bool StoodWithScripts(EngineObject dead)
    {
        var top = (dead as SceneObject)?.Transform ?? (dead as Component)?.Transform;
        while (top?.Parent is { } parent) top = parent;
        return top is not null && top.Object.WithAllBelow().Exists(thing => thing.Components.Any(component => sweep.IsOurs(component.GetType())));
    }

    /// <summary>Cleans what is in it, and says whether it can go on without the script.</summary>
    bool Stays(object thing, FieldInfo field)
    {
        var type = thing.GetType();
        bool isOwn = program.Contains(type.Assembly);
        if (!isOwn && !type.IsValueType && thing is not (IDictionary or IList)) return true;
        if (seen.TryGetValue(thing, out bool stays)) return stays;
        if (!RuntimeHelpers.TryEnsureSufficientExecutionStack()) return true;
        seen[thing] = stays = true; // first, for what leads back to it
        if (type.IsValueType || type.Name.StartsWith('<')) // tuples and closures stay as they are or go
            stays = FieldsOf(type).All(each => each.GetValue(thing) is var value && ReferenceEquals(Rest(value, field), value));
        else if (isOwn)
            foreach (var each in FieldsOf(type)) stays &= Clean(thing, each);
        else if (thing is IDictionary map) CleanItems(map, field);
        else CleanItems((IList)thing, field);
        return seen[thing] = stays;
    }

    void CleanItems(IDictionary map, FieldInfo field)
    {
        if (map.IsReadOnly || !MayHold(map.GetType())) return;
        lock (map)
            foreach (object key in map.Keys.Cast<object>().ToArray())
            {
                object? value = map[key], rest = Rest(value, field);
                bool hasKey = ReferenceEquals(Rest(key, field), key);
                if (hasKey && ReferenceEquals(rest, value)) continue;
                if (hasKey && rest is not null) map[key] = rest;
                else map.Remove(key);
                Note(value ?? key, field);
            }
    }

    void CleanItems(IList list, FieldInfo field)
    {
        if (list.IsReadOnly || list is Array { Rank: > 1 } || !MayHold(list.GetType())) return;
        lock (list)
            for (int i = list.Count - 1; i >= 0; i--)
            {
                object? item = list[i], rest = Rest(item, field);
                if (ReferenceEquals(rest, item) || rest is null && list.IsFixedSize) continue;
                if (rest is null) list.RemoveAt(i);
                else list[i] = rest;
                Note(item!, field);
            }
    }

    void Note(object thing, FieldInfo field) =>
        sweep.Note($"{(thing is Delegate or Delegate[] ? "a listener" : TypeOf(thing).Name)} in {field.DeclaringType!.Name}.{field.Name}");

    bool MayBeEmpty(FieldInfo field) => field.FieldType.IsAssignableTo(typeof(EngineObject)) // a destroyed one counts as null
        || nullability.Create(field).ReadState == NullabilityState.Nullable;

    /// <summary>
    /// Whether something of a script's can hang there. To read more would cost time, and make what nobody has used yet: a type's
    /// static fields are filled when the first of them is read.
    /// </summary>
    static bool MayHold(Type type)
    {
        if (!ScriptSweep.MayLead(type)) return false;
        if (type.IsArray) return MayHold(type.GetElementType()!);
        if (type.IsValueType) return FieldsOf(type).Length > 0;
        if (type.IsAssignableTo(typeof(EngineObject))) return type.IsAssignableTo(typeof(Component)) || type.IsAssignableFrom(typeof(SceneObject));
        if (type.IsGenericType && type.Namespace == typeof(List<>).Namespace) return type.GenericTypeArguments.Any(MayHold);
        return type.IsInterface || type == typeof(object) || type == typeof(Type) || IsListener(type) || type.IsAssignableTo(typeof(IEnumerable))
            || ScriptSweep.Program().Contains(type.Assembly);
    }

    static FieldInfo[] FieldsOf(Type type)
    {
        if (fieldsOf.TryGetValue(type, out var known)) return known;
        var fields = Array.FindAll(ScriptSweep.FieldsOf(type), static field => MayHold(field.FieldType));
        return type.IsCollectible ? fields : fieldsOf[type] = fields;
    }

    /// <summary>A list or map to which nobody can add.</summary>
    static bool IsFinal(Type type) => type.IsGenericType && type.GetGenericTypeDefinition() is var kind
        && (kind == typeof(IReadOnlyList<>) || kind == typeof(IReadOnlyDictionary<,>));

    static bool IsListener(Type type) => type.IsAssignableTo(typeof(Delegate));

    static Type TypeOf(object thing) => thing as Type ?? thing.GetType();
}
