namespace Lumetto.Zorbly;

/// <summary>
/// Lays out one element anew on screens with a notch: as if the canvas were no wider than 2 : 1. It takes the element
/// in for half a second and puts it back where it stood among its neighbours.
/// </summary>
public class UIScreenBoundaryControl : Component
{
    static UIScreenBoundaryControl? _instance;

    /// <summary>Keeps the element's layout while that changes its parent.</summary>
    RectTransform? _childPos;

    /// <summary>Made when it is first asked for.</summary>
    public static UIScreenBoundaryControl Instance
    {
        get
        {
            if (_instance != null) return _instance;
            var frame = new SceneObject("IphoneX适配");
            frame.Add<RectTransform>();
            return _instance = frame.Add<UIScreenBoundaryControl>();
        }
    }

    public void SetUIScreenBoundary(Transform? ui)
    {
        if (ui is not RectTransform element || ui == null)
        {
            DebugBuild.LogError("-----------缺少适配对象------------");
            Forget(); // or the next element would go with it
            Object.Destroy();
            return;
        }
        if (Screen.Shape <= 2) return;
        if (!ReferenceEquals(_instance, this)) // it holds another element
        {
            Instance.SetUIScreenBoundary(ui);
            return;
        }
        _instance = null;
        var home = element.Parent;
        int index = element.Index;
        _childPos!.CopyFrom(element);
        Transform.SetParent(home);
        Transform.LocalScale = Vector3.One;
        Transform.Index = index;
        Init();
        element.SetParent(Transform);
        element.CopyFrom(_childPos!);
        CommonUtility.SetAllChildLayer(Transform, element.Object.Layer);
        this.InvokeWaitForSeconds(() =>
        {
            if (element != null)
            {
                element.SetParent(home);
                element.Index = Transform.Index + 1;
            }
            Object.Destroy(0.1f);
        }, 0.5f);
    }

    /// <summary>A band in the middle of its parent, as high as that and as wide as a canvas of 2 : 1, also below a narrow bar.</summary>
    public void Init()
    {
        var rect = (RectTransform)Transform;
        rect.AnchorMin = new(0.5f, 0);
        rect.AnchorMax = new(0.5f, 1);
        rect.AnchoredPosition3 = Vector3.Zero;
        rect.SizeDelta = new(GetInParents<Canvas>() is { } canvas ? 2 * ((RectTransform)canvas.Root.Transform).Size.Y : 0, 0);
    }

    protected override void OnCreated() => _childPos = (RectTransform)new SceneObject("Place", Transform).Transform;
    protected override void OnFrame() => Init();

    protected override void OnDestroyed() => Forget();

    void Forget()
    {
        if (ReferenceEquals(_instance, this)) _instance = null;
    }
}
