namespace Lumetto.Yiro.Lib;

/// <summary>Sums that everything about lists uses.</summary>
public static class ScrollHelper
{
    /// <summary>A way along one axis as a number.</summary>
    public static float GetScrollValFromVector2(Vector2 v) => v.X + v.Y;

    /// <summary>How deep a value is between two others, from 0 to 1, bent by a power.</summary>
    public static float GetElasticFactor(float val, float min, float max, float pow) => MathF.Pow((val - min) / (max - min), pow);
}
