namespace Lumetto.LittleGame.FishEatFish;

// Points make the fish grow, and in the end turn everything to gold.
public partial class EatFishGameManager
{
    /// <summary>Called when the bone of an eaten fish has reached the score.</summary>
    /// <returns>The points of this round.</returns>
    public int AddPoint(int count)
    {
        if (playerFish == null || playerFish.isBeEaten) return currentPoint;
        currentPoint += count;
        UI.playUI.SetScoreSliderValue(currentPoint);
        if (currentPoint >= currentEvolutionPoint) Evolution();
        if (currentPoint >= goldenPoint && !goldenTimeController.isInGoldenTime) goldenTimeController.StartGoldenTime();
        UI.playUI.PlayAddPointEffect();
        // The lesson about big fish ends when the child has got away, not with points.
        if (isInGuide && UI.guideUI is { finishSmallVoice: true, isInBigFishGuide: false }) UI.guideUI.ShowScoreGuide();
        return currentPoint;
    }

    public void Evolution()
    {
        if (playerFish!.level + 1 == evolutionPoints.Length) return;
        if (playerFish.level == 0 && isNeedGuide) GameAudio.Say(Voices.IveGrown);
        InterruptAlarmVoice();
        playerFish.Evolution();
        UI.playUI.ShowEvolutionEffect(trailDuration: 0.3f);
        Spawner.UpdateBiggerEffect();
    }
}
