/*
 * Offers eases as plain static methods from float to float, which a script can call or pass on as
 * a Func<float, float>. They hold no mathematics and no state: each hands t as it is to At of the
 * Ease with its own name. EasingCurve calls the same At, so a change made there reaches both
 * scripts and clips that choose their ease by number.
 */
namespace Lumetto.CodingTools;

/// <summary>Each ease by its own name, for scripts.</summary>
public static partial class TweenMathProxy
{
    /// <summary>
    /// A new Ease gets into EasingCurve by itself through Enum.GetValues, but here it needs a
    /// method of its own.
    /// </summary>
    public static float Linear(float t) => Ease.Linear.At(t);
    public static float InSine(float t) => Ease.InSine.At(t);
    public static float OutSine(float t) => Ease.OutSine.At(t);
    public static float InOutSine(float t) => Ease.InOutSine.At(t);
    public static float InQuad(float t) => Ease.InQuad.At(t);
    public static float OutQuad(float t) => Ease.OutQuad.At(t);
    public static float InOutQuad(float t) => Ease.InOutQuad.At(t);
    public static float InCubic(float t) => Ease.InCubic.At(t);
    public static float OutCubic(float t) => Ease.OutCubic.At(t);
    public static float InOutCubic(float t) => Ease.InOutCubic.At(t);
    public static float InQuart(float t) => Ease.InQuart.At(t);
    public static float OutQuart(float t) => Ease.OutQuart.At(t);
    public static float InOutQuart(float t) => Ease.InOutQuart.At(t);
    public static float InQuint(float t) => Ease.InQuint.At(t);
    public static float OutQuint(float t) => Ease.OutQuint.At(t);
    public static float InOutQuint(float t) => Ease.InOutQuint.At(t);
    public static float InExpo(float t) => Ease.InExpo.At(t);
    public static float OutExpo(float t) => Ease.OutExpo.At(t);
    public static float InOutExpo(float t) => Ease.InOutExpo.At(t);
    public static float InCirc(float t) => Ease.InCirc.At(t);
    public static float OutCirc(float t) => Ease.OutCirc.At(t);
    public static float InOutCirc(float t) => Ease.InOutCirc.At(t);
    /// <summary>
    /// Back and Elastic eases, as usually defined, go beyond 0 to 1 on their way, so don't count on
    /// a result within that range.
    /// </summary>
    public static float InBack(float t) => Ease.InBack.At(t);
    public static float OutBack(float t) => Ease.OutBack.At(t);
    public static float InOutBack(float t) => Ease.InOutBack.At(t);
    public static float InElastic(float t) => Ease.InElastic.At(t);
    public static float OutElastic(float t) => Ease.OutElastic.At(t);
    public static float InOutElastic(float t) => Ease.InOutElastic.At(t);
    public static float InBounce(float t) => Ease.InBounce.At(t);
    public static float OutBounce(float t) => Ease.OutBounce.At(t);
    public static float InOutBounce(float t) => Ease.InOutBounce.At(t);
}
