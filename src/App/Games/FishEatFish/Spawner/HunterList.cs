using Lumetto.LittleGame.FishEatFish;

namespace Zorbly.FishEatFish;

/// <summary>Who hunts the child's fish. The first hunter brings danger into picture and music, the last one takes it away.</summary>
static class HunterList
{
    static EatFishGameManager Game => EatFishGameManager.Instance!;

    public static void Add(AIFish hunter)
    {
        if (Game.playerFish is not { } child || child == null || !child.AddHunter(hunter)) return;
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
        if (Game.playerFish is not { } child || child == null || !child.RemoveHunter(hunter)) return;
        hunter.HideRedLight();
        if (child.hunterList.Count > 0) return;
        UIController.Instance!.dangerEffect.Hide(isInterrupt: false);
        if (Game.isInGuide || Game.currentPoint >= Game.goldenPoint) return;
        Game.PlayBGM01();
        Game.TryPlayEscapeVoice();
    }
}
