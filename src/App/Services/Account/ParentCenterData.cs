using System.Globalization;

namespace Lumetto.Product;

/// <summary>The child's name and age, as the parents have told the host.</summary>
public static class ParentCenterData
{
    const string nickname = "nickname", parentsName = "PCData_Name", birthday = "PCData_Birthday", form = "yyyyMMdd";
    const int oldest = 10;

    /// <summary>What was set here comes before what the parents have entered.</summary>
    public static string? BabyName
    {
        get => KeyChainPrefs.GetKeyChain(nickname) is { Length: > 0 } name ? name : KeyChainPrefs.GetKeyChain(parentsName);
        set => KeyChainPrefs.SetKeyChain(nickname, value ?? "");
    }

    /// <summary>Eight digits: year, month and day. Today if no parent has entered it.</summary>
    public static string Birthday
    {
        get
        {
            try { return KeyChainPrefs.GetKeyChain(birthday) is { Length: 8 } date ? date : Today; }
            catch (Exception error)
            {
                Log.Exception(error);
                return Today;
            }
        }
        set => KeyChainPrefs.SetKeyChain(birthday, value);
    }

    public static bool IsBirthdaySet => Birthday != Today;

    /// <summary>In whole years, from 0 to 10; -1 if the birthday isn't known.</summary>
    public static int BabyAge
    {
        get
        {
            if (!IsBirthdaySet || !DateTime.TryParseExact(Birthday[..6], "yyyyMM", CultureInfo.InvariantCulture, DateTimeStyles.None, out var born)) return -1;
            var now = Time.Date;
            return Math.Clamp(((now.Year - born.Year) * 12 + now.Month - born.Month) / 12, 0, oldest);
        }
    }

    // The calendar of the region may count years in another way.
    static string Today => Time.Date.ToString(form, CultureInfo.InvariantCulture);
}
