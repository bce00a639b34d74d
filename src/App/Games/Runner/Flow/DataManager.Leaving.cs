using Lumetto.CodingTools;
using Lumetto.Framework.Extension;
using Lumetto.Product;
using Lumetto.zorblyV2;
using Zorbly.Runner;

namespace Lumetto.Zorbly;

// The pause, and the ways home.
public partial class DataManager
{
    /// <summary>What the app's log did before the game; a finished build is silent while one plays.</summary>
    static readonly bool logged = Log.ToConsole;

    /// <summary>The pause came in the middle of the countdown.</summary>
    bool isCounting;

    /// <summary>The back button, and the key that means the same: a run pauses, after it the way leads home.</summary>
    public void GoBack()
    {
        if (_endingAnimation is { Active: true } || TestUpAndDown.Instance.cameraMove.Active) PauseGame();
        else if (isOpenPauseUI) ContinueGame();
        else OpenPause();
    }

    /// <summary>Stops the run and asks whether to go on.</summary>
    public void OpenPause()
    {
        if (isOpenPauseUI) return;
        isOpenPauseUI = true;
        isCounting = start is { IsOver: false };
        if (isCounting) StopCountdown();
        _pauseGameMask!.Active = true;
        TipManager.Instance.Cover(true);
        Time.Scale = 0;
        AudioHelper.PauseAll();
        DriveCar.Instance.stopAllControl = true;
    }

    public void ContinueGame()
    {
        if (!TipManager.Instance.isOpenTip) Time.Scale = 1;
        _pauseGameMask?.Active = false;
        TipManager.Instance.Cover(false);
        isOpenPauseUI = false;
        AudioHelper.UnPauseAll();
        DriveCar.Instance.stopAllControl = false;
        if (isCounting) Count();
        isCounting = false;
    }

    /// <summary>After the pause, it begins anew.</summary>
    void StopCountdown()
    {
        start!.Kill();
        _timeCount?.Active = false;
        RunnerSound.Stop(RoadSounds.Countdown);
    }

    /// <summary>Goes home through the shell's loading scene.</summary>
    public void PauseGame()
    {
        if (AsyncLoading.IsLoading || Road.IsHeadingHome) return;
        Leave();
        Road.Home();
    }

    /// <summary>Reports the visit, forgets it, and tells the code that started the game that the child wants to go back.</summary>
    public void BakcToHome()
    {
        string game = UMengEventControl.currentGame;
        Leave();
        if (!GameEvent.GameBack(game)) Road.Home(); // nobody listens any more
    }

    public void CheckGamesState()
    {
        foreach (string game in gamePool)
            if (GlobalData.GetSubpackage2AssetInfo(game) is not null) BakcToHome();
    }

    void Leave()
    {
        if (UmengData.isFirstGame) EventCollect.Sends("qvox468", "星焰会_每次首局_点返回键");
        EventCollect.Sends("qvox471", "星焰会_每局_点击返回键");
        UmengData.SendCounters();
        EventCollect.Sends("qvox480", "星焰会_退出星焰会完成的互动数-" + UmengData.ALLSecondGameCount);
        UmengData.Reset();
        UmengData.ALLSecondGameCount = 0;
        UmengData.isFirstGame = true;
        RestoreEngine();
        PowerManager.Instance.isBegin = false;
        TimerManage.Instance?.EndTime(visit);
        DATA.oldPosition = default;
        DATA.lastCarIndex = DriveCar.Instance.CarIndex; // the loading screen shows it
        isLastPropHit = false;
        isFirstProps = true;
        if (BlazewickSoundManager._instance is { IsDestroyed: false } sounds) sounds.DestoryAllSound();
        PowerManager.isShowPowerProps = false;
    }

    /// <summary>Undoes the runner's changes to settings that all scenes share.</summary>
    void RestoreEngine()
    {
        NativePluginEventHandler.StartTime();
        GlobalData.GravitySetToDefault();
        Log.ToConsole = logged;
        AudioHelper.UnPauseAll();
    }
}
