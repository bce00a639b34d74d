using System.Globalization;
using System.Text;
using System.Xml;
using System.Xml.Linq;

namespace Lumetto.Product;

/// <summary>
/// Texts, numbers, switches, maps and lists by key, in the XML form of property lists. Numbers are written in the same way
/// in all regions.
/// </summary>
public class PList : Dictionary<string, object?>
{
    // A document type is part of the form, but nothing that it names is read.
    static readonly XmlReaderSettings safely = new() { DtdProcessing = DtdProcessing.Ignore, XmlResolver = null };

    public void Load(byte[] bytes) => Load(new MemoryStream(bytes));

    public void Load(string path)
    {
        using var file = File.OpenRead(path);
        Load(file);
    }

    public void Load(Stream stream)
    {
        Clear();
        using var reader = XmlReader.Create(stream, safely);
        var map = XDocument.Load(reader).Element("plist")?.Element("dict") ?? throw new InvalidDataException("It isn't a property list");
        Parse(this, map.Elements());
    }

    public void Save(string path) => SafeFile.Write(path, Encoding.UTF8.GetBytes(ToString()));

    /// <param name="path">Keys of maps in maps, with "/" between.</param>
    /// <param name="defaultValue">What a missing one gives.</param>
    public T? GetValue<T>(string path, T? defaultValue = default)
    {
        object? value = this;
        foreach (string key in path.Split('/'))
        {
            if (value is not PList map) throw new InvalidCastException($"{path} leads through a value that is no map");
            if (!map.TryGetValue(key, out value)) return defaultValue;
        }
        return (T?)value;
    }

    public override string ToString() => $"""
        <!DOCTYPE plist PUBLIC "-//Apple//DTD PLIST 1.0//EN" "http://www.apple.com/DTDs/PropertyList-1.0.dtd">
        <plist version="1.0">
        <dict>
        {ToString(1)}</dict>
        </plist>
        """;

    /// <summary>The entries alone.</summary>
    /// <param name="indent">How many steps they stand in.</param>
    public string ToString(int indent)
    {
        var text = new StringBuilder();
        foreach (var (key, value) in this)
        {
            text.Append(Padding(indent)).Append(new XElement("key", key)).Append('\n');
            Write(text, value, indent);
        }
        return text.ToString();
    }

    /// <summary>Fills a map from keys and their values in turn.</summary>
    public static void Parse(PList map, IEnumerable<XElement> elements)
    {
        foreach (var pair in elements.Chunk(2)) map[pair[0].Value] = ParseValue(pair[1]);
    }

    public static List<object> ParseArray(IEnumerable<XElement> elements) => [.. elements.Select(ParseValue)];

    public static object ParseValue(XElement element)
    {
        switch (element.Name.LocalName)
        {
            case "string" or "value": return element.Value;
            case "integer": return int.Parse(element.Value, CultureInfo.InvariantCulture);
            case "real": return float.Parse(element.Value, CultureInfo.InvariantCulture);
            case "true": return true;
            case "false": return false;
            case "array": return ParseArray(element.Elements());
            case "dict":
                var map = new PList();
                Parse(map, element.Elements());
                return map;
            default: throw new ArgumentException("Unsupported");
        }
    }

    static void Write(StringBuilder text, object? value, int indent)
    {
        string padding = Padding(indent);
        switch (value)
        {
            case PList map:
                text.Append($"{padding}<dict>\n{map.ToString(indent + 1)}{padding}</dict>\n");
                break;
            case bool isOn:
                text.Append(isOn ? "<true/>" : "<false/>"); // without a line of its own, as other writers of this form do
                break;
            case System.Collections.IEnumerable list and not string:
                text.Append($"{padding}<array>\n");
                foreach (object? item in list) Write(text, item, indent + 1);
                text.Append($"{padding}</array>\n");
                break;
            default:
                text.Append($"{padding}{WriteSimple(value)}\n");
                break;
        }
    }

    static XElement WriteSimple(object? value) => value switch
    {
        string text => new("string", text),
        int number => new("integer", number),
        float number => new("real", number.ToString("R", CultureInfo.InvariantCulture)),
        _ => new("value", Convert.ToString(value, CultureInfo.InvariantCulture)), // of another kind: read back as a text
    };

    static string Padding(int indent) => new(' ', indent * 4);
}
