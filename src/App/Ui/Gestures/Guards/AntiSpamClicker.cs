namespace Lumetto.Yiro;

/// <summary>Guards an element of the user interface; beside a button, that button's clicks.</summary>
public class AntiSpamClicker : ClickGuard
{
    Button? _button;

    private protected override bool IsDeaf => _button != null;

    protected override void OnCreated()
    {
        _button = Get<Button>();
        _button?.Clicked.Listen(Accept);
    }
}
