using System.Text.RegularExpressions;
using Lumetto;
using Lumetto.Yiro;
using Zorbly.Scripting;

namespace Fernhold;

/// <summary>
/// Downloads a newer library of scripts with the publisher's signature. The old one stays in use until the new one is
/// there and found to be signed. Afterwards its object goes.
/// </summary>
public partial class SimpleHttpAppDomainUpdateScript : Component
{
    /// <summary>Bytes that a file may have. Nothing is known of it before its signature is checked.</summary>
    const int largest = 1 << 24;

    public bool Done { get; private set; }

    /// <param name="url">The server's address, with a folder for each code name.</param>
    /// <param name="codeName">Of the domain.</param>
    /// <param name="persistantPath">Where it goes, below the folder of lasting data.</param>
    /// <param name="buildType">The file's name.</param>
    public void StartUpdate(string url, string codeName, string persistantPath, string buildType) =>
        StartRoutine(Update(PathUtil.Build(url, codeName, buildType), PathUtil.Build(Folders.Persistent, persistantPath, codeName, buildType)));

    [GeneratedRegex(@"(\d+)\.(\d+)\.(\d+)\.(\d+)")]
    private static partial Regex FourNumbers { get; }

    IEnumerator Update(string from, string to)
    {
        string versionFile = VersionOf(to);
        var local = ReadVersion(LmFileUtil.LoadTextFile(versionFile));

        var asked = Ask(VersionOf(from)).Send();
        yield return asked;
        var remote = Succeeded(asked) ? ReadVersion(asked.Text) : local;
        if (Succeeded(asked)) YLog.Info("当前版本:", local, ", 远端版本:", remote);
        if (local >= remote)
        {
            Finish(asked);
            yield break;
        }

        var library = Ask(from + ".dll").Send();
        yield return library;
        var signature = Ask($"{from}.dll{ScriptFile.SignatureEnding}");
        if (Succeeded(library)) yield return signature.Send();
        if (!Succeeded(library) || !Succeeded(signature) || !ScriptFile.Replace(to + ".dll", library.Receiver.Data, signature.Text, remote))
        {
            Finish(Succeeded(library) ? signature : library);
            yield break;
        }
        LmFileUtil.WriteAllText(versionFile, remote.ToString());
        Log.Info($"dll download success to: ${to}.dll@${remote}");

        var symbols = Ask(from + ".pdb").Send();
        yield return symbols;
        if (Succeeded(symbols)) LmFileUtil.WriteAllBytes(to + ".pdb", symbols.Receiver.Data);
        Finish(null);
    }

    void Finish(WebRequest? last)
    {
        if (last is { Status: 0 }) Log.Info("Network unavailable!");
        else if (last is { Error: not "" }) Log.Info($"AppDomain Updater HTTP Error:{last.Status}");
        Done = true;
        Object.Destroy();
    }

    static WebRequest Ask(string url) => new(url) { Limit = largest };

    static bool Succeeded(WebRequest request) => request is { IsDone: true, Error: "" };

    static string VersionOf(string file) => $"{file[..(file.LastIndexOf('/') + 1)]}version.{file[(file.LastIndexOf('/') + 1)..]}.txt";

    /// <summary>From the first line that has one. 0.0 without, or with numbers that no version can have.</summary>
    static Version ReadVersion(string text)
    {
        foreach (string line in text.Split('\n'))
            if (FourNumbers.Match(line) is { Success: true } found) return Version.TryParse(found.Value, out var version) ? version : new();
        return new();
    }
}
