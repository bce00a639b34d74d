using Lumetto.Product;
using Lumetto.Yiro;

/// <summary>A line that shows for some seconds. Devices have their own way to show one; this is the app's.</summary>
public class Toast : Component
{
    static Toast? _instance;

    public RichTextLabel messageText = null!;

    /// <summary>Another look at the upper edge, if the app has one.</summary>
    public SceneObject? topMessageObject;
    public RichTextLabel? topMessageText;

    float liftTime;

    /// <summary>Null when its resource is missing.</summary>
    public static Toast? Instance
    {
        get
        {
            if (_instance == null) Resources.Load<SceneObject>("Toast提示")?.Copy();
            return _instance;
        }
    }

    SceneObject Root => Transform.Parent!.Object;

    /// <param name="duration">Real seconds.</param>
    /// <param name="isTop">At the upper edge.</param>
    /// <param name="depth">Among other canvases; 0 leaves it where it is.</param>
    public static void Show(string message, int duration, bool isTop = false, int depth = 0)
    {
        if (BasicEntry.Ins.IsAndroidPlatform) LumoAndroidExpand.MakeText(message, duration);
        else Instance?.Display(message, duration, isTop, depth);
    }

    void Display(string message, float seconds, bool isTop, int depth)
    {
        topMessageObject?.Active = isTop;
        if (depth != 0) GetInParents<Canvas>(includeInactive: true)!.SortingOrder = depth;
        messageText.Object.Active = Get<Image>()!.Enabled = !isTop;
        (isTop ? topMessageText : messageText)?.Text = message;
        liftTime = seconds;
        Root.Active = true;
    }

    protected override void OnCreated()
    {
        _instance = this;
        Root.Active = false;
    }

    protected override void OnFrame()
    {
        liftTime -= Time.RealDelta;
        if (liftTime <= 0) Root.Active = false;
    }

    protected override void OnDestroyed()
    {
        if (ReferenceEquals(_instance, this)) _instance = null;
    }
}
