namespace Lumetto.CodingTools;

// What its buttons do.
public partial class StoryVideoPlayerUI
{
    public void DownBackButton(SceneObject button) => DownButton(button, BackAction);

    /// <summary>One press at a time: others are ignored until this button has pulsed and its action runs.</summary>
    public void DownButton(SceneObject button, Action? action)
    {
        if (!StoryModel.ButtonState) return;
        StoryModel.ButtonState = false;
        Pulse(button.Transform, () =>
        {
            StoryModel.ButtonState = true;
            action?.Invoke();
        });
    }

    public void DownPauseButton()
    {
        if (!StoryModel.ButtonState) return;
        StoryModel.ButtonState = false;
        Kill();
        CanvasGroup.Alpha = 1;
        Pulse(PauseButton.Transform, () =>
        {
            StoryModel.ButtonState = true;
            if (!PauseButton.Active) return; // the film has come to a task meanwhile
            CanvasGroup.Alpha = 0;
            BackAndPlayContainer.Active = true;
            BackButton2.Transform.SetParent(BackAndPlayContainer.Transform, keepWorldPlace: false);
            if (StoryProgressBar is { Object.Active: true } bar)
            {
                bar.Transform.SetParent(BackAndPlayContainer.Transform, keepWorldPlace: false);
                bar.Transform.Index = 0;
            }
            PauseAction?.Invoke();
        });
    }

    public void DownPlayButton() => DownButton(PlayButton, () =>
    {
        BackAndPlayContainer.Active = false;
        PlayAction?.Invoke();
        CanvasGroup.Alpha = 1;
        PlayShow();
    });

    public void ClickNode(SceneObject node)
    {
        if (!StoryModel.ButtonState) return;
        int index = int.Parse(node.Name, System.Globalization.CultureInfo.InvariantCulture);
        if (index >= DataSave.GetInt(StoryModel.PROGRESS_KEY))
        {
            Log.Info("还未解锁！");
            return;
        }
        Kill();
        CanvasGroup.Alpha = 1;
        StoryModel.ButtonState = false; // until the game is there
        StoryVideoPlayerEvent.Ins.PauseEvent.Tell();
        node.Get<StoryInteractiveNode>()!.SetState(2);
        Pulse(node.Transform.Find("Chosed/Scale") ?? node.Transform, () => EnterBigInteractiveAction?.Invoke(index));
    }

    void DownReenterButton()
    {
        Click();
        ReenterButton.Active = false;
        ReenterAction?.Invoke();
    }

    void Pulse(Transform button, Action end)
    {
        Click();
        // While anything else moves it, it wouldn't pulse, and the story would wait for it for ever.
        Tweens.Of(button).Complete();
        button.PlayScale(end);
    }

    void Click() => AudioManager.Ins.PlaySound(_clickSound);
}
