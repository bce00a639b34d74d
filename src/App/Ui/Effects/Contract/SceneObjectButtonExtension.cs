using Lumetto.CodingTools;

namespace Lumetto.zorblyV2;

/// <summary>Makes any object a button that pulses.</summary>
public static class SceneObjectButtonExtension
{
    /// <summary>Takes the place of what the object did before when it was pressed.</summary>
    /// <param name="doWhileDown">Whether this press counts.</param>
    /// <param name="success">Called after the pulse. Presses during a pulse don't count.</param>
    /// <param name="scale">How much it swells.</param>
    /// <param name="time">Seconds each way.</param>
    /// <param name="playScaleGo">What pulses instead of the button.</param>
    public static void ButtonDown(this SceneObject obj, Func<SceneObject, bool> doWhileDown, Action? success, float scale = 1.25f, float time = 0.12f,
        SceneObject? playScaleGo = null) => obj.OnDown(() =>
    {
        if (doWhileDown(obj)) (playScaleGo != null ? playScaleGo : obj).PlayScale(success, scale, time);
    });
}
