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
        using (writer) new XmlSerializer(Mapped(type)).Serialize(writer, value is not null && Mapped(type) != type ? ToArray((IList)value, type) : value);
    }

    internal static object? Read(XmlReader reader, Type type)
    {
        using (reader)
        {
            object? value = new XmlSerializer(Mapped(type)).Deserialize(reader);
            return value is null || Mapped(type) == type ? value : Activator.CreateInstance(type, value);
        }
    }

    /// <summary>The platform can't map a list of a script's own records, but an array of them, which looks the same in XML.</summary>
    static Type Mapped(Type type) =>
        type is { IsCollectible: true, IsGenericType: true } && type.GetGenericTypeDefinition() == typeof(List<>) ? type.GetGenericArguments()[0].MakeArrayType() : type;

    static Array ToArray(IList list, Type type)
    {
        var array = Array.CreateInstance(type.GetGenericArguments()[0], list.Count);
        list.CopyTo(array, 0);
        return array;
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
