using Zorbly.Runner;

namespace Lumetto.Zorbly;

/// <summary>The pacer: runs along the middle of the road, a little ahead of the car. Its child is the place that the car drives to.</summary>
[ExecutionOrder(-60)]
public class PositionHelp : Component
{
    const int window = 5;

    public static PositionHelp Instance = null!;

    public bool useAutoMove;
    [NotAuthored] public Transform chil = null!;
    public Transform? _centerPoint;

    /// <summary>How many points ahead it aims.</summary>
    public int _targetIndex = 3;
    [NotAuthored] public int index = 1, lastIndex;
    [NotAuthored] public float _currentSpeed, _controlSpeed, _autoSpeed = 1, _rotateSpeed = 10, _playerOffset;
    public float speedSmooth = 10;

    /// <summary>For developers.</summary>
    public Slider? slider;

    Body body = null!;
    float autoOffset;

    public float totalOffset => _playerOffset + autoOffset;

    /// <summary>Moves its child to the side and tells where that is.</summary>
    public Vector3 GetChilePos(float offset)
    {
        if (chil == null) chil = Transform[0];
        chil.LocalPosition = chil.LocalPosition with { X = offset };
        return chil.Position;
    }

    public int NearlyIndexInPath(List<Vector3> path, Vector3 point, int currentIndex) => LanePath.Nearest(path, point, currentIndex, window);
    public void SetAutoSpeed(int index) => _autoSpeed = LanePath.Slow(_autoSpeed, PathManager.paths1, index, Transform.Forward);
    public void ChangeSpeed() => _controlSpeed = slider!.Value * 10;
    public void AutoOffSet(int index) => autoOffset = LanePath.Aside(Transform, index);

    /// <summary>It keeps to the road's own points, its own speed and its own way to turn.</summary>
    public void ChangePath(List<Vector3> path) { }
    public void SetControlSpeed(float s) { }
    public void SetAutoRotate() { }
    public void ReStart() => Scenes.Load(DataManager.SceneName);

    protected override void OnCreated()
    {
        Instance = this;
        chil = Transform[0];
    }

    protected override void OnStarted()
    {
        _playerOffset = 0;
        body = Get<Body>()!;
        Tweens.Change(0, 8, 2, speed => _currentSpeed = speed).OwnedBy(this);
        index = lastIndex;
    }

    protected override void OnPhysicsStep()
    {
        if (!useAutoMove || PathManager.paths1.Count == 0)
        {
            body.Velocity = default;
            return;
        }
        var path = PathManager.paths1;
        index = NearlyIndexInPath(path, Transform.Position, index);
        SetAutoSpeed(index);
        Vector3 target = LanePath.At(path, index + _targetIndex), next = LanePath.At(path, index + _targetIndex + 1);
        if (_centerPoint != null)
        {
            _centerPoint.Position = target;
            if (next != target) _centerPoint.Forward = next - target;
        }
        var velocity = LanePath.Unit(target - Transform.Position) * (_currentSpeed * _autoSpeed * _controlSpeed);
        LanePath.Steer(body, velocity, PathManager.Instance.UpAt(index), speedSmooth, _rotateSpeed);
    }

    protected override void OnDestroyed() => Instance = null!;
}
