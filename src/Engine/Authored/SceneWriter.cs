/*
 * Write first numbers all objects and components and then writes them, so that a reference may
 * also point forwards. The numbers have to follow the order in which SceneReader fills its list:
 * each object, then its components. WriteFields, WriteValue and WriteReference go down through the
 * authored fields and throw on what couldn't be read back, with the path to it in the message.
 * WriteAsset takes the same way for one asset, without numbers.
 */
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Engine;

/// <summary>
/// Writes objects as a scene or template file: JSON with one entry for each object, parents before children.
/// References to objects and components of the file are numbers, those to content are texts.
/// </summary>
public static class SceneWriter
{
    /// <summary>Names in a file that no field can have.</summary>
    internal const string TypeMark = "$type", Enabled = "$enabled";

    /// <summary>
    /// Counted in open JSON arrays and objects. A component's fields are at depth 4 already, so
    /// records directly inside each other may go 29 deep, and the next one throws. Without a limit,
    /// a record that holds itself would be followed on and on.
    /// </summary>
    const int deepest = 32;

    public static byte[] Write(params IReadOnlyList<SceneObject> roots)
    {
        var objects = roots.SelectMany(static root => root.WithAllBelow()).ToArray();
        var numbers = new Dictionary<EngineObject, int>(ReferenceEqualityComparer.Instance);
        foreach (var thing in objects)
        {
            // The count is taken before the entry is added, so numbers begin at 0. An object with
            // two components takes 0, 1 and 2, and the next object is 3.
            numbers[thing] = numbers.Count;
            foreach (var component in thing.Components) numbers[component] = numbers.Count;
        }
        return Write(json =>
        {
            json.WriteStartArray();
            foreach (var thing in objects) WriteObject(json, thing, numbers);
            json.WriteEndArray();
        });
    }

    /// <summary>Writes the name of an asset's type and its authored fields, as <see cref="SceneReader.ReadAsset"/> reads them.</summary>
    public static byte[] WriteAsset(Asset asset) => Write(json =>
    {
        json.WriteStartObject();
        WriteType(json, asset.GetType(), asset.Name);
        // Nothing has a number here, so each reference has to lead to content with a source, or
        // the writing fails.
        WriteFields(json, asset, [], asset.Name);
        json.WriteEndObject();
    });

    static byte[] Write(Action<Utf8JsonWriter> write)
    {
        using var stream = new MemoryStream();
        // The writer has to be disposed before the stream is read, as only then has it passed on
        // all its text. The fixed line end gives the same bytes on every system.
        using (var json = new Utf8JsonWriter(stream, new() { Indented = true, NewLine = "\n", Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping })) write(json);
        return stream.ToArray();
    }

    static void WriteObject(Utf8JsonWriter json, SceneObject thing, Dictionary<EngineObject, int> numbers)
    {
        json.WriteStartObject();
        json.WriteString("name", thing.Name);
        // If the parent isn't written too, the object gets no entry for it and is read as a root.
        if (thing.Transform.Parent is { } parent && numbers.TryGetValue(parent.Object, out int number)) json.WriteNumber("parent", number);
        // Written only when false, as the reader takes a missing entry for true.
        if (!thing.Active) json.WriteBoolean("active", false);
        if (thing.Tag != "") json.WriteString("tag", thing.Tag);
        if (thing.Layer != 0) json.WriteNumber("layer", thing.Layer);
        json.WriteStartArray("components");
        foreach (var component in thing.Components)
        {
            json.WriteStartObject();
            WriteType(json, component.GetType(), component.Name);
            if (!component.Enabled) json.WriteBoolean(Enabled, false);
            WriteFields(json, component, numbers, component.Name);
            json.WriteEndObject();
        }
        json.WriteEndArray();
        json.WriteEndObject();
    }

    static void WriteFields(Utf8JsonWriter json, object holder, Dictionary<EngineObject, int> numbers, string where)
    {
        var type = holder.GetType();
        // Such a field stops the writing only if something would be lost: an empty dictionary
        // passes, one with an entry throws.
        foreach (var field in AuthoredFields.UnsavableOf(type))
            if (IsFilled(field.GetValue(holder)))
                throw new InvalidOperationException($"{where}/{type.Name}.{field.Name} is a {field.FieldType.Name}, which can't be saved. Mark the field [NotAuthored], or its class [Serializable].");
        foreach (var field in AuthoredFields.Of(type))
        {
            json.WritePropertyName(field.Name);
            WriteValue(json, field.GetValue(holder), field.FieldType, numbers, $"{where}/{type.Name}.{field.Name}");
        }
    }

    /// <summary>
    /// A struct counts as empty while it equals its default value.
    /// </summary>
    static bool IsFilled(object? value) => value switch
    {
        null => false,
        ICollection many => many.Count > 0,
        ValueType plain => !plain.Equals(Activator.CreateInstance(plain.GetType())),
        _ => true,
    };

    /// <param name="type">As which it is declared. The name of any other type is written with the value.</param>
    static void WriteValue(Utf8JsonWriter json, object? value, Type type, Dictionary<EngineObject, int> numbers, string where)
    {
        // The order matters: enums, chars and ulongs are IConvertible as well, but need their own
        // form. A ulong above the range of long, for one, would overflow in the general case for
        // numbers.
        switch (value)
        {
            case null or EngineObject { IsDestroyed: true }: json.WriteNullValue(); break;
            case string text: json.WriteStringValue(text); break;
            case bool flag: json.WriteBooleanValue(flag); break;
            case Enum choice: json.WriteNumberValue(Convert.ToInt64(choice)); break;
            case float number when float.IsFinite(number): json.WriteNumberValue(number); break;
            case double number when double.IsFinite(number): json.WriteNumberValue(number); break;
            case float or double: json.WriteStringValue(FormattableString.Invariant($"{value}")); break;
            case char letter: json.WriteStringValue(letter.ToString()); break;
            case ulong number: json.WriteNumberValue(number); break;
            case IConvertible number: json.WriteNumberValue(Convert.ToInt64(number)); break;
            case EngineObject reference: WriteReference(json, reference, numbers, where); break;
            // A record that can also be walked through is written by its fields.
            case IList list when type.IsArray || AuthoredFields.IsList(type):
                json.WriteStartArray();
                foreach (object? item in list) WriteValue(json, item, AuthoredFields.ElementOf(type), numbers, where);
                json.WriteEndArray();
                break;
            default:
                if (json.CurrentDepth > deepest) throw new InvalidOperationException($"{where} holds itself");
                json.WriteStartObject();
                // The reader takes the declared type when none is named, so only a differing one
                // is written. A filled nullable is boxed as its inner type, which is why that is
                // compared.
                if (value.GetType() != (Nullable.GetUnderlyingType(type) ?? type)) WriteType(json, value.GetType(), where);
                WriteFields(json, value, numbers, where);
                json.WriteEndObject();
                break;
        }
    }

    static void WriteType(Utf8JsonWriter json, Type type, string where)
    {
        string name = TypeNames.Of(type);
        // Tried while writing, so that a type which the reader couldn't find or make fails here
        // and not when the file is loaded.
        if (TypeNames.Find(name) != type || type.GetConstructor(Type.EmptyTypes) is null)
            throw new InvalidOperationException($"{where}: a {name} can't be made again from its name");
        json.WriteString(TypeMark, name);
    }

    static void WriteReference(Utf8JsonWriter json, EngineObject reference, Dictionary<EngineObject, int> numbers, string where)
    {
        // A number goes before a source: what is in the file is referred to there, even if it also
        // came from content.
        if (numbers.TryGetValue(reference, out int number)) { json.WriteNumberValue(number); return; }
        string source = reference switch
        {
            Asset asset => asset.Source,
            SceneObject template => template.Source,
            Component component => component.Object.Source,
            _ => "",
        };
        if (source == "") throw new InvalidOperationException($"{where} refers to {reference}, which is neither in the file nor from content");
        json.WriteStringValue(source);
    }
}
