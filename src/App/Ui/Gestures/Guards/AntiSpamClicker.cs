namespace Lumetto.Yiro;

/// <summary>Guards an element of the user interface; beside a button, that button's clicks.</summary>
public class AntiSpamClicker : ClickGuard, IPointerDown, IPointerClick
{
    Button? _button;

    public void OnPointerDown(PointerEvent pointer)
    {
        if (_button == null && clickMode == AntiSpamClickMode.MouseDown) Accept();
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (_button == null && clickMode != AntiSpamClickMode.MouseDown) Accept();
    }

    protected override void OnCreated()
    {
        _button = Get<Button>();
        _button?.Clicked.Listen(Accept);
    }
}
