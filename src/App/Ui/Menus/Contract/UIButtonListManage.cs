namespace CommonUI;

/// <summary>Tabs: of the buttons below it, one is chosen. Those with the same name are chosen together.</summary>
public class UIButtonListManage : Component
{
    protected List<UIButtonClickChangeState> buttons = [];

    protected override void OnCreated() => buttons = Object.GetAllInChildren<UIButtonClickChangeState>();
    protected override void OnStarted() => RegisterClickListener();

    protected virtual void RegisterClickListener()
    {
        foreach (var button in buttons)
        {
            button.Get<Button>()?.Clicked.Listen(() => ClickHandle(button.Name));
            button.ChangeState(button == buttons[0] ? UIButtonState.open : UIButtonState.close);
        }
    }

    protected void ClickHandle(string buttonName)
    {
        foreach (var button in buttons) button.ChangeState(button.Name == buttonName ? UIButtonState.open : UIButtonState.close);
    }
}
