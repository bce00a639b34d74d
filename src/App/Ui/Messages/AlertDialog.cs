using Lumetto.Zorbly;

/// <summary>A question or a notice that lies over everything until it is answered. A tap beside it closes it without an answer.</summary>
public class AlertDialog : Singleton<AlertDialog>, IPointerClick
{
    public enum Buttons { OK, YesNo }

    /// <summary>The cancel button is the parent of its text.</summary>
    public RichTextLabel titleText = null!, messageText = null!, confirmText = null!, cancelText = null!;

    Action? confirmAction, cancelAction;

    public void Show(string title, string message, Buttons buttons = Buttons.OK, Action? confirm = null, Action? cancel = null)
    {
        titleText.Text = title;
        messageText.Text = message;
        (confirmText.Text, cancelText.Text) = buttons == Buttons.YesNo ? ("是", "否") : ("OK", cancelText.Text);
        cancelText.Transform.Parent!.Object.Active = buttons == Buttons.YesNo;
        (confirmAction, cancelAction) = (confirm, cancel);
        Object.Active = true;
    }

    public void OnConfirm() => Answer(confirmAction);
    public void OnCancel() => Answer(cancelAction);

    public void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.Pressed == Object) Object.Active = false;
    }

    /// <summary>It lies ready in its scene, out of sight.</summary>
    protected override void OnCreated()
    {
        base.OnCreated();
        Object.Active = false;
    }

    /// <summary>Hidden first: the answer may lead to the next question.</summary>
    void Answer(Action? action)
    {
        Object.Active = false;
        action?.Invoke();
    }
}
