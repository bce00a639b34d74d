/*
 * Turns a map of settings into the bytes that StoredMapReader reads. WriteAll writes the header,
 * queues the root map and works through the queue until it is empty. WriteObject picks the method
 * for each queued object; simple values go straight to the output, while ReferLater writes a
 * reference and queues the object behind it. The numbers given out, the class layouts already
 * written and the queue belong to one output, so Write makes a new writer for each call. The order
 * of the output calls is the file format itself.
 */
using System.Globalization;
using System.Runtime.Serialization;

namespace Lumetto.Yiro;

/// <summary>
/// Writes a map as the platform's binary formatter did ([MS-NRBF]), so that files of every version of the app are
/// alike. Values are written in place; arrays, lists and inner maps follow later and are referred to by number.
/// </summary>
sealed class StoredMapWriter
{
    /// <summary>
    /// The numbers go into the file as bytes, and a name without one counts on from the name
    /// before: BinaryArray is 7 and MessageEnd is 11. A name put in between would shift those after
    /// it.
    /// </summary>
    enum RecordKind : byte
    {
        Header, ClassWithId, SystemClassWithMembersAndTypes = 4, BinaryObjectString = 6, BinaryArray, MemberPrimitiveTyped,
        MemberReference, ObjectNull, MessageEnd, ArraySinglePrimitive = 15, ArraySingleString = 17,
    }

    enum MemberKind : byte { Primitive, String, Object, SystemClass, StringArray = 6 }

    enum PrimitiveKind : byte
    {
        Boolean = 1, Byte, Char, Decimal = 5, Double, Int16, Int32, Int64, SByte, Single, TimeSpan = 12, DateTime, UInt16, UInt32, UInt64,
    }

    /// <summary>
    /// Fixed text rather than names taken from typeof, which would carry the assembly of the
    /// running platform into the file.
    /// </summary>
    const string Library = "mscorlib, Version=4.0.0.0, Culture=neutral, PublicKeyToken=b77a5c561934e089";
    const string TextAndObject = $"`2[[System.String, {Library}],[System.Object, {Library}]]";
    const string MapClass = "System.Collections.Generic.Dictionary" + TextAndObject;
    const string EntryClass = "System.Collections.Generic.KeyValuePair" + TextAndObject;
    const string ListClass = $"System.Collections.Generic.List`1[[System.String, {Library}]]";
    const string ComparerClass = "System.Collections.Generic.InternalStringComparer";
    const int RootId = 1, ComparerId = 2;

    readonly BinaryWriter output;
    /// <summary>
    /// Compares by reference: one string instance used twice is written once, while two equal
    /// instances get a number each.
    /// </summary>
    readonly Dictionary<object, int> ids = new(ReferenceEqualityComparer.Instance);
    /// <summary>
    /// Gives the id of the first object written with a layout. The member count is part of the key
    /// because a map has either three or four members.
    /// </summary>
    readonly Dictionary<(string Class, int Members), int> writtenClasses = [];
    readonly Queue<(int Id, object Value)> waiting = new();
    /// <summary>
    /// The root and the comparer have their numbers from the start, so the first one given out is
    /// 3.
    /// </summary>
    int lastId = ComparerId;

    StoredMapWriter(Stream stream) => output = new BinaryWriter(stream);

    public static byte[] Write(Dictionary<string, object?> map)
    {
        var stream = new MemoryStream();
        new StoredMapWriter(stream).WriteAll(map);
        return stream.ToArray();
    }

    void WriteAll(Dictionary<string, object?> root)
    {
        Write(RecordKind.Header);
        output.Write(RootId);
        output.Write(-1); // no header object
        output.Write(1);  // version 1.0
        output.Write(0);

        // Registered before anything is written, so that a root map found inside itself becomes a
        // reference to 1 and isn't queued again.
        ids.Add(root, RootId);
        waiting.Enqueue((RootId, root));
        while (waiting.TryDequeue(out var next)) WriteObject(next.Id, next.Value);
        // May only come once the queue is empty, since references written earlier point to objects
        // that were still waiting.
        Write(RecordKind.MessageEnd);
    }

    /// <summary>
    /// There is no default case: a kind that StoredValue.IsKnownKind accepts and WriteValue passes
    /// to ReferLater needs a case here, or its reference would point to nothing.
    /// </summary>
    void WriteObject(int id, object value)
    {
        switch (value)
        {
            case Dictionary<string, object?> map: WriteMap(id, map); break;
            case List<string?> list: WriteList(id, list); break;
            case string?[] texts: WriteTexts(id, texts); break;
            case byte[] bytes: WriteBytes(id, bytes); break;
        }
    }

    void WriteMap(int id, Dictionary<string, object?> map)
    {
        // A map that never held anything has no entries to refer to.
        bool isUnused = map.Capacity == 0;
        Member[] members =
        [
            new("Version", MemberKind.Primitive, PrimitiveKind.Int32), new("Comparer", MemberKind.SystemClass, ComparerClass),
            new("HashSize", MemberKind.Primitive, PrimitiveKind.Int32), new("KeyValuePairs", MemberKind.SystemClass, EntryClass + "[]"),
        ];
        // The values have to follow in the order of the members: Version, Comparer, HashSize and,
        // unless the map is unused, KeyValuePairs. The count serves as the version.
        WriteClass(id, MapClass, isUnused ? members[..3] : members);
        output.Write(map.Count);
        Refer(ComparerId);
        output.Write(map.Capacity);
        int entriesId = 0;
        // Reserves the number now, because the reference comes before the entries. In a root map
        // with capacity it is 3.
        if (!isUnused) Refer(entriesId = ++lastId);
        // The comparer is written once, with the root; inner maps only refer to it.
        if (id == RootId) WriteClass(ComparerId, ComparerClass);
        if (!isUnused) WriteEntries(entriesId, map);
    }

    void WriteEntries(int id, Dictionary<string, object?> map)
    {
        Write(RecordKind.BinaryArray);
        output.Write(id);
        output.Write((byte)0); // one-dimensional
        output.Write(1);
        output.Write(map.Count);
        output.Write((byte)MemberKind.SystemClass);
        output.Write(EntryClass);
        foreach (var (key, value) in map)
        {
            // Entries get negative numbers, and no value refers to them. The first one's number
            // still serves as the model for the later ones: in a root map it is -4, its key gets
            // 5, and with an int as its value the next entry is -6, modelled on -4.
            WriteClass(-++lastId, EntryClass, new("key", MemberKind.String, null), new("value", MemberKind.Object, null));
            WriteText(key);
            WriteValue(value);
        }
    }

    void WriteList(int id, List<string?> list)
    {
        WriteClass(id, ListClass, new("_items", MemberKind.StringArray, null),
            new("_size", MemberKind.Primitive, PrimitiveKind.Int32), new("_version", MemberKind.Primitive, PrimitiveKind.Int32));
        // ToArray gives an array of just the list's length, so _size matches _items with no spare
        // places.
        ReferLater(list.ToArray());
        output.Write(list.Count);
        output.Write(list.Count);
    }

    void WriteTexts(int id, string?[] texts)
    {
        Write(RecordKind.ArraySingleString);
        output.Write(id);
        output.Write(texts.Length);
        foreach (string? text in texts) WriteText(text);
    }

    void WriteBytes(int id, byte[] bytes)
    {
        Write(RecordKind.ArraySinglePrimitive);
        output.Write(id);
        output.Write(bytes.Length);
        output.Write((byte)PrimitiveKind.Byte);
        output.Write(bytes);
    }

    void WriteClass(int id, string name, params Member[] members)
    {
        // A layout written before isn't repeated: the new id and the id of its model are enough.
        // In both cases the caller must write the member values right afterwards.
        if (writtenClasses.TryGetValue((name, members.Length), out int model))
        {
            Write(RecordKind.ClassWithId);
            output.Write(id);
            output.Write(model);
            return;
        }
        writtenClasses.Add((name, members.Length), id);
        Write(RecordKind.SystemClassWithMembersAndTypes);
        output.Write(id);
        output.Write(name);
        output.Write(members.Length);
        foreach (var member in members) output.Write(member.Name);
        foreach (var member in members) output.Write((byte)member.Kind);
        // Only primitives and system classes have something to add here, a byte or a class name.
        // Text, objects and string arrays have a null Type and write nothing.
        foreach (var member in members)
        {
            if (member.Type is PrimitiveKind primitive) output.Write((byte)primitive);
            else if (member.Type is string type) output.Write(type);
        }
    }

    void WriteValue(object? value)
    {
        switch (value)
        {
            case null or string: WriteText((string?)value); break;
            // Only the number is kept, so a reader gets a number back and has to know the
            // enumeration itself.
            case Enum choice: WriteValue(StoredValue.NumberOf(choice)); break;
            case bool flag: Write(PrimitiveKind.Boolean); output.Write(flag); break;
            case byte number: Write(PrimitiveKind.Byte); output.Write(number); break;
            case sbyte number: Write(PrimitiveKind.SByte); output.Write(number); break;
            case char letter: Write(PrimitiveKind.Char); output.Write(letter); break;
            case short number: Write(PrimitiveKind.Int16); output.Write(number); break;
            case ushort number: Write(PrimitiveKind.UInt16); output.Write(number); break;
            case int number: Write(PrimitiveKind.Int32); output.Write(number); break;
            case uint number: Write(PrimitiveKind.UInt32); output.Write(number); break;
            case long number: Write(PrimitiveKind.Int64); output.Write(number); break;
            case ulong number: Write(PrimitiveKind.UInt64); output.Write(number); break;
            case float number: Write(PrimitiveKind.Single); output.Write(number); break;
            case double number: Write(PrimitiveKind.Double); output.Write(number); break;
            // The format holds a decimal as text; the invariant culture keeps the point in 1.5
            // whatever the user's language.
            case decimal number: Write(PrimitiveKind.Decimal); output.Write(number.ToString(CultureInfo.InvariantCulture)); break;
            // The ticks fit into the lower 62 bits and the kind takes the two above: Utc, which is
            // 1, sets bit 62, and Local, which is 2, sets bit 63.
            case DateTime date: Write(PrimitiveKind.DateTime); output.Write((ulong)date.Ticks | (ulong)date.Kind << 62); break;
            case TimeSpan span: Write(PrimitiveKind.TimeSpan); output.Write(span.Ticks); break;
            // Reached by the kinds that have no case above, such as maps, lists and arrays.
            // Queuing them instead of descending keeps deep nesting off the stack.
            case object when StoredValue.IsKnownKind(value): ReferLater(value); break;
            default: throw new SerializationException($"A stored map can't hold {value.GetType()}.");
        }
    }

    void WriteText(string? text)
    {
        if (text is null)
        {
            Write(RecordKind.ObjectNull);
        }
        else if (ids.TryGetValue(text, out int id))
        {
            Refer(id);
        }
        else
        {
            ids.Add(text, ++lastId);
            Write(RecordKind.BinaryObjectString);
            output.Write(lastId);
            output.Write(text);
        }
    }

    void ReferLater(object value)
    {
        if (!ids.TryGetValue(value, out int id))
        {
            // The number is registered together with the queuing, so an object met again, even
            // while it waits, only gets another reference. This also ends cycles.
            ids.Add(value, id = ++lastId);
            waiting.Enqueue((id, value));
        }
        Refer(id);
    }

    void Refer(int id)
    {
        Write(RecordKind.MemberReference);
        output.Write(id);
    }

    void Write(RecordKind kind) => output.Write((byte)kind);

    void Write(PrimitiveKind kind)
    {
        Write(RecordKind.MemberPrimitiveTyped);
        output.Write((byte)kind);
    }

    /// <summary>
    /// Type depends on Kind: a PrimitiveKind for Primitive, a class name for SystemClass, otherwise
    /// null.
    /// </summary>
    readonly record struct Member(string Name, MemberKind Kind, object? Type);
}
