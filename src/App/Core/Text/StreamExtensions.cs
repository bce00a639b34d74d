using System.Text;

namespace Lumetto;

/// <summary>Writes texts as bare bytes: no length, no mark, no end.</summary>
public static class StreamExtensions
{
    public static void WriteString(this Stream stream, string str) => stream.WriteString(str, Encoding.UTF8);
    public static void WriteString(this Stream stream, string str, Encoding encoding) => stream.Write(encoding.GetBytes(str));
}
