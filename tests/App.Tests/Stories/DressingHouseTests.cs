namespace App.Tests.Stories;

/// <summary>The dressing house as children find it: through the street, with scripts that come and go.</summary>
public class DressingHouseTests
{
    [GameTheory]
    [InlineData("careful")]
    public void EveryChildGetsFromHomeToTheApplauseAndHome(string player)
    {
        WholeApp.Start();
        Play.Until(static () => Scenes.Active.BuildIndex == 1, "home is there");
        using var log = new LogRecorder();
        var guide = new StreetGuide(StreetGuide.Dressing);
        var round = Round.Play(guide, Player.Named(player));
        Assert.True(round.IsOver && guide.Successes > 8, $"{round} {guide}");
        Assert.Empty(log.Errors);
    }
}
