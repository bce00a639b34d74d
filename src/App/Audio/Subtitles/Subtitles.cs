using Lumetto.Zorbly;

namespace Lumetto.Yiro;

/// <summary>Shows what sounds say, for people who check them. The lines come from a table by the last part of a sound's key.</summary>
public class Subtitles : HelperSingleton<Subtitles>
{
    const string Table = "audiomaster-subtitles";

    public Dictionary<string, string> keyValuePairs = [];
    bool isHasInitial;

    /// <summary>One canvas for the whole run.</summary>
    public static ShowSubtitles? ShowSubtitles { get; private set; }

    public void Initial()
    {
        LoadAudioSubtitles();
        LoadShowAudioSubtitlesCanvas();
        isHasInitial = true;
    }

    /// <summary>Each line is a key, a tab and the text. The first line of a key wins.</summary>
    public void LoadAudioSubtitles()
    {
        keyValuePairs = [];
        if (Resources.Load<TextAsset>(Table) is not { } table) return;
        foreach (string line in table.Text.Split('\n'))
        {
            string[] cells = line.Split('\t');
            if (cells.Length < 2 && line.Trim() != "") Log.Error($"{Table}: {line} has no text");
            else if (cells.Length > 1 && !keyValuePairs.TryAdd(cells[0].ToLowerInvariant(), cells[1]) && cells[0] != "")
                Log.Error($"{Table} 文档存在相同的Key:{cells[0]}");
        }
    }

    public void LoadShowAudioSubtitlesCanvas()
    {
        if (ShowSubtitles == null) ShowSubtitles = ShowSubtitles.Make();
    }

    public void ShowAudioSubtitles(string key)
    {
        if (!isHasInitial) Initial();
        if (!keyValuePairs.TryGetValue(key, out string? text)) Log.Error($"Key:{key}不在对应的文档里面请检查");
        else if (ShowSubtitles != null) ShowSubtitles.Show($"{key}:{text}");
    }
}
