using Lumetto.Yiro;

namespace Lumetto.Product;

/// <summary>The host's record of an advertisement. Its field names are the host's.</summary>
public class LumoAdvertismentData
{
    public string? adID, adType, appLink, appKey, appName, ident, iconPath, localApkPath, localImagePath, mediaAge, mediaType, openType, showNum,
        updateTime, vertiserId, tag, adId, adKey, folderPath;

    /// <summary>Older hosts write it under another key.</summary>
    public string? AdID => string.IsNullOrEmpty(adId) ? adID : adId;

    /// <summary>The picture's full path. The one that is delivered with the app lies in its own files, and a path that leads out of them is none.</summary>
    public string? LocalImagePath
    {
        get
        {
            if (!string.IsNullOrEmpty(iconPath)) return iconPath;
            if (adType != AdKind.DEFAULTAD) return localImagePath;
            return localImagePath is not null && PathUtil.StaysInside(localImagePath) ? Folders.Streaming + "/" + localImagePath : null;
        }
    }

    public string? AdType => adType;
    public string? AppLink => appLink;
    public string? AppKey => appKey;
    public string? AppName => appName;
    public string? Ident => ident;
    public string? IconPath => iconPath;
    public string? LocalApkPath => localApkPath;
    public string? MediaAge => mediaAge;
    public string? MediaType => mediaType;
    public string? OpenType => openType;
    public string? ShowNum => showNum;
    public string? UpdateTime => updateTime;
    public string? VertiserId => vertiserId;
    public string? Tag => tag;
    public string? AdKey => adKey;
    public string? FolderPath => folderPath;
}
