/*
 * Takes the language from the first path in the host's list that lies in a language pack, and
 * builds the requested voice's path for it. GoogleBundleExtension asks for it once the wanted
 * language's own pack has failed.
 */
using Lumetto.Yiro;
using Lumetto.Yiro.AssetBundleManager;

namespace Lumetto.Product;

/// <summary>Asks the host which language a store has delivered first.</summary>
public sealed class GoogleBundleExtensionHelper : IGoogleBundleExtensionHelper
{
    const string mark = "#lang_";

    public string? GetFirstLangPath(string? originPath)
    {
        if (string.IsNullOrEmpty(originPath)) return null;
        string? pack = OpenProtocol.InvokeDirectly("file/assetsPathFiles", null)?.AsList()?.Select(static item => item?.AsString())
            .FirstOrDefault(static path => path?.Contains(GoogleBundleExtension.BUNDLE_NAME + mark, StringComparison.Ordinal) == true);
        if (pack is null) return null;
        // "x/gbundle#lang_en/y" gives "en", which then replaces the last section:
        // "audio_master/story/$/zht" is stitched as "audio_master/story/$/en".
        string language = pack[(pack.LastIndexOf(mark, StringComparison.Ordinal) + mark.Length)..].Split('/')[0];
        string path = GoogleBundleExtension.StitchPath([.. originPath.Split('/')[..^1], language], useDefault: false);
        YLog.Info("GoogleBundleExtensionHelper:" + path);
        return path;
    }

    public string? GetTraditionalChineseFolderName() => null;
}
