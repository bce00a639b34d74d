namespace VXTK.Path;

/// <summary>A way through the world as three curves, over how much of it is done.</summary>
public class VXTKPath
{
    public AnimationCurve xValueCurve, yValueCurve, zValueCurve;

    public VXTKPath() => Reset();

    [System.Diagnostics.CodeAnalysis.MemberNotNull(nameof(xValueCurve), nameof(yValueCurve), nameof(zValueCurve))]
    public void Reset()
    {
        xValueCurve = new();
        yValueCurve = new();
        zValueCurve = new();
    }

    /// <param name="percentage">0 to 1.</param>
    public void AddKeyFrame(Vector3 position, float percentage)
    {
        float time = Math.Clamp(percentage, 0, 1);
        xValueCurve.Add(time, position.X);
        yValueCurve.Add(time, position.Y);
        zValueCurve.Add(time, position.Z);
    }

    public Vector3 Evaluate(float percentage) => new(xValueCurve.At(percentage), yValueCurve.At(percentage), zValueCurve.At(percentage));
}
