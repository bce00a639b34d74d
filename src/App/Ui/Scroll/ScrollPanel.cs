namespace Lumetto.Yiro.Lib;

/// <summary>
/// A list of any length that gets by with as many items as fit into view: wherever its content is moved, the items go
/// to the places in view and are filled anew. It never moves by itself: controllers beside it do (<see cref="IScrollController"/>).
/// </summary>
public partial class ScrollPanel : Component
{
    public enum ScrollMode { Horizontal, Vertical }

    /// <summary>Where a list begins, where a short one rests, and which item <see cref="ItemIndex"/> tells.</summary>
    public enum ScrollPivot { TopOrLeft, Center, BottomOrRight }
    public enum DataArrangeMode { Ascend, Descend }
    public enum ItemSelectionMode { Click, Drag, Custom }

    /// <summary>Units of the content's parent, or of the world.</summary>
    public enum CoordType { UI, World }

    public event Action<ScrollPanelItem>? OnItemSelect;

    /// <summary>Holds the items, inside this object's rectangle.</summary>
    public RectTransform? container;
    public ScrollMode scrollMode;
    public ScrollPivot scrollPivotMode;
    public DataArrangeMode dataArrangeMode;

    /// <summary>Begins again behind its last entry.</summary>
    public bool isInfiniteScroll;

    /// <summary>Comes to rest with whole items at the edge.</summary>
    public bool doSnapPosition;

    /// <summary>How far it can be pulled over its ends, as a share of the view.</summary>
    public float elasticRange = 0.2f;
    public ItemSelectionMode itemSelectionMode;
    public Asset? scrollDataSourceObject;

    /// <summary>Where it starts instead of at its pivot. Set it before the first frame.</summary>
    public float? initScrollVal;

    public RectTransform? Container => container;
    public ScrollDataSourceBase? DataSource { get; private set; }
    public ScrollContrllerManager ScrollManager { get; } = new();

    /// <summary>Holds the content inside the range wherever it is put. Not for lists that are dragged.</summary>
    public bool HardLimitScrollRange { get; set; }

    public ScrollMode ScrollModeValue
    {
        get => scrollMode;
        set
        {
            if (scrollMode == value) return;
            scrollMode = value;
            TakeAxis();
            ForceUpdate();
        }
    }

    public ScrollPivot ScrollPivotValue { get => scrollPivotMode; set => Change(ref scrollPivotMode, value); }
    public DataArrangeMode DataArrangeModeValue { get => dataArrangeMode; set => Change(ref dataArrangeMode, value); }
    public ItemSelectionMode ItemSelectionModeValue { get => itemSelectionMode; set => itemSelectionMode = value; }
    public bool IsInfiniteScroll { get => isInfiniteScroll; set => isInfiniteScroll = value; }
    public bool DoSnapPosition { get => doSnapPosition; set => doSnapPosition = value; }
    public float ElasticRange { get => elasticRange; set => elasticRange = Math.Clamp(value, 0, 1); }
    public bool Elastic => elasticRange > 0;

    protected override void OnCreated()
    {
        DataSource = scrollDataSourceObject as ScrollDataSourceBase;
        TakeAxis();
    }

    protected override void OnStarted()
    {
        if (container == null || DataSource is not { itemSize: > 0, templatePrefab: not null })
        {
            Log.Error($"The list {Name} lacks its content, or items to show it with");
            return;
        }
        foreach (var old in container.Children.ToArray()) old.Object.Destroy();
        foreach (var controller in Object.GetAllInChildren<IScrollController>()) controller.SetScroll(this);
        Measure();
        _inited = true;
        PutAt(_startVal);
        InstallSelector();
    }

    protected override void OnLateFrame()
    {
        if (!_inited) return;
        if (_lastDataLength != DataSource!.DataLength || _lastItemSize != ItemSize || ViewportSize != LengthOfView) ForceUpdate();
        else if (_lastPosition != container!.AnchoredPosition) UpdateItemPositions();
    }

    void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        ForceUpdate();
    }
}
