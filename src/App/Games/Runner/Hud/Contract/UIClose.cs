namespace Lumetto.Zorbly;

/// <summary>Closes a window by its button, or by a touch beside it.</summary>
public class UIClose : Component
{
    public Button _closeBtn = null!;
    public Button? _mask;
    public bool _isClickMaskClose, _isDestroy;
    [NotAuthored] public Action? _backAction;
    bool isClosing;

    /// <param name="isClearBtnAction">Takes the place of what was to follow so far.</param>
    /// <param name="action">Follows when it closes.</param>
    /// <param name="isDestroy">Ends the window instead of hiding it.</param>
    public void Init(bool isClearBtnAction, Action? action, bool isDestroy)
    {
        if (isClearBtnAction) _backAction = action;
        else _backAction += action;
        _isDestroy = isDestroy;
    }

    public void ClickCloseBtn() => Close();

    public void ClickMaskBtn()
    {
        if (_isClickMaskClose) Close();
    }

    public void Close()
    {
        if (isClosing) return; // what follows may close it, too
        isClosing = true;
        if (_isDestroy)
        {
            _backAction.Tell();
            Object.Destroy();
        }
        else Object.SwitchOffAfter(_backAction);
        isClosing = false;
    }

    public void SetButtonEnabled(bool enabled)
    {
        _closeBtn.Enabled = enabled;
        _mask?.Enabled = enabled;
    }

    protected override void OnCreated()
    {
        CommonUtility.AddUIButtonListener(_closeBtn, ClickCloseBtn);
        _mask?.Clicked.Listen(ClickMaskBtn);
    }
}
