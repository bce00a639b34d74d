/*
 * Walks breadth first from the program's static fields through instance fields and array items
 * until it meets something of the library's. Visit reads a field, Add decides whether the value is
 * worth following and queues it, and the loop in Find takes the steps out again. Each step
 * remembers the one before it, so the path can be told from the static field down. Nothing is
 * changed on the way.
 */
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Runtime.Loader;

namespace Engine;

/// <summary>For developers: finds what keeps a script library in memory that has left. It looks at everything that static fields lead to.</summary>
public static class ScriptHolders
{
    const int most = 2_000_000; // objects looked at
    const BindingFlags statics = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>The way to something of the library's, such as "Scenes.loaded > Scene.roots > ...". Null if no static field leads there.</summary>
    public static string? Find(Assembly library)
    {
        var seen = new HashSet<object>(ReferenceEqualityComparer.Instance);
        var waiting = new Queue<Step>();
        // Types with a static constructor of their own are left out, since reading their fields
        // could run it.
        foreach (var field in ScriptSweep.ProgramTypes().Where(ScriptSweep.IsQuiet).SelectMany(static type => type.GetFields(statics)))
            if (!field.IsLiteral && ScriptSweep.MayLead(field.FieldType)) Visit(field, null, null);
        while (waiting.TryDequeue(out var step) && seen.Count < most)
        {
            if (IsFrom(step.Thing, library)) return step.ToString();
            if (step.Thing is Array array)
            {
                if (!ScriptSweep.MayLead(array.GetType().GetElementType()!)) continue;
                foreach (object? item in array) Add(item, "[]", step);
            }
            else foreach (var field in ScriptSweep.FieldsOf(step.Thing.GetType())) Visit(field, step.Thing, step);
        }
        // Also reached when the limit ends the search, so null is no proof that nothing leads
        // there.
        return null;

        void Visit(FieldInfo field, object? holder, Step? from)
        {
            try { Add(field.GetValue(holder), $"{field.DeclaringType!.Name}.{field.Name}", from); }
            catch (Exception error) when (error is TargetInvocationException or TypeInitializationException or NotSupportedException) { } // it can't be read, and so holds nothing
        }

        void Add(object? thing, string name, Step? from)
        {
            // Values are boxed anew at each read, so identity can't recognise them and they bypass
            // the set.
            if (thing is null or string or Pointer or WeakReference || !thing.GetType().IsValueType && !seen.Add(thing)) return;
            if (thing is MemberInfo or Assembly or Module or AssemblyLoadContext && !IsFrom(thing, library)) return;
            waiting.Enqueue(new(thing, name, from));
        }
    }

    /// <summary>
    /// A delegate with several targets is judged here by its type alone; the targets come up later
    /// through its fields.
    /// </summary>
    static bool IsFrom(object thing, Assembly library) => thing switch
    {
        Type type => type.Assembly == library,
        MemberInfo member => member.Module.Assembly == library,
        Delegate { HasSingleTarget: true } call when call.Method.Module.Assembly == library => true,
        _ => thing.Equals(library) || thing.GetType().Assembly == library,
    };

    sealed record Step(object Thing, string Name, Step? From)
    {
        /// <summary>
        /// An item of a list reads "Scenes.loaded &gt; List`1._items &gt; []".
        /// </summary>
        public override string ToString() => From is null ? Name : $"{From} > {Name}";
    }
}
