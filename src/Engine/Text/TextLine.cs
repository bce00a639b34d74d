namespace Engine;

/// <summary>One line of a set text: its characters, and its measures in units. <c>Top</c> counts down from the first line's.</summary>
readonly record struct TextLine(int Start, int End, float Width, float Top, float Height, float Ascent);
