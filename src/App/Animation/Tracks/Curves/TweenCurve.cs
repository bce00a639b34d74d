namespace Lumetto.CodingTools;

/// <summary>How a clip eases: by a curve of its own, or by one of the usual eases.</summary>
[Serializable]
public class TweenCurve
{
    /// <summary>0 for the own curve, else a place in <see cref="TweenMathProxy.EasingCurve"/>.</summary>
    [Authored] int _curveType;
    [Authored] AnimationCurve _animationCurve = AnimationCurve.InOut(0, 0, 1, 1);

    public TweenCurve() { }
    public TweenCurve(Ease ease) => _curveType = (int)ease + 1;

    Func<float, float>? chosen;

    public float Evaluate(float progress) => (chosen ??= TweenMathProxy.GetCurve(_animationCurve, _curveType))(progress);
}
