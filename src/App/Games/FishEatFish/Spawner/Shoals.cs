using Lumetto.LittleGame.FishEatFish;

namespace Zorbly.FishEatFish;

/// <summary>Whenever nothing new has happened for a while, a whole shoal of small fish comes by.</summary>
public sealed class Shoals : Component
{
    /// <summary>Seconds without anything new.</summary>
    public float Every = 15;

    /// <summary>The first one comes so many seconds after a round has begun.</summary>
    public float FirstAfter = 3;
    public int Count = 7;

    /// <summary>So many fish at once are enough.</summary>
    public int MostFish = 24;

    float quiet;
    int lastLevel;

    static AIFishCreator Spawner => AIFishCreator.Instance!;

    protected override void OnFrame()
    {
        if (EatFishGameManager.Instance is not { isGameStart: true, playerFish: { } child } game || child == null)
        {
            quiet = Every - FirstAfter;
            lastLevel = 0;
            return;
        }
        if (child.isBeEaten || child.level != lastLevel)
        {
            quiet = 0;
            lastLevel = child.level;
            return;
        }
        if (Spawner.isSuspend || Spawner.isInGoldenTime || game.isInGuide || game.isSuspend || game.IsAway) return;
        quiet += Time.Delta;
        if (quiet < Every || Spawner.activeAIFishList.Count + Count > MostFish) return;
        quiet = 0;
        Come(child);
    }

    /// <summary>They come from where there is more room, towards the child's fish, the first of them ahead.</summary>
    void Come(PlayerFish child)
    {
        var place = child.Transform.Position;
        float side = place.X > 0 ? -1 : 1;
        float edge = FishTools.ScreenToSea(new(side < 0 ? 0 : Screen.Width, Screen.Height / 2)).X;
        for (int i = 0; i < Count; i++)
        {
            int row = (i + 1) / 2 * (i % 2 == 0 ? 1 : -1);
            var start = new Vector3(edge + side * (0.3f + Math.Abs(row) * 0.35f), place.Y * 0.6f + row * 0.28f, FishTools.PlayerPlane);
            Spawner.CreatAIFish(Math.Max(0, child.level - 1), start, null).Get<MoveWithPath>()!.ChangeToPlayerPathPoint(40);
        }
        GameAudio.Sfx.Play(Sounds.Arrive);
    }
}
