using System.Xml;
using System.Xml.Serialization;

namespace Lumetto.Yiro;

/// <summary>Objects to XML and back by the platform's standard mapping. Errors are logged and give nothing.</summary>
public static class XmlUtility
{
    // A document type could name files of this device or grow without end.
    static readonly XmlReaderSettings safely = new() { DtdProcessing = DtdProcessing.Prohibit, XmlResolver = null, CloseInput = true };

    internal static readonly XmlWriterSettings readable = new() { Indent = true };

    public static T? DeserializeXml<T>(byte[] bytes) => Read<T>(() => Open(new StreamReader(new MemoryStream(bytes))));
    public static T? DeserializeXml<T>(string text) => Read<T>(() => Open(new StringReader(text)));
    public static T? DeserializeXml<T>(XmlNode node) => Read<T>(() => new XmlNodeReader(node));

    public static T? DeserializeXmlFromFile<T>(string path) =>
        File.Exists(path) ? Read<T>(() => Open(new StreamReader(path))) : default;

    public static string? SerializeXml(object o)
    {
        try
        {
            using var text = new Utf8StringWriter();
            Write(XmlWriter.Create(text, readable), o.GetType(), o);
            return text.ToString();
        }
        catch (Exception error)
        {
            Log.Exception(error);
            return null;
        }
    }

    public static void SerializeXmlToFile(string? path, object o)
    {
        if (!string.IsNullOrEmpty(path) && SerializeXml(o) is { } text) LmFileUtil.WriteAllText(path, text);
    }

    public static void CreateParentDirectory(string path) => LmFileUtil.CreateParentDirectory(path);

    internal static void Write(XmlWriter writer, Type type, object? value)
    {
        using (writer) new XmlSerializer(Mapped(type)).Serialize(writer, As(value, Mapped(type)));
    }

    internal static object? Read(XmlReader reader, Type type)
    {
        using (reader) return As(new XmlSerializer(Mapped(type)).Deserialize(reader), type);
    }

    /// <summary>The platform can't map a list of a script's own records, but an array of them, which looks the same in XML.</summary>
    static Type Mapped(Type type) =>
        type.IsCollectible && !type.Assembly.IsCollectible && type.IsAssignableTo(typeof(IList)) ? Mapped(ItemOf(type)).MakeArrayType() : type;

    static Type ItemOf(Type list) => list.GetElementType() ?? list.GetGenericArguments()[0];

    /// <summary>Makes lists of arrays and back, also inside each other.</summary>
    static object? As(object? value, Type type)
    {
        if (value is not IList from || type.IsInstanceOfType(value)) return value;
        var array = Array.CreateInstance(ItemOf(type), from.Count);
        for (int i = 0; i < array.Length; i++) array.SetValue(As(from[i], ItemOf(type)), i);
        if (type.IsArray) return array;
        var list = (IList)Activator.CreateInstance(type)!;
        foreach (object? item in array) list.Add(item);
        return list;
    }

    internal static XmlReader Open(TextReader text) => XmlReader.Create(text, safely);

    static T? Read<T>(Func<XmlReader> open)
    {
        try
        {
            return (T?)Read(open(), typeof(T));
        }
        catch (Exception error)
        {
            Log.Exception(error);
            return default;
        }
    }
}
