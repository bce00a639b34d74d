namespace Engine;

/// <summary>Where drawing goes.</summary>
readonly record struct GpuPlace(RenderTexture? Target, Rect View, bool IgnoresDepth);
