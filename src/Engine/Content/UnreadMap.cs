namespace Engine;

/// <summary>
/// What a store began with because its file was there but couldn't be read. When the file can be read later, only what
/// was changed since then goes on top of it.
/// </summary>
public sealed class UnreadMap(Dictionary<string, object?> standIn)
{
    readonly Dictionary<string, object?> before = new(standIn);

    public Dictionary<string, object?> PutChanges(Dictionary<string, object?> current, Dictionary<string, object?> read)
    {
        foreach (string key in before.Keys.Where(key => !current.ContainsKey(key))) read.Remove(key);
        foreach (var (key, value) in current)
        {
            if (!before.TryGetValue(key, out object? old) || !Equals(old, value)) read[key] = value;
        }
        return read;
    }
}
