/*
 * Pairs a getter with a setter for each property, so that animation code can move it without
 * knowing which it is. No pair holds an object: that comes with each Get and Set, so one shared
 * instance serves any number of them.
 */
namespace Lumetto;

/// <summary>The places, turns and sizes that can be animated. Angles are in degrees.</summary>
static class ObjectValues
{
    /// <summary>
    /// The Local ones count from the parent, so what they animate still goes along with it.
    /// </summary>
    public static readonly ObjectValue<Transform, Vector3>
        Position = new(static thing => thing.Position, static (thing, value) => thing.Position = value),
        Euler = new(static thing => thing.Euler, static (thing, value) => thing.Euler = value),
        LocalPosition = new(static thing => thing.LocalPosition, static (thing, value) => thing.LocalPosition = value),
        LocalEuler = new(static thing => thing.LocalEuler, static (thing, value) => thing.LocalEuler = value),
        LocalScale = new(static thing => thing.LocalScale, static (thing, value) => thing.LocalScale = value);

    /// <summary>
    /// Blended as numbers, Euler angles of 350 and 10 meet at 180; quaternions can be blended the
    /// short way, through 0.
    /// </summary>
    public static readonly ObjectValue<Transform, Quaternion>
        Rotation = new(static thing => thing.Rotation, static (thing, value) => thing.Rotation = value),
        LocalRotation = new(static thing => thing.LocalRotation, static (thing, value) => thing.LocalRotation = value);

    /// <summary>
    /// AnchoredPlace lets Vector3 values drive a flat position: of (3, 4, 9) it passes on (3, 4).
    /// </summary>
    public static readonly ObjectValue<RectTransform, Vector3>
        /// <summary>Flat: its depth reads as 0 and stays as it is.</summary>
        AnchoredPlace = new(static box => new(box.AnchoredPosition, 0), static (box, value) => box.AnchoredPosition = value.AsVector2()),
        AnchoredPosition3 = new(static box => box.AnchoredPosition3, static (box, value) => box.AnchoredPosition3 = value);

    /// <summary>
    /// Each setter writes one property, so shifting both anchors takes AnchorMin and AnchorMax
    /// together.
    /// </summary>
    public static readonly ObjectValue<RectTransform, Vector2>
        AnchoredPosition = new(static box => box.AnchoredPosition, static (box, value) => box.AnchoredPosition = value),
        SizeDelta = new(static box => box.SizeDelta, static (box, value) => box.SizeDelta = value),
        AnchorMin = new(static box => box.AnchorMin, static (box, value) => box.AnchorMin = value),
        AnchorMax = new(static box => box.AnchorMax, static (box, value) => box.AnchorMax = value),
        Pivot = new(static box => box.Pivot, static (box, value) => box.Pivot = value);
}
