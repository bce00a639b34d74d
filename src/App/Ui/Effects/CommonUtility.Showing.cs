/*
 * Brings things into view and out again by tweening scale, anchored Y or a path, and reports back
 * through an action when the tween ends. Showing and hiding the tick button both end in
 * TweenUIDownShow, by way of DropIn and RiseOut. They share one static state: a show sets
 * OkBtnHasShow before the drop starts, and a hide clears it only when the rise is over. A show
 * that comes in between returns without calling its action, unless the object shown before has
 * been destroyed.
 */
using Lumetto.zorblyV2;

// How things come onto the screen and leave it.
public partial class CommonUtility
{
    const float okWay = 360, okTime = 0.5f;

    /// <summary>An OK button is on the screen, or about to be. One that went with its scene doesn't count.</summary>
    public static bool OkBtnHasShow;
    static EngineObject? shownOk;

    /// <summary>
    /// With the flag set and shownOk still null, this is true: only a destroyed object overrides
    /// the flag.
    /// </summary>
    static bool IsOkShown => OkBtnHasShow && shownOk is not { IsDestroyed: true };

    /// <summary>Grows from nothing.</summary>
    public static void TweenBigShow(Transform tran, float tweenTime, Ease ease, Action? action = null, float delay = 0, float Count = 1)
    {
        // Set at once, so during the delay it already waits at a hundredth of its size. Count is
        // the final scale on each axis, not a number of repeats.
        tran.LocalScale = new(0.01f);
        tran.ScaleTo(Count, tweenTime).Ease(ease).After(delay).OnEnd(action);
    }

    /// <summary>Holds the growth and shows it whole, or not at all.</summary>
    public static void StopTweenBigShow(Transform tran, bool isOneScale)
    {
        Tweens.Of(tran).Pause();
        tran.LocalScale = isOneScale ? Vector3.One : Vector3.Zero;
    }

    /// <summary>
    /// Jumps to startY at once and keeps X. The direction comes only from the two heights, which is
    /// why TweenUIUpShow can pass straight through.
    /// </summary>
    public static void TweenUIDownShow(RectTransform rect, float startY, float endY, float tweenTime, Ease ease, Action? action = null)
    {
        rect.AnchoredPosition = rect.AnchoredPosition with { Y = startY };
        DebugHelper.LogError(rect.Name + "------Y轴移动显示------" + tweenTime);
        rect.AnchorYTo(endY, tweenTime).Ease(ease).OnEnd(action);
    }

    public static void TweenUIUpShow(RectTransform rect, float startY, float endY, float tweenTime, Ease ease, Action? action = null) =>
        TweenUIDownShow(rect, startY, endY, tweenTime, ease, action);

    /// <summary>
    /// The present position is put in front of the points, so the motion starts where the object
    /// stands.
    /// </summary>
    public static void PlayObjectMovePath(Transform tran, Vector3[] paths, float time, Ease ease, Action? action = null) =>
        tran.MoveAlong(new PointPath([tran.Position, .. paths]), time).Ease(ease).OnEnd(action);

    // ---- the button with the tick, which drops in when a task is done ----

    public static void ShowOkButton(Button? btn, float showY, Action? action = null)
    {
        if (btn == null) return;
        if (IsOkShown)
        {
            DebugBuild.Log("---打勾ShowOkButton--111--已经显示了,return----");
            return;
        }
        shownOk = btn;
        OkBtnHasShow = true;
        Prepare(btn);
        DebugBuild.Log("---打勾ShowOkButton--111--掉落显示--enabled=false--");
        DropIn((RectTransform)btn.Transform, showY, () =>
        {
            DebugBuild.Log("---打勾ShowOkButton--111--掉落显示完成--enabled=true--");
            btn.Enabled = true;
            action?.Invoke();
        });
    }

    /// <summary>
    /// Unlike the Button overload, this doesn't activate the object, end its running tweens or
    /// reset its scale.
    /// </summary>
    public static void ShowOkButton(RectTransform? rect, float showY, Action? action = null)
    {
        if (rect == null) return;
        if (IsOkShown)
        {
            DebugBuild.Log("---打勾ShowOkButton--222--已经显示了,return----");
            return;
        }
        shownOk = rect;
        OkBtnHasShow = true;
        DropIn(rect, showY, () =>
        {
            DebugBuild.Log("---打勾ShowOkButton--222--掉落显示完成----");
            action?.Invoke();
        });
    }

    public static void HideOkButton(Button? btn, float showY, Action? action = null)
    {
        if (btn == null) return;
        DebugBuild.Log("----打勾--HideOkButton--111--enabled=false-- " + OkBtnHasShow);
        Prepare(btn);
        RiseOut((RectTransform)btn.Transform, showY, () =>
        {
            btn.Enabled = true;
            OkBtnHasShow = false; // first: the action may show it again
            btn.Object.SwitchOffAfter(action);
            DebugBuild.Log("----打勾---HideOkButton--111--end--enabled=true-- " + OkBtnHasShow);
        });
    }

    public static void HideOkButton(RectTransform? rect, float showY, Action? action = null)
    {
        if (rect == null) return;
        DebugBuild.Log("----打勾--HideOkButton--222---- " + OkBtnHasShow);
        RiseOut(rect, showY, () =>
        {
            DebugBuild.Log("----打勾--HideOkButton--222--完成-- " + OkBtnHasShow);
            OkBtnHasShow = false;
            action?.Invoke();
        });
    }

    /// <summary>Ducks and springs back, to be noticed.</summary>
    public static void ShakeOkButton(RectTransform? rect)
    {
        if (rect == null) return;
        DebugBuild.LogError("----打勾--ShakeOkButton----" + rect.Name);
        // Rewound before the kill, because the steps below are relative: a shake cut off at 60 on
        // its way from 100 would otherwise settle at 60.
        Tweens.Of(rect).Rewind();
        Tweens.Of(rect).Kill();
        rect.AnchorYTo(-50, 0.1f).Relative().Snap().Then().AnchorYTo(50, 0.5f).Relative().Snap().Ease(Ease.OutElastic);
    }

    static void Prepare(Button btn)
    {
        btn.Object.Active = true;
        // Must come before the two lines below: cutting a press's swelling restores its old size
        // and enables the button again.
        Tweens.Of(btn.Transform).Kill();
        btn.Transform.LocalScale = Vector3.One;
        btn.Enabled = false;
    }

    /// <summary>
    /// With showY 100 it starts at 460 and lands on 100; RiseOut goes the same way back.
    /// </summary>
    static void DropIn(RectTransform rect, float showY, Action end) => TweenUIDownShow(rect, showY + okWay, showY, okTime, Ease.OutElastic, end);
    static void RiseOut(RectTransform rect, float showY, Action end) => TweenUIDownShow(rect, showY, showY + okWay, okTime, Ease.InBack, end);
}
