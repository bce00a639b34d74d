namespace Lumetto.CodingTools;

/// <summary>Spins its object under the finger, and lets it run down when it is released.</summary>
public class Rotate360 : Component, IPointerDown, IPointerUp
{
    public enum RotateDirection { Null, 左右, 上下 }

    /// <summary>A finger's way in screen units counts so much; it is then multiplied by the speed to give degrees.</summary>
    const float scale = 0.1f;

    float _speed = 6, _dampingSpeed;
    RotateDirection _rotateDirection = RotateDirection.左右;
    Vector2 position;   // the finger's, in the last frame in which it held the object
    Vector2 way;        // the finger's in that frame
    bool _updateState;
    PointerEvent? holder;
    Action<Vector3>? _updateAction;

    public Rotate360 SetSpeed(float speed) { _speed = speed; return this; }

    /// <summary>To which sides it can be spun; to all if there is no direction.</summary>
    public Rotate360 SetRotateDirection(RotateDirection direction) { _rotateDirection = direction; return this; }

    /// <summary>Called in each frame with the degrees about the world's axes.</summary>
    public Rotate360 OnUpdate(Action<Vector3>? callback) { _updateAction = callback; return this; }

    public void OnPointerDown(PointerEvent eventData)
    {
        if (holder is null)
        {
            holder = eventData;
            position = eventData.Position;
            way = default;
        }
    }

    public void OnPointerUp(PointerEvent eventData)
    {
        if (ReferenceEquals(holder, eventData)) holder = null;
    }

    protected override void OnFrame()
    {
        if (holder is not null) Hold(holder.Position);
        if (!_updateState) return;
        Damp();
        var turn = new Vector3(way.Y, -way.X, 0) * _dampingSpeed;
        _updateAction?.Invoke(turn);
        Transform.Turn(turn, inWorld: true);
    }

    protected override void OnDisabled() => (holder, _updateState) = (null, false);

    void Hold(Vector2 finger)
    {
        var moved = (finger - position) * scale;
        (position, _updateState) = (finger, true);
        way = new(_rotateDirection == RotateDirection.上下 ? 0 : moved.X, _rotateDirection == RotateDirection.左右 ? 0 : moved.Y);
    }

    /// <summary>A quick flick runs on longer than a slow one.</summary>
    void Damp()
    {
        _dampingSpeed = holder is not null ? _speed : _dampingSpeed * (1 - MathF.Min(1, 0.08f / way.Length()));
        if (MathF.Abs(_dampingSpeed) < 0.001f) _updateState = false;
    }
}
