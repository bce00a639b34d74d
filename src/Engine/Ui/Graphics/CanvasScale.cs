namespace Engine;

/// <summary>How big a canvas is seen.</summary>
/// <param name="PixelsPerUnit">Real pixels of one unit of the canvas; infinite in the world, where it depends on the camera.</param>
/// <param name="Scale">World units of one unit of the canvas.</param>
readonly record struct CanvasScale(float PixelsPerUnit, float Scale);
