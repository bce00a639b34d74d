namespace Engine;

/// <summary>Where something lies: the bundle as its catalogue names it, and the file in there.</summary>
public sealed record ContentLocation(string Bundle, string File);
