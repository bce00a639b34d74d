namespace Engine;

/// <summary>Two colliders that touch, and the last physics step in which they did.</summary>
/// <param name="Normal">Out of the second one, towards the first.</param>
readonly record struct Contact(Collider First, Collider Second, Vector3 Point, Vector3 Normal, int Step);
