using System.Xml;
using Lumetto.Yiro;

namespace Lumetto.CodingTools;

/// <summary>Writes and reads one object as an XML file. Errors reach the caller.</summary>
public class XMLDataDispose
{
    public void Write<T>(string path, T value)
    {
        using var bytes = new MemoryStream();
        XmlUtility.Write(XmlWriter.Create(bytes, XmlUtility.readable), typeof(T), value);
        SafeFile.Write(path, bytes.ToArray());
    }

    public T? Read<T>(string path) => (T?)XmlUtility.Read(XmlUtility.Open(new StreamReader(path)), typeof(T));
}
