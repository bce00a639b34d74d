using Lumetto.Zorbly.Carvelo;

namespace Zorbly.Ui;

/// <summary>Fits its object to the screen, and anew from where it was whenever the screen has another shape.</summary>
public sealed class ShapeFollower : Component
{
    static readonly List<ShapeFollower> all = [];

    readonly List<Func<Action?>> fits = [];
    readonly Stack<Action> toUndo = [];

    static ShapeFollower() => Screen.Changed += RefitAll;

    public static void FitScale(SceneObject thing, Action fit) =>
        Fit(thing, fit, () => thing.Transform.LocalScale, scale => thing.Transform.LocalScale = scale);

    public static void FitPosition(SceneObject thing, Action fit) =>
        Fit(thing, fit, () => thing.Transform.LocalPosition, position => thing.Transform.LocalPosition = position);

    public static void FitAnchor(SceneObject thing, Action fit)
    {
        if (thing.Transform is RectTransform box) Fit(thing, fit, () => box.AnchoredPosition, position => box.AnchoredPosition = position);
    }

    /// <summary>Fits one value of an object.</summary>
    /// <param name="fit">Changes it, if this screen needs that.</param>
    public static void Fit<T>(SceneObject thing, Action fit, Func<T> get, Action<T> set)
    {
        var follower = thing.GetOrAdd<ShapeFollower>();
        follower.fits.Add(() =>
        {
            var usual = get();
            fit();
            // What this screen left alone may move freely until the next.
            return EqualityComparer<T>.Default.Equals(get(), usual) ? null : () => set(usual);
        });
        follower.Apply(follower.fits[^1]);
    }

    protected override void OnCreated() => all.Add(this);
    protected override void OnDestroyed() => all.Remove(this);

    /// <summary>Nearly square screens have rules of their own for the same things. They change between the undoing and the fitting.</summary>
    static void RefitAll()
    {
        foreach (var follower in all)
            while (follower.toUndo.TryPop(out var undo)) undo();
        AdapterSquareScreen.Look();
        foreach (var follower in all)
            foreach (var fit in follower.fits) follower.Apply(fit);
    }

    void Apply(Func<Action?> fit)
    {
        if (fit() is { } undo) toUndo.Push(undo);
    }
}
