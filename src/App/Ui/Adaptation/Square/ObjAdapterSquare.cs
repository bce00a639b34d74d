/*
 * Changes the scale or position of one object on nearly square screens and puts it back
 * afterwards. Adaptive finds the object and registers with SquareAdapter, which from then on calls
 * NoteStart, AdapterHandle and RestoreHandle. _adapterType selects the property that all of them
 * read or write. Type and path have to be set before Adaptive first succeeds, which may be as
 * early as OnCreated.
 */
using Lumetto.Zorbly.Carvelo;

/// <summary>Stretches or moves one object while the screen is nearly square.</summary>
public class ObjAdapterSquare : SquareAdapter
{
    /// <summary>0 stretches it, 1 moves it, 2 moves an element of the user interface.</summary>
    public int _adapterType;

    /// <summary>Which object below this one; empty for this one.</summary>
    public string _objPath = "";
    public float _defaultMoveValue;

    /// <summary>Moves towards more instead of less.</summary>
    public bool _isLeft = true;

    /// <summary>"x", "y", or anything else for z.</summary>
    public string _xyzType = "y";

    /// <summary>Adapts when it wakes, not when it starts.</summary>
    public bool _isImmediately;
    /// <summary>
    /// Set only once an object was found, so that a failed search can be repeated.
    /// </summary>
    [NotAuthored] public bool isHasAdaptive;

    SceneObject? _obj;
    /// <summary>
    /// Authored like isAdapted in the base class, so that the copy of something adapted knows both
    /// values.
    /// </summary>
    [Authored] Vector3 _startValue, _adaptedValue;

    Vector3 Value => _adapterType switch
    {
        2 => new(((RectTransform)_obj!.Transform).AnchoredPosition, 0),
        1 => _obj!.Transform.LocalPosition,
        _ => _obj!.Transform.LocalScale,
    };

    /// <summary>
    /// If the value differs from the adapted one, something has set it since. Register then takes
    /// it as the new start instead of overwriting it with the old one.
    /// </summary>
    private protected override bool IsAsAdapted => Value == _adaptedValue;

    public void SetAdaptiveData(int type, string objPath, string xyzType)
    {
        _adapterType = type;
        _objPath = objPath;
        _xyzType = xyzType;
    }

    public void SetAdaptiveData(float defaultMoveValue, bool isLeft)
    {
        _defaultMoveValue = defaultMoveValue;
        _isLeft = isLeft;
    }

    public void Adaptive()
    {
        if (isHasAdaptive) return;
        _obj = _objPath == "" ? Object : Transform.Find(_objPath)?.Object;
        // Checked here because Value and the handlers cast to RectTransform without asking.
        if (_obj == null || _adapterType == 2 && _obj.Transform is not RectTransform) return;
        isHasAdaptive = true;
        Register();
    }

    private protected override void NoteStart()
    {
        if (_obj != null) _startValue = Value;
    }

    public override void AdapterHandle()
    {
        if (_obj == null) return;
        DebugBuild.Log("-----------代码适配----------" + _obj.Name);
        switch (_adapterType)
        {
            case 2: ObjAnchoredPositionAdapter((RectTransform)_obj.Transform, _defaultMoveValue, _isLeft, _xyzType); break;
            case 1: ObjLocalPositionAdapter(_obj, _defaultMoveValue, _isLeft, _xyzType); break;
            default: ObjScaleAdapter(_obj, _xyzType); break;
        }
        // Read back after the change, so that IsAsAdapted compares with what the transform really
        // holds.
        _adaptedValue = Value;
    }

    public override void RestoreHandle()
    {
        if (_obj == null) return;
        switch (_adapterType)
        {
            case 2: ((RectTransform)_obj.Transform).AnchoredPosition = _startValue.AsVector2(); break;
            case 1: _obj.Transform.LocalPosition = _startValue; break;
            default: _obj.Transform.LocalScale = _startValue; break;
        }
    }

    public static void ObjScaleAdapter(SceneObject obj, string xyzType)
    {
        float more = CommonUtility.GetMaxValueSquareAdapter(1, AdapterSquareScreen._minNomalScreen);
        // Stretches one axis and leaves the others: with more at 1.2 and "y", a scale of (1, 1, 1)
        // becomes (1, 1.2, 1). It multiplies the current scale, so a second call without a restore
        // between them would stretch it further.
        obj.Transform.LocalScale *= Vector3.One + CommonUtility.Axis(xyzType) * (more - 1);
    }

    public static void ObjLocalPositionAdapter(SceneObject obj, float defaultMoveValue, bool isLeft, string xyzType) =>
        obj.Transform.LocalPosition = Moved(obj.Transform.LocalPosition, defaultMoveValue, isLeft, xyzType);

    public static void ObjAnchoredPositionAdapter(RectTransform rect, float defaultMoveValue, bool isLeft, string xyzType) =>
        rect.AnchoredPosition = Moved(new(rect.AnchoredPosition, 0), defaultMoveValue, isLeft, xyzType).AsVector2();

    /// <summary>
    /// Shared by both kinds of move; anchored positions come in with a z of 0, which is dropped
    /// again.
    /// </summary>
    static Vector3 Moved(Vector3 place, float way, bool isLeft, string xyzType) =>
        CommonUtility.GetLocalPositionSquareAdapter(place, AdapterSquareScreen._minNomalScreen, way, isLeft, xyzType);

    protected override void OnCreated()
    {
        if (_isImmediately) Adaptive();
    }

    /// <summary>
    /// Does nothing if OnCreated has already succeeded, and otherwise is the first or a second try.
    /// </summary>
    protected override void OnStarted() => Adaptive();
}
