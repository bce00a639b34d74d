namespace Engine;

/// <summary>A point of a curve, with the steepness with which the curve comes in and goes out. An infinite one makes a step.</summary>
public struct CurveKey(float time, float value, float inTangent = 0, float outTangent = 0)
{
    public float Time = time, Value = value, InTangent = inTangent, OutTangent = outTangent;
}
