/*
 * Passes the choice on to the winDebug of the running EatFishGameManager, so both methods need a
 * living manager.
 */
using Zorbly.FishEatFish;

namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Testers' switch for <see cref="FishWinDebug"/>.</summary>
public sealed class ShowHideFishDebug : ForTesters
{
    public void ShowDebug() => EatFishGameManager.Instance!.winDebug.SetShowText(true);
    public void HideDebug() => EatFishGameManager.Instance!.winDebug.SetShowText(false);
}
