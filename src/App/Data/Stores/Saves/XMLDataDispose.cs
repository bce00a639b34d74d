using System.Xml.Serialization;
using Lumetto.Yiro;

namespace Lumetto.CodingTools;

/// <summary>Writes and reads one object as an XML file. Errors reach the caller.</summary>
public class XMLDataDispose
{
    public void Write<T>(string path, T value)
    {
        using var bytes = new MemoryStream();
        new XmlSerializer(typeof(T)).Serialize(bytes, value);
        SafeFile.Write(path, bytes.ToArray());
    }

    public T? Read<T>(string path)
    {
        using var reader = XmlUtility.Open(new StreamReader(path));
        return (T?)new XmlSerializer(typeof(T)).Deserialize(reader);
    }
}
