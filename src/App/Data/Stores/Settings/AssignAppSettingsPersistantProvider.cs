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
        if (filePath != _name)
        {
            // Behind a private file, this one wouldn't be read again.
            return Load(_name, false) is null && Load(_name, true) is null && base.Save(filePath, bytes);
        }
        if (Load(_name, false) is { } old) Write(_name + (ReadsWell(old) ? StoreFile.BackupEnding : StoreFile.DamagedEnding), old);
        else if (IsUnread) return false; // the host has no way to set it aside
        // The host doesn't say whether it wrote.
        return Write(_name, bytes) && Load(_name, false) is { } written && written.AsSpan().SequenceEqual(bytes);
    }

    public override byte[]? Load(string filePath, bool fromBackUp)
    {
        if (!IsOnDevice || filePath != _name) return base.Load(filePath, fromBackUp);
        string file = fromBackUp ? _name + StoreFile.BackupEnding : _name;
        IsUnread = false;
        try
        {
            if (!LumoAndroid.IsExistInFilesDir(file)) return null;
            byte[]? bytes = LumoAndroid.ReadFromFilesDir(file);
            IsUnread = bytes is null;
            return bytes;
        }
        catch (Exception error)
        {
            Log.Exception(error);
            IsUnread = true;
            return null;
        }
    }

    static bool Write(string file, byte[] bytes)
    {
        try
        {
            LumoAndroid.WriteToFilesDir(file, bytes);
            return true;
        }
        catch (Exception error)
        {
            Log.Exception(error);
            return false;
        }
    }
}
