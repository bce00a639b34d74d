/*
 * Builds one text of 6,000 records and times reading and writing it with LmJson and with
 * System.Text.Json. Each side parses the text once beforehand, so that the write test starts from
 * finished objects. Compare prints the best round of each and their ratio; below 1, LmJson is the
 * quicker.
 */
using System.Text.Json;
using System.Text.Json.Nodes;
using Lumetto.Yiro;

/// <summary>Reads and writes 1 MB of JSON, beside the platform's own document model.</summary>
static class JsonBench
{
    const int Rounds = 40;

    public static void Run()
    {
        string text = Sample();
        var ours = LmJson.Deserialize(text)!;
        var theirs = Walked(JsonNode.Parse(text)!);
        Console.Out.WriteLine($"JSON, {text.Length / 1e6:f2} MB, best of {Rounds}");
        // Ours does the full read in this row too; theirs only parses and gives its buffers back.
        Compare("index", () => LmJson.Deserialize(text), () => JsonDocument.Parse(text).Dispose());
        Compare("read", () => LmJson.Deserialize(text), () => Walked(JsonNode.Parse(text)!));
        Compare("write", () => LmJson.Serialize(ours), () => theirs.ToJsonString());
    }

    static void Compare(string name, Action ours, Action theirs)
    {
        double mine = Timing.Best(Rounds, ours), other = Timing.Best(Rounds, theirs);
        Console.Out.WriteLine($"  {name,-6} {mine,6:f2} ms   System.Text.Json {other,6:f2} ms   ratio {mine / other:f2}");
    }

    /// <summary>Their document only marks where values are; their nodes read a value only when it is asked for; ours hold it at once.</summary>
    static JsonNode Walked(JsonNode node)
    {
        // A JSON null arrives as a null node, matches no case and is returned as it is.
        switch (node)
        {
            case JsonObject members:
                foreach (var (_, member) in members) Walked(member!);
                break;
            case JsonArray items:
                foreach (var item in items) Walked(item!);
                break;
            case JsonValue value:
                // The first type that fits ends the chain: text stops at string, true and false at
                // bool, and numbers go on to double.
                if (!value.TryGetValue(out string? _) && !value.TryGetValue(out bool _)) value.TryGetValue(out double _);
                break;
        }
        return node;
    }

    static string Sample()
    {
        // The note has quotes, a line break and letters beyond ASCII, so escaping is measured
        // along with plain values.
        var records = Enumerable.Range(0, 6000).Select(i => new Dictionary<string, object>
        {
            ["id"] = i,
            ["title"] = $"The {i}. story of the little bear",
            ["seen"] = i % 3 == 0,
            ["progress"] = i * 0.37,
            ["place"] = new Dictionary<string, object> { ["x"] = i / 7f, ["y"] = 12.5f },
            ["stars"] = new[] { 1, 2, i },
            ["note"] = "say \"hi\"\n小熊",
        });
        return LmJson.Serialize(records);
    }
}
