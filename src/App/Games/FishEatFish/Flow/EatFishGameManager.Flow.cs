using Lumetto.CodingTools;
using Lumetto.Product;
using Lumetto.zorblyV2;
using Zorbly.FishEatFish;

namespace Lumetto.LittleGame.FishEatFish;

// From the choice of a fish through a round to its result, and back.
public partial class EatFishGameManager
{
    bool isWelcomeVoicePlay, hasStartSmallFishGuide;

    /// <summary>A fish was won. It wakes up before the child's eyes, and is the one that is chosen until the next is won.</summary>
    public bool needUnlockNewFish { get; private set; }
    int nextUnlockFishIndex;

    public void ToSelectFish()
    {
        YouMengData.OnceInit();
        Init();
        playerBubble.Hide();
        GameAudio.Voice.StopAll(force: false, callComplete: false);
        // The game has a back button of its own: the shared one would lie over it.
        NotificationManager<string, bool>.Ins.DispatchEvent(NotificationEvent.GAME_SHOW_BACKBTN, false);
        OpenSelectFish();
    }

    /// <summary>Clears the sea between two rounds.</summary>
    public void Init()
    {
        MyPoolManager.DespawnAll("FishBone");
        UI.Init();
        isInGuide = isNeedGuide;
        NativePluginEventHandler.StartTime();
        Tweens.TimeScale = 1;
        lastPlayAlarmVoiceTime = -1;
        isGameStart = false;
        PlayBGM01();
        hasStartSmallFishGuide = false;
        Spawner.UnspawnAllAIFish();
        if (playerFish != null)
        {
            Suspend(true, true, true, true);
            playerFish.ForgetHunters();
            playerFish.Object.Destroy();
        }
        Spawner.Init();
        canRevive = true;
        goldenTimeController.Init();
    }

    public void OpenSelectFish()
    {
        if (!isWelcomeVoicePlay) GameAudio.Welcome();
        isWelcomeVoicePlay = true;
        cameraController.ToOverViewPoint();
        UI.playUI.Hide();
        UI.guideUI.HidePlayGuide();
        UI.gameoverUI.Hide();
        if (isPush)
        {
            UI.selectFishUI.Init();
            currentFishIndex = Chance.Range(0, FishCount);
            StartGame(currentFishIndex, fromSelectFish: true);
            return;
        }
        UI.selectFishUI.Show();
        if (!needUnlockNewFish) return;
        UI.selectFishUI.SelectCell(nextUnlockFishIndex, playVoice: false);
        int won = nextUnlockFishIndex;
        if (!HasFish(won)) UI.uIMask.ShowMask(1.1f); // a child that goes on touching would choose another one
        Tweens.DelayedCall(1, () => Unlock(won), this);
    }

    /// <param name="index">Of the fish; below 0 the chosen one.</param>
    /// <param name="fromSelectFish">The camera flies in from where it showed the whole reef.</param>
    public void StartGame(int index, bool fromSelectFish)
    {
        BannerAD.Hide();
        ResetPlayerLevel();
        SetDifficulty();
        Spawner.Init();
        isInGuide = isNeedGuide;
        UI.guideUI.HidePlayGuide();
        UI.gameoverUI.Hide();
        isGameStart = true;
        gameStartTime = Time.Now;
        currentPoint = 0;
        UI.selectFishUI.Hide();
        CreatPlayer(index);
        cameraController.Init(fromSelectFish);
        UnSuspend();
        if (!isNeedGuide) Spawner.StartGameCreat();
        UI.playUI.Show();
        idleDuration = 0;
    }

    public void CreatPlayer(int index)
    {
        if (index >= 0) currentFishIndex = index;
        if (playerFish != null) playerFish.Object.Destroy();
        var place = FishTools.PositionChangeZInCamera(creatPlayerPoint.Position, FishTools.PlayerPlane);
        playerFish = playerPrefebs[currentFishIndex].Copy(place).Get<PlayerFish>()!;
        playerFish.Show(playerFish.size, Voices.HoldToSwim, hide: true, playAni: true, turn: true, speed: 1, duration: 3, needEffect: true, playShowVoice: false, maxInvulnerableTime: 4);
    }

    /// <summary>The child's fish was eaten. It gets a second chance once in a round.</summary>
    public void BeEaten()
    {
        if (isPush) GameEvent.ModuleComplete(Zorbly.UMengEventControl.CurrentGame, "fail", static () => { });
        else if (canRevive)
        {
            playerFish!.Suspend(suspendAnimator: true, suspendImmediately: true);
            UI.reviveUI.Show();
        }
        else GameOver(isWin: false);
    }

    public void Revive()
    {
        UI.reviveUI.Hide();
        reviveTime = Time.Now;
        canRevive = false;
        playerFish!.Revive();
        playerFish.UnSuspend();
        UI.backButton.ReadyShowReviveEffect();
        Tweens.DelayedCall(3, UI.backButton.ShowReviveEffect, this);
    }

    public void GameOver(bool isWin)
    {
        isGameStart = false;
        goldenTimeController.FinishGoldenTime(isWin);
    }

    public void EndGame()
    {
        YouMengData.SendDifficutyAndLevel();
        YouMengData.AddFinishTimer();
        Init();
        YouMengData.SendFinishGame();
        UI.ShowGameOverUI();
    }

    /// <summary>The picture is about to change to the choice of fish.</summary>
    public void ShowToSelectFishEffect()
    {
        toSelectFishEffect.Play();
        Tweens.DelayedCall(0.3f, UI.gameoverUI.toSelectFishBG.ShowTurnBG, this);
    }

    // ---- pauses ----

    /// <param name="suspendPlayerAnimator">The child's fish holds its pose.</param>
    /// <param name="suspendGolden">The countdown of golden time stands still.</param>
    /// <param name="playerImmediately">The child's fish stops here and now, and not at the end of its way.</param>
    /// <param name="suspendAIAni">The others hold their poses.</param>
    public void Suspend(bool suspendPlayerAnimator, bool suspendGolden, bool playerImmediately, bool suspendAIAni)
    {
        isSuspend = true;
        if (playerFish != null) playerFish.Suspend(suspendPlayerAnimator, playerImmediately);
        Spawner.Suspend(suspendAIAni);
        if (suspendGolden) goldenTimeController.Suspend();
    }

    public void UnSuspend()
    {
        isSuspend = false;
        if (playerFish != null) playerFish.UnSuspend();
        Spawner.UnSuspend();
        goldenTimeController.UnSuspend();
    }

    // ---- fish of one's own ----

    public bool HasFish(int index) => ownedFish[index] == 1;
    public bool HasCurrentFish() => HasFish(currentFishIndex);

    /// <summary>Reads which fish the child has. Whatever the stored text says, the first two are there.</summary>
    public void LoadOwnedFish()
    {
        string[] marks = Prefs.GetText(FishPrefs.OwnedFish).Split(',');
        for (int i = 0; i < FishCount; i++) ownedFish[i] = i < 2 || i < marks.Length && marks[i].Trim() == "1" ? 1 : 0;
        nextUnlockFishIndex = Math.Clamp(Prefs.GetInt(FishPrefs.Waking), 0, FishCount - 1);
        needUnlockNewFish = nextUnlockFishIndex > 1 && HasFish(nextUnlockFishIndex);
        if (needUnlockNewFish) ownedFish[nextUnlockFishIndex] = 0; // until it wakes up before the child's eyes
    }

    public void SaveOwnedFish()
    {
        int asleep = needUnlockNewFish && !HasFish(nextUnlockFishIndex) ? nextUnlockFishIndex : 0;
        Prefs.Set(FishPrefs.OwnedFish, string.Concat(ownedFish.Select((mark, i) => asleep > 0 && i == asleep ? "1," : mark + ",")));
        Prefs.Set(FishPrefs.Waking, asleep);
        Prefs.Save(); // a fish that was won is never lost
    }

    public void Unlock() => Unlock(currentFishIndex);

    public void Unlock(int fishIndex)
    {
        if (HasFish(fishIndex)) return;
        YouMengData.SendUnlockIndex(fishIndex);
        ownedFish[fishIndex] = 1;
        SaveOwnedFish();
        UI.selectFishUI.UnlockFish(fishIndex);
        GameAudio.Sfx.Play(Sounds.Unlock);
    }

    public void UnlockAllFish(bool needEffect)
    {
        if (needEffect)
        {
            UI.selectFishUI.UnlockAllFish();
            GameAudio.Sfx.Play(Sounds.Unlock);
        }
        Array.Fill(ownedFish, 1);
        needUnlockNewFish = false;
        SaveOwnedFish();
    }

    /// <summary>Who wins a round wins the next fish, at once and for ever. It wakes up when a fish is chosen again, even if that is another day.</summary>
    /// <returns>0 when the child has them all.</returns>
    public int NextGameUnlockFish()
    {
        nextUnlockFishIndex = Math.Max(0, Array.IndexOf(ownedFish, 0));
        needUnlockNewFish = nextUnlockFishIndex > 0;
        SaveOwnedFish();
        return nextUnlockFishIndex;
    }
}
