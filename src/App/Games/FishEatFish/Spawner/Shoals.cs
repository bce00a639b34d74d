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

    const float spacing = 0.36f; // units

    float quiet;
    int lastLevel;

    /// <summary>So many shoals have come.</summary>
    public int Arrivals { get; private set; }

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

    /// <summary>They come from where there is more room, towards the child's fish, and keep their figure until they scatter.</summary>
    void Come(PlayerFish child)
    {
        var place = child.Transform.Position;
        float side = place.X > 0 ? -1 : 1;
        float edge = FishTools.ScreenToSea(new(side < 0 ? 0 : Screen.Width, Screen.Height / 2)).X;
        MoveWithPath? first = null;
        for (int i = 0; i < Count; i++)
        {
            var behind = Figure(Arrivals % 3, i) * spacing;
            var beside = new Vector3(side * behind.X, behind.Y, 0);
            var start = new Vector3(edge + side * 0.3f, place.Y * 0.6f, FishTools.PlayerPlane) + beside;
            var way = Spawner.CreatAIFish(Math.Max(0, child.level - 1), start, null).Get<MoveWithPath>()!;
            if (first != null) way.Accompany(first, beside);
            else (first = way).ChangeToPlayerPathPoint(40);
        }
        Arrivals++;
        GameAudio.Sfx.Play(Sounds.Arrive);
    }

    /// <summary>How far behind the first one and above it each swims: an arrow, a wave, or a ring.</summary>
    Vector2 Figure(int figure, int i)
    {
        if (i == 0) return default;
        float around = MathF.Tau * i / Count;
        return figure switch
        {
            0 => new((i + 1) / 2, (i + 1) / 2 * (i % 2 == 0 ? 0.8f : -0.8f)),
            1 => new(i, MathF.Sin(i * 1.3f)),
            _ => new(1.5f - 1.5f * MathF.Cos(around), 1.5f * MathF.Sin(around)),
        };
    }
}
