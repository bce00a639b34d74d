/*
 * Wraps an object or a type in a ReflectionExtensionsObject, which fixes what later calls search
 * and act on. Methods and fields are looked up by Search, which climbs the base types, while
 * properties and constructors are asked of the type itself. Members then performs the access.
 * Known settles what a missing member means: null by default, or a NullReferenceException on
 * request.
 */
using System.Reflection;

namespace Lumetto;

/// <summary>
/// Reaches members by name, private ones too, also those of base types: <c>thing.Reflection().Invoke("Init", 5)</c>.
/// Around a type it reaches the static ones. What is missing gives nothing, unless asked to raise.
/// </summary>
public static class ReflectionExtensions
{
    public sealed class ReflectionExtensionsObject(object o)
    {
        /// <summary>
        /// A struct is boxed on its way in, so writes change this copy and not the caller's
        /// variable; the result can be read from here.
        /// </summary>
        public readonly object Target = o;

        internal object? Instance => Target is Type ? null : Target;
        internal Type Type => Target as Type ?? Target.GetType();
        /// <summary>
        /// Static or instance, not both: a static field or method isn't found through an object,
        /// only through its type.
        /// </summary>
        internal BindingFlags Flags => BindingFlags.Public | BindingFlags.NonPublic | (Target is Type ? BindingFlags.Static : BindingFlags.Instance);
    }

    public static ReflectionExtensionsObject Reflection(this object o) => new(o);

    // ---- methods ----

    public static object? Invoke(this ReflectionExtensionsObject o, string methodName, params object?[]? args) =>
        o.InvokeEx(methodName, Members.TypesOf(args), false, args);
    public static object? InvokeEx(this ReflectionExtensionsObject o, string methodName, bool throwExceptionIfNull, params object?[]? args) =>
        o.InvokeEx(methodName, Members.TypesOf(args), throwExceptionIfNull, args);
    public static object? Invoke(this ReflectionExtensionsObject o, string methodName, Type?[] types, object?[]? args) =>
        o.InvokeEx(methodName, types, false, args);

    /// <summary>
    /// Without the flag, null can mean a missing method, one that returns nothing, or one that
    /// returned null. With it, the missing method raises instead.
    /// </summary>
    public static object? InvokeEx(this ReflectionExtensionsObject o, string methodName, Type?[] types, bool throwExceptionIfNull, object?[]? args)
    {
        // The nearest level that yields anything wins. A level tries the exact types and then the
        // name alone, so a private base method with fitting types is reached only if the levels
        // before it have none of that name.
        var method = GetMethod(o.Type, methodName, types, o.Flags);
        return Known(method, throwExceptionIfNull) ? Members.Call(method!, o.Instance, args) : null;
    }

    public static T? Invoke<T>(this ReflectionExtensionsObject o, string methodName, params object?[]? args) =>
        As<T>(o.Invoke(methodName, args), false);
    /// <summary>
    /// The flag is applied to the result here, so a method that was found but returned null raises
    /// as well.
    /// </summary>
    public static T? InvokeEx<T>(this ReflectionExtensionsObject o, string methodName, bool throwExceptionIfNull, params object?[]? args) =>
        As<T>(o.Invoke(methodName, args), throwExceptionIfNull);
    public static T? Invoke<T>(this ReflectionExtensionsObject o, string methodName, Type?[] types, object?[]? args) =>
        As<T>(o.Invoke(methodName, types, args), false);
    public static T? InvokeEx<T>(this ReflectionExtensionsObject o, string methodName, Type?[] types, bool throwExceptionIfNull, object?[]? args) =>
        As<T>(o.Invoke(methodName, types, args), throwExceptionIfNull);

    // ---- fields ----

    public static object? GetFieldValue(this ReflectionExtensionsObject o, string name, bool throwExceptionIfNull = false)
    {
        var field = GetField(o.Type, name, o.Flags);
        return Known(field, throwExceptionIfNull) ? field!.GetValue(o.Instance) : null;
    }

    /// <summary>
    /// With the flag, a field that exists but holds null raises too. Without it, null becomes the
    /// default of T.
    /// </summary>
    public static T? GetFieldValue<T>(this ReflectionExtensionsObject o, string name, bool throwExceptionIfNull = false) =>
        As<T>(o.GetFieldValue(name), throwExceptionIfNull);

    public static void SetFieldValue(this ReflectionExtensionsObject o, string name, object? value, bool throwExceptionIfNull = false)
    {
        var field = GetField(o.Type, name, o.Flags);
        // Without the flag, a missing field leaves everything as it was, and the caller isn't
        // told.
        if (Known(field, throwExceptionIfNull)) field!.SetValue(o.Instance, value);
    }

    // ---- properties: static or not, but no private ones of base types ----

    public static object? GetPropertyValue(this ReflectionExtensionsObject o, string name, bool throwExceptionIfNull = false)
    {
        // Asks the type directly instead of through Search, with Members.All, so an object gives
        // access to static properties of its own type too.
        var property = o.Type.GetProperty(name, Members.All);
        return Known(property, throwExceptionIfNull) ? Members.Read(property, o.Instance) : null;
    }

    public static T? GetPropertyValue<T>(this ReflectionExtensionsObject o, string name, bool throwExceptionIfNull = false) =>
        As<T>(o.GetPropertyValue(name), throwExceptionIfNull);

    public static void SetPropertyValue(this ReflectionExtensionsObject o, string name, object? value, bool throwExceptionIfNull = false)
    {
        var property = o.Type.GetProperty(name, Members.All);
        if (Known(property, throwExceptionIfNull)) Members.Write(property, o.Instance, value);
    }

    // ---- constructors ----

    public static object? InvokeConstructor(this Type type, Type[]? paramTypes = null, object?[]? paramValues = null) =>
        Members.Construct(type, paramTypes, paramValues);

    /// <summary>
    /// Constructors are not inherited, so base types aren't searched. A struct that declares no
    /// constructor without parameters counts as missing one.
    /// </summary>
    public static object? InvokeConstructor(this Type type, bool throwExceptionIfNull, Type[]? paramTypes = null, object?[]? paramValues = null)
    {
        object? made = Members.Construct(type, paramTypes, paramValues);
        return Known(made, throwExceptionIfNull) ? made : null;
    }

    public static T? InvokeConstructor<T>(this Type type, Type[]? paramTypes = null, object?[]? paramValues = null) =>
        Members.As<T>(type.InvokeConstructor(paramTypes, paramValues));
    /// <summary>
    /// Without the flag, a missing constructor gives the default of T.
    /// </summary>
    public static T? InvokeConstructor<T>(this Type type, bool throwExceptionIfNull, Type[]? paramTypes = null, object?[]? paramValues = null) =>
        Members.As<T>(type.InvokeConstructor(throwExceptionIfNull, paramTypes, paramValues));

    // ---- looking up, the most derived type first ----

    public static MethodInfo? GetMethod(Type t, string methodName, Type?[] types, BindingFlags flags) =>
        Search(t, level => Members.Method(level, methodName, types, flags));
    public static FieldInfo? GetField(Type t, string name, BindingFlags flags) => Search(t, level => level.GetField(name, flags));
    public static PropertyInfo? GetProperty(Type t, string propName, BindingFlags flags) => Search(t, level => level.GetProperty(propName, flags));

    /// <summary>
    /// Reflection on a derived type leaves out private and static members of its bases, so each
    /// level is asked in turn, up to object, whose BaseType is null. The first find ends the climb,
    /// so a field hidden by a derived one of the same name isn't reached.
    /// </summary>
    static T? Search<T>(Type? type, Func<Type, T?> find) where T : class
    {
        for (; type is not null; type = type.BaseType)
            if (find(type) is { } found) return found;
        return null;
    }

    /// <summary>
    /// True for something found; for null it raises or gives false, as asked. Callers rely on true
    /// to use the member without a further check.
    /// </summary>
    static bool Known(object? member, bool throwExceptionIfNull) =>
        member is not null || (throwExceptionIfNull ? throw new NullReferenceException() : false);

    /// <summary>
    /// Unlike Members.As, this can raise on null. Other values are cast, so a wrong type raises
    /// whatever the flag says.
    /// </summary>
    static T? As<T>(object? value, bool throwExceptionIfNull) => Known(value, throwExceptionIfNull) ? (T)value! : default;
}
