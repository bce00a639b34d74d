namespace Engine;

/// <summary>A second form of a mesh, such as a smile: what each vertex adds to its place and normal at full weight.</summary>
public sealed record BlendShape(string Name, Vector3[] Positions, Vector3[] Normals);
