using System.Text;

namespace Lumetto.Yiro;

/// <summary>A text in memory whose XML declaration names UTF-8, the encoding in which it will be stored.</summary>
public class Utf8StringWriter : StringWriter
{
    public override Encoding Encoding => Encoding.UTF8;
}
