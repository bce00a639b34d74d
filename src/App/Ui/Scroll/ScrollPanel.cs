namespace Lumetto.Yiro.Lib;

/// <summary>
/// A list of any length that gets by with as many items as fit into view: wherever its content is moved, the items go
/// to the places in view and are filled anew.
/// </summary>
public class ScrollPanel : Component
{
    public enum ScrollMode { Horizontal, Vertical }

    /// <summary>Holds the items, inside this object's rectangle.</summary>
    public RectTransform? container;
    public ScrollMode scrollMode;
    public Asset? scrollDataSourceObject;

    ScrollPanelItem[] _items = [];
    Vector2 _lastPosition;
    int _lastDataLength;
    float _lastItemSize;

    public ScrollDataSourceBase? DataSource { get; private set; }
    public float ItemSize => DataSource?.itemSize ?? 0;

    /// <summary>How far the content was moved.</summary>
    public float CurrentScrollVal => container!.AnchoredPosition.X + container.AnchoredPosition.Y;

    bool IsVertical => scrollMode == ScrollMode.Vertical;

    /// <summary>Entries go down from the top, or to the right from the left edge: against the way the content is moved.</summary>
    Vector2 Onward => IsVertical ? -Vector2.UnitY : Vector2.UnitX;

    protected override void OnCreated()
    {
        DataSource = scrollDataSourceObject as ScrollDataSourceBase;
        if (container == null) return;
        container.AnchorMin = container.AnchorMax = IsVertical ? new(0.5f, 1) : new(0, 0.5f);
        container.AnchoredPosition = default;
    }

    protected override void OnStarted()
    {
        if (container == null || DataSource is not { itemSize: > 0, templatePrefab: { } template })
        {
            Log.Error($"The list {Name} lacks its content, or items to show it with");
            return;
        }
        foreach (var old in container.Children.ToArray()) old.Object.Destroy();
        var view = ((RectTransform)Transform).Rect;
        _items = new ScrollPanelItem[(int)MathF.Ceiling((IsVertical ? view.Height : view.Width) / ItemSize) + 1];
        for (int i = 0; i < _items.Length; i++)
        {
            var item = template.Copy(container);
            item.Name = $"ScrollItem{i}";
            _items[i] = item.GetOrAdd<ScrollPanelItem>();
        }
        ForceUpdate();
    }

    protected override void OnLateFrame()
    {
        if (_items.Length == 0) return;
        if (_lastPosition != container!.AnchoredPosition || _lastDataLength != DataSource!.DataLength || _lastItemSize != ItemSize) ForceUpdate();
    }

    /// <summary>Places and fills all items now.</summary>
    public void ForceUpdate()
    {
        if (_items.Length == 0) return;
        (_lastPosition, _lastDataLength, _lastItemSize) = (container!.AnchoredPosition, DataSource!.DataLength, ItemSize);
        int first = (int)MathF.Floor(-Vector2.Dot(_lastPosition, Onward) / ItemSize);
        for (int i = 0; i < _items.Length; i++)
        {
            var item = _items[i];
            int place = item.DataIndex = first + i;
            ((RectTransform)item.Transform).AnchoredPosition = Onward * (ItemSize * (place + 0.5f));
            bool isShown = place >= 0 && place < _lastDataLength;
            if (isShown) DataSource.SetData(item.Object, place);
            item.Object.Active = isShown;
        }
    }
}
