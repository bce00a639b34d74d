namespace Lumetto.zorblyV2;

/// <summary>Settings of the engine that games change, and home sets back.</summary>
public static class GlobalData
{
    public static void GravitySetToDefault() => Physics.Gravity = new(0, -9.81f, 0);
}
