/*
 * Reads, writes and calls members found by name. TypeOf chooses the type to search and InstanceOf
 * the object to act on, which is null for static members; Members then does the access. The search
 * starts at that one type and doesn't climb, so private members of base types count as missing,
 * while ReflectionExtensions finds such fields and methods.
 */
namespace Lumetto.Framework.ExtensionMethods;

/// <summary>
/// Reaches members by name, whatever their visibility, on an object or (given a type) the static ones. Missing fields
/// and properties read as nothing; a missing method is an error.
/// </summary>
public static class AccessExtensions
{
    public static object? GetFieldValue(this object o, string name) => TypeOf(o).GetField(name, Members.All)?.GetValue(InstanceOf(o));
    /// <summary>
    /// A missing field gives the default of T, such as 0 for int. The value is cast, not converted:
    /// a long read as int raises InvalidCastException.
    /// </summary>
    public static T? GetFieldValue<T>(this object o, string name) => Members.As<T>(o.GetFieldValue(name));
    public static void SetFieldValue(this object o, string name, object? value) => TypeOf(o).GetField(name, Members.All)?.SetValue(InstanceOf(o), value);

    public static object? GetPropertyValue(this object o, string name) => Members.Read(TypeOf(o).GetProperty(name, Members.All), InstanceOf(o));
    public static T? GetPropertyValue<T>(this object o, string name) => Members.As<T>(o.GetPropertyValue(name));
    public static void SetPropertyValue(this object o, string name, object? value) =>
        Members.Write(TypeOf(o).GetProperty(name, Members.All), InstanceOf(o), value);

    /// <summary>
    /// Chooses the overload by the runtime types of the arguments. One null among them leaves its
    /// type unknown, so the name alone decides, and several overloads then raise
    /// AmbiguousMatchException. The form that takes types avoids this.
    /// </summary>
    public static object? Invoke(this object o, string methodName, params object?[]? args) => o.Invoke(methodName, Members.TypesOf(args), args);
    public static T? Invoke<T>(this object o, string methodName, params object?[]? args) => Members.As<T>(o.Invoke(methodName, args));
    public static T? Invoke<T>(this object o, string methodName, Type?[] types, object?[]? args) => Members.As<T>(o.Invoke(methodName, types, args));

    public static object? Invoke(this object o, string methodName, Type?[] types, object?[]? args)
    {
        var method = Members.Method(TypeOf(o), methodName, types, Members.All) ?? throw new MissingMethodException(TypeOf(o).FullName, methodName);
        return Members.Call(method, InstanceOf(o), args);
    }

    /// <summary>
    /// Giving only one of the two lists counts as giving neither: the constructor without
    /// parameters is used.
    /// </summary>
    public static object InvokeConstructor(this Type type, Type[]? paramTypes = null, object?[]? paramValues = null) =>
        Members.Construct(type, paramTypes, paramValues) ?? throw new MissingMethodException(type.FullName, ".ctor");
    public static T InvokeConstructor<T>(this Type type, Type[]? paramTypes = null, object?[]? paramValues = null) =>
        (T)type.InvokeConstructor(paramTypes, paramValues);

    static Type TypeOf(object o) => o as Type ?? o.GetType();
    static object? InstanceOf(object o) => o is Type ? null : o;
}
