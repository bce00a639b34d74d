/*
 * Leads the child through the lessons, using the window, bubble and hand of the class's other
 * half. The small fish's arrival opens the window and starts a voice, and ShowScoreGuide ends that
 * lesson and starts filling the sea. The big fish is created at a corner, its arrival turns the
 * lesson into fleeing, and the escape clears the guide flags and saves that. Both lessons share
 * hitPoint, against which IsFinishHitGuide tests a touch, and the arrival times, from which
 * OnFrame decides when the hand appears.
 */
using Lumetto.Yiro;
using Zorbly.FishEatFish;

namespace Lumetto.LittleGame.FishEatFish;

// The three lessons.
public sealed partial class GuideUIController
{
    // ---- catch the small one ----

    public void WhileSmallFishArive(AIFish smallFish)
    {
        Child.EndAutoMove();
        DebugBuild.Log("出现遮罩前");
        Vector3 fish = FishTools.PositionChangeZInCamera(smallFish.Transform.Position, FishTools.PlayerPlane), child = Child.Transform.Position;
        // The window is centred between both fish and grows with their distance: 400 canvas units
        // apart gives (400 / 2 + 60) / 25 = 10.4, while up to 310 units the least size of 8.6
        // holds.
        OpenCircle((fish + child) / 2, WideEnoughFor(fish, child, smallFishOpen));
        DebugBuild.Log("出现遮罩后");
        guideBubble.AnchoredPosition3 = OnCanvas(fish, fingerZ);
        hitPoint = fish;
        // Starts the clock that OnFrame reads: after more than 6 seconds the hand appears, unless
        // the fish is eaten first.
        startPlaySmallFishVoiceTime = Time.Now;
        fingerPoint = hitPoint + Vector3.Normalize(hitPoint - child) * smallFishGuideDistance;
        GameAudio.Say(Voices.CatchIt, () =>
        {
            if (!Game.isInGuide || isInBigFishGuide) return; // the round has ended meanwhile
            DebugBuild.Log("播放完成111" + isEatSmallFish + "...");
            finishSmallVoice = true;
            // The fish may be eaten while the voice still speaks. Then the lesson ends here, and
            // the bubble is never shown for a fish that is gone.
            if (isEatSmallFish) ShowScoreGuide();
            else
            {
                DebugBuild.Log("出现泡泡");
                guideBubble.Object.Active = true;
            }
        });
    }

    public void WhileEatSmallFish()
    {
        HideGuideFinger();
        startPlaySmallFishVoiceTime = -1;
        // Zero means that no fish waits, so IsFinishHitGuide refuses each touch from now on.
        hitPoint = default;
        isEatSmallFish = true;
        guideBubble.Object.Active = false;
        HideGuideCircle();
    }

    /// <summary>The first lesson is over: the points are there, and the sea fills.</summary>
    public void ShowScoreGuide()
    {
        DebugBuild.Log("开始分数条引导");
        HideGuideCircle();
        Child.EndAutoMove();
        Game.isInGuide = false;
        AIFishCreator.Instance!.StartGameCreat();
    }

    // ---- flee from the big one ----

    public void StartBIgFishGuide()
    {
        if (!isInBigFishGuide || Game.playerFish == null) return;
        Game.isInGuide = true;
        // A negative side gives the left edge of the screen, zero or more the right one.
        float edge = GuideMove.ChildsSide < 0 ? 0 : Screen.Width;
        var corner = Game.MainCamera!.ScreenToWorld(new(edge, Screen.Height, 0)) + new Vector3(0, 0.2f, 0);
        Game.guideBigFish = AIFishCreator.Instance!.CreatAIFish(2, corner, null);
    }

    public void WhileBigFishArrive(AIFish bigFish)
    {
        isInBigFishGuide = true;
        Child.EndAutoMove();
        bigFishArriveTime = Time.Now;
        UIController.Instance!.dangerEffect.Show();
        Vector3 fish = FishTools.PositionChangeZInCamera(bigFish.Transform.Position, FishTools.PlayerPlane), child = Child.Transform.Position;
        hitPoint = fish;
        // The hand points straight away from the hunter: with the big fish at x 0 and the child at
        // x 2, it points to x 3.1, and the window is centred at 1.55.
        fingerPoint = child + Vector3.Normalize(child - fish) * bigFishGuideDistance;
        OpenCircle((fish + fingerPoint) / 2, bigFishOpen);
        guideBubble.AnchoredPosition3 = OnCanvas(fingerPoint, fingerZ);
        guideBubble.Object.Active = true;
        GameAudio.Say(Voices.SwimAway);
    }

    /// <summary>The hand needn't show it any more: the child flees.</summary>
    public void ResetBigFishArriveTime() => bigFishArriveTime = -1;

    /// <summary>The child has got away: nothing more has to be taught.</summary>
    public void WhileEscapeBigFish()
    {
        // Outside the lesson this does nothing, so a repeated call neither saves nor lifts a
        // suspension again.
        if (!isInBigFishGuide) return;
        hitPoint = default;
        isInBigFishGuide = false;
        guideBubble.Object.Active = false;
        HideGuideCircle();
        bigFishArriveTime = -1;
        HideGuideFinger();
        Child.EndAutoMove();
        Game.isInGuide = Game.isNeedGuide = false;
        UIController.Instance!.dangerEffect.Hide(isInterrupt: false);
        AIFishCreator.Instance!.UnSuspend();
        Prefs.Set(FishPrefs.FirstGuide, 0);
        Prefs.Save();
        Game.cameraController.CalculateBoundaryPoints();
    }

    // ---- the crown ----

    public void StartCrownGuide()
    {
        // With nothing to explain, or in the middle of another lesson, the sea must still be set
        // going, so this way out lifts the suspension too.
        if (Game.HasFinishCrownGuide || Game.isInGuide)
        {
            AIFishCreator.Instance!.UnSuspend();
            return;
        }
        // The bottle lies on the canvas, so its position is taken as it is and not converted from
        // the sea.
        OpenCircle(UIController.Instance!.playUI.scoreSlider.ShowBottle(), crownOpen, needChange: false);
        Game.Suspend(suspendPlayerAnimator: false, suspendGolden: false, playerImmediately: true, suspendAIAni: false);
        // Saved before the voice starts, so it doesn't depend on the voice reaching its end. The
        // sea, however, rests until the callback.
        Prefs.Set(FishPrefs.CrownGuide, 1);
        GameAudio.Say(Voices.FillTheBottle, () =>
        {
            HideGuideCircle();
            Game.UnSuspend();
        });
    }
}
