using System.Diagnostics;
using Fernhold;
using Lumetto.CodingTools;
using Lumetto.Yiro;

namespace Zorbly.DevTools;

/// <summary>The sources of a project's scripts. What a developer has changed is compiled and played, without packing the content anew.</summary>
sealed class ScriptSource(string project) : IAppDomainLoader
{
    readonly string folder = Path.GetDirectoryName(project)!;

    public bool IsAsyncLoader => false;

    /// <summary>Scenes know its types by this name. The build's own file stays as it is.</summary>
    string Library => Path.Combine(folder, "obj", "launcher", $"Scripts.{Path.GetFileName(folder)}.dll");

    public static ScriptSource? Find(string name) =>
        PathUtil.StaysInside(name) && Sources.Find($"src/Projects/{name}/{name}.csproj") is { } found ? new(found) : null;

    /// <returns>The compiler's complaints; null if it has none.</returns>
    public async Task<string?> Compile()
    {
        string last = Path.Combine(folder, "obj", "compile.txt");
        if (!File.Exists(last)) return $"{Path.GetFileName(folder)} was never built: run scripts/content first";
        string[] known = await File.ReadAllLinesAsync(last);
        string arguments = Path.ChangeExtension(Library, ".txt");
        Directory.CreateDirectory(Path.GetDirectoryName(Library)!);
        await File.WriteAllLinesAsync(arguments, known.Skip(1).Where(IsNoSource).Concat(Files()).Append($"/out:\"{Library}\""));
        using var compiler = Process.Start(new ProcessStartInfo(known[0], ["/shared", "@" + arguments]) { RedirectStandardOutput = true, WorkingDirectory = folder })!;
        string said = await compiler.StandardOutput.ReadToEndAsync();
        await compiler.WaitForExitAsync();
        return compiler.ExitCode == 0 ? null : string.Join('\n', said.Split('\n').Where(static line => line.Contains(": error")).Select(Shorten));
    }

    /// <summary>Sources are listed anew, since some may have come or gone. Those that the build makes stay.</summary>
    static bool IsNoSource(string argument) =>
        argument.StartsWith("obj", StringComparison.Ordinal) || argument.StartsWith('/') && !argument.EndsWith(".cs", StringComparison.Ordinal) && !argument.StartsWith("/out:", StringComparison.Ordinal) && !argument.StartsWith("/refout:", StringComparison.Ordinal);

    IEnumerable<string> Files() =>
        from place in (string[])[folder, Path.Combine(folder, "..", "Library")]
        from file in Directory.EnumerateFiles(place, "*.cs", SearchOption.AllDirectories)
        where Path.GetRelativePath(place, file).Split(Path.DirectorySeparatorChar)[0] is not ("obj" or "bin")
        select $"\"{file}\"";

    string Shorten(string line) => line.Replace(folder + Path.DirectorySeparatorChar, "", StringComparison.Ordinal);

    public VrelDomain Load(string codeName)
    {
        Dll.Add(codeName);
        return VrelDomain.RegisterAppDomain(codeName, File.ReadAllBytes(Library));
    }

    public VrelDomainLoadInfo LoadAsync(string codeName) => throw new NotSupportedException();
}
