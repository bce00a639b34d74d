namespace Zorbly.Fishing;

/// <summary>Draws numbers that haven't been drawn yet.</summary>
static class Lots
{
    /// <summary>Each that is left is as likely. If none is, <paramref name="from"/> comes again.</summary>
    public static int Draw(int from, int end, Hashtable drawn)
    {
        int[] left = [.. Enumerable.Range(from, end - from).Where(number => !drawn.ContainsKey(number))];
        int lot = left.Length == 0 ? from : left[Chance.Range(0, left.Length)];
        drawn[lot] = null;
        return lot;
    }
}
