using Lumetto.Yiro;

namespace Lumetto.CodingTools;

/// <summary>A binary store whose map can be emptied, shared and turned into bytes.</summary>
public class MyBinaryDataStorage : BinaryDataStorage
{
    public void Clear() => Empty();
    public Dictionary<string, object?> GetDict() => Map;
    public void SetDict(Dictionary<string, object?> dict) => _dataDict = dict;
    public byte[]? GetBytes() => Serialize();
}
