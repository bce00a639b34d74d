namespace Lumetto.CodingTools;

/// <summary>Finds the states of <see cref="TrailRendererInfo"/> by their names.</summary>
public static class TrailRendererExtension
{
    public static TrailRendererInfo.Information? GetTrailRendererInformation(this Transform transform, string desc) => transform.Get<TrailRendererInfo>()?.Find(desc);
}
