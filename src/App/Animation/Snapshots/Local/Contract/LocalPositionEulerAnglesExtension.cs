/*
 * Looks up the list component on the object, then the name in it; a missing component or name
 * gives null, or leaves the object unchanged when setting.
 */
namespace Lumetto.CodingTools;

/// <summary>Finds the states of <see cref="LocalPositionEulerAngles"/> by their names.</summary>
public static class LocalPositionEulerAnglesExtension
{
    public static LocalPositionEulerAngles.Information? GetLocalPositionEulerAnglesInformation(this Transform transform, string desc) => transform.Get<LocalPositionEulerAngles>()?.Find(desc);

    public static void SetLocalPositionEulerAngles(this Transform transform, string desc) => transform.Get<LocalPositionEulerAngles>()?.Set(desc);
}
