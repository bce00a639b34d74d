/*
 * Wraps the library's JSON value so that nested lists and dictionaries hold the app's type too.
 * The constructor sends the raw value through Own, which converts the items of a container with
 * Of; Of builds a wrapper whose constructor runs Own again, so a tree is converted from the top
 * down.
 */
using AppValue = Lumetto.Yiro.LmJsonObject;

namespace Fernhold;

/// <summary>A JSON value as scripts know it: as text it reads as JSON. Its items and members are such values too.</summary>
public class LmJsonObject(object? obj, Lumetto.Yiro.LmJsonOptions? options) : AppValue(Own(obj), options)
{
    public LmJsonObject(object? obj) : this(obj, null) { }

    public new List<LmJsonObject?>? AsList() => Raw as List<LmJsonObject?>;
    public new Dictionary<string, LmJsonObject?>? AsDictionary() => Raw as Dictionary<string, LmJsonObject?>;
    public new LmJsonObject?[] AsArray() => Array.ConvertAll(base.AsArray(), Of);

    public override string ToString() => LmJson.Serialize(Raw);

    /// <summary>
    /// A value that already has the app's type comes back as the same instance; another is wrapped
    /// anew with its options kept.
    /// </summary>
    internal static LmJsonObject? Of(AppValue? value) => value is null ? null : value as LmJsonObject ?? new(value.Raw, value._options);

    /// <summary>
    /// List isn't covariant, so the base gets a copy with its own element type; adding to that copy
    /// doesn't change Raw.
    /// </summary>
    private protected override List<AppValue?>? Items => AsList()?.ConvertAll<AppValue?>(static item => item);
    private protected override Dictionary<string, AppValue?>? Members => AsDictionary()?.ToDictionary(static member => member.Key, static member => (AppValue?)member.Value);

    static object? Own(object? raw) => raw switch
    {
        List<AppValue?> items => items.ConvertAll(Of),
        Dictionary<string, AppValue?> members => members.ToDictionary(static member => member.Key, static member => Of(member.Value)),
        _ => raw,
    };
}
