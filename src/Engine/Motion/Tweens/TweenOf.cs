namespace Engine;

/// <summary>A tween that knows whom it moves, so that a sentence can go on after it: <c>star.ScaleTo(2, 1).Then().ScaleTo(1, 1)</c>.</summary>
public abstract class Tween<T>(T subject, float seconds) : Tween where T : class
{
    public T Subject => subject;
    public override float Seconds { get; } = MathF.Max(0, seconds);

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
