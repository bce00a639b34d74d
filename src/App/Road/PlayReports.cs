/*
 * Turns scene changes, presses, pauses and quitting into statistics calls. Each newly active scene
 * closes the report of the previous place and opens its own, and presses are reported under the
 * place that is open. The first arrival at home starts the count of a use, and pausing or quitting
 * then stores its length, which the next start reads.
 */
using Lumetto.CodingTools;
using Lumetto.Framework.Extension;
using Lumetto.Yiro;
using Lumetto.Zorbly;
using UserLogCollection;
using Zorbly.Scripting;

namespace Zorbly.Home;

/// <summary>
/// Tells statistics by itself where the child is and for how long, what it touches there, and how often the app is used,
/// so that games needn't.
/// </summary>
public sealed class PlayReports : Component
{
    const int home = 1;

    string? place, touched;
    float begin;
    bool isCounted;

    /// <summary>
    /// Paired with the removal in OnDestroyed; without that the event would go on calling a
    /// destroyed component.
    /// </summary>
    protected override void OnCreated() => Pointers.Pressed += TellTouch;
    protected override void OnDestroyed() => Pointers.Pressed -= TellTouch;

    protected override void OnSceneLoaded(Scene scene)
    {
        // Scenes loaded beside the active one and loading scenes leave the place open, so time on
        // the way counts for the place just left.
        if (!ReferenceEquals(scene, Scenes.Active) || IsOnTheWay(scene)) return;
        if (scene.BuildIndex == home && !isCounted) CountUse();
        if (place is not null) UserLogCollectionSystem.EventEnd(place);
        place = scene.Name == ScriptProjects.FirstScene ? ScriptProjects.Latest ?? scene.Name : scene.Name;
        // Lets the first press in the new place be reported even if its object has the same name
        // as the last one.
        touched = null;
        UserLogCollectionSystem.EventBegin(place);
        EventCollect.PagePath(place);
    }

    protected override void OnPaused(bool paused)
    {
        if (paused) KeepUse();
    }

    protected override void OnQuit() => KeepUse();

    static bool IsOnTheWay(Scene scene) =>
        scene.BuildIndex == 0 || SceneObject.First<SubpackageLoading>() != null || SceneObject.First<YiroLoading>() != null;

    /// <summary>Touching the same again and again is one report.</summary>
    void TellTouch(SceneObject thing)
    {
        // Only the latest name is kept: pressing A, A, B, A gives three reports.
        if (place is null || thing.Name == touched) return;
        touched = thing.Name;
        EventCollect.PagePath(place, touched);
    }

    void CountUse()
    {
        isCounted = true;
        begin = Time.RealNow;
        UserLogCollectionSystem.SendControlEvent(); // goes by the length of the last use
        int now = CommonFuntion.GetNowTimeToConvertDate();
        if (UMengEventControl._firstEnterNowDay == 0) UMengEventControl._firstEnterNowDay = now;
        // Needs the previous start time, so it must run before that is overwritten below. On the
        // same day the last use's length is added to the day's total, before it is set to zero.
        if (CommonFuntion.GetTime($"{UseBaseDataCollection.onceAppStartTime}").Date != Time.Date.Date) UseBaseDataCollection.EveryDayResetData();
        else UseBaseDataCollection.dayUseTimeLength += UseBaseDataCollection.onceAppTimeLength;
        UseBaseDataCollection.onceAppStartTime = now;
        UseBaseDataCollection.onceAppTimeLength = 0;
        UseBaseDataCollection.totalLoginCount++;
        UseBaseDataCollection.monthLoginCount++;
        UseBaseDataCollection.weeksLoginCount++;
        EventCollect.Sends("app_start", $"{++UseBaseDataCollection.dayLoginCount}");
    }

    /// <summary>The app may not come back.</summary>
    void KeepUse()
    {
        // A use that never reached home leaves the stored values alone.
        if (!isCounted) return;
        // Measured from the start of the use each time: a pause after 60 s and quitting at 100 s
        // store 60, then 100, not their sum.
        int seconds = (int)(Time.RealNow - begin);
        UseBaseDataCollection.onceAppEndTime = CommonFuntion.GetNowTimeToConvertDate();
        UseBaseDataCollection.onceAppTimeLength = seconds;
        UseBaseDataCollection.SaveLoginData();
        KeychainPrefs.Save();
        EventCollect.EventDuration("app_use", PlayTimeBand.Visit.Of(seconds), seconds * 1000);
    }
}
