/*
 * Offers ColorTo, whose empty body leaves the target's colour unchanged.
 */
namespace Lumetto.Zorbly.X;

public static class XUI
{
    /// <summary>Was never built.</summary>
    public static void ColorTo(Color color, SceneObject? target, float time) { }
}
