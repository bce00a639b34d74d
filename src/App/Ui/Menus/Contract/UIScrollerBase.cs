using Lumetto.Zorbly;

namespace X_UI;

/// <summary>Two buttons that take a list up and down by thirds, and round at its ends.</summary>
public class UIScrollerBase : Singleton<UIScrollerBase>
{
    public Button? BtnUp, BtnDown;

    /// <summary>The list. 1 is its top.</summary>
    public ScrollView? scrollbar;

    /// <summary>For the scenes that set them.</summary>
    public SceneObject? StickerParent;
    public bool IfTouchSlider;
    public int dragSuccessNum;

    internal float Value
    {
        get => scrollbar?.Position.Y ?? 0;
        set => scrollbar?.Position = scrollbar.Position with { Y = value };
    }

    public virtual void btnUpMethod()
    {
        if (Value < 0.999f) ChangeLabelList(true, Value switch { >= 0.65f => 1, >= 0.32f => 0.66f, _ => 0.33f });
        else
        {
            Value = 0.1f;
            btnDownMethod();
        }
    }

    public virtual void btnDownMethod()
    {
        if (Value > 0.001f) ChangeLabelList(true, Value switch { <= 0.34f => 0, <= 0.67f => 0.33f, _ => 0.66f });
        else
        {
            Value = 0.9f;
            btnUpMethod();
        }
    }

    public void ChangeLabelList(bool ifNow, float value = 0)
    {
        if (ifNow) Value = value;
    }

    /// <summary>For lists that tell where they were dragged. It does nothing.</summary>
    public void CheckDragUiList(Vector2 position) { }

    protected override void OnStarted()
    {
        BtnUp?.Clicked.Listen(btnUpMethod);
        BtnDown?.Clicked.Listen(btnDownMethod);
    }
}
