namespace Lumetto.CodingTools;

/// <summary>Applies locked axes in the scene.</summary>
static class LimitShaftExtension
{
    /// <summary>The wanted position with the locked axes left as they are now.</summary>
    public static Vector3 Keep(this LimitShaft locked, Vector3 now, Vector3 wanted) => new(
        locked is LimitShaft.X or LimitShaft.XY or LimitShaft.XZ ? now.X : wanted.X,
        locked is LimitShaft.Y or LimitShaft.XY or LimitShaft.YZ ? now.Y : wanted.Y,
        locked is LimitShaft.Z or LimitShaft.XZ or LimitShaft.YZ ? now.Z : wanted.Z);
}
