using Lumetto.CodingTools;

namespace Lumetto.Zorbly.Mellowby;

// The panel with the slots.
public partial class StoryUIControl
{
    const float shownAt = -64;     // where its right side is, in units of the screen
    const float besideHole = 70;   // how much further in on very wide screens, which have a hole for the camera
    const float hiddenAt = 300;    // beyond the screen
    const float height = -16;      // from its anchor

    /// <summary>Shows that one more interaction is done.</summary>
    public void CompleteCurGame()
    {
        DebugBuild.LogError($"{TargetImages.Count}------故事-------完成当前互动------------- {CurShow}");
        if (GameBackObject == null || TargetImageParent == null || CurShow >= TargetImages.Count) return;
        TellSuspendButton(false);
        IsProgressing = true;
        var panel = (RectTransform)GameBackObject.Transform;
        panel.AnchorTo(new Vector2(Screen.Shape > 2 ? shownAt - besideHole : shownAt, height), 1).After(1).OnEnd(Fill);
        this.InvokeWaitForSeconds(() => panel.AnchorTo(new Vector2(hiddenAt, height), 1).OnEnd(() =>
        {
            IsProgressing = false;
            TellSuspendButton(true);
        }), 5);
    }

    void Fill()
    {
        int done = CurShow, count = TargetImages.Count;
        if (done >= count) return;
        SoundManager.Main.PlayFromTemplate(SoundType.音效, "0404002");
        bool isLast = done == count - 1;
        if (_progressBar is { } bar && bar != null)
        {
            if (!isLast) bar.FillAmount = fillStart + fillDistance * done;
            Tweens.Of(bar).Kill();
            if (isLast) bar.FillTo(MathF.Min(1, (done + 1.5f) / count), 1);
            else bar.FillTo(bar.FillAmount + fillTweenValue, 1).After(0.75f);
        }
        _progressImages[done].FillTo(1, 1).After(isLast ? 0.5f : 0);
        this.InvokeWaitForSeconds(Tick, 1);
    }

    /// <summary>The picture shows its own colours from now on.</summary>
    void Tick()
    {
        DebugBuild.Log($"{TargetImages.Count}------故事-------完成当前互动-------进度增长------ {CurShow}");
        if (CurShow >= TargetImages.Count) return;
        TargetImages[CurShow].Material = null;
        RightImages[CurShow].Object.Active = true;
        CurShow++;
    }

    static void TellSuspendButton(bool isShown) => NotificationManager<string, bool>.Ins.DispatchEvent(ShowSuspendButton, isShown);
}
