/*
 * Lets parents edit the child's name, birthday and bedtime on a page that opens once the gate is
 * passed. Open copies the stored values into fields and builds the dialog; the buttons change only
 * these copies through Turn and TurnBedtime, which also refresh the labels. Keep, handed over as
 * the dialog's closing action, writes the copies back and reports the change. There is no way to
 * discard changes.
 */
using System.Globalization;
using Host.Services;

namespace Host.Screens;

/// <summary>A page for the parents: their child's name, birthday and bedtime, behind the gate.</summary>
sealed class ParentCentre(Stage stage, ChildProfile child, Action changed)
{
    // Of bedtime, in minutes.
    const int earliest = 17 * 60;
    const int latest = 23 * 60;
    /// <summary>
    /// From 17:00 to 23:00 this gives 13 choices, besides none.
    /// </summary>
    const int step = 30;

    const int usualAge = 4;
    const int oldest = 12;
    const int longestName = 40;

    readonly List<RichTextLabel> parts = [];
    RichTextLabel? age, evening;
    InputField? name;
    DateTime birthday;
    /// <summary>
    /// False while the birthday is only a suggestion; then no age is shown and Keep leaves the
    /// stored birthday alone.
    /// </summary>
    bool isKnown;
    int? bedtime;

    public void Show() => stage.Gate.Show(passed => { if (passed) Open(); });

    void Open()
    {
        var words = stage.Words;
        isKnown = child.Birthday is not null;
        // Without a stored birthday the page suggests the first of this month, four years back.
        birthday = child.Birthday ?? new(Time.Date.Year - usualAge, Time.Date.Month, 1);
        var dialog = stage.Open(new(1300, 1060), Keep);
        dialog.Say(words.ParentsTitle, 430, 66);

        AddTitle(words.Name, 320);
        name = ScreenParts.Field(dialog.Panel, "", new(130, 320), new(760, 100));
        name.Limit = longestName;
        name.Text = child.Name;

        AddTitle(words.Birthday, 125);
        ScreenParts.Strip(dialog.Panel, new(130, 125), new(760, 100));
        // The same object serves each opening, so labels of an earlier dialog have to go. The
        // count also sets the column below: x is -120, 130 and 380.
        parts.Clear();
        foreach (string part in words.Date)
        {
            float x = -120 + parts.Count * 250;
            ScreenParts.Button(dialog.Panel, ScreenParts.Digit, "+", new(x, 218), new(84), () => Turn(part, 1));
            ScreenParts.Button(dialog.Panel, ScreenParts.Digit, "−", new(x, 32), new(84), () => Turn(part, -1));
            var label = ScreenParts.Label(dialog.Panel, "", 54, ScreenParts.Ink);
            label.Box.Place(new(0.5f), new(x, 125), new(250, 90));
            label.Wraps = false; // long months
            parts.Add(label);
        }
        age = ScreenParts.Label(dialog.Panel, "", 36, ScreenParts.Ink);
        age.Box.Place(new(0.5f), new(-440, 60), new(300, 60));

        bedtime = child.Bedtime;
        AddTitle(words.Bedtime, -90);
        ScreenParts.Button(dialog.Panel, ScreenParts.Digit, "−", new(-120, -90), new(84), () => TurnBedtime(-step));
        ScreenParts.Strip(dialog.Panel, new(130, -90), new(330, 100));
        evening = ScreenParts.Label(dialog.Panel, "", 54, ScreenParts.Ink);
        evening.Box.Place(new(0.5f), new(130, -90), new(330, 90));
        ScreenParts.Button(dialog.Panel, ScreenParts.Digit, "+", new(380, -90), new(84), () => TurnBedtime(step));
        // A step of 0 changes nothing by itself, but checks the stored time and shows it.
        TurnBedtime(0);

        dialog.Say(words.Purpose, -235, 36);
        dialog.Add(ScreenParts.Yes, words.Close, new(0, -395), stage.Close);
        ShowDate();

        void AddTitle(string text, float y) => ScreenParts.Label(dialog.Panel, text, 46, ScreenParts.Ink).Box.Place(new(0.5f), new(-440, y), new(300, 90));
    }

    void Turn(string part, int by)
    {
        // The part is a date format, told apart by its letter: y for the year, M for the month,
        // otherwise the day. A month on from 31 January gives the last day of February.
        var next = part.Contains('y') ? birthday.AddYears(by) : part.Contains('M') ? birthday.AddMonths(by) : birthday.AddDays(by);
        // Accepts only days before today and less than twelve years ago. Any other step is dropped
        // and the old date shown again.
        if (next < Time.Date.Date && next > Time.Date.AddYears(-oldest)) (birthday, isKnown) = (next, true);
        ShowDate();
    }

    void ShowDate()
    {
        for (int i = 0; i < parts.Count; i++) parts[i].Text = birthday.ToString(stage.Words.Date[i], CultureInfo.InvariantCulture);
        // Counts calendar months and ignores the day: from May 2020 to March 2024 it is 48 - 2 =
        // 46, which gives 3 years.
        int months = (Time.Date.Year - birthday.Year) * 12 + Time.Date.Month - birthday.Month;
        age!.Text = !isKnown ? "" : string.Format(CultureInfo.InvariantCulture, stage.Words.Ages, months / 12);
    }

    /// <summary>Below the earliest and above the latest hour there is none.</summary>
    void TurnBedtime(int by)
    {
        // With no bedtime set, plus begins at 17:00 and minus at 23:00. A step beyond either end
        // gives none again, so the choices run in a circle.
        if (by != 0) bedtime = bedtime is { } set ? set + by : by > 0 ? earliest : latest;
        if (bedtime is < earliest or > latest) bedtime = null;
        // 1050 minutes read "17:30".
        evening!.Text = bedtime is { } minutes ? $"{minutes / 60}:{minutes % 60:00}" : "–";
    }

    void Keep()
    {
        child.Bedtime = bedtime;
        child.Name = name!.Text.Trim();
        if (isKnown) child.Birthday = birthday;
        // Comes last, so that whoever is told finds the new values in the profile.
        changed();
    }
}
