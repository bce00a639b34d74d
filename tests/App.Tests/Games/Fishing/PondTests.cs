using Gofishing;

namespace App.Tests.Games.Fishing;

public class PondTests
{
    [GameFact]
    public void EachKindOfFishComesOnceBeforeAnyComesAgain()
    {
        var pond = new SceneObject("Pond").Add<ProduceFishs>();
        HashSet<int> drawn = [0];
        for (int round = 0; round < 3; round++)
            Assert.Equal([1, 2, 3, 4, 5, 6, 7], Enumerable.Range(0, 7).Select(_ => pond.RandomNumber(0, 8, drawn, true, 0)).Order());
        Assert.Equal(0, pond.RandomNumber(0, 1, [0], true, 0)); // nothing is left, and it still answers
    }
}
