namespace CommonUI;

/// <summary>A button that shows whether it is chosen. Then it can't be pressed again.</summary>
public class UIButtonClickChangeState : Component
{
    public Sprite? openSprite, closeSprite;

    /// <summary>What changes its picture.</summary>
    public Image? changeImage;

    UIButtonState my_state;

    public UIButtonState GetNowState() => my_state;

    public void ChangeState(UIButtonState state)
    {
        my_state = state;
        if (!Enum.IsDefined(state)) return;
        bool isOpen = state == UIButtonState.open;
        changeImage?.Sprite = isOpen ? openSprite : closeSprite;
        Get<Image>()?.TakesPointers = !isOpen;
        Get<Button>()?.Enabled = !isOpen;
    }

    protected override void OnCreated() => changeImage?.Sprite = closeSprite;
}
