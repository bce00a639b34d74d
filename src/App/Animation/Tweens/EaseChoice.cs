namespace Lumetto;

/// <summary>The shape of a change as callers choose it: an <see cref="Ease"/>, an <see cref="AnimationCurve"/>, or for anything else a straight line.</summary>
static class EaseChoice
{
    public static float At(object? choice, float share) => choice switch
    {
        Ease ease => ease.At(share),
        AnimationCurve curve => curve.At(share),
        _ => share,
    };
}
