using System.Globalization;
using Host.Services;

namespace Host.Screens;

/// <summary>A page for the parents: their child's name, birthday and bedtime, behind the gate.</summary>
sealed class ParentCentre(Stage stage, ChildProfile child, Action changed)
{
    const int earliest = 17 * 60, latest = 23 * 60, step = 30; // of bedtime, in minutes
    const int usualAge = 4, oldest = 12, longestName = 12;

    readonly RichTextLabel?[] parts = new RichTextLabel?[3];
    RichTextLabel? age, evening;
    InputField? name;
    DateTime birthday;
    bool isKnown;
    int? bedtime;

    public void Show() => stage.Gate.Show(passed => { if (passed) Open(); });

    void Open()
    {
        var words = stage.Words;
        isKnown = child.Birthday is not null;
        birthday = child.Birthday ?? new(Time.Date.Year - usualAge, Time.Date.Month, 1);
        var dialog = stage.Open(new(1160, 1040), Keep);
        dialog.Say(words.ParentsTitle, 415, 70);

        Looks.Label(dialog.Panel, words.Name, 48, Looks.Ink).Box.Place(new(0.5f), new(-370, 300), new(240, 90));
        name = Looks.Field(dialog.Panel, child.Name, new(90, 300), new(600, 100));
        name.Limit = longestName;

        Looks.Label(dialog.Panel, words.Birthday, 48, Looks.Ink).Box.Place(new(0.5f), new(-370, 85), new(240, 90));
        for (int i = 0; i < parts.Length; i++)
        {
            int part = i;
            float x = -110 + i * 230;
            Looks.Button(dialog.Panel, Looks.Digit, "+", new(x, 180), new(100), () => Turn(part, 1));
            parts[i] = Looks.Label(dialog.Panel, "", 58, Looks.Ink);
            parts[i]!.Box.Place(new(0.5f), new(x, 85), new(220, 90));
            Looks.Button(dialog.Panel, Looks.Digit, "−", new(x, -10), new(100), () => Turn(part, -1));
        }
        age = dialog.Say("", -105, 42);

        bedtime = child.Bedtime;
        Looks.Label(dialog.Panel, words.Bedtime, 48, Looks.Ink).Box.Place(new(0.5f), new(-370, -220), new(240, 90));
        Looks.Button(dialog.Panel, Looks.Digit, "−", new(-110, -220), new(100), () => TurnBedtime(-step));
        evening = Looks.Label(dialog.Panel, "", 58, Looks.Ink);
        evening.Box.Place(new(0.5f), new(120, -220), new(260, 90));
        Looks.Button(dialog.Panel, Looks.Digit, "+", new(350, -220), new(100), () => TurnBedtime(step));
        TurnBedtime(0);

        dialog.Add(Looks.Yes, words.Close, new(0, -385), stage.Close);
        ShowDate();
    }

    void Turn(int part, int by)
    {
        var next = part switch { 0 => birthday.AddYears(by), 1 => birthday.AddMonths(by), _ => birthday.AddDays(by) };
        if (next < Time.Date.Date && next > Time.Date.AddYears(-oldest)) (birthday, isKnown) = (next, true);
        ShowDate();
    }

    void ShowDate()
    {
        int[] numbers = [birthday.Year, birthday.Month, birthday.Day];
        for (int i = 0; i < numbers.Length; i++) parts[i]!.Text = numbers[i].ToString(CultureInfo.InvariantCulture);
        int months = (Time.Date.Year - birthday.Year) * 12 + Time.Date.Month - birthday.Month;
        age!.Text = !isKnown ? "" : string.Format(CultureInfo.InvariantCulture, stage.Words.Ages, months / 12);
    }

    /// <summary>Below the earliest and above the latest hour there is none.</summary>
    void TurnBedtime(int by)
    {
        if (by != 0) bedtime = bedtime is { } set ? set + by : by > 0 ? earliest : latest;
        if (bedtime is < earliest or > latest) bedtime = null;
        evening!.Text = bedtime is { } minutes ? $"{minutes / 60}:{minutes % 60:00}" : "–";
    }

    void Keep()
    {
        child.Bedtime = bedtime;
        child.Name = name!.Text.Trim();
        if (isKnown) child.Birthday = birthday;
        changed();
    }
}
