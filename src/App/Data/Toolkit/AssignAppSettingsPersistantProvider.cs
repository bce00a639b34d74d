using Lumetto.Yiro;

namespace Lumetto.CodingTools;

/// <summary>
/// On a device, keeps a store among the private files that the host looks after. The file in the app's own folder is
/// what earlier versions wrote: it is read as long as there is no private one.
/// </summary>
public class AssignAppSettingsPersistantProvider(string name) : BaseAppSettingsPersistantProvider(name)
{
    static bool IsOnDevice => BasicEntry.Ins.IsAndroidPlatform;

    public override string[] FilePaths => IsOnDevice ? [_name, .. base.FilePaths] : base.FilePaths;

    public override bool Save(string filePath, byte[] bytes)
    {
        if (!IsOnDevice) return base.Save(filePath, bytes);
        if (filePath == _name) return SavePrivately(bytes);
        // Behind a private file, this one wouldn't be read again.
        return !LumoAndroid.IsExistInFilesDir(_name) && base.Save(filePath, bytes);
    }

    public override byte[]? Load(string filePath, bool fromBackUp)
    {
        if (!IsOnDevice || filePath != _name) return base.Load(filePath, fromBackUp);
        string file = fromBackUp ? _name + StoreFile.BackupEnding : _name;
        return LumoAndroid.IsExistInFilesDir(file) ? LumoAndroid.ReadFromFilesDir(file) : null;
    }

    bool SavePrivately(byte[] bytes)
    {
        try
        {
            if (Load(_name, false) is { } old && ReadsWell(old)) LumoAndroid.WriteToFilesDir(_name + StoreFile.BackupEnding, old);
            LumoAndroid.WriteToFilesDir(_name, bytes);
            // The host doesn't say whether it wrote.
            return Load(_name, false) is { } written && written.AsSpan().SequenceEqual(bytes);
        }
        catch (Exception error)
        {
            Log.Exception(error);
            return false;
        }
    }
}
