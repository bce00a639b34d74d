/*
 * Keeps the last lines in a static list, which outlives the component and can be written to
 * without one, and draws them on the screen in private test builds while the text is switched on.
 */
namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Shows testers what the statistics were told last.</summary>
public sealed class FishWinDebug : Component
{
    const int most = 11;

    static readonly List<string> lines = [];

    bool isShow = true, isForTesters;

    public static void Write(string line)
    {
        // A twelfth line pushes out the oldest, so the list never grows beyond 11.
        if (lines.Count == most) lines.RemoveAt(0);
        lines.Add(line);
    }

    public void WinDebug(string s) => Write(s);
    public void SetShowText(bool isShow) => this.isShow = isShow;

    protected override void OnCreated() => isForTesters = CommonUtility.IsPrivateTest;

    protected override void OnGui()
    {
        if (!isForTesters || !isShow) return;
        Gui.Label(new Rect(0, -0.14f * Screen.Height, Screen.Width, 0.5f * Screen.Height + 50), string.Join('\n', lines),
            new() { FontSize = 30, Color = Color.Blue, Align = TextAlign.LowerCenter });
    }
}
