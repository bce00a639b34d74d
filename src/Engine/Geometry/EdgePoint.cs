namespace Engine;

/// <summary>A point on the edge between two corners of a mesh, at a share of the way from the first.</summary>
readonly record struct EdgePoint(int A, int B, float Share);
