using System.Globalization;
using Host.Services;

namespace Host.Screens;

/// <summary>A page for the parents: their child's name and birthday, behind the gate.</summary>
sealed class ParentCentre(Stage stage, ChildProfile child, Action changed)
{
    const int usualAge = 4, oldest = 12, longestName = 12;

    readonly RichTextLabel?[] parts = new RichTextLabel?[3];
    RichTextLabel? age;
    InputField? name;
    DateTime birthday;
    bool isKnown;

    public void Show() => stage.Gate.Show(passed => { if (passed) Open(); });

    void Open()
    {
        var words = stage.Words;
        isKnown = child.Birthday is not null;
        birthday = child.Birthday ?? new(Time.Date.Year - usualAge, Time.Date.Month, 1);
        var dialog = stage.Open(new(1160, 980), Keep);
        dialog.Say(words.ParentsTitle, 370, 76);

        Looks.Label(dialog.Panel, words.Name, 48, Looks.Ink).Box.Place(new(0.5f), new(-370, 240), new(240, 90));
        name = Looks.Field(dialog.Panel, child.Name, new(90, 240), new(600, 110));
        name.Limit = longestName;

        Looks.Label(dialog.Panel, words.Birthday, 48, Looks.Ink).Box.Place(new(0.5f), new(-370, -20), new(240, 90));
        for (int i = 0; i < parts.Length; i++)
        {
            int part = i;
            float x = -110 + i * 230;
            Looks.Button(dialog.Panel, Looks.Digit, "+", new(x, 80), new(105), () => Turn(part, 1));
            parts[i] = Looks.Label(dialog.Panel, "", 58, Looks.Ink);
            parts[i]!.Box.Place(new(0.5f), new(x, -20), new(220, 90));
            Looks.Button(dialog.Panel, Looks.Digit, "−", new(x, -120), new(105), () => Turn(part, -1));
        }
        age = dialog.Say("", -225, 46);
        dialog.Add(Looks.Yes, words.Close, new(0, -350), stage.Close);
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

    void Keep()
    {
        child.Name = name!.Text.Trim();
        if (isKnown) child.Birthday = birthday;
        changed();
    }
}
