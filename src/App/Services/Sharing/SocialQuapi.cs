/*
 * Maps script calls to Social.DirectShare, casting platforms by number and changing the order:
 * title, content, image becomes content, image, title.
 */
using Lumetto.Yiro.Quapi.DataConvert;

namespace Lumetto.Product;

/// <summary>Sharing as scripts reach it, by name.</summary>
public static class SocialQuapi
{
    public static void DirectShare(QuapiSocialPlatform platform, string title, string content, string imagePath) =>
        DirectShare(platform, title, content, imagePath, "");

    /// <summary>
    /// The null lets Social's default callback show the outcome.
    /// </summary>
    public static void DirectShare(QuapiSocialPlatform platform, string title, string content, string imagePath, string url) =>
        Social.DirectShare((Social.Platform)platform, content, imagePath, title, url, null);

    /// <summary>
    /// The wrapping lambda is never null, so the default callback stays out even if shareCallback
    /// is null.
    /// </summary>
    public static void DirectShare(QuapiSocialPlatform platform, string title, string content, string imagePath, string url, Action<QuapiSocialPlatform, int, string>? shareCallback) =>
        Social.DirectShare((Social.Platform)platform, content, imagePath, title, url, (shared, code, message) => shareCallback?.Invoke((QuapiSocialPlatform)shared, code, message));
}
