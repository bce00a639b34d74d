namespace Studio;

/// <summary>A part of a model as it is seen in a pose, with the mesh that it comes from.</summary>
public readonly record struct PosedMesh(Vector3[] Positions, Vector3[] Normals, Mesh Mesh);
