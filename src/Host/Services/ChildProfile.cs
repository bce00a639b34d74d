using System.Globalization;

namespace Host.Services;

/// <summary>What the parents have told about their child. The app reads it from the same place.</summary>
sealed class ChildProfile(TextStore keychain)
{
    const string name = "nickname", birthday = "PCData_Birthday", form = "yyyyMMdd";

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

    /// <summary>In whole years; 0 if the birthday isn't known.</summary>
    public int Age => Birthday is { } born ? Math.Max(0, ((Time.Date.Year - born.Year) * 12 + Time.Date.Month - born.Month) / 12) : 0;
}
