using Lumetto.CodingTools;

namespace Lumetto.zorblyV2;

/// <summary>
/// Slides panels in and out, between the two places that their author captured on and off the screen. Whatever moved
/// the panel before ends without its callback.
/// </summary>
public static class SceneObjectSlideExtension
{
    const string on = "屏幕内", off = "屏幕外";

    public static void LocalSlideIn(this SceneObject obj, float duration, float delay = 0, Action? callback = null)
    {
        Tweens.Of(obj.Transform).Kill();
        var target = obj.Transform.GetLocalPosition(on);
        obj.Transform.SetLocalPosition(off);
        obj.Active = true;
        obj.Transform.LocalMoveTo(target, duration).After(delay).OnEnd(callback);
    }

    /// <summary>Switches the panel off in the end. If it is off already, nothing is called.</summary>
    public static void LocalSlideOut(this SceneObject obj, float duration, float delay = 0, Action? callback = null)
    {
        Tweens.Of(obj.Transform).Kill();
        if (!obj.Active || obj.IsLeaving) return;
        var target = obj.Transform.GetLocalPosition(off);
        obj.Transform.SetLocalPosition(on);
        obj.Transform.LocalMoveTo(target, duration).After(delay).OnEnd(() => obj.SwitchOffAfter(callback));
    }

    public static void AnchoredSlideIn(this SceneObject obj, float duration, float delay = 0, Ease ease = Ease.OutQuad, Action? callback = null)
    {
        var box = (RectTransform)obj.Transform;
        Tweens.Of(box).Kill();
        var target = box.GetAnchoredPosition(on);
        box.SetAnchoredPosition(off);
        obj.Active = true;
        box.AnchorTo(new Vector2(target.X, target.Y), duration).Ease(ease).After(delay).OnEnd(callback);
    }

    /// <inheritdoc cref="LocalSlideOut"/>
    public static void AnchoredSlideOut(this SceneObject obj, float duration, float delay = 0, Ease ease = Ease.OutQuad, Action? callback = null)
    {
        var box = (RectTransform)obj.Transform;
        Tweens.Of(box).Kill();
        if (!obj.Active || obj.IsLeaving) return;
        var target = box.GetAnchoredPosition(off);
        box.SetAnchoredPosition(on);
        box.AnchorTo(new Vector2(target.X, target.Y), duration).Ease(ease).After(delay).OnEnd(() => obj.SwitchOffAfter(callback));
    }
}
