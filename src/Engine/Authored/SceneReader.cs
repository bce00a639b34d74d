/*
 * Read makes the objects in the order of the file and puts each, followed by its components, into
 * one list, whose positions are the numbers that references use. Fields are read only after that,
 * because a reference may point further down. ReadFields, ReadValue and ReadList call each other
 * down through nested values, and Whole replaces nulls that the code shouldn't meet. ReadAsset
 * reads the fields of a single asset in the same way, without a list of objects.
 */
using System.Globalization;
using System.Text.Json;

namespace Engine;

/// <summary>
/// Reads a scene or template file. Its objects sleep until a scene takes them. Fields that the file doesn't name keep
/// what the code gave them; unknown types are logged and left out.
/// </summary>
public static class SceneReader
{
    public static SceneObject[] Read(ReadOnlyMemory<byte> file)
    {
        using var document = JsonDocument.Parse(file);
        var all = new List<EngineObject?>();
        var roots = new List<SceneObject>();
        // These elements can be read only while the document is open, so the second pass has to
        // end before this method does.
        var entries = new List<(Component Component, JsonElement Fields)>();
        foreach (var entry in document.RootElement.EnumerateArray())
        {
            var thing = ReadObject(entry, all, entries);
            // The number is looked up at once, so a parent has to stand before its children in the
            // file.
            if (entry.TryGetProperty("parent", out var parent)) ((SceneObject)all[parent.GetInt32()]!).Transform.AddRead(thing.Transform);
            else roots.Add(thing);
        }
        foreach (var (component, fields) in entries)
        {
            ReadFields(component, fields, all);
            // Its own fields are filled by now, but those of components further down the file are
            // not.
            component.CallAuthored();
        }
        return [.. roots];
    }

    /// <summary>Reads one asset that was written by its authored fields.</summary>
    public static Asset ReadAsset(byte[] file)
    {
        using var document = JsonDocument.Parse(file);
        var type = TypeOf(document.RootElement, typeof(Asset)) ?? throw new InvalidDataException("Its type is unknown");
        var asset = (Asset)Activator.CreateInstance(type)!;
        // The list is empty, so an asset can refer to content by text only; a number would throw.
        ReadFields(asset, document.RootElement, []);
        return asset;
    }

    static SceneObject ReadObject(JsonElement entry, List<EngineObject?> all, List<(Component, JsonElement)> entries)
    {
        var components = entry.GetProperty("components");
        // The kind of transform is settled when the object is made, so it is looked up beforehand.
        // A RectTransform counts only as the first component.
        bool isRect = components.GetArrayLength() > 0 && components[0].GetProperty(SceneWriter.TypeMark).ValueEquals(nameof(RectTransform));
        var thing = new SceneObject(entry.GetProperty("name").GetString()!, isRect, null, asTemplate: true);
        thing.PresetActive(!entry.TryGetProperty("active", out var active) || active.GetBoolean());
        if (entry.TryGetProperty("tag", out var tag)) thing.Tag = tag.GetString()!;
        if (entry.TryGetProperty("layer", out var layer)) thing.Layer = layer.GetInt32();
        all.Add(thing);
        foreach (var part in components.EnumerateArray())
        {
            string name = part.GetProperty(SceneWriter.TypeMark).GetString()!;
            var component = name is nameof(Transform) or nameof(RectTransform) ? thing.Transform : Make(name, thing);
            // An unknown component takes its number too, as null, or all later references would be
            // off by one. If object 0 has its transform as 1 and an unknown component as 2, the
            // next object is still 3.
            all.Add(component);
            if (component is null) continue;
            if (part.TryGetProperty(SceneWriter.Enabled, out var enabled)) component.PresetEnabled(enabled.GetBoolean());
            entries.Add((component, part));
        }
        return thing;
    }

    static Component? Make(string name, SceneObject thing)
    {
        if (TypeNames.Find(name) is not { } type || !typeof(Component).IsAssignableFrom(type))
        {
            Log.Error($"{thing.Name}: there is no component {name}");
            return null;
        }
        var component = (Component)Activator.CreateInstance(type)!;
        thing.Place(component);
        return component;
    }

    static void ReadFields(object holder, JsonElement json, List<EngineObject?> all)
    {
        foreach (var field in AuthoredFields.Of(holder.GetType()))
        {
            // Even a value that the code gave goes through Whole, as it may be null or hold nulls.
            object? value = json.TryGetProperty(field.Name, out var written) ? ReadValue(written, field.FieldType, all) : Whole(field.GetValue(holder), field.FieldType);
            // A class that holds its own kind, like a link of a chain, may end with null.
            field.SetValue(holder, value is null && !field.FieldType.IsInstanceOfType(holder) ? Whole(null, field.FieldType) : value);
        }
    }

    static object? ReadValue(JsonElement json, Type type, List<EngineObject?> all)
    {
        if (json.ValueKind == JsonValueKind.Null) return null;
        // A boxed int can be put into an int? field as it is, so only the inner type matters from
        // here on.
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (type == typeof(string)) return json.GetString();
        if (type == typeof(bool)) return json.GetBoolean();
        // JSON has no numbers for infinity and NaN, so SceneWriter writes them as texts.
        if (type == typeof(float)) return json.ValueKind == JsonValueKind.String ? float.Parse(json.GetString()!, CultureInfo.InvariantCulture) : json.GetSingle();
        if (type == typeof(double)) return json.ValueKind == JsonValueKind.String ? double.Parse(json.GetString()!, CultureInfo.InvariantCulture) : json.GetDouble();
        if (type == typeof(char)) return json.GetString()![0];
        // Read apart from the other whole numbers, as its upper half doesn't fit the long that
        // they go through.
        if (type == typeof(ulong)) return json.GetUInt64();
        if (type.IsEnum) return Enum.ToObject(type, json.GetInt64());
        if (type.IsPrimitive) return Convert.ChangeType(json.GetInt64(), type, CultureInfo.InvariantCulture);
        if (typeof(EngineObject).IsAssignableFrom(type)) return ReadReference(json, type, all);
        if (type.IsArray || AuthoredFields.IsList(type)) return ReadList(json, type, all);
        // A record whose type is unknown becomes null. ReadFields and ReadList then try to put an
        // empty one of the declared type in its place.
        if (TypeOf(json, type) is not { } made) return null;
        object record = Activator.CreateInstance(made)!;
        ReadFields(record, json, all);
        return record;
    }

    /// <summary>The type that is named with a value, or the declared one.</summary>
    static Type? TypeOf(JsonElement json, Type declared)
    {
        if (!json.TryGetProperty(SceneWriter.TypeMark, out var name)) return declared;
        // An abstract type can't be made, and one that doesn't fit the declared type couldn't be
        // stored in the field, so both count as not found.
        if (TypeNames.Find(name.GetString()!) is { IsAbstract: false } type && declared.IsAssignableFrom(type)) return type;
        Log.Error($"There is no {declared.Name} named {name}");
        return null;
    }

    static object? ReadReference(JsonElement json, Type type, List<EngineObject?> all)
    {
        var found = json.ValueKind == JsonValueKind.Number ? all[json.GetInt32()] : AssetStore.Resolve(type, json.GetString()!);
        // Something of another type is dropped here, since storing it in the field would throw.
        return type.IsInstanceOfType(found) ? found : null;
    }

    static IList ReadList(JsonElement json, Type type, List<EngineObject?> all)
    {
        var element = AuthoredFields.ElementOf(type);
        int count = json.GetArrayLength();
        var list = (IList)(type.IsArray ? Array.CreateInstance(element, count) : Activator.CreateInstance(type)!);
        int at = 0;
        foreach (var item in json.EnumerateArray())
        {
            // A null text in a list becomes an empty one, while a null reference stays null.
            object? value = ReadValue(item, element, all) ?? Whole(null, element);
            if (type.IsArray) list[at++] = value;
            else list.Add(value);
        }
        return list;
    }

    /// <summary>Lists, texts and records are never null after loading, and neither are those inside them.</summary>
    /// <param name="depth">Records that can hold their own kind have to end somewhere.</param>
    static object? Whole(object? value, Type type, int depth = 0)
    {
        // References and nullables may be null. The value of a field starts at depth 0 and each
        // record inside adds one, so what lies at depth 5 is left as it is, null or not.
        if (typeof(EngineObject).IsAssignableFrom(type) || Nullable.GetUnderlyingType(type) is not null || depth > 4) return value;
        if (type == typeof(string)) return value ?? "";
        if (type.IsArray) return value ?? Array.CreateInstance(type.GetElementType()!, 0);
        if (value is null && type.IsAbstract) return null;
        value ??= Activator.CreateInstance(type)!;
        if (AuthoredFields.IsPlain(type) || AuthoredFields.IsList(type)) return value;
        // For a struct this changes the boxed copy, so callers have to store what is returned.
        foreach (var field in AuthoredFields.Of(value.GetType())) field.SetValue(value, Whole(field.GetValue(value), field.FieldType, depth + 1));
        return value;
    }
}
