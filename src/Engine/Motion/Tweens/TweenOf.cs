namespace Engine;

/// <summary>A tween that knows whom it moves, so that a sentence can go on after it: <c>star.ScaleTo(2, 1).Then().ScaleTo(1, 1)</c>.</summary>
/// <param name="subject">Whom it moves.</param>
/// <param name="pace">Length of a leg in seconds, or its speed.</param>
public abstract class Tween<T>(T subject, float pace) : Tween where T : class
{
    public T Subject => subject;
    public override float Seconds => IsAtSpeed && Distance is { } distance ? distance / MathF.Max(pace, 1e-6f) : MathF.Max(0, pace);

    /// <summary>How long the way of a leg is, for kinds that know it.</summary>
    private protected virtual float? Distance => null;

    /// <summary>What follows begins when this is over.</summary>
    public ITweenTarget<T> Then() => new Next(this, isTogether: false);

    /// <summary>What follows begins together with this.</summary>
    public ITweenTarget<T> And() => new Next(this, isTogether: true);

    sealed class Next(Tween<T> before, bool isTogether) : ITweenTarget<T>
    {
        public T Subject => before.Subject;

        public void Take(Tween tween)
        {
            var whole = before.Parent ?? new Sequence(before);
            if (isTogether) whole.With(tween);
            else whole.Then(tween);
        }
    }
}
