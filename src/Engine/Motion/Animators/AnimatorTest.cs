namespace Engine;

/// <summary>How a condition compares.</summary>
public enum AnimatorTest { Is, IsNot, Greater, Less }
