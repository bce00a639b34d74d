namespace Engine;

/// <summary>How an image fills its rectangle: stretched, with edges that keep their size, or only up to an amount.</summary>
public enum ImageKind { Simple, Sliced, Filled }
