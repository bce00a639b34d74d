namespace Zorbly.Fishing;

/// <summary>Draws numbers that haven't been drawn yet.</summary>
static class Lots
{
    /// <summary>Each that is left is as likely. If none is, <paramref name="from"/> comes again.</summary>
    public static int Draw(int from, int end, HashSet<int> drawn)
    {
        int[] left = [.. Enumerable.Range(from, end - from).Where(number => !drawn.Contains(number))];
        int lot = left.Length == 0 ? from : left[Chance.Range(0, left.Length)];
        drawn.Add(lot);
        return lot;
    }
}
