using Lumetto.Yiro;

namespace Lumetto.CodingTools;

/// <summary>
/// Shows testers the line of each voice that the toolkit plays, and tells of voices that have none. A scene that carries
/// it switches it on for the rest of the run.
/// </summary>
public class GoogleSubtitle : Component
{
    static GoogleSubtitle? _ins;
    static ShowSubtitles? ShowSubtitles;
    static bool _isEnbaleSubtitle;

    [Authored] internal SubTitleInfo? _subTitleInfo;
    Dictionary<string, string> _showWordDic = [];

    public static void ShowSubtitle(string key)
    {
        if (Platform.IsDebug && _isEnbaleSubtitle) _ins!.ShowWord(key);
    }

    public static void Init(TextAsset? textAsset, SubTitleInfo info) =>
        Init(textAsset, info.sheetIndex, info.keyColumnIndex, info.contentColumnIndex, info.startRowIndex);

    public static void Init(TextAsset? textAsset, int sheetIndex, int keyColumnIndex, int contentColumnIndex, int startRowIndex)
    {
        if (!Platform.IsDebug) return;
        if (textAsset == null) DebugBuild.LogError("字幕文档不存在!");
        else _ins?.InitSubtitle(textAsset, sheetIndex, keyColumnIndex, contentColumnIndex, startRowIndex);
    }

    protected override void OnStarted()
    {
        _ins = this;
        _isEnbaleSubtitle = YiroCfg.App.DisplayAudioSubtitles();
        if (!_isEnbaleSubtitle) return;
        if (Platform.IsDebug && _subTitleInfo is { TextAssetName: { Length: > 0 } name } info) Init(Resources.Load<TextAsset>(name), info);
        LoadShowAudioSubtitlesCanvas();
    }

    static void LoadShowAudioSubtitlesCanvas()
    {
        if (ShowSubtitles != null) return;
        ShowSubtitles = ShowSubtitles.Make();
        if (ShowSubtitles is { Transform: { ChildCount: > 0 } canvas } && canvas[0] is RectTransform panel) panel.OffsetMin = new(0, -113);
    }

    /// <summary>A sheet with a fault has no lines at all: half of them would look like all.</summary>
    void InitSubtitle(TextAsset textAsset, int sheetIndex, int keyColumnIndex, int contentColumnIndex, int startRowIndex)
    {
        _showWordDic = [];
        try { _showWordDic = SubTitleInfo.Read(textAsset, sheetIndex, keyColumnIndex, contentColumnIndex, startRowIndex); }
        catch (Exception error) { Log.Exception(error); }
    }

    void ShowWord(string key)
    {
        if (!_showWordDic.TryGetValue(key, out string? text)) Log.Error($"Key:{key}不在对应的文档里面请检查");
        else if (ShowSubtitles != null) ShowSubtitles.Show($"{key}:{text}");
    }
}
