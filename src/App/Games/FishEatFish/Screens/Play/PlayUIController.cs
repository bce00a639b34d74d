using Lumetto.Yiro.Lib;

namespace Lumetto.LittleGame.FishEatFish;

/// <summary>What lies over the sea during a round: the score, the clock of golden time, and the lights that fly between them and the fish.</summary>
public sealed class PlayUIController : Component
{
    public ScoreSlider scoreSlider = null!;
    public ClockSlider clockSlider = null!;

    /// <summary>Template for a burst over a fish.</summary>
    public SceneObject evolutionEffectPrefeb = null!;

    /// <summary>Template for a light that flies.</summary>
    public SceneObject evolutionTrailPrefeb = null!;

    /// <summary>Template for the warning of a bigger fish.</summary>
    public SceneObject alarmUI = null!;

    /// <summary>So many lights fly to a fish that grows.</summary>
    public int trailCount = 3;
    public ParticleSystem goldenUIEffect = null!, addPointEffect = null!, victory = null!;
    public Ghost ghost = null!;

    readonly List<SceneObject> flying = [];
    readonly Dictionary<CurveMover, AIFish> curveMoverDic = [];
    int addPointSoundIndex = 1;

    static EatFishGameManager Game => EatFishGameManager.Instance!;
    static RectTransform Canvas => UIController.Instance!.canvas;

    public void Show()
    {
        Object.Active = true;
        scoreSlider.Init();
        scoreSlider.SetSliderValue(0);
    }

    public void Hide()
    {
        foreach (var light in flying)
            if (light != null) light.Destroy();
        flying.Clear();
        curveMoverDic.Clear();
        Object.Active = false;
    }

    public void SetScoreSliderValue(int score) => scoreSlider.SetSliderValue(score);

    /// <summary>The next of three notes, so that eating is a little tune.</summary>
    public void PlayAddPointEffect()
    {
        if (Game.currentPoint < Game.goldenPoint)
        {
            GameAudio.Sfx.Play(Sounds.Point(addPointSoundIndex + 1));
            addPointSoundIndex = (addPointSoundIndex + 1) % 3;
        }
        addPointEffect.Stop();
        addPointEffect.Play();
    }

    // ---- the child's fish grows ----

    /// <param name="trailDuration">Seconds of the lights' flight.</param>
    public void ShowEvolutionEffect(float trailDuration)
    {
        GameAudio.Sfx.Play(Sounds.Grow).Volume = Game.playerFish!.level == 1 ? 0.5f : 1;
        var from = scoreSlider.ShowEvolutionEffect();
        Tweens.DelayedCall(0.8f, () =>
        {
            if (Game.playerFish is not { } fish || fish == null) return;
            var to = Canvas.ToWorld(FishTools.WorldToUIPoint(Canvas, fish.Transform.Position, Canvas.ToLocal(from).Z));
            for (int i = 0; i < trailCount; i++)
            {
                var light = Light(from);
                bool isFirst = i == 0;
                CurveMover.Move(light, to, trailDuration, () =>
                {
                    light.Destroy();
                    if (isFirst) ReachPlayer();
                }, isFirst ? 0.2f : 0.8f);
            }
        }, this);
    }

    public void ShowPlayerEvolutionEffect()
    {
        if (EatFishGameManager.Instance != null) Game.playerFish?.ShowEvolutionEffect();
    }

    void ReachPlayer()
    {
        if (Game.playerFish is not { } fish || fish == null) return;
        ShowPlayerEvolutionEffect();
        fish.StopEvolutionTurn();
        Game.cameraController.ChangeCamreaSize();
    }

    // ---- everything turns to gold ----

    /// <param name="callback">Called when all lights have landed.</param>
    /// <param name="duration">Seconds until the last one lands.</param>
    /// <param name="flyDuration">Seconds of each flight.</param>
    public void ShowGoldenEffect(List<AIFish> aiFishes, Action callback, float duration, float flyDuration)
    {
        curveMoverDic.Clear();
        Tweens.DelayedCall(duration + 0.3f, callback, this);
        foreach (var fish in aiFishes) StartRoutine(Fly(fish, Chance.Range(0, duration - flyDuration), flyDuration));
    }

    public void ShowAIEvolutionEffect(AIFish aIFish)
    {
        var burst = evolutionEffectPrefeb.Copy(Canvas);
        burst.Get<EvolutionEffect>()!.SetTargetFish(aIFish);
    }

    public void ShowGhost() => ghost.Show(Game.playerFish!.Transform.Position);

    // ---- the clock ----

    public void ShowClock()
    {
        clockSlider.Object.Active = true;
        SetClockValue(9.99f);
    }

    /// <summary>The clock has run out, and all of it was won.</summary>
    public void ShowVictory()
    {
        goldenUIEffect.Stop();
        victory.Play();
        GameAudio.Sfx.Play(Sounds.Cheer).Volume = 0.8f;
    }

    public void HideClock()
    {
        SetClockValue(9.99f);
        clockSlider.Object.Active = false;
    }

    public void SetClockValue(float time) => clockSlider.SetSliderValue(time);

    protected override void OnFrame()
    {
        if (EatFishGameManager.Instance == null) return;
        foreach (var (mover, fish) in curveMoverDic)
            if (mover != null && fish != null) mover.SetTarget(TargetOf(fish));
    }

    IEnumerator Fly(AIFish fish, float delay, float seconds)
    {
        var light = Light(scoreSlider.bottle.Transform.Position);
        yield return Wait.Seconds(delay);
        CurveMover mover = null!;
        mover = CurveMover.Move(light, TargetOf(fish), seconds, () =>
        {
            curveMoverDic.Remove(mover);
            light.Destroy();
            if (EatFishGameManager.Instance == null) return; // the child goes home
            ShowAIEvolutionEffect(fish);
            fish.BeGolden();
        }, Chance.Range(0.1f, 0.7f));
        curveMoverDic[mover] = fish;
    }

    Vector3 TargetOf(AIFish fish)
    {
        float depth = Canvas.ToLocal(scoreSlider.bottle.Transform.Position).Z;
        return Canvas.ToWorld(FishTools.WorldToUIPoint(Canvas, fish.Transform.Position, depth));
    }

    SceneObject Light(Vector3 from)
    {
        var light = evolutionTrailPrefeb.Copy(Canvas);
        light.Transform.Position = from;
        flying.RemoveAll(static old => old == null);
        flying.Add(light);
        return light;
    }
}
