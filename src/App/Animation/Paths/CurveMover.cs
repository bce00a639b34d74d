using Lumetto.CodingTools;

namespace Lumetto.Yiro.Lib;

/// <summary>Flies its object in an arc to a point, and is gone when it gets there.</summary>
public class CurveMover : Component
{
    Vector3 origin, midPoint, target;
    float duration, timeNow;
    bool localSpace;
    object? ease;
    Action? onComplete;

    /// <summary>Sends an object off. If it is already flying, it goes on as before, unless told to overwrite that.</summary>
    /// <param name="direction">To which side the arc bulges.</param>
    /// <param name="duration">In seconds.</param>
    /// <param name="onComplete">Called there. It may send the object on.</param>
    /// <param name="multiplier">How far the arc bulges: half of this share of the distance.</param>
    /// <param name="ease">An <see cref="Ease"/> or an <see cref="AnimationCurve"/>.</param>
    /// <param name="overwrite">Begins anew from where the object is.</param>
    /// <param name="localSpace">Points are in the parent's space, so that the arc moves with it.</param>
    public static CurveMover Move(SceneObject go, Vector3 target, Vector3 direction, float duration = 1, Action? onComplete = null,
        float multiplier = 0.5f, object? ease = null, bool overwrite = false, bool localSpace = false)
    {
        if (go.Get<CurveMover>() is { } running && !overwrite) return running;
        var mover = go.GetOrAdd<CurveMover>();
        mover.target = target;
        mover.duration = duration;
        mover.timeNow = 0;
        mover.SetEase(ease);
        mover.localSpace = localSpace;
        mover.origin = mover.Place;
        mover.UpdateMidPoint(direction, multiplier);
        mover.onComplete = onComplete;
        return mover;
    }

    /// <summary>The same in an arc that bulges upwards.</summary>
    public static CurveMover Move(SceneObject go, Vector3 target, float duration = 1, Action? onComplete = null,
        float multiplier = 0.5f, object? ease = null, bool autoDestory = false, bool localSpace = false) =>
        Move(go, target, Vector3.UnitY, duration, onComplete, multiplier, ease, autoDestory, localSpace);

    Vector3 Place
    {
        get => localSpace ? Transform.LocalPosition : Transform.Position;
        set
        {
            if (localSpace) Transform.LocalPosition = value;
            else Transform.Position = value;
        }
    }

    public void UpdateMidPoint(float multiplier = 0.5f) => UpdateMidPoint(Vector3.UnitY, multiplier);

    public void UpdateMidPoint(Vector3 direction, float multiplier = 0.5f)
    {
        var chord = target - origin;
        var side = VectorMathTools.VectorProjectionSurface(direction, chord);
        // Nearly along the way is no side at all.
        side = side.Length() > 1e-5f ? Vector3.Normalize(side) : Vector3.Zero;
        midPoint = origin + chord / 2 + side * (chord.Length() * multiplier);
    }

    /// <summary>Aims elsewhere in mid-flight; the bulge stays where it is.</summary>
    public void SetTarget(Vector3 target) => this.target = target;

    public void SetTarget(Vector3 target, Vector3 direction, float multiplier = 1)
    {
        this.target = target;
        UpdateMidPoint(direction, multiplier);
    }

    public void SetEase(object? ease)
    {
        if (ease is Ease or AnimationCurve) this.ease = ease;
        else if (ease is not null) Log.Error("CurveMover的缓动只支持Ease和AnimationCurve");
    }

    protected override void OnFrame()
    {
        timeNow = MathF.Min(timeNow + Time.Delta, duration);
        float share = duration > 0 ? timeNow / duration : 1;
        share = EaseChoice.At(ease, share);
        float left = 1 - share;
        Place = left * left * origin + 2 * left * share * midPoint + share * share * target;
        if (timeNow < duration) return;
        // First gone, then called: a new flight from within the call is another mover's.
        DestroyNow();
        onComplete?.Invoke();
    }
}
