namespace Lumetto.CodingTools;

/// <summary>Finds the states of <see cref="EulerAngles"/> by their names.</summary>
public static class EulerAnglesExtension
{
    public static EulerAngles.Information? GetEulerAnglesInformation(this Transform transform, string desc) => transform.Get<EulerAngles>()?.Find(desc);

    /// <summary>Without such a state, what it is now.</summary>
    public static Vector3 GetEulerAngles(this Transform transform, string desc) =>
        transform.GetEulerAnglesInformation(desc)?.eulerAngles ?? transform.Euler;

    public static void SetEulerAngles(this Transform transform, string desc) => transform.Get<EulerAngles>()?.Set(desc);
}
