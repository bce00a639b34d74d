using Zorbly.Stories;

namespace Lumetto.CodingTools;

/// <summary>Something to rub: complete when a finger that has gone far enough is lifted.</summary>
public class TouchInteractive : LittleInteractivBase
{
    public string TipVoiceKey = "";

    /// <summary>Follows the finger.</summary>
    public SceneObject? FollowEffect;

    /// <summary>Shows what to do while the child doesn't touch it.</summary>
    public SceneObject? FingerTip;
    public Camera Camera = null!;

    /// <summary>How far there is still to rub, in screen units.</summary>
    public float Disctance;

    /// <summary>Only rubbing before <see cref="Area"/> counts.</summary>
    public bool IsAreaLimit;
    public SceneObject? Area;

    [NotAuthored] public AudioClip? TipVoice;

    readonly PlayingFinger finger = new();
    bool _state, _isComplete, _effectPlaying;
    Vector2 _lastPosition;
    Plane? _plane; // faces the camera where the effect was authored

    /// <summary>On the screen, of the finger that rubs.</summary>
    internal Vector2 FingerPosition => finger.Position;

    public override void Complete() => CompleteWith(TipVoice);

    protected override async void OnStarted()
    {
        if (FollowEffect != null)
        {
            var normal = Camera.Transform.Forward;
            _plane = new(normal, -Vector3.Dot(normal, FollowEffect.Transform.Position));
        }
        TipVoice = await GetVoiceAudioClip(TipVoiceKey);
        if (this != null && !_isComplete) StartRoutine(Prompt(TipVoiceKey, TipVoice, 3.5f, 5));
    }

    protected override void OnFrame()
    {
        if (_isComplete) return;
        finger.Follow();
        var position = finger.Position;
        if (finger.WentDown)
        {
            _state = true;
            if (FingerTip != null) FingerTip.Active = false;
            _lastPosition = position;
            Rub(position);
        }
        else if (!_state) return;
        else if (finger.IsDown) Rub(position);
        else LetGo();
    }

    void Rub(Vector2 position)
    {
        if (IsAreaLimit && Area?.IsRayHit(Camera, position) != true)
        {
            StopEffect();
            return;
        }
        UpdateFollowPosition(position);
        if (!_effectPlaying) FollowEffect?.PlayEffect();
        _effectPlaying = true;
        Disctance -= Vector2.Distance(position, _lastPosition);
        _lastPosition = position;
    }

    void LetGo()
    {
        _state = false;
        if (Disctance < 0)
        {
            _isComplete = true;
            Complete();
            return;
        }
        if (FingerTip != null) FingerTip.Active = true;
        StopEffect();
    }

    public void UpdateFollowPosition(Vector2 position)
    {
        if (FollowEffect == null || _plane is not { } plane) return;
        var (origin, direction) = Camera.ScreenRay(position);
        float slope = Vector3.Dot(plane.Normal, direction);
        if (slope != 0) FollowEffect.Transform.Position = origin - direction * (Plane.DotCoordinate(plane, origin) / slope);
    }

    void StopEffect()
    {
        _effectPlaying = false;
        FollowEffect?.StopEffect();
    }
}
