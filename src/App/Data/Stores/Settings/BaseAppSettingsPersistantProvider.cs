using Lumetto.Yiro;

namespace Lumetto.CodingTools;

/// <summary>Keeps a store in a file of its own name in the app's folder.</summary>
public class BaseAppSettingsPersistantProvider : AppSettingsPersistantProvider
{
    protected readonly string _name;

    /// <summary>Names may come from content, so a name that leads out of the folder is refused.</summary>
    public BaseAppSettingsPersistantProvider(string name)
    {
        if (!PathUtil.StaysInside(name)) throw new ArgumentException($"A save file can't be named \"{name}\".", nameof(name));
        _name = name;
    }

    public override string[] FilePaths => [PathUtil.Build(Folders.Persistent, _name)];
}
