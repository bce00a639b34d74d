namespace App.Tests.Games.FishEatFish;

/// <summary>Test players play the packed game from home to home.</summary>
public class FishRoundTests
{
    [GameTheory]
    [InlineData("careful")]
    [InlineData("clumsy")]
    [InlineData("masher")]
    [InlineData("away")]
    public void Everybody_gets_through_a_round_and_home_again(string player)
    {
        WholeApp.Start();
        Chance.Seed = 5;
        var guide = new FishGuide();
        var round = Round.Play(guide, Player.Named(player));
        Assert.True(round.IsOver, $"After {round.Seconds} s the round still isn't over: {guide}");
    }
}
