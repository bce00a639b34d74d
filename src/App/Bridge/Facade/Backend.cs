using System.Runtime.CompilerServices;

namespace Lumetto.Yiro.Quapi;

/// <summary>
/// One service behind the facade, reached by name: the method called there has the name of the facade's own, and takes
/// arguments of the same declared types.
/// </summary>
/// <param name="library">Where the service is.</param>
/// <param name="type">Its full name.</param>
sealed class Backend(string library, string type)
{
    Type[]? generic;
    object? otherwise;

    /// <summary>The same service, asked for a generic method.</summary>
    public Backend For<T>() => new(library, type) { generic = [typeof(T)] };

    /// <summary>The same service, with something to fall back on.</summary>
    public Backend Or(object value) => new(library, type) { otherwise = value };

    // The name isn't a string by its declared type, so that a last argument which is one can't take its place.

    public Answer Call([CallerMemberName] ICloneable? method = null) => Ask(method, null, null);
    public Answer Call<T1>(T1 a, [CallerMemberName] ICloneable? method = null) => Ask(method, [a], [typeof(T1)]);
    public Answer Call<T1, T2>(T1 a, T2 b, [CallerMemberName] ICloneable? method = null) => Ask(method, [a, b], [typeof(T1), typeof(T2)]);
    public Answer Call<T1, T2, T3>(T1 a, T2 b, T3 c, [CallerMemberName] ICloneable? method = null) =>
        Ask(method, [a, b, c], [typeof(T1), typeof(T2), typeof(T3)]);
    public Answer Call<T1, T2, T3, T4>(T1 a, T2 b, T3 c, T4 d, [CallerMemberName] ICloneable? method = null) =>
        Ask(method, [a, b, c, d], [typeof(T1), typeof(T2), typeof(T3), typeof(T4)]);
    public Answer Call<T1, T2, T3, T4, T5>(T1 a, T2 b, T3 c, T4 d, T5 e, [CallerMemberName] ICloneable? method = null) =>
        Ask(method, [a, b, c, d, e], [typeof(T1), typeof(T2), typeof(T3), typeof(T4), typeof(T5)]);
    public Answer Call<T1, T2, T3, T4, T5, T6>(T1 a, T2 b, T3 c, T4 d, T5 e, T6 f, [CallerMemberName] ICloneable? method = null) =>
        Ask(method, [a, b, c, d, e, f], [typeof(T1), typeof(T2), typeof(T3), typeof(T4), typeof(T5), typeof(T6)]);

    /// <summary>For many arguments. Only texts may be null.</summary>
    public Answer CallWith(object?[] arguments, [CallerMemberName] string method = "") =>
        Ask(method, arguments, Array.ConvertAll(arguments, static each => each?.GetType() ?? typeof(string)));

    /// <summary>The service's full name.</summary>
    public override string ToString() => type;

    Answer Ask(ICloneable? method, object?[]? arguments, Type[]? types) =>
        new(global::Quapi.ReflectInvoke(library, type, (string)method!, arguments, types, generic, otherwise) ?? otherwise);

    /// <summary>What came back; nothing if the service is missing or failed.</summary>
    public readonly struct Answer(object? value)
    {
        /// <summary>Nothing reads as the type's default.</summary>
        public T? As<T>() => value is null ? default : (T)value;
    }
}
