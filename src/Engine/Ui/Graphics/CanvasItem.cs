namespace Engine;

/// <summary>One element of a canvas with what holds for it from above.</summary>
readonly record struct CanvasItem(Graphic Graphic, CanvasGroup? Group, ClipRect? Clip, Mask? Mask);
