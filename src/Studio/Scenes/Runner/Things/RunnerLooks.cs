/*
 * Holds the fixed sets of light, mist and sky colour for the stretches of the run, each made once
 * and then only read. A set names just the values it changes, and the rest stay as Look has them:
 * the meadow leaves sun and fill light alone. MistFrom stays below MistTo in all of them.
 */
namespace Studio;

/// <summary>The light and air of the runner's lands.</summary>
static class RunnerLooks
{
    /// <summary>
    /// Mist and SkyLow are the same colour here, so far things melt into the horizon. Change both
    /// together.
    /// </summary>
    public static readonly Look Meadow = new()
    {
        Mist = Color.Hex(0xd9f3ff), MistFrom = 45, MistTo = 175, SkyTop = Color.Hex(0x4fb6fb), SkyLow = Color.Hex(0xd9f3ff),
    };

    public static readonly Look Sky = new()
    {
        ToSun = new(0.8f, 0.55f, -0.3f), Sun = new(0.95f, 0.8f, 0.68f), FromAbove = new(0.62f, 0.72f, 1), FromBelow = new(0.75f, 0.58f, 0.85f),
        Mist = Color.Hex(0xdccdf7), MistFrom = 50, MistTo = 185, SkyTop = Color.Hex(0x3f86ee), SkyLow = Color.Hex(0xf3dcf0),
    };

    public static readonly Look Coast = new()
    {
        ToSun = new(0.5f, 0.8f, 0.2f), Sun = new(1.1f, 0.95f, 0.75f),
        Mist = Color.Hex(0xc9f4f6), MistFrom = 60, MistTo = 185, SkyTop = Color.Hex(0x2ca7f2), SkyLow = Color.Hex(0xc9f4f6),
    };

    /// <summary>
    /// Its ToSun equals that of Night, so shadows keep their direction when one follows the other.
    /// </summary>
    public static readonly Look Evening = new()
    {
        ToSun = new(-0.4f, 0.7f, -0.5f), Sun = new(0.85f, 0.66f, 0.95f), FromAbove = new(0.5f, 0.6f, 1.15f), FromBelow = new(0.8f, 0.45f, 0.6f),
        Mist = Color.Hex(0x8a6fd0), MistFrom = 50, MistTo = 175, SkyTop = Color.Hex(0x16206e), SkyLow = Color.Hex(0xb07fd6),
    };

    /// <summary>The end of the road, where lamps and fireworks shine brightest.</summary>
    public static readonly Look Night = new()
    {
        ToSun = new(-0.4f, 0.7f, -0.5f), Sun = new(0.72f, 0.6f, 0.98f), FromAbove = new(0.4f, 0.5f, 1.15f), FromBelow = new(0.7f, 0.4f, 0.65f),
        Mist = Color.Hex(0x4a50b8), MistFrom = 50, MistTo = 175, SkyTop = Color.Hex(0x0d1450), SkyLow = Color.Hex(0x6a62cc),
    };
}
