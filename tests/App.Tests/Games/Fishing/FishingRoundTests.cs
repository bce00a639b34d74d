namespace App.Tests.Games.Fishing;

/// <summary>Whole visits, played with nothing but fingers.</summary>
public class FishingRoundTests
{
    [GameTheory]
    [InlineData("careful")]
    [InlineData("clumsy")]
    [InlineData("away")]
    [InlineData("toddler")]
    public void EverybodyServesACustomerAndGetsHome(string player)
    {
        using var log = new LogRecorder();
        WholeApp.Start();
        Chance.Seed = 5;
        var guide = new FishingGuide(customers: 1);
        var round = Round.Play(guide, Player.Named(player), frame: FishingRules.Step);
        Assert.True(round.IsOver && round.Successes >= 5, $"{round} {guide}");
        Assert.Equal(-9.81f, Physics.Gravity.Y);
        log.HasNoErrors("A step fails"); // one of this assembly's own steps
    }

    /// <summary>Drumming hands leave out the corner with the way home: at the end a hand shows it to them.</summary>
    [GameFact]
    public void DrummingHandsServeThreeCustomersAndGetHome()
    {
        using var log = new LogRecorder();
        FishingVisit.Enter();
        Chance.Seed = 5;
        var guide = new FishingGuide(customers: 3);
        var round = Round.Play(new UntilServed(guide), Player.Named("masher"), atMost: 1500, frame: FishingRules.Step);
        Assert.True(round.IsOver && round.FirstSuccess < 20, $"{round} {guide}");
        var wayHome = Round.Play(guide, Player.Careful, atMost: 30);
        Assert.True(wayHome.IsOver, $"{wayHome} {guide}");
        log.HasNoErrors("A step fails");
    }

    sealed class UntilServed(FishingGuide guide) : IGuide
    {
        public Gesture? Next() => guide.Next();
        public int Successes => guide.Successes;
        public int News => guide.News;
        public bool IsOver => guide.HasServedAll;
    }
}
