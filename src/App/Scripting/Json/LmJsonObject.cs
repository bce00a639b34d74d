namespace Fernhold;

/// <summary>A JSON value as scripts know it: as text it reads as JSON.</summary>
public class LmJsonObject(object? obj, Lumetto.Yiro.LmJsonOptions? options) : Lumetto.Yiro.LmJsonObject(obj, options)
{
    public LmJsonObject(object? obj) : this(obj, null) { }

    public new List<LmJsonObject?>? AsList() => base.AsList()?.ConvertAll(Of);
    public new Dictionary<string, LmJsonObject?>? AsDictionary() => base.AsDictionary()?.ToDictionary(static member => member.Key, static member => Of(member.Value));
    public new LmJsonObject?[] AsArray() => Array.ConvertAll(base.AsArray(), Of);

    public override string ToString() => LmJson.Serialize(Raw);

    internal static LmJsonObject? Of(Lumetto.Yiro.LmJsonObject? value) => value is null ? null : value as LmJsonObject ?? new(value.Raw, value._options);
}
