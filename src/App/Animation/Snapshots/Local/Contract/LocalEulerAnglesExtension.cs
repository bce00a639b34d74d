namespace Lumetto.CodingTools;

/// <summary>Finds the states of <see cref="LocalEulerAngles"/> by their names.</summary>
public static class LocalEulerAnglesExtension
{
    public static LocalEulerAngles.Information? GetLocalEulerAnglesInformation(this Transform transform, string desc) => transform.Get<LocalEulerAngles>()?.Find(desc);

    /// <summary>Without such a state, what it is now.</summary>
    public static Vector3 GetLocalEulerAngles(this Transform transform, string desc) =>
        transform.GetLocalEulerAnglesInformation(desc)?.localEulerAngles ?? transform.LocalEuler;

    public static void SetLocalEulerAngles(this Transform transform, string desc) => transform.Get<LocalEulerAngles>()?.Set(desc);
}
