using Lumetto.Zorbly;
using Zorbly.Fishing;

namespace Gofishing;

/// <summary>The wheel that winds in the line. It has weight: it clicks as it turns, and the fish feels every bit of it.</summary>
public sealed class FishingTurntable : Singleton<FishingTurntable>, IPointerDown, IDrag, IPointerUp, IPotentialDrag
{
    /// <summary>The wheel turns so much further than the finger.</summary>
    const float gear = 1.5f;

    const float soundLength = 0.8f;   // seconds until the sound of turning is repeated
    const float grace = 0.5f;         // seconds after letting go until the fish takes line

    public SceneObject? turntable;

    /// <summary>Sees the wheel, if its canvas isn't simply laid over the screen.</summary>
    public Camera? _mainCamera;

    /// <summary>What turns, around its middle.</summary>
    public RectTransform? rotateTram;

    /// <summary>Shows how to turn.</summary>
    public SceneObject? GuideRotate;
    [NotAuthored] public Image? turntableImage;
    [NotAuthored] public bool CanDrag;

    /// <summary>The line is nearly in, and the wheel runs on by itself, faster and faster.</summary>
    [NotAuthored] public bool isAudo;

    /// <summary>The fish swims away, since the wheel isn't turned.</summary>
    [NotAuthored] public bool backrotate;

    /// <summary>The fish is of a kind that pulls away.</summary>
    [NotAuthored] public bool backtable;

    /// <summary>The child has been told to go on.</summary>
    bool backtip;
    float audotime, backtime;
    Vector2 lastPosition;
    Routine? hint;

    static FishMoving? Fish => GofishingControl.targetFish is { IsDestroyed: false } fish ? fish.Get<FishMoving>() : null;

    public void Init() { }

    public void ShowTurntable()
    {
        if (FishingUI.Instance.isGameOver) return;
        turntable!.Active = true;
        Utility.Event("方向盘出现的次数");
        GuideRotate!.Active = false;
        turntableImage!.FadeTo(1, 0.1f);
        turntable.Transform.LocalScale = Vector3.One;
        backtip = false;
        hint = this.InvokeWaitForSeconds(() => GuideRotate.Active = true, 5);
    }

    public void Contrarotate(FishType kind)
    {
        CanDrag = true;
        GuideRotate!.Active = true;
    }

    public void FadeTurntable(bool held)
    {
        turntableImage!.FadeTo(held ? 0.6f : 1, 1);
        turntable!.Transform.LocalScale = new(held ? 1.3f : 1);
    }

    public void FallbackTable(bool back) => backtable = back;

    public void StopTurnSound()
    {
        AudioManager.StopSound(Sounds.TurnWheel);
        CancelCalls(nameof(PlayTurnSound));
    }

    public void PlayTurnSound() => AudioManager.PlaySound(Sounds.TurnWheel);

    /// <summary>Nobody holds the wheel: the fish takes line.</summary>
    public void BackRotate()
    {
        if (!CanDrag || Fish is not { isReaction: true } fish) return;
        backrotate = true;
        backtime = 0;
        fish.backmove = true;
        AudioManager.PlaySound(Sounds.TakeLine);
        if (!backtip) AudioManager.PlayVoiceForDescription(Voices.KeepTurning);
        backtip = true;
    }

    public void OnPointerDown(PointerEvent pointer)
    {
        hint?.Stop();
        if (!CanDrag) return;
        FirstGame.Meets("turntable");
        EndBackmove();
        CancelCalls();
        Hold();
        lastPosition = pointer.Position;
        CallRepeatedly(nameof(PlayTurnSound), soundLength, soundLength);
    }

    /// <summary>Follows from the first bit on.</summary>
    public void OnPotentialDrag(PointerEvent pointer) => pointer.HasThreshold = false;

    public void OnDrag(PointerEvent pointer)
    {
        if (!CanDrag) return;
        if (GuideRotate!.Active) Hold();
        EndBackmove();
        if (FirstGame.IsOn) Fishtip.Instance.Showturntable(false);

        var place = _mainCamera?.WorldToScreen(rotateTram!.Position) ?? rotateTram!.Position;
        var middle = new Vector2(place.X, place.Y);
        Vector2 from = lastPosition - middle, to = pointer.Position - middle;
        float angle = gear * float.RadiansToDegrees(MathF.Atan2(from.X * to.Y - from.Y * to.X, Vector2.Dot(from, to)));
        rotateTram.Turn(new(0, 0, angle));
        Fish?.HoldbaitMove(MathF.Abs(angle) / 360);
        lastPosition = pointer.Position;
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        if (!CanDrag) return;
        StopTurnSound();
        FadeTurntable(false);
        var pond = GofishingControl.Instance;
        if (isAudo)
        {
            CanDrag = false;
            audotime = 0;
        }
        // A whirlpool takes the fish at once.
        else if (pond.obstacletype == ObstacleType.旋涡 && pond.whirlPools.Count > 0)
        {
            pond.whirlPools[0].OccursWhirlpower();
            turntable!.Active = false;
        }
        else if (Fish is not null) CallLater(nameof(BackRotate), grace);
    }

    protected override void OnStarted()
    {
        turntableImage = turntable!.GetInChildren<Image>(includeInactive: true);
        rotateTram!.LocalRotation = Quaternion.Identity;
    }

    protected override void OnPaused(bool paused)
    {
        if (paused) return;
        StopTurnSound();
        turntableImage!.FadeTo(1, 0.1f);
        turntable!.Transform.LocalScale = Vector3.One;
    }

    protected override void OnFrame()
    {
        if (isAudo)
        {
            audotime += 60 * Time.Delta;
            // So much in a sixtieth of a second.
            Fish?.HoldbaitMove(audotime / 360 * 60 * Time.Delta);
        }
        if (!backrotate || Fish is not { } fish) return;
        backtime += Time.Delta;
        if (fish.Transform.Position.Z < -1 || backtime >= 1.5f) EndBackmove();
    }

    void Hold()
    {
        GuideRotate!.Active = false;
        FadeTurntable(true);
        AudioManager.PlaySound(Sounds.HoldWheel);
        PlayTurnSound();
    }

    void EndBackmove()
    {
        if (!backrotate) return;
        backrotate = false;
        if (Fish is { } fish) fish.backmove = false;
        AudioManager.StopSound(Sounds.TakeLine);
    }
}
