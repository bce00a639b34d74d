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
            if (value is not PList map || !map.TryGetValue(key, out value)) return defaultValue;
        return (T?)value;
    }

    public override string ToString() => $"<!DOCTYPE plist>\n<plist version=\"1.0\">\n{Write(this)}\n</plist>";

    static void Parse(PList map, IEnumerable<XElement> elements)
    {
        foreach (var pair in elements.Chunk(2)) map[pair[0].Value] = ParseValue(pair[1]);
    }

    static object ParseValue(XElement element)
    {
        switch (element.Name.LocalName)
        {
            case "string": return element.Value;
            case "integer": return int.Parse(element.Value, CultureInfo.InvariantCulture);
            case "real": return float.Parse(element.Value, CultureInfo.InvariantCulture);
            case "true": return true;
            case "false": return false;
            case "array": return element.Elements().Select(ParseValue).ToList();
            case "dict":
                var map = new PList();
                Parse(map, element.Elements());
                return map;
            default: throw new ArgumentException("Unsupported");
        }
    }

    static XElement Write(object? value) => value switch
    {
        PList map => new("dict", map.Select(static entry => new[] { new XElement("key", entry.Key), Write(entry.Value) })),
        string text => new("string", text),
        int number => new("integer", number),
        float number => new("real", number.ToString("R", CultureInfo.InvariantCulture)),
        bool isOn => new(isOn ? "true" : "false"),
        IEnumerable<object?> list => new("array", list.Select(Write)),
        _ => throw new ArgumentException("Unsupported"),
    };
}
