/// <summary>Keeps an element of the user interface clear of a camera hole in the screen's corner, whatever shape the screen takes.</summary>
public class UIHwIPadAdapterSquare : Component
{
    public RectTransform? _rect;

    /// <summary>Where it is on a screen without a hole.</summary>
    public Vector2 _startPos;
    public bool _isRight = true;

    /// <summary>Screens of this shape and wider have a hole.</summary>
    public float _defaultProportion = 1.6f;

    /// <summary>How far it moves inwards at most.</summary>
    public float _moveX = 70;

    public void Init(Transform? tran, bool isRight, float defaultProportion, float moveX)
    {
        _rect = tran as RectTransform;
        _startPos = _rect?.AnchoredPosition ?? default;
        _isRight = isRight;
        _defaultProportion = defaultProportion;
        _moveX = moveX;
    }

    /// <summary>From side to side only: some elements slide in and out of the screen's upper edge meanwhile.</summary>
    public void AdapterAction()
    {
        if (_rect == null) return;
        _rect.AnchoredPosition = _rect.AnchoredPosition with { X = _startPos.X };
        CommonUtility.GetUIXIsHWPad(_rect, _isRight, _defaultProportion, _moveX, 30);
    }

    protected override void OnStarted()
    {
        if (_rect == null) Init(Transform, _isRight, _defaultProportion, _moveX);
        AdapterAction();
        Screen.Changed += AdapterAction;
    }

    protected override void OnDestroyed() => Screen.Changed -= AdapterAction;
}
