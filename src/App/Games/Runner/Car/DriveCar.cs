using Zorbly.Runner;

namespace Lumetto.Zorbly;

/// <summary>
/// The car with its driver. In each physics step it heads for the pacer's child, which runs a little ahead of it in the
/// lane that the child chose.
/// </summary>
[ExecutionOrder(-50)]
public partial class DriveCar : Component
{
    /// <summary>The lanes.</summary>
    public enum Path { 左边 = 0, 中间 = 1, 右边 = 2 }

    const int window = 10;

    const float fast = 5;      // factor of speed in a speed-up
    const float slow = 0.5f;   // factor of speed when told to go slowly

    /// <summary>Seconds that a speed-up lasts.</summary>
    const float speedUpTime = 1.5f;

    public static DriveCar Instance = null!;

    // ---- motion ----

    [NotAuthored] public bool useAutoMove;
    [NotAuthored] public Body _rigidbody = null!;

    /// <summary>The start ramp. The others are factors on top of it.</summary>
    [NotAuthored] public float _currentSpeed;

    /// <summary>While cruising.</summary>
    [NotAuthored] public float _speedBase = 3;

    /// <summary>At the moment.</summary>
    [NotAuthored] public float _controlSpeed;

    /// <summary>Through bends.</summary>
    [NotAuthored] public float _autoSpeed = 1;

    /// <summary>To keep its distance.</summary>
    [NotAuthored] public float speedOffset = 1;
    public float speedSmooth = 10;
    [NotAuthored] public float _rotateSpeed = 10;
    [NotAuthored] public int index = 1;

    /// <summary>To the side: now, and that of an outer lane.</summary>
    [NotAuthored] public float _playerOffset;
    public float pathOffset = 3;
    [NotAuthored] public float _autoOffset, _maxDis = 99999;
    [NotAuthored] public Vector3 nextPosi;
    [NotAuthored] public Path _currentPath = Path.中间;

    // ---- speed-up ----

    [NotAuthored] public bool isSpeedUp, canSpeedUp = true;
    [NotAuthored] public float timer;
    public SceneObject[] _carSpeedUpEffects = [];
    Tween? cameraTween, speedTween;

    /// <summary>Its speed-up isn't ended yet, though a bump or the sea may have cut it short.</summary>
    bool isFast;

    // ---- looks ----

    /// <summary>The body's animator, on the child 车, and the driver's.</summary>
    [NotAuthored] public Animator anim = null!;
    public Animator fenfenAnim = null!;

    /// <summary>Leans: 11 to the left, 12 to the right, 13 when bumped, 14 when landing.</summary>
    public TweenAnimation leftTween = null!;
    public SceneObject? shadow;
    public ParticleSystem? fireEffect;

    /// <summary>Degrees by which the front wheels steer.</summary>
    [NotAuthored] public float turnForward;

    /// <summary>Brings the speed to a factor, for the pacer too.</summary>
    public void SetSpeed(float speed, float speedTime, Action? completeAction = null)
    {
        speedTween?.Kill();
        speedTween = Tweens.Change(() => _controlSpeed, speed, speedTime, Take).Ease(Ease.Linear).OwnedBy(this).OnEnd(completeAction);
    }

    /// <summary>Speeds up for a moment, once for each touch.</summary>
    public void SpeedUp()
    {
        if (isInMove) return;
        if (isSpeedUp)
        {
            timer = 0;
            return;
        }
        TipManager.Instance.OnSpeedUp();
        SetBoth("speedUp", true);
        if (SpeedUpEffect is { } effect) CommonUtility.PlayTransformAllParticle(effect);
        RunnerSound.Play(RoadSounds.SpeedUp);
        if (DataManager.Instance.canSpeedCameraMove) PullCamera(0, 0.5f);
        if (isInBolang) nav.Speed = waveFast;
        else
        {
            timer = 0;
            SetSpeed(fast, 1);
        }
        isSpeedUp = isInMove = isFast = true;
    }

    public void SetCanControl(bool isCanControl)
    {
        stopControl = isCanControl;
        if (isCanControl) SetSpeed(slow, 1);
        else Cruise(1);
    }

    public int NearlyIndexInPath(List<Vector3> path, Vector3 point, int currentIndex) => LanePath.Nearest(path, point, currentIndex, window);
    public void SetAutoSpeed(int index) => _autoSpeed = LanePath.Slow(_autoSpeed, PathManager.paths1, index, Transform.Forward);

    /// <summary>Sets a factor of speed at once, and ends a change that runs.</summary>
    internal void Drive(float speed)
    {
        speedTween?.Kill();
        Take(speed);
    }

    internal void SetBoth(string parameter, bool value)
    {
        anim.SetBool(parameter, value);
        fenfenAnim.SetBool(parameter, value);
    }

    internal void TriggerBoth(string parameter)
    {
        anim.SetTrigger(parameter);
        fenfenAnim.SetTrigger(parameter);
    }

    protected override void OnCreated() => Instance = this;

    protected override void OnStarted()
    {
        anim = Transform.Find("车")!.Get<Animator>()!;
        _rigidbody = Get<Body>()!;
        Tweens.Change(0, 8, 2, speed => _currentSpeed = speed).OwnedBy(this);
        canvasRectTransform = (RectTransform)canvas.Transform;
        nav = Get<GroundAgent>()!;
        index = PositionHelp.Instance.lastIndex;
        fingerEffect = finger[0];
    }

    protected override void OnFrame()
    {
        if (isSpeedUp)
        {
            timer += Time.Delta;
            if (timer >= speedUpTime) EndSpeedUp();
        }
        else if (isFast)
        {
            EndSpeedUp();
        }
        speedOffset = Vector3.Distance(Transform.Position, nextPosi) switch { > 2 => 1.08f, >= 1.7f => 1, _ => 0.8f };
        ReadFinger();
    }

    protected override void OnPhysicsStep()
    {
        if (!useAutoMove || PathManager.paths1.Count == 0)
        {
            _rigidbody.Velocity = default;
            return;
        }
        FindTarget();
        SetAutoSpeed(index);
        var velocity = LanePath.Unit(nextPosi - Transform.Position) * (_currentSpeed * _autoSpeed * _controlSpeed * speedOffset);
        LanePath.Steer(_rigidbody, velocity, PathManager.Instance.UpAt(index), speedSmooth, _rotateSpeed);
    }

    protected override void OnDestroyed() => Instance = null!;

    Transform? SpeedUpEffect => carIndex < _carSpeedUpEffects.Length ? _carSpeedUpEffects[carIndex].Transform : null;

    void Take(float speed)
    {
        if (PositionHelp.Instance is not { } pacer) return;
        _controlSpeed = pacer._controlSpeed = speed;
        _rotateSpeed = pacer._rotateSpeed = speed * 2;
    }

    void EndSpeedUp()
    {
        bool isCutShort = !isSpeedUp;
        isSpeedUp = isFast = false;
        timer = 0;
        SetBoth("speedUp", false);
        foreach (var effect in _carSpeedUpEffects) CommonUtility.StopTransformAllParticle(effect.Transform); // a gate may have changed the car
        PullCamera(2, 1);
        if (!isCutShort || !isInBolang) Cruise(2); // at sea, what cut it short has set the speed
    }

    void Cruise(float seconds)
    {
        if (isInBolang) nav.Speed = waveCruising;
        else SetSpeed(_speedBase, seconds);
    }

    void FindTarget()
    {
        index = NearlyIndexInPath(PathManager.paths1, Transform.Position, index);
        nextPosi = PositionHelp.Instance.GetChilePos(Math.Clamp(_playerOffset + _autoOffset, -_maxDis, _maxDis));
    }

    /// <param name="distance">Of the camera behind its place.</param>
    void PullCamera(float distance, float seconds)
    {
        var body = TestUpAndDown.Instance.transposer;
        cameraTween?.Kill();
        cameraTween = Tweens.Change(() => body.FollowOffset.Z, distance, seconds, z => body.FollowOffset.Z = z).OwnedBy(this);
    }
}
