using System.Text;

namespace Fernhold;

/// <summary>An error of a script as the log shows it: with the script scene that played.</summary>
/// <param name="message">What happened.</param>
/// <param name="context">The script scene, or whatever else tells where it happened.</param>
/// <param name="inner">The error itself.</param>
public class VrelException(string message, object context, Exception? inner) : Exception(message, inner)
{
    readonly string stackTrace = inner?.StackTrace ?? Environment.StackTrace;

    public override string StackTrace => stackTrace;
    public string ThisInfo { get; } = context.ToString() ?? "";

    /// <summary>Compiled scripts don't keep the names of their local variables.</summary>
    public string LocalInfo => "";

    public override string ToString()
    {
        var text = new StringBuilder().AppendLine(Message);
        if (ThisInfo.Length > 0) text.AppendLine("this:").AppendLine(ThisInfo);
        text.AppendLine("Local Variables:").AppendLine(LocalInfo).AppendLine(StackTrace);
        if (InnerException is { } inner) text.AppendLine(inner.ToString());
        return text.ToString();
    }
}
