namespace Lumetto.CodingTools;

/// <summary>Lets its object hover around the place where it started, by a sine of its own on each axis.</summary>
public class Floating : Component
{
    // How far it goes; 0 leaves the axis alone.
    public float _xMoveDis, _yMoveDis, _zMoveDis;

    // Radians per second.
    public float _xMoveRadian, _yMoveRadian, _zMoveRadian;

    // Where in its wave each axis is.
    public float _xRadian, _yRadian, _zRadian;

    /// <summary>Moves within its parent instead of the world.</summary>
    public bool IsLocalPosition;

    /// <summary>Seconds before it begins to move.</summary>
    public float delay;

    Vector3 _originPosition;
    float _x, _y, _z;
    float _timer;
    bool _state = true;

    Vector3 Place
    {
        get => IsLocalPosition ? Transform.LocalPosition : Transform.Position;
        set
        {
            if (IsLocalPosition) Transform.LocalPosition = value;
            else Transform.Position = value;
        }
    }

    public void Play() => _state = true;

    /// <summary>With a reset it goes back to its place, and the next start waits and begins anew.</summary>
    public void Stop(bool reset = true)
    {
        _state = false;
        if (!reset) return;
        _timer = _xRadian = _yRadian = _zRadian = 0;
        Place = _originPosition;
    }

    protected override void OnCreated() => _originPosition = Place;

    protected override void OnFrame()
    {
        if (!_state) return;
        if (_timer < delay)
        {
            _timer += Time.Delta;
            return;
        }
        Swing(_xMoveDis, _xMoveRadian, ref _xRadian, ref _x);
        Swing(_yMoveDis, _yMoveRadian, ref _yRadian, ref _y);
        Swing(_zMoveDis, _zMoveRadian, ref _zRadian, ref _z);
        Place = _originPosition + new Vector3(_x, _y, _z);
    }

    static void Swing(float distance, float speed, ref float phase, ref float offset)
    {
        if (distance == 0) return;
        phase += speed * Time.Delta;
        offset = MathF.Sin(phase) * distance;
    }
}
