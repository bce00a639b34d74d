/*
 * Passes each line to the engine's log and, in development builds, to a short list that OnGui
 * draws. The static methods go through GetIns, which creates the scene object when there is none
 * yet.
 */
namespace Lumetto.Yiro;

/// <summary>Writes lines to the log, and in development builds also the last of them on the screen.</summary>
public class ScreenDebug : BehaviourSingleton<ScreenDebug>
{
    readonly LastLines lines = new(5);
    GuiStyle _gs = new() { FontSize = 30, Color = Color.Red, Align = TextAlign.LowerCenter };

    public static ScreenDebug GetIns() => Ins != null ? Ins : new SceneObject("&Yiro_ScreenDebug").Add<ScreenDebug>();
    public static void SetGuiStyle(GuiStyle style) => GetIns()._gs = style;
    /// <summary>
    /// At least 1. A lower count trims the lines only when the next one is added.
    /// </summary>
    public static void SetMaximumMessageCount(int count) => GetIns().lines.Count = Math.Max(1, count);
    public static void Log(string s) => GetIns().PrintInfo(s);

    protected override void OnAwake() => Object.Keep();

    protected override void OnGui()
    {
        // At a height of 1080 the label starts at 525 and is 555 high, so it ends at the bottom
        // edge.
        float half = Screen.Height / 2;
        Gui.Label(new(0, half - 15, Screen.Width, half + 15), lines.Text, _gs);
    }

    void PrintInfo(string s)
    {
        Engine.Log.Info(s);
        if (Device.IsDevelopment) lines.Add(s);
    }
}
