/*
 * Edits a text at a caret while its object is the selected one. Selection passes typed letters to
 * Write and editing keys to Press; both change the text through the Text setter, which fits it,
 * refreshes the label and raises Changed. The caret is an index into the chars of the text, but
 * keys move it by whole text elements. OnUpdateSelected draws it while the selection lasts, and
 * losing the selection hides it and raises Finished.
 */
namespace Engine;

/// <summary>A line or more to write in. Keys come to it through <see cref="Selection.Write"/> while it is selected.</summary>
public sealed class InputField : Control, IPointerClick, ISelect, IDeselect, IUpdateSelected
{
    [Authored] string text = "";
    Image? caret;
    float blinkStart, home;

    /// <summary>Shows what is written.</summary>
    public RichTextLabel? Label;

    /// <summary>Seen while nothing is written.</summary>
    public Graphic? Hint;

    /// <summary>The most characters it takes; 0 for any number.</summary>
    public int Limit;
    public bool HasLines, HidesLetters;

    /// <summary>Raised at each letter.</summary>
    public AuthoredEvent<string> Changed = new();

    /// <summary>Raised when the player is done: by the enter key or by going elsewhere.</summary>
    public AuthoredEvent<string> Finished = new();

    public string Text
    {
        get => text;
        set
        {
            value = Fit(value ?? "");
            if (text == value) return;
            text = value;
            // A shorter text may have left the caret behind its end; it is pulled back before
            // anything is shown or told.
            Caret = Math.Min(Caret, text.Length);
            Show();
            Changed.Raise(text);
        }
    }

    /// <summary>The character before which the next one is written.</summary>
    public int Caret { get; set { field = Math.Clamp(value, 0, text.Length); blinkStart = Time.RealNow; } }

    bool IsSelected => Selection.Current is { } selected && ReferenceEquals(selected, Object);

    internal void Write(string letters)
    {
        if (!Reacts || letters == "") return;
        int room = Limit > 0 ? Limit - text.Length : int.MaxValue;
        if (!HasLines) letters = letters.ReplaceLineEndings("");
        if (room <= 0) return;
        // Cuts to the room left, and one char earlier where the cut would split a surrogate pair:
        // with room for 3 and a pair at indexes 2 and 3, only 2 chars go in.
        if (letters.Length > room) letters = letters[..(char.IsHighSurrogate(letters[room - 1]) ? room - 1 : room)];
        string next = text.Insert(Caret, letters);
        int caret = Caret + letters.Length;
        Text = next;
        // Only after the text, because the setter clamps to the current length: appending to "ab",
        // a caret of 3 would be cut to 2.
        Caret = caret;
    }

    internal void Press(EditKey key)
    {
        if (!Reacts) return;
        switch (key)
        {
            case EditKey.Back when Caret > 0: Remove(Before(Caret), Caret); break;
            case EditKey.Delete when Caret < text.Length: Remove(Caret, After(Caret)); break;
            case EditKey.Left: Caret = Before(Caret); break;
            case EditKey.Right: Caret = After(Caret); break;
            case EditKey.Home: Caret = 0; break;
            case EditKey.End: Caret = text.Length; break;
            case EditKey.Enter when HasLines: Write("\n"); break;
            // In a single line, enter ends the editing: deselecting leads to OnDeselect, which
            // raises Finished.
            case EditKey.Enter: Selection.Select(null); break;
        }
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (!Reacts) return;
        // Before the caret is placed, because OnSelect puts it at the end of the text.
        Selection.Select(Object);
        if (Label == null) return;
        var rect = Label.Box.Rect;
        // The layout wants the point measured from the label's upper left corner, whereas
        // FromScreen measures from the pivot.
        Caret = Label.Layout.CharacterAt(Label.Box.FromScreen(pointer.Position, pointer.Camera) - new Vector2(rect.X, rect.Y + rect.Height));
    }

    public void OnSelect(UiEvent data)
    {
        Caret = text.Length;
        Show();
    }

    public void OnDeselect(UiEvent data)
    {
        if (caret != null) caret.Enabled = false;
        Finished.Raise(text);
    }

    public void OnUpdateSelected(UiEvent data)
    {
        if (Label == null) return;
        if (caret == null)
        {
            caret = new SceneObject("Caret", Label.Transform).Add<Image>();
            caret.TakesPointers = false;
        }
        var (foot, height) = Label.Layout.CaretAt(Caret);
        // Without a height from the layout, one line of 1.25 font sizes is assumed at the top. The
        // remainder of Align sets the side: in a box 200 wide, 0, 1 and 2 give x = 0, 100 and 200.
        if (height == 0) (foot, height) = (new(Label.Box.Size.X * ((int)Label.Align % 3) / 2f, -Label.FontSize * 1.25f), Label.FontSize * 1.25f);
        caret.Color = Label.Color;
        // Shown while twice the elapsed time has an even whole part: 0.3 gives 0 and shows it, 0.7
        // gives 1 and hides it.
        caret.Enabled = (int)((Time.RealNow - blinkStart) * 2) % 2 == 0;
        caret.Box.Pivot = Vector2.Zero;
        caret.Box.Place(new(0, 1), foot, new(3, height));
        if (!HasLines) KeepCaretInView(foot.X);
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        if (Label != null)
        {
            Label.IsRich = false;
            Label.Wraps = HasLines;
            // The resting place from which KeepCaretInView measures its shift.
            home = Label.Box.AnchoredPosition.X;
        }
        Show();
    }

    /// <summary>A long line slides to the side so that one sees where one writes.</summary>
    void KeepCaretInView(float caretX)
    {
        var box = Label!.Box;
        float shift = box.AnchoredPosition.X - home;
        // Moves no further than needed: in a box 200 wide with the caret at 250, the shift goes
        // from 0 to -53, which puts the caret, 3 wide, at 197. The inner Max keeps the bounds in
        // order for a box narrower than 3, where Clamp would throw.
        float wanted = Math.Clamp(shift, -caretX, MathF.Max(-caretX, box.Size.X - 3 - caretX));
        if (Label.PreferredWidth <= box.Size.X) wanted = 0;
        if (wanted != shift) box.AnchoredPosition = box.AnchoredPosition with { X = home + wanted };
    }

    string Fit(string value)
    {
        if (!HasLines) value = value.ReplaceLineEndings("");
        return Limit > 0 && value.Length > Limit ? value[..Limit] : value;
    }

    void Remove(int from, int to)
    {
        string next = text.Remove(from, to - from);
        // Set before the text, so that listeners of Changed see the caret where the gap closed.
        Caret = from;
        Text = next;
    }

    // Letters with marks and pictures of several parts go in one piece.
    int After(int at) => at < text.Length ? at + System.Globalization.StringInfo.GetNextTextElementLength(text, at) : at;

    /// <summary>
    /// Elements can only be measured forwards, so this walks from the start and keeps the last
    /// beginning before the position. For a letter followed by a surrogate pair, 3 leads to 1; 0
    /// stays 0.
    /// </summary>
    int Before(int at)
    {
        int start = 0;
        for (int next = 0; next < at; next = After(next)) start = next;
        return start;
    }

    void Show()
    {
        // One dot for each char, not for each visible sign, so that Caret means the same place in
        // the label as in the text.
        if (Label != null) Label.Text = HidesLetters ? new('•', text.Length) : text;
        if (Hint != null) Hint.Enabled = text.Length == 0;
    }
}
