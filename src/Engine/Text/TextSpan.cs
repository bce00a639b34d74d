namespace Engine;

/// <summary>How a text looks from one character on. Size 0 and no colour mean the label's own.</summary>
readonly record struct TextSpan(int Start, bool Bold, float Size, Color? Color);
