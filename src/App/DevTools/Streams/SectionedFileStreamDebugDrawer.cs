/*
 * Draws a map of the stream given to SetTarget, anew in each OnGui: the background first, then
 * sections, positions and recent actions through DrawFile, and the controls last. PlaceOf turns a
 * byte position into a number whose whole part is the row and whose fraction is the way across it;
 * bars and the pointer are both measured like that. OnAction fills the actions list from other
 * threads, so the list is touched only under its lock.
 */
using System.Globalization;

namespace Lumetto.Yiro.Downloading;

/// <summary>
/// Shows over the game which parts of a file have come, and where it was read and written just now. Five rows show a fifth of
/// the file each; the sixth holds the controls.
/// </summary>
public partial class SectionedFileStreamDebugDrawer : Component, ISectionedFileStreamDebugger
{
    /// <summary>
    /// ChangeTextMode steps through these by number, so the constant modes must equal their count.
    /// </summary>
    public enum TextMode { Index, Start, StartPercent, Size, SizePercent }
    enum Drag { None, Scaling, Moving }

    const float REF_HEIGHT = 720, BOX_SIZE = 300, border = 5, gap = 4;
    const int rows = 5, modes = 5;

    static readonly GuiStyle black = new() { Color = Color.Black, FontSize = 20 }, button = new() { FontSize = 20, Wraps = false };

    public Vector2 viewPortAnchor = new(0.1f);
    public float scale = 1, widthSize = 1;
    public TextMode textMode;
    public bool textModeShuffle = true;

    /// <summary>In seconds.</summary>
    public float shuffleInterval = 3, readWriteFadeTime = 3;
    public string extraInfo = "";

    /// <summary>Added by the threads that read and write.</summary>
    readonly List<DebugActionInfo> actions = [];
    SectionedFileStream? target;
    List<DebugSectionInfo> sections = [];
    /// <summary>
    /// pointed starts left of and above the screen, so that no section shows its text before the
    /// first click.
    /// </summary>
    Vector2 pointed = new(-1), dragStart, moved, startMoved;
    float startScale;
    Drag drag;
    Rect map;

    public void SetTarget(SectionedFileStream? stream) => target = stream;

    public void OnAction(DebugActionInfo actionInfo)
    {
        lock (actions)
        {
            actions.Add(actionInfo);
            // Dropping old ones here too keeps the list short while no file is being drawn.
            Forget();
        }
    }

    /// <summary>
    /// The second remainder brings negative numbers back into range: -1 gives -1, then 4, which is
    /// SizePercent; 5 gives 0.
    /// </summary>
    public void ChangeTextMode(int val) => textMode = (TextMode)(((val % modes) + modes) % modes);

    /// <summary>From units of a screen that is 720 high.</summary>
    public float Pix(float size) => Screen.Height / REF_HEIGHT * size * scale;

    protected override void OnCreated() => TimerSystem.Interval(shuffleInterval, _ =>
    {
        if (textModeShuffle) ChangeTextMode((int)textMode + 1);
    }, this);

    protected override void OnGui()
    {
        // The height scales both directions, so 0.1 on a screen 720 high is 72 pixels from the
        // left as well as from the top.
        var corner = viewPortAnchor * Screen.Height + moved;
        // At scale 1 on a screen 720 high a row is 25 pixels, the map 125, and the extra text
        // takes 50.
        float width = Pix(widthSize * 375), row = Pix(150) / (rows + 1), extra = extraInfo == "" ? 0 : 2 * row;
        Gui.Fill(new(corner.X, corner.Y, width + Pix(8), Pix(158) + extra), Color.White.WithAlpha(0.5f));
        map = new(corner.X + Pix(border), corner.Y + Pix(border), width, row * rows);
        if (target is { Disposed: false } stream) DrawFile(stream);
        else Gui.Label(map, "请设置target", black);
        if (extraInfo != "") Gui.Label(map with { Y = map.Y + map.Height, Height = extra }, extraInfo, black);
        DrawControls(map with { Y = map.Y + map.Height + extra, Height = row });
    }

    void DrawFile(SectionedFileStream stream)
    {
        sections = stream.GetDebugInfo();
        // Two passes, so that red lies over green whatever the order of the sections.
        foreach (bool overflowed in (ReadOnlySpan<bool>)[false, true])
            foreach (var section in sections)
                if (section.overflowed == overflowed) DrawBar(section.startPos, section.length, overflowed ? Color.Red : Color.Green);
        // At the very beginning of the file the sum is -1, which Max lifts to the first byte.
        foreach (var section in sections) DrawBar(Math.Max(0, section.startPos + section.curPos - 1), 1, Color.Black.WithAlpha(0.2f));
        lock (actions)
        {
            Forget();
            for (int i = actions.Count - 1; i >= 0; i--)
            {
                // With a fade of 3 seconds, an action 0.75 seconds old has 0.75 left; below 0 it
                // is clamped to invisible, except that the newest keeps 0.1.
                float left = 1 - (float)(Time.Date - actions[i].time).TotalSeconds / readWriteFadeTime;
                var color = actions[i].action == SectionDebugFlag.Read ? Color.Yellow : Color.Blue;
                DrawBar(actions[i].startPos, actions[i].length, color.WithAlpha(Math.Clamp(left, i == actions.Count - 1 ? 0.1f : 0, 1)));
            }
        }
        for (int i = 0; i < sections.Count; i++)
            if (IsPointed(sections[i])) Gui.Box(new(pointed.X, pointed.Y, Pix(BOX_SIZE), map.Height / rows), TextOf(i), button);
    }

    /// <summary>Goes on in the next row where one ends.</summary>
    void DrawBar(long start, long length, Color color)
    {
        if (length <= 0) return;
        // The least width, a hundredth of a row, keeps a few bytes of a huge file visible. A bar
        // from 0.5 to 2.25 fills the right half of row 0, all of row 1 and a quarter of row 2.
        float from = PlaceOf(start), to = MathF.Max(PlaceOf(start + length - 1), from + 0.01f);
        for (int row = (int)from; row < rows && row < to; row++)
        {
            float left = MathF.Max(from - row, 0), right = MathF.Min(to - row, 1);
            Gui.Fill(new(map.X + left * map.Width, map.Y + row * map.Height / rows, (right - left) * map.Width, map.Height / rows), color);
        }
    }

    /// <summary>In rows from the beginning of the file.</summary>
    float PlaceOf(long position) => (float)((double)position / Math.Max(1, target!.Length - 1) * rows);

    bool IsPointed(DebugSectionInfo section)
    {
        if (!map.Contains(pointed)) return false;
        // The same measure as PlaceOf: on a map of 375 by 125, a point 150 across and 60 down is
        // in row 2 at 0.4, so 2.4.
        float place = MathF.Floor((pointed.Y - map.Y) / map.Height * rows) + (pointed.X - map.X) / map.Width;
        return PlaceOf(section.startPos) <= place && place <= PlaceOf(section.startPos + section.length - 1);
    }

    string TextOf(int index)
    {
        var (section, length) = (sections[index], target!.Length);
        return textMode switch
        {
            TextMode.Index => $"#{index}",
            TextMode.Start => $"<{section.startPos}",
            TextMode.StartPercent => $"<{Percent(section.startPos)}%",
            TextMode.Size => $"[{section.length}]",
            _ => $"[{Percent(section.length)}%]",
        };

        // 100.0 makes this a division of doubles; 512 of 2048 gives 25.0.
        string Percent(long part) => (part * 100.0 / length).ToString("0.0", CultureInfo.InvariantCulture);
    }

    /// <summary>What has faded; the newest one stays.</summary>
    void Forget()
    {
        while (actions.Count > 1 && (int)(Time.Date - actions[0].time).TotalSeconds > readWriteFadeTime) actions.RemoveAt(0);
    }
}
