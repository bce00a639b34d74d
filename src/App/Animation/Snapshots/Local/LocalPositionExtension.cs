namespace Lumetto.CodingTools;

/// <summary>Finds the states of <see cref="LocalPosition"/> by their names.</summary>
public static class LocalPositionExtension
{
    public static LocalPosition.Information? GetLocalPositionInformation(this Transform transform, string desc) => transform.Get<LocalPosition>()?.Find(desc);

    /// <summary>Without such a state, what it is now.</summary>
    public static Vector3 GetLocalPosition(this Transform transform, string desc) =>
        transform.GetLocalPositionInformation(desc)?.localPosition ?? transform.LocalPosition;

    public static void SetLocalPosition(this Transform transform, string desc) => transform.Get<LocalPosition>()?.Set(desc);
}
