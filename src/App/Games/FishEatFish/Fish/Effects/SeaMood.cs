using Lumetto.LittleGame.FishEatFish;

namespace Zorbly.FishEatFish;

/// <summary>The light of the sea tells how far a round has come: it changes as the child's fish grows, and in golden time it is gold.</summary>
public sealed class SeaMood : Component
{
    /// <summary>One for each level of the child's fish; the last one stays.</summary>
    public Look[] Looks = [];
    public Look Golden;

    /// <summary>Seconds in which one becomes another.</summary>
    public float Change = 2;

    SceneLook scene = null!;
    Look from, to;
    int mood;
    float share = 1;

    protected override void OnStarted()
    {
        scene = Get<SceneLook>()!;
        to = scene.Look;
    }

    protected override void OnFrame()
    {
        if (EatFishGameManager.Instance is not { } game || AIFishCreator.Instance is not { } spawner) return;
        int now = spawner.isInGoldenTime ? -1 : game.isGameStart ? Math.Min(game.PlayerLevel, Looks.Length - 1) : 0;
        if (now != mood)
        {
            mood = now;
            from = scene.Look;
            to = now < 0 ? Golden : Looks[now];
            share = 0;
        }
        if (share >= 1) return;
        share = MathF.Min(1, share + Time.Delta / Change);
        scene.Look = Look.Mix(from, to, share);
    }
}
