using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A corner of something flat that is drawn.</summary>
[StructLayout(LayoutKind.Sequential)]
public struct QuadVertex(Vector3 position, Vector2 uv, Color color)
{
    public Vector3 Position = position;
    public Vector2 Uv = uv;
    public Pixel Color = color;
}
