namespace CommonUI;

/// <summary>The end of a game: back, or once more. Its first child is what is seen.</summary>
public class GameResultUITwoButton : Component
{
    public Button? backButton, playAgainButton;

    Action? backAction, playAgainAction;

    public void Init(Action? backAction = null, Action? playAgainAction = null)
    {
        this.backAction = backAction;
        this.playAgainAction = playAgainAction;
    }

    public void ShowUI(bool isShow) => Transform[0].Object.Active = isShow;

    protected override void OnStarted()
    {
        backButton?.Clicked.Listen(() => backAction?.Invoke());
        playAgainButton?.Clicked.Listen(() => playAgainAction?.Invoke());
        ShowUI(false);
    }
}
