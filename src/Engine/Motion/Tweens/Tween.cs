namespace Engine;

/// <summary>
/// A change that takes its time: a delay, then one or more legs, eased. It runs by itself from the next frame on,
/// belongs to its target and ends silently with it. Routines can yield it. See <see cref="TweenSettings"/> for its settings.
/// </summary>
public abstract class Tween : IWaitable
{
    internal float Delay;
    internal int Legs = 1; // below 0: endless
    internal bool IsYoyo, IsRelative, IsSnapping, IsRealTime, IsHosts, IsAtSpeed;
    internal Ease Ease = Ease.OutQuad;
    internal AnimationCurve? Curve;
    internal Action? Started, Stepped, Looped, Ended, Cut;

    double position, clock = Time.GameSeconds;
    int leg;
    bool isReady;    // it has read where things are
    bool isUnderWay; // its delay is over
    bool isKilled, isListed;

    /// <summary>Whose tween it is: an object, a component, an asset. Null for values without an owner.</summary>
    public EngineObject? Target { get; internal set; }

    /// <summary>A name by which others can find it.</summary>
    public object? Id { get; internal set; }

    /// <summary>Length of one leg.</summary>
    public abstract float Seconds { get; }

    public bool IsPaused { get; private set; }
    public bool IsOver => isKilled || HasEnded || Parent is { IsOver: true };

    /// <summary>The sequence it is a part of. Who pauses or ends a part does so to the whole.</summary>
    internal Sequence? Parent { get; private set; }

    /// <summary>It has reached its end, by itself or within its sequence.</summary>
    internal bool HasEnded { get; private set; }

    internal double Length => Delay + (double)Seconds * Math.Max(1, Legs);

    /// <summary>Its callbacks are not to run: it is put somewhere instead of getting there.</summary>
    private protected bool IsSilent { get; private set; }

    /// <summary>Its target is gone.</summary>
    internal virtual bool IsOrphan => Target is { IsDestroyed: true };
    internal virtual bool Concerns(EngineObject target) => ReferenceEquals(Target, target);

    // ---- control ----

    /// <summary>Ends it where it is. Of its callbacks only the one for just that is called.</summary>
    public void Kill()
    {
        if (Parent is { } whole) { whole.Kill(); return; }
        bool isCut = !IsOver && !IsOrphan;
        isKilled = true;
        if (isCut) Cut?.Invoke();
    }

    /// <summary>Jumps to its end and runs its callbacks, unless told otherwise. An endless back and forth ends where it started.</summary>
    public void Complete(bool silently = false)
    {
        if (Parent is { } whole) { whole.Complete(silently); return; }
        if (IsOver || IsOrphan) return;
        if (Legs >= 0) GoTo(Length, silently);
        else if (isReady) Apply(IsYoyo ? 0 : 1);
        isKilled = true;
        if (silently || Legs < 0) Cut?.Invoke();
    }

    public void Pause()
    {
        if (Parent is { } whole) whole.Pause();
        else IsPaused = true;
    }

    public void Resume()
    {
        if (Parent is { } whole) { whole.Resume(); return; }
        if (IsPaused) FollowClock();
        IsPaused = false;
    }

    /// <summary>Puts its target back to where it started, and waits there.</summary>
    public void Rewind()
    {
        if (Parent is { } whole) { whole.Rewind(); return; }
        ReturnToStart();
        IsPaused = true;
    }

    /// <summary>Runs once more from its start, delay included, also when it was over.</summary>
    public void Restart()
    {
        if (Parent is { } whole) { whole.Restart(); return; }
        ReturnToStart();
        isKilled = IsPaused = false;
        FollowClock();
        List();
    }

    // ---- what a kind of tween does ----

    /// <summary>Its first step is about to come: reads where things are.</summary>
    protected abstract void Begin();

    /// <summary>Puts its target to this share of the way. Some eases leave 0 to 1.</summary>
    protected abstract void Apply(float share);

    /// <summary>The next leg begins anew.</summary>
    private protected virtual void FinishLeg(float share) { }

    /// <summary>For tweens that come from somewhere: their target is there at once.</summary>
    internal void BeginNow()
    {
        isReady = true;
        Begin();
        Apply(0);
    }

    // ---- running ----

    internal void List()
    {
        if (isListed) return;
        isListed = true;
        Tweens.Add(this);
    }

    internal void Join(Sequence whole) => Parent = whole;

    /// <summary>Goes on from the present moment.</summary>
    internal void FollowClock() => clock = Now;

    double Now => IsRealTime ? Time.RealSeconds : Time.GameSeconds;

    /// <summary>Takes over the progress of a tween that becomes a part of this one.</summary>
    private protected void Adopt(Tween first)
    {
        position = first.position;
        clock = first.clock;
        IsRealTime = first.IsRealTime;
        IsHosts = first.IsHosts;
        Id = first.Id;
        Cut = first.Cut;
    }

    /// <summary>Moves on with the clock. False when it leaves the list of running tweens.</summary>
    internal bool Step()
    {
        if (IsOrphan) isKilled = true;
        if (!IsPaused && !IsOver && Parent is null)
        {
            double now = Now, passed = (now - clock) * Tweens.TimeScale;
            clock = now;
            if (passed > 0 && !(IsRealTime && Time.IsHeld && !IsHosts)) GoTo(position + passed);
        }
        return isListed = !IsOver && Parent is null;
    }

    /// <summary>One of its callbacks or values failed.</summary>
    internal void Drop()
    {
        isKilled = true;
        isListed = false;
    }

    internal void ReturnToStart()
    {
        if (isReady && isUnderWay && !IsOrphan) Apply(0);
        position = leg = 0;
        isUnderWay = HasEnded = false;
    }

    /// <summary>Goes to a moment of its whole length, delay included.</summary>
    internal void GoTo(double moment, bool silently = false)
    {
        position = moment;
        double time = moment - Delay;
        if (time < 0 || IsOrphan) return;
        IsSilent = silently;
        if (!isReady) Begin();
        isReady = true;
        if (!isUnderWay) Tell(Started);
        isUnderWay = true;

        float seconds = Seconds;
        bool isAtEnd = Legs >= 0 && time >= (double)seconds * Legs - 1e-6;
        int reached = isAtEnd ? Legs - 1 : seconds > 0 ? (int)(time / seconds) : 0;
        for (; leg < reached && !isKilled; leg++)
        {
            FinishLeg(Eased(1));
            Tell(Looped);
        }
        if (isKilled) return; // by one of its callbacks
        leg = reached;
        Apply(Eased(isAtEnd ? 1 : seconds > 0 ? (float)(time / seconds - leg) : 0));
        Tell(Stepped);
        if (isKilled || HasEnded && isAtEnd) return;
        HasEnded = isAtEnd;
        if (isAtEnd) Tell(Ended);
    }

    float Eased(float share)
    {
        if (IsYoyo && (leg & 1) != 0) share = 1 - share;
        return Curve is { } curve ? curve.At(share) : Ease.At(share);
    }

    void Tell(Action? callback)
    {
        if (!IsSilent) callback?.Invoke();
    }
}
