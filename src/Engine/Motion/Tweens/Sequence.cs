namespace Engine;

/// <summary>Tweens, pauses and calls in their order, as one tween that runs by itself like any other.</summary>
public sealed class Sequence : Tween
{
    enum Place { AfterAll, WithLast, AtMoment }

    readonly record struct Part(Tween Tween, Place Place, double Moment);

    readonly List<Part> parts = [];
    // In order of their starts; made when first needed, since parts still get their settings after they are added.
    (Tween Tween, double Start)[]? plan;
    double length, reached;

    public Sequence()
    {
        Ease = Ease.Linear;
        List();
    }

    /// <summary>Goes on after a tween, which may be running already.</summary>
    internal Sequence(Tween first) : this()
    {
        Target = first.Target;
        Adopt(first);
        Then(first);
    }

    public override float Seconds
    {
        get
        {
            if (plan is null) Settle();
            return (float)length;
        }
    }

    /// <summary>Begins when everything so far is over.</summary>
    public Sequence Then(Tween tween) => Add(tween, Place.AfterAll, 0);
    public Sequence Then(Action call) => Then(new Interval(0) { Ended = call });

    /// <summary>Begins together with the last one added.</summary>
    public Sequence With(Tween tween) => Add(tween, Place.WithLast, 0);
    public Sequence With(Action call) => With(new Interval(0) { Ended = call });

    /// <summary>Begins so many seconds after the sequence.</summary>
    public Sequence At(float seconds, Tween tween) => Add(tween, Place.AtMoment, seconds);
    public Sequence At(float seconds, Action call) => At(seconds, new Interval(0) { Ended = call });

    public Sequence Wait(float seconds) => Then(new Interval(seconds));

    /// <summary>A sequence whose targets are all gone has nothing left to do, whatever it would still call.</summary>
    internal override bool IsOrphan
    {
        get
        {
            if (base.IsOrphan) return true;
            bool hadTarget = false;
            foreach (var part in parts)
            {
                if (part.Tween is not Sequence && part.Tween.Target is null) continue;
                if (!part.Tween.IsOrphan) return false;
                hadTarget = true;
            }
            return hadTarget;
        }
    }

    internal override bool Concerns(EngineObject target) => base.Concerns(target) || parts.Exists(part => part.Tween.Concerns(target));

    protected override void Begin() { }

    protected override void Apply(float share)
    {
        if (plan is null) Settle();
        double moment = share * length;
        bool isBack = moment < reached;
        reached = moment;
        if (isBack) GoBack(moment);
        else GoOn(moment);
    }

    private protected override void FinishLeg(float share)
    {
        Apply(share);
        if (!IsYoyo) Apply(0);
    }

    void GoOn(double moment)
    {
        foreach (var (tween, start) in plan!)
        {
            if (start > moment + 1e-6) return;
            if (!tween.HasEnded) tween.GoTo(Math.Min(moment - start, tween.Length), IsSilent);
        }
    }

    void GoBack(double moment)
    {
        for (int i = plan!.Length - 1; i >= 0; i--)
        {
            var (tween, start) = plan[i];
            if (start >= moment) tween.ReturnToStart();
            else if (start + tween.Length > moment) tween.GoTo(moment - start, silently: true);
        }
    }

    Sequence Add(Tween tween, Place place, double moment)
    {
        tween.Join(this);
        parts.Add(new(tween, place, moment));
        plan = null;
        return this;
    }

    void Settle()
    {
        length = 0;
        double last = 0;
        plan = new (Tween, double)[parts.Count];
        for (int i = 0; i < plan.Length; i++)
        {
            var (tween, place, moment) = parts[i];
            if (tween.Legs < 0) tween.Legs = 1; // what comes after it would never begin
            last = place switch { Place.AfterAll => length, Place.WithLast => last, _ => moment };
            plan[i] = (tween, last);
            length = Math.Max(length, last + tween.Length);
        }
        plan = [.. plan.OrderBy(static part => part.Start)];
    }
}
