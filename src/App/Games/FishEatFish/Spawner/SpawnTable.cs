using Lumetto.LittleGame.FishEatFish;

namespace Zorbly.FishEatFish;

/// <summary>Which fish come, by the level of the child's fish: the chances of each fish level, the smallest first.</summary>
static class SpawnTable
{
    const int easy = 4, easyGolden = 7, golden = 8;

    static readonly float[][] rows =
    [
        [0.7f, 0.2f, 0.1f, 0, 0],
        [0.2f, 0.5f, 0.2f, 0.1f, 0],
        [0.15f, 0.35f, 0.2f, 0.2f, 0.1f],
        [0.1f, 0.2f, 0.3f, 0.2f, 0.2f],
        [0.7f, 0.2f, 0.1f, 0, 0],
        [0.2f, 0.5f, 0.2f, 0.1f, 0],
        [0.15f, 0.4f, 0.25f, 0.2f, 0],
        [0.1f, 0.25f, 0.3f, 0.35f, 0],
        [0.1f, 0.15f, 0.25f, 0.25f, 0.25f],
    ];

    static SpawnTable() => AIFishCreator.TransformProbabilityTable(rows);

    /// <param name="isGolden">The points have reached the golden phase.</param>
    public static int Draw(int playerLevel, Difficulty difficulty, bool isGolden)
    {
        bool isEasy = difficulty == Difficulty.Easy;
        int row = isGolden ? isEasy ? easyGolden : golden : Math.Min(playerLevel + (isEasy ? easy : 0), golden);
        float chance = Chance.Value;
        return Math.Max(0, Array.FindIndex(rows[row], sum => sum >= chance));
    }
}
