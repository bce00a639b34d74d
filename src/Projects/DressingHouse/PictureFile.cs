namespace DressingHouse;

/// <summary>Pictures that children made, as files. A full disk or a damaged file costs no more than that picture, and is logged.</summary>
static class PictureFile
{
    /// <summary>False if the old one is still there.</summary>
    public static bool Save(string path, Texture2D picture) => StoreFile.Save(path, picture.ToPngQuickly(), static old => Read(old) is not null);

    /// <summary>The picture, or the one before if it is damaged. Null if neither can be read.</summary>
    public static Texture2D? Load(string path)
    {
        bool isUnread = false;
        return StoreFile.Load(path, Read, ref isUnread);
    }

    /// <summary>Nobody looks for it any more under its new name.</summary>
    public static void SetAside(string path)
    {
        try { File.Move(path, path + StoreFile.DamagedEnding, overwrite: true); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { Log.Exception(error); }
    }

    static Texture2D? Read(byte[] file)
    {
        try { return Texture2D.Read(file); }
        catch (InvalidDataException error)
        {
            Log.Exception(error);
            return null;
        }
    }
}
