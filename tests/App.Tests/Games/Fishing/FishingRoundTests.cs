namespace App.Tests.Games.Fishing;

/// <summary>Whole visits, played with nothing but fingers.</summary>
public class FishingRoundTests
{
    [GameTheory]
    [InlineData("careful")]
    [InlineData("clumsy")]
    [InlineData("away")]
    public void EverybodyServesACustomerAndGetsHome(string player)
    {
        using var log = new LogRecorder();
        WholeApp.Start();
        var guide = new FishingGuide(customers: 1);
        var round = Round.Play(guide, Player.Named(player), frame: new FishingRules(guide).Step);
        Assert.True(round.IsOver && round.Successes >= 5, $"{round} {guide}");
        Assert.Equal(-9.81f, Physics.Gravity.Y);
        log.HasNoErrors("A step fails"); // one of this assembly's own steps
    }

    /// <summary>Drumming hands leave out the corner with the way home: at the end a hand shows it to them.</summary>
    [GameFact]
    public void DrummingHandsBreakNothing()
    {
        using var log = new LogRecorder();
        FishingVisit.Enter();
        var guide = new FishingGuide(customers: 1);
        Round.Play(guide, Player.Named("masher"), atMost: 400, frame: new FishingRules(guide).Step);
        var then = Round.Play(guide, Player.Careful, atMost: 300);
        Assert.True(then.IsOver, $"{then} {guide}");
        log.HasNoErrors("A step fails");
    }
}
