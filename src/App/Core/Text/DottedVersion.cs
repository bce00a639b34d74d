namespace Lumetto.Yiro;

/// <summary>Versions written with dots, of which each number counts by itself: 1.10 is later than 1.9.</summary>
static class DottedVersion
{
    /// <summary>Above 0 if the first is later. Numbers that are missing or unreadable count as 0.</summary>
    public static int Compare(string? a, string? b)
    {
        int[] first = Numbers(a), second = Numbers(b);
        for (int i = 0; i < Math.Max(first.Length, second.Length); i++)
        {
            int difference = first.ElementAtOrDefault(i).CompareTo(second.ElementAtOrDefault(i));
            if (difference != 0) return difference;
        }
        return 0;
    }

    static int[] Numbers(string? version) => [.. (version ?? "").Split('.').Select(static part => int.TryParse(part, out int number) ? number : 0)];
}
