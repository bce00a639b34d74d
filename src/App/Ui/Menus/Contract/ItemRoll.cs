using Lumetto;

/// <summary>A row of things that goes to and fro by itself, inside the scroll view above it.</summary>
public class ItemRoll : Component
{
    /// <summary>Towards the end of the row, back, or not yet.</summary>
    public enum RollStatus { left, right, none }

    const float stepsPerSecond = 60;

    public ScrollView? scrollRect;
    public RollStatus rollDir = RollStatus.none;

    /// <summary>Units for a sixtieth of a second.</summary>
    public float speed = 3;

    /// <summary>Seconds until it moves.</summary>
    public float waitMoveTime = 1;

    float lastPosition, nowTime;
    bool ignoreValueChanged, pauseScroll;

    /// <summary>Begins at the start, as wide as its things are now.</summary>
    public void Init()
    {
        if (scrollRect == null || Get<GridLayout>() is not { } grid) return;
        var box = (RectTransform)Transform;
        int count = 0;
        foreach (var child in Transform.Children) count += child.Object.Active ? 1 : 0;
        scrollRect.Content = box;
        box.SetWidth(grid.CellSize.X * count + grid.Padding.X + grid.Padding.Z + grid.Spacing.X * Math.Max(0, count - 1));
        MoveTo(0);
        rollDir = RollStatus.left;
        StartScroll();
    }

    public void StartScroll()
    {
        pauseScroll = false;
        nowTime = 0;
    }

    public void PauseScroll() => pauseScroll = true;

    protected override void OnCreated()
    {
        scrollRect ??= Transform.Parent?.Get<ScrollView>();
        scrollRect?.Scrolled.Listen(Follow);
    }

    protected override void OnFrame()
    {
        if (nowTime < waitMoveTime)
        {
            nowTime += Time.Delta;
            return;
        }
        float width = ((RectTransform)Transform).Size.X;
        if (pauseScroll || scrollRect == null || scrollRect.IsHeld || width <= 0) return;
        float now = scrollRect.Position.X, step = speed * stepsPerSecond * Time.Delta / width;
        if (now >= 1 || rollDir == RollStatus.none) rollDir = RollStatus.right;
        else if (now <= 0) rollDir = RollStatus.left;
        MoveTo(rollDir == RollStatus.left ? now + step : now - step);
    }

    /// <summary>It goes on in the direction in which a child pushed it.</summary>
    void Follow(Vector2 position)
    {
        if (!ignoreValueChanged && MathF.Abs(position.X - lastPosition) > 0.01f) rollDir = position.X < lastPosition ? RollStatus.right : RollStatus.left;
        lastPosition = position.X;
        ignoreValueChanged = false;
    }

    void MoveTo(float position)
    {
        ignoreValueChanged = true; // the view tells of it at the end of the frame
        scrollRect!.Position = scrollRect.Position with { X = Math.Clamp(position, 0, 1) };
    }
}
