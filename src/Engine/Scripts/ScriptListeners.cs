using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Takes what one script library has hung on the program out of everything that stays: static fields, and the events of kept components.</summary>
sealed class ScriptListeners(ScriptSweep sweep)
{
    /// <summary>How many closures may lie between a listener and the script, at most.</summary>
    const int deepest = 6;

    /// <summary>A component or a static field may keep its listeners in an object, and that in one more.</summary>
    const int holderDepth = 2;

    static FieldInfo[] statics = [];

    readonly HashSet<Assembly> program = ScriptSweep.Program();

    /// <param name="all">The program's static fields.</param>
    public static void Choose(FieldInfo[] all) => statics = Array.FindAll(all, static field =>
        IsListener(field.FieldType) ? !field.IsInitOnly : MayHold(field.FieldType) && ScriptSweep.IsQuiet(field.DeclaringType!));

    public void Remove()
    {
        foreach (var field in statics) RemoveFrom(null, field, holderDepth);
        foreach (var component in SceneObject.All<Component>()) RemoveFromAll(component, holderDepth);
    }

    void RemoveFromAll(object holder, int depth)
    {
        foreach (var field in ScriptSweep.FieldsOf(holder.GetType())) RemoveFrom(holder, field, depth);
    }

    void RemoveFrom(object? holder, FieldInfo field, int depth)
    {
        switch (field.GetValue(holder))
        {
            case null or EngineObject { IsDestroyed: false }: // which is looked at by itself
                break;
            case Delegate listeners:
                var rest = listeners;
                foreach (var listener in listeners.GetInvocationList())
                    if (IsOurs(listener, field)) rest = Delegate.Remove(rest, listener);
                if (!ReferenceEquals(rest, listeners)) field.SetValue(holder, rest);
                break;
            case Delegate[] all: // replaced, for an event may be going through the old ones
                Delegate[] others = Array.FindAll(all, each => !IsOurs(each, field));
                if (others.Length == all.Length) break;
                var typed = Array.CreateInstance(all.GetType().GetElementType()!, others.Length); // as the field wants it, such as Action[]
                others.CopyTo(typed, 0);
                field.SetValue(holder, typed);
                break;
            case IDictionary { IsReadOnly: false } map:
                foreach (object key in map.Keys.Cast<object>().Where(key => IsOurs(key, field) || IsOurs(map[key], field)).ToArray()) map.Remove(key);
                break;
            case IList { IsFixedSize: false } list:
                for (int i = list.Count - 1; i >= 0; i--)
                    if (IsOurs(list[i] as Delegate, field)) list.RemoveAt(i);
                break;
            case var inner when depth > 0 && program.Contains(inner.GetType().Assembly):
                RemoveFromAll(inner, depth - 1);
                break;
        }
    }

    bool IsOurs(object? thing, FieldInfo field)
    {
        if (thing is null || !(thing is Delegate listener ? Calls(listener, deepest) : sweep.IsOurs(thing as Type ?? thing.GetType()))) return false;
        sweep.Note($"{(thing is Delegate ? "a listener" : thing.GetType().Name)} in {field.DeclaringType!.Name}.{field.Name}");
        return true;
    }

    /// <summary>
    /// Whether it calls the script, be it through the program's own closures. Where else its objects lead doesn't count:
    /// the program needs its listeners.
    /// </summary>
    bool Calls(Delegate? listener, int steps)
    {
        if (listener is null || steps == 0) return false;
        if (sweep.IsOurs(listener.Method.DeclaringType!)) return true;
        if (listener.Target is not { } target) return false;
        if (target is Delegate inner) return Calls(inner, steps - 1);
        var type = target.GetType();
        return sweep.IsOurs(type) || type.IsDefined(typeof(CompilerGeneratedAttribute)) && ScriptSweep.FieldsOf(type)
            .Any(field => field.GetValue(target) is { } value && (sweep.IsOurs(value.GetType()) || Calls(value as Delegate, steps - 1)));
    }

    /// <summary>Whether such a field may lead to a listener.</summary>
    static bool MayHold(Type type) => type is { IsClass: true, IsArray: false } && type != typeof(string)
        && (!type.IsGenericType || Array.Exists(type.GenericTypeArguments, static each => IsListener(each) || !each.IsSealed && !each.IsAssignableTo(typeof(EngineObject))));

    static bool IsListener(Type type) => type.IsAssignableTo(typeof(Delegate));
}
