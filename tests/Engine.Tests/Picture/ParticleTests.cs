/*
 * Checks how many particles live at given moments as systems loop, stop, stand still or are
 * simulated by hand. Make turns off the steady rate, so each test sets its own source, with lives
 * of half a second and rounds of one.
 */
namespace Engine.Tests.Picture;

public class ParticleTests
{
    static ParticleSystem Make()
    {
        var system = new SceneObject("Sparks").Add<ParticleSystem>();
        system.Rate = 0;
        system.Life = 0.5f;
        system.Duration = 1;
        return system;
    }

    [GameFact]
    public void ARoundHasItsBurstsAndALoopRepeatsThem()
    {
        var system = Make();
        system.Bursts = [new(0, 5), new(0.4f, 3)];
        Play.Seconds(0.3f);
        Assert.Equal(5, system.Count);
        // At 0.7 s the five from the start are gone since 0.5, and the three from 0.4 live until
        // 0.9.
        Play.Seconds(0.4f);
        Assert.Equal(3, system.Count);
        Play.Seconds(0.4f);
        Assert.Equal(5, system.Count); // the next round
        system.Loop = false;
        Play.Seconds(1);
        Assert.False(system.IsPlaying);
        Play.Seconds(0.5f);
        Assert.False(system.IsAlive);
    }

    [GameFact]
    public void StoppingLetsThemFlyOnUnlessCleared()
    {
        var (parent, child) = (Make(), Make());
        child.Transform.SetParent(parent.Transform);
        parent.Rate = child.Rate = 100;
        Play.Seconds(0.4f);
        Assert.InRange(parent.Count, 38, 41);
        parent.Stop();
        Play.Seconds(0.1f);
        // Stopping the parent stops the child's source too, but leaves its living particles.
        Assert.True(!child.IsPlaying && child.Count > 0);
        parent.Stop(clear: true);
        Assert.Equal(0, parent.Count + child.Count);
    }

    [GameFact]
    public void OnlyThoseInRealTimeFlyWhileTheGameStandsStill()
    {
        var (still, free) = (Make(), Make());
        free.InRealTime = true;
        still.Rate = free.Rate = 60;
        Time.Scale = 0;
        Play.Seconds(0.25f);
        Assert.Equal(0, still.Count);
        Assert.InRange(free.Count, 13, 16);
        Time.IsHeld = true;
        Play.Seconds(0.25f);
        // Sixty a second for 0.25 s make 15; holding time stops even real time here, or there
        // would be about 30.
        Assert.InRange(free.Count, 13, 16);
    }

    [GameFact]
    public void SimulatingMovesThemWithoutTheClock()
    {
        var system = Make();
        system.Rate = 60;
        Time.Scale = 0;
        Play.Frames(2);
        system.Simulate(0.25f);
        Assert.InRange(system.Count, 13, 16);
        system.Simulate(5);
        Assert.InRange(system.Count, 28, 31); // as many as live at once
    }
}
