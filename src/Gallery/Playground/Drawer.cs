/*
 * Captures the place it is created at, then one 400 to the right, and is left there; Slide tweens
 * between the two by name. It must be added once its box is placed.
 */
using Lumetto.CodingTools;

namespace Gallery;

/// <summary>Slides between two captured places, one of them out of sight.</summary>
sealed class Drawer : Component
{
    const string inside = "屏幕内", outside = "屏幕外";

    /// <summary>
    /// True once it has slid into view, false while it is put away.
    /// </summary>
    public bool IsOut { get; private set; }

    protected override void OnCreated()
    {
        var places = Add<AnchoredPosition>();
        places.Add();
        places._list[0].desc = inside;
        ((RectTransform)Transform).AnchoredPosition += new Vector2(400, 0);
        places.Add();
        places._list[1].desc = outside;
    }

    public void Slide()
    {
        IsOut = !IsOut;
        var box = (RectTransform)Transform;
        Tweens.Of(box).Kill();
        box.AnchorTo(box.GetAnchoredPosition(IsOut ? inside : outside).AsVector2(), 0.4f).Ease(IsOut ? Ease.OutBack : Ease.InBack);
    }
}
