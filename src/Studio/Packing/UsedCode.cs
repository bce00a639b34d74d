using System.Collections.Concurrent;
using System.Diagnostics.Tracing;
using System.Reflection;
using System.Reflection.Emit;
using System.Security.Cryptography;
using System.Text;
using System.Text.RegularExpressions;

namespace Studio;

/// <summary>
/// Knows which methods of engine and app the studio runs, from the runtime's own notes of what it compiles. As long as
/// these and all declarations stay the same, so does the content, however much else of the app changes.
/// </summary>
public sealed partial class UsedCode : EventListener
{
    static readonly Assembly[] libraries = Array.ConvertAll(["Engine", "Ground", "Games", "App"], Assembly.Load);
    static readonly Dictionary<short, OpCode> codes =
        typeof(OpCodes).GetFields().Select(static field => (OpCode)field.GetValue(null)!).ToDictionary(static code => code.Value);

    const BindingFlags own =
        BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static | BindingFlags.DeclaredOnly;

    readonly ConcurrentDictionary<string, bool> methods = [];

    /// <summary>Whether content that was made with the files and the code in this note would be the same today.</summary>
    /// <param name="files">Changes with all other files that content is made from.</param>
    public static bool IsSame(string note, string files) =>
        File.Exists(note) && File.ReadAllLines(note) is [var before, var code, .. var methods] && before == files && code == FingerprintOf(methods);

    public void Write(string note, string files)
    {
        string[] used = [.. methods.Keys];
        File.WriteAllLines(note, [files, FingerprintOf(used), .. used]);
    }

    protected override void OnEventSourceCreated(EventSource source)
    {
        const EventKeywords compiled = (EventKeywords)0x10;
        if (source.Name == "Microsoft-Windows-DotNETRuntime") EnableEvents(source, EventLevel.Verbose, compiled);
    }

    protected override void OnEventWritten(EventWrittenEventArgs note)
    {
        if (note.EventName?.StartsWith("MethodLoadVerbose", StringComparison.Ordinal) != true) return;
        string type = Value("MethodNamespace"), method = Value("MethodName");
        methods[NameOf(type.Split('[')[0], method)] = true;

        string Value(string name) => (string)note.Payload![note.PayloadNames!.IndexOf(name)]!;
    }

    /// <summary>Changes with what the given methods do, and with any declaration: fields are saved, and scripts are bound to names.</summary>
    static string FingerprintOf(IEnumerable<string> methods)
    {
        var used = methods.ToHashSet();
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (var type in libraries.SelectMany(static library => library.GetTypes()).OrderBy(static type => type.FullName, StringComparer.Ordinal))
        {
            if (!IsGenerated(type.FullName!)) Add($"{type} {type.BaseType} {type.Attributes} {AttributesOf(type)}");
            foreach (var member in type.GetMembers(own))
            {
                if (member is FieldInfo { IsLiteral: true, IsPrivate: true }) continue; // its value stands in the code that uses it
                if (!IsGenerated(member.Name) && !IsGenerated(type.FullName!)) Add(Declaration(member));
                if (member is MethodBase method && used.Contains(NameOf(type.FullName!, method.Name))
                    && method.GetMethodBody()?.GetILAsByteArray() is { } body) AddBody(method, body);
            }
        }
        return Convert.ToHexString(hash.GetHashAndReset());

        void Add(string text) => hash.AppendData(Encoding.UTF8.GetBytes(text + "\n"));

        // Numbers of names in the code change with everything around it, so the names themselves count.
        void AddBody(MethodBase method, byte[] body)
        {
            for (int at = 0; at < body.Length;)
            {
                short value = body[at++];
                if (value == 0xFE) value = (short)(0xFE00 | body[at++]);
                var code = codes[value];
                int size = code.OperandType switch
                {
                    OperandType.InlineNone => 0,
                    OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => 1,
                    OperandType.InlineVar => 2,
                    OperandType.InlineI8 or OperandType.InlineR => 8,
                    OperandType.InlineSwitch => 4 + 4 * BitConverter.ToInt32(body, at),
                    _ => 4,
                };
                Add(code.OperandType switch
                {
                    OperandType.InlineString => method.Module.ResolveString(BitConverter.ToInt32(body, at)),
                    OperandType.InlineField or OperandType.InlineMethod or OperandType.InlineTok or OperandType.InlineType =>
                        NameOfToken(method, BitConverter.ToInt32(body, at)),
                    OperandType.InlineSig => "",
                    _ => Convert.ToHexString(body, at, size),
                } + code.Name);
                at += size;
            }
        }
    }

    static string Declaration(MemberInfo member) => member switch
    {
        FieldInfo { IsLiteral: true } field => $"{field} {field.GetRawConstantValue()}",
        FieldInfo field => $"{field} {field.Attributes} {AttributesOf(field)}",
        MethodBase method => $"{method} {method.Attributes} {DefaultsOf(method)}",
        _ => member.ToString()!,
    };

    static string AttributesOf(MemberInfo member) => string.Join(' ', member.GetCustomAttributesData());

    static string DefaultsOf(MethodBase method) =>
        string.Join(' ', method.GetParameters().Select(static parameter => parameter.RawDefaultValue));

    static string NameOfToken(MethodBase method, int token)
    {
        var ofType = method.DeclaringType!.IsGenericType ? method.DeclaringType.GetGenericArguments() : null;
        var ofMethod = method.IsGenericMethod ? method.GetGenericArguments() : null;
        var member = method.Module.ResolveMember(token, ofType, ofMethod)!;
        return NameOf($"{member.DeclaringType}", $"{member}");
    }

    /// <summary>The compiler numbers what it makes of lambdas and routines, in the order in which they stand.</summary>
    static string NameOf(string type, string method) => Numbers().Replace($"{type}.{method}", "");

    static bool IsGenerated(string name) => name.Contains('<');

    [GeneratedRegex(@"(?<=[_>])\d+(_\d+)?")]
    private static partial Regex Numbers();
}
