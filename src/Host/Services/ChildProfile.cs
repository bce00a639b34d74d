using System.Globalization;

namespace Host.Services;

/// <summary>What the parents have told about their child. The app reads it from the same place.</summary>
sealed class ChildProfile(TextStore keychain)
{
    const string name = "nickname", birthday = "PCData_Birthday", bedtime = "bedtime", form = "yyyyMMdd";

    public string Name
    {
        get => keychain.Get(name) ?? "";
        set => keychain.Set(name, value);
    }

    /// <summary>None until a parent has entered it.</summary>
    public DateTime? Birthday
    {
        get => DateTime.TryParseExact(keychain.Get(birthday), form, CultureInfo.InvariantCulture, DateTimeStyles.None, out var date) ? date : null;
        set => keychain.Set(birthday, value?.ToString(form, CultureInfo.InvariantCulture) ?? "");
    }

    /// <summary>In minutes after midnight; none until a parent has set it.</summary>
    public int? Bedtime
    {
        get => int.TryParse(keychain.Get(bedtime), CultureInfo.InvariantCulture, out int minutes) ? minutes : null;
        set => keychain.Set(bedtime, value?.ToString(CultureInfo.InvariantCulture) ?? "");
    }

    /// <summary>From bedtime to six in the morning.</summary>
    public bool IsSleepTime => Bedtime is { } begin && (Time.Date.TimeOfDay.TotalMinutes >= begin || Time.Date.Hour < 6);

    /// <summary>In whole years; 0 if the birthday isn't known.</summary>
    public int Age => Birthday is { } born ? Math.Max(0, ((Time.Date.Year - born.Year) * 12 + Time.Date.Month - born.Month) / 12) : 0;
}
