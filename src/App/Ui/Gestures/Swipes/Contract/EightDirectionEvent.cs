namespace Lumetto.CodingTools;

/// <summary>Tells the direction of swipes anywhere on the screen. Each scene makes its own when it first asks.</summary>
public class EightDirectionEvent : Component
{
    static EightDirectionEvent? _ins;

    float _sensitivity = Screen.Width / 30; // screen units that a swipe has to exceed
    bool _isContinue, isTracking;
    Vector2 _startPosition;
    Action<EightDirectionType>? _updateAction;

    public static EightDirectionEvent Ins => _ins != null ? _ins : _ins = new SceneObject("[EightDirectionEvent]").Add<EightDirectionEvent>();

    public EightDirectionEvent SetSensitivity(float sensitivity) { _sensitivity = sensitivity; return this; }

    /// <summary>Tells again after each further stretch while the finger stays down, instead of once for a press.</summary>
    public EightDirectionEvent SetContinue(bool isContinue) { _isContinue = isContinue; return this; }
    public EightDirectionEvent OnUpdate(Action<EightDirectionType>? callback) { _updateAction = callback; return this; }

    protected override void OnFrame()
    {
        if (isTracking) Track();
        else if (Input.WentDown()) (isTracking, _startPosition) = (true, Input.MousePosition);
        if (Input.WentUp()) isTracking = false;
    }

    void Track()
    {
        var position = Input.MousePosition;
        var direction = DirectionOf(position - _startPosition);
        if (direction == EightDirectionType.Null) return;
        (isTracking, _startPosition) = (_isContinue, position);
        _updateAction?.Invoke(direction);
    }

    EightDirectionType DirectionOf(Vector2 way)
    {
        float across = MathF.Abs(way.X), along = MathF.Abs(way.Y);
        if (way.Length() <= _sensitivity || across == along) return EightDirectionType.Null;
        return (along > across, way.X >= 0, way.Y >= 0) switch
        {
            (true, false, true) => EightDirectionType.上左,
            (true, true, true) => EightDirectionType.上右,
            (true, false, false) => EightDirectionType.下左,
            (true, true, false) => EightDirectionType.下右,
            (false, false, true) => EightDirectionType.左上,
            (false, false, false) => EightDirectionType.左下,
            (false, true, true) => EightDirectionType.右上,
            (false, true, false) => EightDirectionType.右下,
        };
    }
}
