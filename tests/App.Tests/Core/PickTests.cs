/*
 * Checks random picks and shuffles of lists and arrays, repeating them often enough that every
 * allowed result turns up.
 */
using Lumetto;

namespace App.Tests.Core;

public class PickTests
{
    [GameFact]
    public void PicksLeaveOutWhatIsExcludedAndReachAllElse()
    {
        List<int> numbers = [1, 2, 3, 4];
        // The excluded 9 is not in the list and changes nothing.
        var seen = Enumerable.Range(0, 200).Select(_ => numbers.GetRandom([2, 9])).ToHashSet();
        Assert.True(seen.SetEquals([1, 3, 4]));
        // With nothing left to pick, the result is the type's default, as it is for a null list.
        Assert.Equal(0, numbers.GetRandom([1, 2, 3, 4]));
        Assert.Equal(0, ((List<int>?)null).GetRandom());
        Assert.Equal(7, new[] { 7 }.GetRandom());
    }

    [GameFact]
    public void SeveralPicksDifferAndRunOut()
    {
        var picks = new[] { "a", "b", "c" }.GetRandomArray(3, ["c"]);
        Assert.Equal(["a", "b"], picks.Take(2).Order());
        // The result keeps the requested length of 3; only two items are allowed, so the last slot
        // stays null.
        Assert.Null(picks[2]);
        Assert.Empty(new[] { 1 }.GetRandomArray(-1));
    }

    [GameFact]
    public void AShuffleReachesEveryOrder()
    {
        var orders = new HashSet<string>();
        for (int i = 0; i < 300; i++)
        {
            int[] numbers = [1, 2, 3];
            numbers.Shuffle();
            orders.Add(numbers.ToString(""));
        }
        Assert.Equal(["123", "132", "213", "231", "312", "321"], orders.Order());
    }
}
