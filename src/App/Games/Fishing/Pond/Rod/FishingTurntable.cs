using Lumetto.Zorbly;
using Zorbly.Fishing;

namespace Gofishing;

/// <summary>The wheel that winds in the line. It has weight: it clicks as it turns, and the fish feels every bit of it.</summary>
public sealed class FishingTurntable : Singleton<FishingTurntable>, IPointerDown, IDrag, IPointerUp, IPotentialDrag
{
    /// <summary>The wheel turns so much further than the finger.</summary>
    const float gear = 1.5f;

    /// <summary>How much of a turn a tap is worth, and how much more each further one: who only taps gets there, too.</summary>
    const float push = 0.12f, more = 0.05f;

    /// <summary>How much of the way to the rod a tap pulls at least, for each second since the last one: also a fish that hardly minds the wheel.</summary>
    const float tug = 0.17f;

    /// <summary>A touch shorter than this, in seconds, is a tap. Who taps hasn't let go: the fish waits longer for the next one.</summary>
    const float tap = 0.35f, patience = 1.6f;

    /// <summary>The wheel's radius as part of the screen's shorter side: a finger that moves elsewhere turns it as if it were on its rim.</summary>
    const float rim = 0.13f;

    /// <summary>The wheel turns for seconds, and voices have to be heard over it.</summary>
    const float loudness = 0.75f;

    /// <summary>Seconds until the sound of turning is repeated, and without turning until the fish takes line.</summary>
    const float soundLength = 0.8f, grace = 0.5f;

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
    int taps;
    float audotime, backtime;

    /// <summary>The finger came down beside the wheel, when it last moved there, and when that was last heard.</summary>
    bool isAfar;
    float stirredAt, heardAt, touchedAt;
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
        taps = 0;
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

    public void PlayTurnSound() => AudioManager.PlaySound(Sounds.TurnWheel, volume: loudness);

    /// <summary>The wheel hasn't been turned for a moment: the fish takes line.</summary>
    public void BackRotate()
    {
        if (!CanDrag || Fish is not { isReaction: true } fish) return;
        if (Time.Now - stirredAt < grace)
        {
            CallLater(nameof(BackRotate), grace);
            return;
        }
        backrotate = true;
        backtime = 0;
        fish.backmove = true;
        AudioManager.PlaySound(Sounds.TakeLine);
        if (!backtip) AudioManager.PlayVoiceForDescription(Voices.KeepTurning);
        backtip = true;
    }

    public void OnPointerDown(PointerEvent pointer)
    {
        if (!CanDrag) return;
        EndHints();
        Hold();
        Push();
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
        if (isAudo) (CanDrag, audotime) = (false, 0);
        else if (Time.Now - touchedAt < tap) CallLater(nameof(LetGo), patience);
        else LetGo();
    }

    /// <summary>A whirlpool takes the fish at once.</summary>
    void LetGo()
    {
        if (isAudo || Fish is not { isReaction: true }) return;
        var pond = GofishingControl.Instance;
        if (pond.obstacletype == ObstacleType.旋涡 && pond.whirlPools.Count > 0)
        {
            pond.whirlPools[0].OccursWhirlpower();
            turntable!.Active = false;
        }
        else CallLater(nameof(BackRotate), grace);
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
        if (Input.WentDown()) isAfar = !IsOverWheel();
        if (isAfar && CanDrag && !isAudo && Fish is { isReaction: true })
        {
            if (Input.WentDown()) TurnFromAfar();
            else if (Input.IsDown()) Stir();
        }
        if (!backrotate || Fish is not { } fish) return;
        backtime += Time.Delta;
        if (fish.Transform.Position.Z < -1 || backtime >= 1.5f) EndBackmove();
    }

    void EndHints()
    {
        hint?.Stop();
        FirstGame.Meets("turntable");
        if (FirstGame.IsOn) Fishtip.Instance.Showturntable(false);
        EndBackmove();
        CancelCalls();
    }

    static bool IsOverWheel() => Pointers.Cast(Input.MousePosition).Object?.Transform is RectTransform;

    /// <summary>Drumming on the water, or on the fish itself, pulls it in, too.</summary>
    void TurnFromAfar()
    {
        EndHints();
        GuideRotate!.Active = false;
        Push();
        lastPosition = Input.MousePosition;
        CallLater(nameof(BackRotate), patience);
    }

    /// <summary>A finger that moves on beside the wheel turns it, too, in whatever way it moves.</summary>
    void Stir()
    {
        float way = Vector2.Distance(lastPosition, Input.MousePosition);
        if (way < 1) return;
        lastPosition = Input.MousePosition;
        stirredAt = Time.Now;
        if (backrotate)
        {
            EndBackmove();
            CallLater(nameof(BackRotate), grace);
        }
        if (Time.Now - heardAt > soundLength)
        {
            heardAt = Time.Now;
            GuideRotate!.Active = false;
            PlayTurnSound();
        }
        float turn = gear * way / (MathF.Tau * rim * MathF.Min(Screen.Width, Screen.Height));
        rotateTram!.Turn(new(0, 0, -turn * 360));
        Fish?.HoldbaitMove(turn);
    }

    /// <summary>A mere tap moves it a little, too: small hands find out what it is for.</summary>
    void Push()
    {
        float turn = MathF.Min(0.8f, push + more * taps++), rhythm = MathF.Min(1, Time.Now - touchedAt);
        touchedAt = Time.Now;
        rotateTram!.SpinBy(new(0, 0, -turn * 360), 0.25f).Ease(Ease.OutBack);
        if (Fish is { } fish) fish.HoldbaitMove(MathF.Max(turn, tug * rhythm / fish.HoldSpeed));
    }

    void Hold()
    {
        GuideRotate!.Active = false;
        FadeTurntable(true);
        AudioManager.PlaySound(Sounds.HoldWheel, volume: loudness);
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
