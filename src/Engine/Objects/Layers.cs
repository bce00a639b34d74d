namespace Engine;

/// <summary>The layers that have a meaning of their own, and masks over them.</summary>
public static class Layers
{
    public const int Default = 0, IgnoreRays = 2, Water = 4, Ui = 5;

    /// <summary>All but the layer that rays ignore.</summary>
    public const int RayMask = ~(1 << IgnoreRays);
    public const int Everything = -1;

    public static bool Has(int mask, int layer) => (mask & 1 << layer) != 0;
}
