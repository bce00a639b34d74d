using System.Runtime.InteropServices;

namespace Engine;

/// <summary>The moving part of a mesh's vertex.</summary>
[StructLayout(LayoutKind.Sequential)]
struct MeshPoint
{
    public Vector3 Position, Normal;
}
