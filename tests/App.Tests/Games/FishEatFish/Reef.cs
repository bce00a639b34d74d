using Lumetto.LittleGame.FishEatFish;
using Lumetto.Yiro;

namespace App.Tests.Games.FishEatFish;

/// <summary>The packed game without the way there.</summary>
static class Reef
{
    public static EatFishGameManager Manager => EatFishGameManager.Instance!;
    public static UIController UI => UIController.Instance!;
    public static AIFishCreator Spawner => AIFishCreator.Instance!;
    public static PlayerFish Child => Manager.playerFish!;

    /// <param name="isFirstTime">The lessons are still to be taught.</param>
    public static void Enter(bool isFirstTime = false)
    {
        Folders.Persistent = TempFolder.Make();
        if (!isFirstTime)
        {
            Prefs.Set("EatFishFirstGuide", 0);
            Prefs.Set("FishEatFishFinishCrownGuide", 1);
        }
        Chance.Seed = 3;
        Assert.NotNull(Bundle.Load(Path.Combine(Folders.Streaming, "app/AssetBundle/Android/fisheatfish_1")));
        Scenes.Load(EatFishGameManager.SceneName);
        Play.Frames(2);
    }

    /// <summary>Begins a round and waits until the child's fish has shown itself.</summary>
    public static void Begin(int fish = 0)
    {
        Manager.StartGame(fish, fromSelectFish: false);
        Play.Until(() => !Child.isShowTurning && !Child.isInvulnerable, "the fish is ready");
    }

    /// <summary>A fish of a level right where the child's fish is.</summary>
    public static AIFish Meet(int level)
    {
        var fish = Spawner.CreatAIFish(level, Child.Transform.Position, null).Get<AIFish>()!;
        Play.Seconds(0.1f);
        return fish;
    }

    /// <summary>A held finger over a place of the sea.</summary>
    public static void Touch(System.Numerics.Vector3 place, float seconds)
    {
        var point = Manager.MainCamera!.WorldToScreen(place);
        InputFeed.Touch(0, TouchPhase.Began, new(point.X, point.Y));
        Play.Seconds(seconds);
        InputFeed.Touch(0, TouchPhase.Ended, new(point.X, point.Y));
        Play.Frames(2);
    }
}
