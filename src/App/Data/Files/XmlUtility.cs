using System.Xml;
using System.Xml.Serialization;

namespace Lumetto.Yiro;

/// <summary>Objects to XML and back by the platform's standard mapping. Errors are logged and give nothing.</summary>
public static class XmlUtility
{
    // A document type could name files of this device or grow without end.
    static readonly XmlReaderSettings safely = new() { DtdProcessing = DtdProcessing.Prohibit, XmlResolver = null, CloseInput = true };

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
            new XmlSerializer(o.GetType()).Serialize(text, o);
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

    internal static XmlReader Open(TextReader text) => XmlReader.Create(text, safely);

    static T? Read<T>(Func<XmlReader> open)
    {
        try
        {
            using var reader = open();
            return (T?)new XmlSerializer(typeof(T)).Deserialize(reader);
        }
        catch (Exception error)
        {
            Log.Exception(error);
            return default;
        }
    }
}
