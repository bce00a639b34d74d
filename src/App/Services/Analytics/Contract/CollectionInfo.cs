/*
 * Carries one record between JSON and plain fields: the constructor reads each field by its own
 * name, and ToJsonString writes the object back.
 */
using Lumetto.Yiro;

namespace UserLogCollection;

/// <summary>One thing that a child did, and when.</summary>
[Serializable]
public class CollectionInfo
{
    public string eventName = "", startTime = "", endTime = "";

    /// <summary>In seconds.</summary>
    public int timelength;

    public CollectionInfo() { }

    public CollectionInfo(LmJsonObject json)
    {
        eventName = Member("eventName")?.AsString() ?? "";
        startTime = Member("startTime")?.AsString() ?? "";
        endTime = Member("endTime")?.AsString() ?? "";
        timelength = Member("timelength")?.AsInt() ?? 0;

        // Null if json is no dictionary or lacks the name; the fields then become "" or 0.
        LmJsonObject? Member(string name) => json.AsDictionary()?.GetValueOrDefault(name);
    }

    public string ToJsonString() => LmJson.Serialize(this);
}
