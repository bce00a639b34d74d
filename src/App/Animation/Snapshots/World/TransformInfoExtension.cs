namespace Lumetto.CodingTools;

/// <summary>Finds the states of <see cref="TransformInfo"/> by their names.</summary>
public static class TransformInfoExtension
{
    public static TransformInfo.Information? GetTransformInformation(this Transform transform, string desc) => transform.Get<TransformInfo>()?.Find(desc);

    public static void SetTransformInfo(this Transform transform, string desc) => transform.Get<TransformInfo>()?.Set(desc);
}
