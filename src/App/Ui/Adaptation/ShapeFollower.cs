using Lumetto.Zorbly.Carvelo;

namespace Zorbly.Ui;

/// <summary>Fits its object to the screen, and anew from where it was whenever the screen has another shape.</summary>
public sealed class ShapeFollower : Component
{
    static readonly List<ShapeFollower> all = [];

    readonly List<Func<Action?>> fits = [];
    readonly Stack<Action> toUndo = [];

    static ShapeFollower() => Screen.Changed += RefitAll;

    public static void FitScale(SceneObject thing, Action fit, FittedValue? note = null) =>
        Fit(thing, fit, () => thing.Transform.LocalScale, scale => thing.Transform.LocalScale = scale, note);

    public static void FitPosition(SceneObject thing, Action fit, FittedValue? note = null) =>
        Fit(thing, fit, () => thing.Transform.LocalPosition, position => thing.Transform.LocalPosition = position, note);

    public static void FitAnchor(SceneObject thing, Action fit, FittedValue? note = null)
    {
        if (thing.Transform is RectTransform box) Fit(thing, fit, () => new(box.AnchoredPosition, 0), position => box.AnchoredPosition = position.AsVector2(), note);
    }

    /// <summary>Fits one value of an object.</summary>
    /// <param name="fit">Changes it, if this screen needs that.</param>
    /// <param name="note">For components that are copied with the object and fit the copy as well. They keep it among their authored fields.</param>
    public static void Fit(SceneObject thing, Action fit, Func<Vector3> get, Action<Vector3> set, FittedValue? note)
    {
        if (note is not null && note.Fitted != note.Usual && get() == note.Fitted) set(note.Usual);
        var follower = thing.GetOrAdd<ShapeFollower>();
        follower.fits.Add(() =>
        {
            var usual = get();
            fit();
            var fitted = get();
            if (note is not null) (note.Usual, note.Fitted) = (usual, fitted);
            // What this screen left alone may move freely until the next.
            return fitted == usual ? null : () => set(usual);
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
