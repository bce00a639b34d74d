/*
 * Turns a recipe's values into 32 hex digits: they are written in order to a stream, hashed with
 * SHA-256, and the first 16 bytes kept. Values are told apart by runtime type; shapes and structs
 * are read field by field through reflection, so a new or reordered field changes the name.
 */
using System.Reflection;
using System.Security.Cryptography;
using System.Text;

namespace Studio;

/// <summary>A short name for a recipe: equal for equal clay, whatever it is made of.</summary>
static class Fingerprint
{
    public static string Of(params object?[] ingredients)
    {
        // Compared by reference: a shape used twice is walked once and its digest reused.
        var known = new Dictionary<Shape, byte[]>(ReferenceEqualityComparer.Instance);
        return Convert.ToHexStringLower(Hash(writer => { foreach (var each in ingredients) Add(writer, each, known); }).AsSpan(0, 16));
    }

    static byte[] Hash(Action<BinaryWriter> fill)
    {
        var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream, Encoding.UTF8);
        fill(writer);
        writer.Flush();
        // GetBuffer also returns unused capacity, which the slice keeps out.
        return SHA256.HashData(stream.GetBuffer().AsSpan(0, (int)stream.Length));
    }

    static void Add(BinaryWriter writer, object? value, Dictionary<Shape, byte[]> known)
    {
        // Strings and byte arrays are also IEnumerable, floats and ints also ValueType, so their
        // cases must come first.
        switch (value)
        {
            case null: writer.Write((byte)0); break;
            case float number: writer.Write(number); break;
            case int number: writer.Write(number); break;
            case string text: writer.Write(text); break;
            case byte[] bytes: writer.Write(bytes); break;
            case Shape shape:
                if (!known.TryGetValue(shape, out var hash))
                    known[shape] = hash = Hash(inner => { inner.Write(shape.GetType().Name); AddFields(inner, shape, known); });
                writer.Write(hash);
                break;
            case IEnumerable list:
                foreach (var item in list) Add(writer, item, known);
                // Marks the end: without it, ((1), 2) and ((1, 2)) would write the same bytes.
                writer.Write((byte)1);
                break;
            case ValueType: AddFields(writer, value, known); break;
            default: throw new NotSupportedException($"{value.GetType()} in a recipe");
        }
    }

    static void AddFields(BinaryWriter writer, object value, Dictionary<Shape, byte[]> known)
    {
        // Reflection on a derived type omits its bases' private fields, hence the climb.
        for (var type = value.GetType(); type != null && type != typeof(object); type = type.BaseType)
            foreach (var field in type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                Add(writer, field.GetValue(value), known);
    }
}
