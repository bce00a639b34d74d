namespace Engine;

/// <summary>Two colliders begin to touch, go on, or part.</summary>
enum ContactMoment { Enter, Stay, Exit }
