namespace Lumetto.Yiro.Lib;

// Which entries are in view, and on which items. Places are counted from the list's beginning: down from the top, or to
// the right from the left edge.
public partial class ScrollPanel
{
    readonly List<ScrollPanelItem> _items = [];
    Vector2 _movingVector, _lastPosition;
    float _minScrollVal, _maxScrollVal, _lastItemSize;

    /// <summary>What is left over of an item at the edge when the list rests.</summary>
    float _scrollOffset;
    float _startVal;
    int _lastDataLength;
    bool _inited;

    public float ItemSize => DataSource?.itemSize ?? 0;

    /// <summary>The length of the view along the list.</summary>
    public float ViewportSize { get; private set; }

    /// <summary>The entry at the pivot; 0 for an empty list.</summary>
    public int ItemIndex
    {
        get
        {
            if (_lastDataLength == 0 || ItemSize <= 0) return 0;
            int d = GetScrollDirectionFlag();
            float fromEdge = scrollPivotMode switch
            {
                ScrollPivot.BottomOrRight => ViewportSize - ItemSize / 2,
                ScrollPivot.Center => (ViewportSize - _scrollOffset * d) / 2,
                _ => ItemSize / 2,
            };
            int place = (int)MathF.Floor((CurrentScrollVal * d + fromEdge) / ItemSize);
            return EntryAt(isInfiniteScroll ? place : Math.Clamp(place, 0, _lastDataLength - 1));
        }
    }

    float LengthOfView => ((RectTransform)Transform).Size is var size && scrollMode == ScrollMode.Vertical ? size.Y : size.X;

    /// <summary>Measures view and content again, then places and fills all items. A list that hasn't been moved returns to its start.</summary>
    public void ForceUpdate()
    {
        if (!_inited) return;
        bool isAtStart = CurrentScrollVal == _startVal;
        Measure();
        PutAt(isAtStart ? _startVal : isInfiniteScroll ? CurrentScrollVal : Math.Clamp(CurrentScrollVal, _minScrollVal, _maxScrollVal));
    }

    void TakeAxis()
    {
        bool isVertical = scrollMode == ScrollMode.Vertical;
        _movingVector = isVertical ? Vector2.UnitY : Vector2.UnitX;
        if (container == null) return;
        container.Pivot = container.AnchorMin = container.AnchorMax = isVertical ? new(0.5f, 1) : new(0, 0.5f);
        container.AnchoredPosition = default;
        foreach (var item in _items) HangAtEdge((RectTransform)item.Transform);
    }

    void Measure()
    {
        ViewportSize = LengthOfView;
        _lastDataLength = DataSource!.DataLength;
        _lastItemSize = ItemSize;
        int d = GetScrollDirectionFlag();
        float end = (ItemSize * _lastDataLength - ViewportSize) * d;
        (_minScrollVal, _maxScrollVal) = (MathF.Min(0, end), MathF.Max(0, end));
        float start = scrollPivotMode switch { ScrollPivot.Center => end / 2, ScrollPivot.BottomOrRight => end, _ => 0 };
        _scrollOffset = ItemSize > 0 ? start % ItemSize : 0;
        _startVal = initScrollVal is not { } given ? start : isInfiniteScroll ? given : Math.Clamp(given, _minScrollVal, _maxScrollVal);
        if (ItemSize <= 0) return;
        // A wider window shows more; what a narrower one doesn't need stays for later.
        for (int needed = (int)MathF.Ceiling(ViewportSize / ItemSize) + 1; _items.Count < needed;) AddItem();
    }

    void AddItem()
    {
        var item = DataSource!.templatePrefab!.Copy(container);
        item.Name = $"ScrollItem{_items.Count}";
        HangAtEdge((RectTransform)item.Transform);
        _items.Add(item.GetOrAdd<ScrollPanelItem>());
    }

    /// <summary>Across the list, an item hangs as its template was made.</summary>
    void HangAtEdge(RectTransform item)
    {
        if (scrollMode == ScrollMode.Vertical)
        {
            item.AnchorMin = item.AnchorMin with { Y = 1 };
            item.AnchorMax = item.AnchorMax with { Y = 1 };
        }
        else
        {
            item.AnchorMin = item.AnchorMin with { X = 0 };
            item.AnchorMax = item.AnchorMax with { X = 0 };
        }
    }

    void PutAt(float val)
    {
        container!.AnchoredPosition = val * _movingVector;
        UpdateItemPositions();
    }

    void UpdateItemPositions()
    {
        float val = CurrentScrollVal;
        if (HardLimitScrollRange && !isInfiniteScroll)
        {
            val = Math.Clamp(val, _minScrollVal, _maxScrollVal);
            container!.AnchoredPosition = val * _movingVector;
        }
        _lastPosition = container!.AnchoredPosition;
        if (ItemSize <= 0) return;
        int d = GetScrollDirectionFlag();
        int first = (int)MathF.Floor(val * d / ItemSize);
        for (int i = 0; i < _items.Count; i++)
        {
            var item = _items[i];
            int place = first + i;
            item.DataIndex = EntryAt(place);
            ((RectTransform)item.Transform).AnchoredPosition = ItemSize * (place + 0.5f) * -d * _movingVector;
            bool isShown = _lastDataLength > 0 && (isInfiniteScroll || place >= 0 && place < _lastDataLength);
            if (isShown) Fill(item);
            item.Object.Active = isShown;
        }
    }

    /// <summary>An entry that fails leaves the others theirs.</summary>
    void Fill(ScrollPanelItem item)
    {
        try { DataSource!.SetData(item.Object, item.DataIndex); }
        catch (Exception error) { Log.Exception(error); }
    }

    int EntryAt(int place)
    {
        if (_lastDataLength == 0) return place;
        int entry = (place % _lastDataLength + _lastDataLength) % _lastDataLength;
        return dataArrangeMode == DataArrangeMode.Descend ? _lastDataLength - 1 - entry : entry;
    }
}
