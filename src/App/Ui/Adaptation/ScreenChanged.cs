namespace Lumetto.CodingTools;

/// <summary>Tells when the screen has another size. It ends with the scene that asked for it first.</summary>
public class ScreenChanged : BaseScreenAdapter
{
    static ScreenChanged? _ins;

    float _screenWidth, _screenHeight;

    public event Action? OnValueChanged;

    public static ScreenChanged Ins => _ins ??= new SceneObject(nameof(ScreenChanged)).Add<ScreenChanged>();

    public override void Init() { }

    public override void CheckScale(float width, float height)
    {
        if (width == _screenWidth && height == _screenHeight) return;
        (_screenWidth, _screenHeight) = (width, height);
        OnValueChanged.Tell();
    }

    protected override void OnCreated() => CheckScale(Screen.Width, Screen.Height);
    protected override void OnDestroyed() => _ins = null;
}
