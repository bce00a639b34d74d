using System.Globalization;
using Gofishing;

namespace Zorbly.Fishing;

/// <summary>Fish that were caught and not paid for yet. The customer comes for them, also after the app has ended meanwhile.</summary>
static class OwedCatch
{
    const string key = "fishingCatch";
    const int customers = 3, levels = 3;

    public static bool IsThere => Prefs.Has(key);

    public static void Keep()
    {
        int[] order = [FishNpcControl.currentCustomerIndex, FishGameControl.currentGameLevel, FishGameControl.currentFishType, FishGameControl.Arrestfish];
        Prefs.Set(key, string.Join(',', order.Concat(FishGameControl.Arrestedfish.Select(static kind => (int)kind)).Select(static number => number.ToString(CultureInfo.InvariantCulture))));
        Prefs.Save();
    }

    /// <summary>Lasts with the next save, which is that of the coins.</summary>
    public static void End() => Prefs.Delete(key);

    /// <summary>After a start of the app the game knows nothing of its last order. A note that makes no sense is thrown away.</summary>
    public static void Recall()
    {
        if (!IsThere || FishGameControl.Arrestfish > 0) return;
        int[] numbers = [.. Prefs.GetText(key).Split(',').Select(static text => int.TryParse(text, CultureInfo.InvariantCulture, out int number) ? number : -1)];
        if (numbers is not [< customers, < levels, _, > 0, _, ..] || Array.Exists(numbers, static number => number < 0))
        {
            End();
            return;
        }
        FishNpcControl.currentCustomerIndex = numbers[0];
        FishGameControl.currentGameLevel = numbers[1];
        FishGameControl.currentFishType = numbers[2];
        FishGameControl.Arrestfish = numbers[3];
        FishGameControl.Arrestedfish.AddRange(numbers.Skip(4).Select(static kind => (FishType)kind));
    }
}
