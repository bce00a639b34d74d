namespace Engine;

/// <summary>A value at a moment, with how fast it changes before and after. An infinite slope holds the value up to the next key.</summary>
public struct ClipKey(float time, Vector4 value, Vector4 inSlope = default, Vector4 outSlope = default)
{
    public float Time = time;
    public Vector4 Value = value, InSlope = inSlope, OutSlope = outSlope;
}
