/// <summary>Turns in the picture's plane.</summary>
public static class Vector3Extension
{
    /// <summary>Whether the previous direction lies counter-clockwise of the current one. The vector itself isn't used.</summary>
    public static bool RotateDir(this Vector3 vector, Vector3 currentDir, Vector3 previousDir) => Vector3.Cross(currentDir, previousDir).Z > 0;
}
