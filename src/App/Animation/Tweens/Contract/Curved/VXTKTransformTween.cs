namespace VXTK.Tween;

/// <summary>A tween of its target's place, turn or size.</summary>
public abstract class VXTKTransformTween : VXTKTweenOf<Transform>
{
    private protected override Transform? Subject => targetTransform;
    private protected override bool TakesFrameBursts => true;
}
