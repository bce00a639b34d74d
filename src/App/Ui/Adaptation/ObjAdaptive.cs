using Zorbly.Ui;

/// <summary>Stretches or moves one object on very wide screens.</summary>
public class ObjAdaptive : Component
{
    /// <summary>0 stretches it, 1 moves it, anything else moves an element of the user interface.</summary>
    public int _adapterType;

    /// <summary>Which object below this one; empty for this one.</summary>
    public string _objPath = "";
    public float _defaultMoveValue;

    /// <summary>The widest shape for which it was made.</summary>
    public float _defaultProportion = 2.2f;
    public bool _isLeft = true;
    public string _xyzType = "x";

    /// <summary>Adapts when it wakes, not when it starts.</summary>
    public bool _isImmediately;
    [NotAuthored] public bool isHasAdaptive;
    [Authored] FittedValue? fitted;

    public void SetAdaptiveData(int type, string objPath, float defaultProportion)
    {
        _adapterType = type;
        _objPath = objPath;
        _defaultProportion = defaultProportion;
    }

    public void SetAdaptiveData(float defaultMoveValue, bool isLeft)
    {
        _defaultMoveValue = defaultMoveValue;
        _isLeft = isLeft;
    }

    public void SetAdaptiveData(string xyzType) => _xyzType = xyzType;

    public void Adaptive()
    {
        if (isHasAdaptive) return;
        var target = _objPath == "" ? Object : Transform.Find(_objPath)?.Object;
        if (target == null) return;
        isHasAdaptive = true;
        fitted ??= new();
        switch (_adapterType)
        {
            case 0: ShapeFollower.FitScale(target, () => Fit(target), fitted); break;
            case 1: ShapeFollower.FitPosition(target, () => Fit(target), fitted); break;
            default: ShapeFollower.FitAnchor(target, () => Fit(target), fitted); break;
        }
    }

    void Fit(SceneObject target)
    {
        float shape = Screen.Shape;
        if (shape <= 2.2f) return;
        switch (_adapterType)
        {
            case 0: CommonUtility.ObjScaleAdapter(target, shape, _defaultProportion, _xyzType); break;
            case 1: CommonUtility.ObjLocalPositionAdapter(target, shape, _defaultProportion, _defaultMoveValue, _isLeft, "x"); break;
            default: CommonUtility.ObjRectPositionAdapter(target, shape, _defaultProportion, _defaultMoveValue, _isLeft); break;
        }
    }

    protected override void OnCreated()
    {
        if (_isImmediately) Adaptive();
    }

    protected override void OnStarted() => Adaptive();
}
