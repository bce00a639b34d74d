namespace Engine;

/// <summary>What becomes of a text that is too big for its rectangle: it goes on outside, ends there, or ends with three dots.</summary>
public enum TextOverflow { Show, Cut, Dots }
