namespace Lumetto.Product;

/// <summary>The host's record of an advertisement. Its field names are the host's.</summary>
public class LumoAdvertismentData
{
    public string? adID, adType, appLink, appKey, appName, ident, iconPath, localApkPath, localImagePath, mediaAge, mediaType, openType, showNum,
        updateTime, vertiserId, tag, adId, adKey, folderPath;
}
