namespace Lumetto.CodingTools;

/// <summary>Finds the states of <see cref="RectTransformInfo"/> by their names.</summary>
public static class RectTransformInfoExtension
{
    public static RectTransformInfo.Information? GetRectTransformInformation(this RectTransform transform, string desc) => transform.Get<RectTransformInfo>()?.Find(desc);
    public static void SetRectTransformInfo(this RectTransform transform, string desc) => transform.Get<RectTransformInfo>()?.Set(desc);
}
