/*
 * Turns the bytes of a stored map back into dictionaries, lists, arrays and simple values. Read
 * decodes the root record; Map makes an empty dictionary and queues it with its record. The loop
 * in Read then lets Fill add the entries, and Value turns each stored value into an object, which
 * may queue further maps. The objects already met are remembered by record id for the whole read,
 * so what the file shares is shared again.
 */
using System.Formats.Nrbf;
using System.Runtime.Serialization;

namespace Lumetto.Yiro;

/// <summary>Reads a stored map. Only the known kinds of values come to life, never a type that the file names.</summary>
sealed class StoredMapReader
{
    readonly Dictionary<SerializationRecordId, object> known = [];
    // Maps are filled one after the other, so that no file can nest them too deeply for the stack.
    readonly Queue<(Dictionary<string, object?> Map, ClassRecord Record)> unfilled = new();

    public static Dictionary<string, object?> Read(byte[] bytes)
    {
        var reader = new StoredMapReader();
        var root = reader.Map(NrbfDecoder.DecodeClassRecord(new MemoryStream(bytes)));
        while (reader.unfilled.TryDequeue(out var next)) reader.Fill(next.Map, next.Record);
        return root;
    }

    Dictionary<string, object?> Map(ClassRecord record)
    {
        if (!record.TypeNameMatches(typeof(Dictionary<string, object>))) throw Unknown(record);
        var map = new Dictionary<string, object?>();
        // Registered while still empty, so that a map that contains itself, directly or through
        // another, is found by its id instead of being made again.
        known.Add(record.Id, map);
        unfilled.Enqueue((map, record));
        return map;
    }

    void Fill(Dictionary<string, object?> map, ClassRecord record)
    {
        // StoredMapWriter leaves out KeyValuePairs for a map of capacity 0, so this has to come
        // before the check for that member.
        if (record.GetInt32("HashSize") == 0) return;
        if (!record.HasMember("KeyValuePairs") || record.GetArrayRecord("KeyValuePairs") is not SZArrayRecord<SerializationRecord> entries)
            throw new SerializationException("The keys for this dictionary are missing.");
        foreach (var entry in entries.GetArray().Cast<ClassRecord>())
        {
            string key = entry.GetString("key") ?? throw new SerializationException("One of the serialized keys is null.");
            // A key that occurs twice makes Add throw an ArgumentException.
            map.Add(key, Value(entry.GetRawValue("value")));
        }
    }

    object? Value(object? value)
    {
        if (value is not SerializationRecord record) return StoredValue.IsKnownKind(value) ? value : throw new SerializationException($"A stored map can't hold {value!.GetType()}.");
        if (known.TryGetValue(record.Id, out object? met)) return met;
        // An enumeration counts as its number; its type needn't exist any more.
        if (record is ClassRecord enumeration && enumeration.HasMember("value__") && enumeration.GetRawValue("value__") is ValueType number) return number;
        if (record is ClassRecord map && map.TypeNameMatches(typeof(Dictionary<string, object>))) return Map(map);
        // The array behind a list may be longer than the list: _items of length 4 with a _size of
        // 3 gives the first three.
        object read = record switch
        {
            SZArrayRecord<byte> bytes => bytes.GetArray(),
            SZArrayRecord<string> texts => texts.GetArray(),
            ClassRecord list when list.TypeNameMatches(typeof(List<string>)) =>
                ((SZArrayRecord<string>)list.GetArrayRecord("_items")!).GetArray().Take(list.GetInt32("_size")).ToList(),
            _ => throw Unknown(record),
        };
        known.Add(record.Id, read);
        return read;
    }

    static SerializationException Unknown(SerializationRecord record) => new($"A stored map can't hold {record.TypeName.FullName}.");
}
