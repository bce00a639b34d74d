using Lumetto.CodingTools;
using Lumetto.Product;
using Lumetto.Zorbly;

namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Tells the statistics how the child plays.</summary>
public static class YouMengData
{
    /// <summary>Locked fish touched since the choice of fish was opened.</summary>
    public static int clickUnlockFishTimer { get; private set; }

    /// <summary>Rounds begun and ended since the game was opened.</summary>
    public static int playTimer { get; private set; }
    public static int finishTimer { get; private set; }

    static EatFishGameManager Game => EatFishGameManager.Instance!;
    static int Level => Game.PlayerLevel + 1;
    static string GetDifficutyString => Game.difficulty.ToString().ToLowerInvariant();

    public static void Init() => playTimer = finishTimer = 0;
    public static void OnceInit() => clickUnlockFishTimer = 0;
    public static void AddClickUnlockFishTimer() => clickUnlockFishTimer++;
    public static void AddPlayTimer() => playTimer++;
    public static void AddFinishTimer() => finishTimer++;

    public static void SendClickUnlockFishTimer() => Send("qvox592", "鳍浪谷-单次点击未解锁鱼次数", $"{clickUnlockFishTimer}");
    public static void SendPlayerFishIndex() => Send("qvox593", "鳍浪谷-最终选定鱼类", $"{Game.currentFishIndex}");
    public static void SendGetCrownDifficuty() => Send("qvox594", "鳍浪谷-用户成功的难度分布", GetDifficutyString);
    public static void SendDifficutyAndLevel() => Send("qvox595", "鳍浪谷-失败的难度及等级", $"{GetDifficutyString}-{Level}");
    public static void SendUnlockIndex(int unlockIndex) => Send("qvox596", "鳍浪谷-主角鱼解锁情况", $"{unlockIndex}");
    public static void SendReviveInfo() => Send("qvox597", "鳍浪谷-复活时鱼的等级", $"{GetDifficutyString}-{Level}");
    public static void SendPlayTimer() => Send("qvox598", "FishEatFishOnceEnterTimer:", $"{playTimer}", "鳍浪谷-单次启动进入次数");
    public static void SendFinishTimer() => Send("qvox599", "FishEatFishOnceFinishTimer:", $"{finishTimer}", "鳍浪谷-单次启动完成次数");

    /// <summary>A round has ended; the code that has started the game as a module is told.</summary>
    public static void SendFinishGame() => GameEvent.ModuleComplete(UMengEventControl.CurrentGame, static () => { });

    /// <summary>Opening the game is told by the way there, not by the game.</summary>
    public static void SendEnterLittleGame() { }

    static void Send(string id, string label, string value, string? shown = null)
    {
        Analytics.Event(id, label + value);
        FishWinDebug.Write($"{id}:{shown ?? label}:{value}");
    }
}
