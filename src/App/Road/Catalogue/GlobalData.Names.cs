using Lumetto.CodingTools;
using Lumetto.Yiro;

namespace Lumetto.zorblyV2;

// One name of a game from another, and settings that single games need. An unknown name stays as it is.
public static partial class GlobalData
{
    public const string COOK_MEAL = "cookmeal";
    const string gravityList = "Config/gravity_config", touchList = "Config/SingleTouch_config", shaderList = "Config/RepairShaderGame_config";

    static readonly Vector3 usualGravity = new(0, -9.81f, 0);
    static List<GameInfo>? _gameInfos;

    /// <summary>The game that is played needs its materials repaired.</summary>
    public static bool IsRepairShaderGame { get => isRepairShaderGame; set => isRepairShaderGame = value; }
    public static bool isRepairShaderGame;

    public static List<GameInfo> GetGameInfos() => Read(ref _gameInfos, "Config/Android/game_info_config");

    /// <summary>By its own name, else by the key of one of its scenes. Empty for an unknown game.</summary>
    public static GameInfo GetGameInfo(string name)
    {
        var all = GetGameInfos();
        var known = all.Find(game => game.name == name) ?? all.Find(game => game.scenes.Exists(scene => scene.value == name));
        return known is null ? new() : known with { };
    }

    public static bool IsStory(this GameInfo gameInfo) => gameInfo.type == "故事";
    public static bool IsSubpackage1(string name) => SubpackageTitle.Of(name) is { IsStory: true };
    public static bool IsSubpackage2(string name) => SubpackageTitle.Of(name) is { IsStory: false };
    public static bool IsSubpackage3(string name) => name == "学习馆";
    public static bool IsSubpackage4(string name) => GetSubpackage4AssetInfos(name).Count > 0;
    public static bool IsSubpackageBlazewick(string name) => name == DataPrefs.BLAZEWICK;

    // Only other editions have these.
    public static bool IsSpecialGame(string name) => false;
    public static bool IsSubpackageFactory(string name) => false;

    /// <summary>Cooking games come in one package, whichever is played.</summary>
    public static string CookmealMapping(string name) => name.StartsWith(COOK_MEAL, StringComparison.Ordinal) ? COOK_MEAL : name;
    public static bool IsCookMeal(string name) => CookmealMapping(name) == COOK_MEAL;

    public static string GetVideoVersion(string name) => "1.0";
    public static bool HasH264(string name) => IsSubpackage1(name);

    /// <summary>It begins with a second first scene.</summary>
    public static bool GetIsInitScene2(string name) => GetGameInfo(name).scenes.Exists(static scene => scene.value == "InitScene2");

    public static string GetOriginName(string productName) => SubpackageTitle.Of(productName)?.Name ?? productName;
    public static string GetDownloadKeyName(string productName) => SubpackageTitle.Of(productName)?.DownloadKey ?? productName;
    public static string GetNewNameByOldName(string oldName) => SubpackageTitle.Of(oldName)?.Title ?? oldName;
    public static string GetLearnViewName(string oldName) => GetNewNameByOldName(oldName);
    public static string GetPanelItemIDByDownloadKey(string downloadKey) => GetNewNameByOldName(downloadKey);

    /// <summary>How it reports its end.</summary>
    public static string GetSubpackageTypeOfComplete(string newName)
    {
        if (SubpackageTitle.Of(newName) is { } known) return known.Ends;
        Log.Error("获取子包完成种类失败：名称" + newName);
        return "";
    }

    /// <summary>Applies what the game needs. Home takes it back.</summary>
    public static void AddConfig(string name)
    {
        DebugBuild.Log(" subpackageName   " + name);
        SetGravity(name);
        SetIsRepairShaderGame(name);
        SetSingleTouch(name);
    }

    /// <summary>In some games things float.</summary>
    public static void SetGravity(string name) => Physics.Gravity = IsListed(gravityList, name) ? usualGravity / 10 : usualGravity;
    public static void GravitySetToDefault() => Physics.Gravity = usualGravity;

    public static void SetIsRepairShaderGame(string name)
    {
        DebugBuild.LogError(" SetIsRepairShaderGame  start " + name);
        IsRepairShaderGame = IsListed(shaderList, name);
    }

    public static void SetSingleTouch(string name)
    {
        if (!IsListed(touchList, name)) return;
        Input.MultiTouch = false;
        DebugBuild.LogError("     only   sigleTouch  ");
    }

    static bool IsListed(string list, string name) => Resources.Load<TextAsset>(list)?.Text.Contains(name, StringComparison.Ordinal) == true;
}
