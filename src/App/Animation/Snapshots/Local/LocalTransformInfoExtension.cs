namespace Lumetto.CodingTools;

/// <summary>Finds the states of <see cref="LocalTransformInfo"/> by their names.</summary>
public static class LocalTransformInfoExtension
{
    public static LocalTransformInfo.Information? GetLocalTransformInformation(this Transform transform, string desc) => transform.Get<LocalTransformInfo>()?.Find(desc);

    public static void SetLocalTransformInfo(this Transform transform, string desc) => transform.Get<LocalTransformInfo>()?.Set(desc);
}
