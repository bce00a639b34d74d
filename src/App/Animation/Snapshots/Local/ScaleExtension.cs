namespace Lumetto.CodingTools;

/// <summary>Finds the states of <see cref="Scale"/> by their names.</summary>
public static class ScaleExtension
{
    public static Scale.Information? GetScaleInformation(this Transform transform, string desc) => transform.Get<Scale>()?.Find(desc);

    /// <summary>Without such a state, what it is now.</summary>
    public static Vector3 GetScale(this Transform transform, string desc) =>
        transform.GetScaleInformation(desc)?.scale ?? transform.LocalScale;

    public static void SetScale(this Transform transform, string desc) => transform.Get<Scale>()?.Set(desc);
}
