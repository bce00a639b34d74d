/// <summary>Measures numbers for display.</summary>
public static class FloatExtension
{
    /// <summary>Digits before the point, the sign not counted.</summary>
    public static int Digits(this float value)
    {
        int digits = 1;
        for (int rest = (int)value; rest is < -9 or > 9; rest /= 10) digits++;
        return digits;
    }
}
