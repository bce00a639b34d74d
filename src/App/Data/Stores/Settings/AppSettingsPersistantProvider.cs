namespace Lumetto.Yiro;

/// <summary>Decides where the bytes of a store lie, and keeps a backup beside them.</summary>
public class AppSettingsPersistantProvider
{
    /// <summary>Tells whether bytes are a whole store. Set by the store that saves.</summary>
    public Func<byte[], bool> ReadsWell { get; internal set; } = static _ => true;

    /// <summary>The candidate files, the preferred one first.</summary>
    public virtual string[] FilePaths => [PathUtil.Build(Folders.Persistent, ".appsettings")];

    public virtual bool Save(string filePath, byte[] bytes) => StoreFile.Save(filePath, bytes, ReadsWell);

    /// <summary>Whether the last load found a file that it couldn't read. It may work the next time.</summary>
    public bool IsUnread { get; protected set; }

    public virtual byte[]? Load(string filePath, bool fromBackUp)
    {
        byte[]? bytes = StoreFile.Load(filePath, fromBackUp, out bool isUnread);
        IsUnread = isUnread;
        return bytes;
    }
}
