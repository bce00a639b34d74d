namespace Engine;

/// <summary>The place of a user interface element.</summary>
public class RectTransform : Transform;
