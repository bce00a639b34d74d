using System.Collections.Concurrent;
using System.Security.Cryptography;

namespace Studio;

/// <summary>
/// Bakes clay into meshes and keeps them on disk by content, so that a small change only costs what it changes.
/// Fresh and kept ones are the same to the last bit.
/// </summary>
public static class Kiln
{
    static readonly Lazy<byte[]> kit = new(HashOfKit);
    static readonly ConcurrentDictionary<string, Lazy<Mesh[]>> baked = new();

    /// <summary>Where baked meshes are kept between runs; nowhere if null.</summary>
    public static string? Folder { get; set; }

    /// <inheritdoc cref="Mesher.Build"/>
    public static Mesh[] Bake(Shape shape, int[] triangles, Vector3 origin = default, Shape? around = null,
        IReadOnlyList<(string Name, Vector3 Place)>? bones = null) =>
        Find(Fingerprint.Of(kit.Value, shape, triangles, origin, around, bones), () => Mesher.Build(shape, triangles, origin, around, bones));

    /// <inheritdoc cref="Mesher.BuildFine"/>
    public static Mesh BakeFine(Shape shape, int triangles) =>
        Find(Fingerprint.Of(kit.Value, shape, triangles), () => [Mesher.BuildFine(shape, triangles)])[0];

    static Mesh[] Find(string name, Func<Mesh[]> build) => baked.GetOrAdd(name, _ => new(() =>
    {
        var path = Folder == null ? null : Path.Combine(Folder, name);
        if (path != null && File.Exists(path)) return Unpack(File.ReadAllBytes(path));
        var bytes = Pack(build());
        if (path != null)
        {
            Directory.CreateDirectory(Folder!);
            // Complete or not there: another run may be reading.
            string fresh = $"{path}.{Environment.ProcessId}";
            File.WriteAllBytes(fresh, bytes);
            File.Move(fresh, path, true);
        }
        return Unpack(bytes);
    })).Value;

    static byte[] Pack(Mesh[] meshes)
    {
        var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        foreach (var mesh in meshes)
        {
            var bytes = MeshFile.Write(mesh);
            writer.Write(bytes.Length);
            writer.Write(bytes);
        }
        return stream.ToArray();
    }

    static Mesh[] Unpack(byte[] bytes)
    {
        var meshes = new List<Mesh>();
        for (int at = 0; at < bytes.Length;)
        {
            int length = BitConverter.ToInt32(bytes, at);
            meshes.Add(MeshFile.Read(bytes.AsSpan(at + 4, length)));
            at += 4 + length;
        }
        return [.. meshes];
    }

    /// <summary>A better mesher must not be served old meshes: its sources lie in this program.</summary>
    static byte[] HashOfKit()
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        var assembly = typeof(Kiln).Assembly;
        foreach (string name in assembly.GetManifestResourceNames().Where(name => name.StartsWith("kit/")).Order(StringComparer.Ordinal))
        {
            using var source = assembly.GetManifestResourceStream(name)!;
            var bytes = new byte[source.Length];
            source.ReadExactly(bytes);
            hash.AppendData(bytes);
        }
        return hash.GetHashAndReset();
    }
}
