namespace Lumetto.Yiro;

/// <summary>Holds its object's place or turn in the world against what animations do.</summary>
[ExecutionOrder(10000)]
public class AnimationLock : Component
{
    [Authored] bool _lockPosition, _lockRotation;
    Vector3 _position;
    Quaternion _rotation;

    /// <summary>Holds it where it is when this is switched on.</summary>
    public bool LockPosition
    {
        get => _lockPosition;
        set
        {
            if (value && !_lockPosition) _position = Transform.Position;
            _lockPosition = value;
        }
    }

    public bool LockRotation
    {
        get => _lockRotation;
        set
        {
            if (value && !_lockRotation) _rotation = Transform.Rotation;
            _lockRotation = value;
        }
    }

    /// <summary>Not sooner: a copy is made first and then put in its place.</summary>
    protected override void OnStarted()
    {
        _position = Transform.Position;
        _rotation = Transform.Rotation;
    }

    protected override void OnFrame() => Hold();
    protected override void OnLateFrame() => Hold();

    void Hold()
    {
        if (_lockRotation) Transform.Rotation = _rotation;
        if (_lockPosition) Transform.Position = _position;
    }
}
