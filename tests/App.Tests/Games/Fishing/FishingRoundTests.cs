namespace App.Tests.Games.Fishing;

/// <summary>Whole visits, played with nothing but fingers.</summary>
public class FishingRoundTests
{
    [GameTheory]
    [InlineData("careful")]
    [InlineData("clumsy")]
    [InlineData("away")]
    public void Everybody_serves_a_customer_and_gets_home(string player)
    {
        using var log = new LogRecorder();
        WholeApp.Start();
        Chance.Seed = 5;
        var guide = new FishingGuide(customers: 1);
        var round = Round.Play(guide, Player.Named(player));
        Assert.True(round.IsOver && round.Successes >= 5, $"{round} {guide}");
        Assert.Equal(-9.81f, Physics.Gravity.Y);
        Assert.DoesNotContain(log.Errors, static line => !line.Contains("A step fails")); // one of this assembly's own steps
    }

    [GameFact]
    public void Drumming_hands_make_bait_and_catch_fish()
    {
        using var log = new LogRecorder();
        FishingVisit.Enter();
        Chance.Seed = 5;
        var guide = new FishingGuide(customers: 9);
        var round = Round.Play(guide, Player.Named("masher"), atMost: 200);
        Assert.True(round.Successes >= 5 && round.FirstSuccess < 20, $"{round} {guide}");
        Assert.DoesNotContain(log.Errors, static line => !line.Contains("A step fails"));
    }
}
