using Lumetto.LittleGame.FishEatFish;

namespace Zorbly.FishEatFish;

/// <summary>Who hunts the child's fish. The first hunter brings danger into picture and music, the last one takes it away.</summary>
static class HunterList
{
    static EatFishGameManager Game => EatFishGameManager.Instance!;

    /// <summary>None once the child is on its way home.</summary>
    static PlayerFish? Child => EatFishGameManager.Instance?.playerFish is { } child && child != null ? child : null;

    public static void Add(AIFish hunter)
    {
        if (Child is not { } child || !child.AddHunter(hunter)) return;
        AddToHunterList.AIFishAlarm(hunter);
        if (child.hunterList.Count > 1 || child.isShowTurning) return;
        if (!Game.isInGuide)
        {
            Game.TryPlayAlarmVoice();
            Game.PlayBGM02();
        }
        UIController.Instance!.dangerEffect.Show();
    }

    public static void Remove(AIFish hunter)
    {
        if (Child is not { } child || !child.RemoveHunter(hunter)) return;
        hunter.HideRedLight();
        if (child.hunterList.Count > 0) return;
        UIController.Instance!.dangerEffect.Hide(isInterrupt: false);
        if (Game.isInGuide || Game.currentPoint >= Game.goldenPoint) return;
        Game.PlayBGM01();
        Game.TryPlayEscapeVoice();
    }
}
