/*
 * Asks the host for the folder of a voice pack, reads the pack's config.json and copies each
 * listed file below Common.PATH. Take then clears IsNative on the matching manifest record, which
 * makes AssetBundleManager open the copy's side instead of the files that came with the app.
 * LmInitScene calls this when the splash ends.
 */
using Lumetto.Yiro;
using Lumetto.Yiro.AssetBundleManager;

namespace Lumetto.Product;

/// <summary>Takes over the voices of other languages that a store delivered with the app.</summary>
public static class GoogleVoiceDownload
{
    const string voices = "audio_master";

    public static void GetVoiceAssetBundle()
    {
        if (!OpenProtocol.Invoke("business/getSoundPath", null, out var answer)) return;
        if (answer?.AsString() is not { Length: > 0 } pack)
        {
            Log.Info("没有国际化语言包");
            return;
        }
        string list = PathUtil.Build(pack, "config.json");
        if (!File.Exists(list))
        {
            YLog.Error("语言配置文件不存在!");
            return;
        }
        try
        {
            // One catch spans the loop: an entry that throws ends it, and those taken before stay.
            foreach (var item in LmJson.Deserialize(LmFileUtil.ReadAllText(list))?.AsList<Data>() ?? [])
                if (item is not null) Take(pack, item);
        }
        catch (Exception error) { YLog.Exception(error); }
    }

    static void Take(string pack, Data item)
    {
        // The trim matters because GetFileName gives nothing after a closing separator:
        // "packs/en/" must yield "en" for the key.
        string folder = PathUtil.Build(voices, item.dest), key = PathUtil.Build(folder, Path.GetFileName(Path.TrimEndingDirectorySeparator(pack)));
        string source = PathUtil.Build(pack, item.name), target = PathUtil.Build(Common.PATH, folder, item.name);
        YLog.Info("目标assetbundle:" + key);
        YLog.Info("目标assetbundle路径:" + target);
        if (!File.Exists(source) || !PathUtil.StaysInside(item.name) || !PathUtil.StaysInside(item.dest))
        {
            YLog.Error("国际化语言包不存在于:" + source);
            return;
        }
        if (File.Exists(target)) YLog.Info("国际话语言包已存在。");
        else
        {
            // A copy that is broken off must not count as there.
            string unfinished = target + ".copying";
            // Overwriting replaces a leftover from a copy that was broken off earlier.
            FileHelper.CopyFile(source, unfinished, overwrite: true);
            File.Move(unfinished, target);
            YLog.Info("国际化语言包已成功拷贝至:" + target);
        }
        // Needed for a file that was already there too, as the flag lives in the loaded manifest.
        if (AssetBundleManager.Ins?.ResourcesManifest?.Find(key) is { } bundle) bundle.IsNative = false;
    }

    [Serializable]
    public sealed class Data
    {
        /// <summary>The file in the pack.</summary>
        public string name = "";

        /// <summary>The folder where it belongs.</summary>
        public string dest = "";
    }
}
