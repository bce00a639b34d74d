using Zorbly.Fishing;

namespace Gofishing;

/// <summary>The list of food, which has no end: what leaves it above comes back below.</summary>
public sealed class FishPagemove : Component
{
    public float gap = 4;

    /// <summary>Items on a page.</summary>
    public int pageSize = 4;
    [NotAuthored] public float itemHeight, displayHeight, contentHeight, topBound, bottomBound;
    [NotAuthored] public bool IsMoving;

    /// <summary>All pictures, and the frames they are dealt to. The last of both stay together.</summary>
    public Image[] foodImage = new Image[8];
    public Image[] SelectButton = new Image[8];
    readonly Hashtable imageTable = [];

    RectTransform Content => (RectTransform)Transform;

    public void ScrollPage(int direction, float duration) => Scroll(direction, pageSize, duration, Ease.OutBack, null);

    /// <summary>Runs through the whole list, to show what there is.</summary>
    public void enableScolle(int direction, Action? callback = null) => Scroll(direction, 2 * pageSize, 1.5f, Ease.InOutQuad, callback);

    public void RangeImage()
    {
        imageTable.Clear();
        for (int slot = 0; slot < 7; slot++)
        {
            var picture = foodImage[Lots.Draw(0, 7, imageTable)].Transform;
            picture.SetParent(SelectButton[slot].Transform, keepWorldPlace: false);
            ((RectTransform)picture).AnchoredPosition = default;
        }
    }

    protected override void OnCreated()
    {
        itemHeight = Transform.ChildCount > 0 ? 127 : 0;
        displayHeight = ((RectTransform)Transform.Parent!).Size.Y;
        contentHeight = (itemHeight + gap) * Transform.ChildCount;
        topBound = -127;
        // One item waits above the view, so the list ends as much earlier.
        bottomBound = contentHeight - displayHeight - itemHeight - gap;
    }

    /// <summary>After the list has moved, or a gap would show for a moment.</summary>
    protected override void OnLateFrame()
    {
        float step = itemHeight + gap, y = Content.AnchoredPosition.Y;
        while (y < topBound)
        {
            var last = (RectTransform)Transform[Transform.ChildCount - 1];
            last.MoveToFront();
            last.AnchoredPosition = last.AnchoredPosition with { Y = gap + itemHeight * last.Pivot.Y - topBound };
            topBound -= step;
            bottomBound -= step;
        }
        while (y >= bottomBound)
        {
            var first = (RectTransform)Transform[0];
            first.MoveToEnd();
            first.AnchoredPosition = first.AnchoredPosition with { Y = -bottomBound - displayHeight - step + itemHeight * first.Pivot.Y };
            topBound += step;
            bottomBound += step;
        }
    }

    void Scroll(int direction, int items, float duration, Ease ease, Action? callback)
    {
        if (IsMoving) return;
        IsMoving = true;
        float way = (direction >= 1 ? 1 : -1) * items * (itemHeight + gap);
        Content.AnchorYTo(Content.AnchoredPosition.Y + way, duration).Snap().Ease(ease).OnEnd(() =>
        {
            IsMoving = false;
            callback?.Invoke();
        });
    }
}
