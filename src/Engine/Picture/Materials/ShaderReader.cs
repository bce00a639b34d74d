/*
 * Splits a shader's text into passes and properties. Read first puts included files in place, then
 * goes through the lines: those with @ change the state or the part being filled, and the others
 * are appended to that part. EndPass joins the collected parts into a ShaderPass. Properties are
 * then found by regular expressions over the whole text, whichever part they stand in.
 */
using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace Engine;

/// <summary>Reads shader files.</summary>
static partial class ShaderReader
{
    public static Parts Read(string text)
    {
        var passes = new List<ShaderPass>();
        StringBuilder vertex = new(), fragment = new(), shared = new(), part = shared;
        // Without any @ lines for them, these make a solid surface. The queue counts for the whole
        // shader; blend, cull and depth carry over from pass to pass until set again.
        var queue = 2000;
        var blend = BlendMode.None;
        var cull = CullMode.Back;
        var depth = DepthMode.Write;
        text = Include().Replace(text, static match => Shader.TextOf(match.Groups[1].Value) ?? throw new InvalidDataException($"there is no {match.Groups[1].Value} to include"));
        foreach (string line in text.Split('\n'))
        {
            if (!line.StartsWith('@')) { part.Append(line).Append('\n'); continue; }
            string[] words = line[1..].Split(' ', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);
            switch (words[0])
            {
                case "queue": queue = int.Parse(words[1], CultureInfo.InvariantCulture); break;
                case "blend": blend = Enum.Parse<BlendMode>(words[1], ignoreCase: true); break;
                case "cull": cull = Enum.Parse<CullMode>(words[1], ignoreCase: true); break;
                case "depth": depth = Enum.Parse<DepthMode>(words[1], ignoreCase: true); break;
                case "vertex": part = vertex; break;
                case "fragment": part = fragment; break;
                case "pass": EndPass(); break;
                default: throw new InvalidDataException($"nobody knows @{words[0]}");
            }
        }
        EndPass();
        return new(queue, [.. passes], Properties(text));

        void EndPass()
        {
            if (fragment.Length == 0) return;
            string ownVertex = vertex.Length > 0 ? vertex.ToString() : ShaderText.UsualVertex;
            passes.Add(new(ShaderText.VertexStart + shared + ownVertex, ShaderText.FragmentStart + shared + fragment, blend, cull, depth));
            vertex.Clear();
            fragment.Clear();
            // Shared text is never cleared: each pass gets all of it that was read up to its end.
            part = shared;
        }
    }

    /// <summary>
    /// A uniform declared in several parts counts once, and the first declaration gives its type
    /// and default.
    /// </summary>
    static ShaderProperty[] Properties(string text) =>
    [
        .. Uniforms().Matches(text).SelectMany(static line => Uniform().Matches(line.Groups["names"].Value).Select(match => Property(line.Groups["type"].Value, match)))
            .DistinctBy(static property => property.Number),
    ];

    static ShaderProperty Property(string type, Match uniform)
    {
        string name = uniform.Groups["name"].Value;
        if (uniform.Groups["array"].Success) throw new InvalidDataException($"{name} is an array, which materials can't hold: give its parts names of their own");
        return new(Shader.PropertyNumber(name), name, type, Value(uniform.Groups["value"].Value));
    }

    /// <summary>"0.5", "vec3(1)" or "vec4(1, 0.5, 0, 1)".</summary>
    static Vector4 Value(string text)
    {
        // Without a bracket, IndexOf gives -1 and the text is taken from its start. A single
        // number fills all four components, so "vec3(1)" becomes (1, 1, 1, 1); with two or three,
        // the rest are 0.
        float[] parts = [.. text[(text.IndexOf('(') + 1)..].TrimEnd(')', ' ').Split(',').Where(static part => part != "")
            .Select(static part => float.Parse(part, CultureInfo.InvariantCulture))];
        return parts.Length switch { 0 => default, 1 => new(parts[0]), 2 => new(parts[0], parts[1], 0, 0), 3 => new(parts[0], parts[1], parts[2], 0), _ => new(parts) };
    }

    [GeneratedRegex(@"^@include (\S+)", RegexOptions.Multiline)]
    private static partial Regex Include();

    /// <summary>
    /// Takes all names up to the semicolon; Uniform then parts them. "_A = vec2(1, 2), _B" gives _A
    /// with the value "vec2(1, 2)", whose inner comma doesn't split it, and _B with none, which
    /// becomes zero.
    /// </summary>
    [GeneratedRegex(@"^\s*uniform\s+(?<type>\w+)\s+(?<names>[^;]+);", RegexOptions.Multiline)]
    private static partial Regex Uniforms();

    /// <summary>One of several behind a type, perhaps with its value.</summary>
    [GeneratedRegex(@"(?<name>\w+)\s*(?<array>\[)?[^,=]*(=\s*(?<value>[^,(]+(\([^)]*\))?))?\s*(,|$)")]
    private static partial Regex Uniform();

    public readonly record struct Parts(int Queue, ShaderPass[] Passes, ShaderProperty[] Properties);
}
