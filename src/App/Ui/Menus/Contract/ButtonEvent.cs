namespace Lumetto.Yiro;

/// <summary>A button's click as an event that tells who sent it.</summary>
public class ButtonEvent : Component
{
    public event EventHandler? Click;

    public Button? Button { get; private set; }

    protected override void OnCreated()
    {
        Button = Get<Button>();
        Button?.Clicked.Listen(() => Click?.Invoke(this, EventArgs.Empty));
    }
}
