namespace Studio;

/// <summary>One object of a model's tree. At rest joints aren't turned or scaled.</summary>
/// <param name="Parent">Name of the joint it hangs on; null for the model's root.</param>
/// <param name="Place">Where it sits in its parent.</param>
/// <param name="Part">What is seen there. A skinned mesh bends with all joints its bones name.</param>
public sealed record Joint(string Name, string? Parent, Vector3 Place, Part? Part);
