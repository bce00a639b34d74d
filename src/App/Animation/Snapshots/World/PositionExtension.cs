namespace Lumetto.CodingTools;

/// <summary>Finds the states of <see cref="Position"/> by their names.</summary>
public static class PositionExtension
{
    public static Position.Information? GetPositionInformation(this Transform transform, string desc) => transform.Get<Position>()?.Find(desc);

    /// <summary>Without such a state, what it is now.</summary>
    public static Vector3 GetPosition(this Transform transform, string desc) =>
        transform.GetPositionInformation(desc)?.position ?? transform.Position;

    public static void SetPosition(this Transform transform, string desc) => transform.Get<Position>()?.Set(desc);
}
