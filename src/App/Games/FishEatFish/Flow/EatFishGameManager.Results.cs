/*
 * Chooses each round's difficulty from a stored group and a position within it. SaveGameRes
 * appends the stars first, because the judgement reads that stored history, then steps the
 * position or changes the group, and saves. SetDifficulty only reads, so a round without a saved
 * result leaves the next one just as hard.
 */
using System.Globalization;
using Zorbly.FishEatFish;

namespace Lumetto.LittleGame.FishEatFish;

// The difficulty follows the child: groups of three rounds, and the last results decide whether the next group is harder.
public partial class EatFishGameManager
{
    public static readonly IReadOnlyList<Difficulty> easyGroup = [Difficulty.Easy, Difficulty.Easy, Difficulty.Normal];
    public static readonly IReadOnlyList<Difficulty> normalGroup = [Difficulty.Normal, Difficulty.Easy, Difficulty.Normal];
    public static readonly IReadOnlyList<Difficulty> hardGoup = [Difficulty.Easy, Difficulty.Normal, Difficulty.Hard];

    static readonly IReadOnlyList<Difficulty>[] groups = [easyGroup, normalGroup, hardGoup];

    // A damaged store counts as the nearest sound one.
    static int Group => Math.Clamp(Prefs.GetInt(FishPrefs.DifficultyGroup, 1), 0, groups.Length - 1);
    static int Index => Math.Clamp(Prefs.GetInt(FishPrefs.DifficultyIndex), 0, groups[0].Count - 1);

    public void SetDifficulty()
    {
        difficulty = groups[Group][Index];
        difficultyText.Text = $"组：{Group}索引:{Index}:{difficulty}";
    }

    public void SaveGameRes(int starCount)
    {
        Prefs.Set(FishPrefs.Results, Prefs.GetText(FishPrefs.Results) + starCount.ToString(CultureInfo.InvariantCulture) + ",");
        UpdateCurrentDifficultyIndex();
        Prefs.Save();
    }

    public void UpdateCurrentDifficultyIndex()
    {
        // At either end the clamp keeps the group, so good rounds in group 2 only step on: index 2
        // becomes (2 + 1) % 3 = 0. The history is cleared even then.
        int group = Group, index = Index, next = Math.Clamp(group + IsNeedChangeDifficulty(), 0, groups.Length - 1);
        Prefs.Set(FishPrefs.DifficultyGroup, next);
        Prefs.Set(FishPrefs.DifficultyIndex, next == group ? (index + 1) % groups[group].Count : 0);
    }

    /// <summary>1 after good rounds, -1 after poor ones, else 0. A decision begins a new history.</summary>
    public int IsNeedChangeDifficulty()
    {
        var good = new List<bool>(); // the oldest first
        // The stored text ends in a comma, and the empty last piece fails to parse and is skipped:
        // "3,1," gives true, false.
        foreach (string stars in Prefs.GetText(FishPrefs.Results).Split(','))
            if (int.TryParse(stars, NumberStyles.Integer, CultureInfo.InvariantCulture, out int count)) good.Add(count >= 2);
        if (good.Count < 2) return 0;
        int change = 0, goods = good.Count(static mark => mark);
        // Totals are judged before rows. Three good rounds aren't more than 3, but they are a row
        // of 3 and give 1; two poor ones in a row are enough for -1.
        if (goods > 3) change = 1;
        else if (good.Count - goods > 2) change = -1;
        else if (HasRow(good, true, 3)) change = 1;
        else if (HasRow(good, false, 2)) change = -1;
        if (change != 0) Prefs.Set(FishPrefs.Results, "");
        return change;
    }

    static bool HasRow(List<bool> marks, bool wanted, int length)
    {
        int row = 0;
        foreach (bool mark in marks)
        {
            row = mark == wanted ? row + 1 : 0;
            if (row == length) return true;
        }
        return false;
    }
}
