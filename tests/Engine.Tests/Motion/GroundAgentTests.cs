/*
 * Lets agents walk on the ground and checks where they end up, how near they come to each other
 * and whether they arrive in time. At places them at a height of 2 while destinations lie at 0, so
 * the tests also show that only x and z count for the way. An agent without a destination serves
 * as an obstacle, and Play.Until plays on until a condition holds, with a limit in seconds.
 */
namespace Engine.Tests.Motion;

public class GroundAgentTests
{
    static GroundAgent At(float x, float z, float radius = 0.5f)
    {
        var agent = new SceneObject("Agent").Add<GroundAgent>();
        agent.Transform.Position = new(x, 2, z);
        agent.Radius = radius;
        return agent;
    }

    [GameFact]
    public void ArrivesExactlyAndTouchesNobodyOnItsWay()
    {
        // Two pairs cross at right angles, and the wide agent in the middle blocks both ways. It
        // has no destination and must not be pushed aside.
        GroundAgent[] all = [At(-6, 0), At(6, 0), At(0, 0, radius: 1), At(0, -6), At(0.1f, 6)];
        all[0].Destination = new(6, 0, 0);
        all[1].Destination = new(-6, 0, 0);
        all[3].Destination = new(0, 0, 6);
        all[4].Destination = new(0, 0, -6);
        float nearest = float.MaxValue;
        Play.Until(() =>
        {
            // The distance between two centres less both radii is the gap between their rims;
            // below zero they overlap. The smallest gap of the whole run is kept.
            foreach (var one in all)
                foreach (var other in all)
                    if (!ReferenceEquals(one, other)) nearest = MathF.Min(nearest, Vector3.Distance(one.Transform.Position, other.Transform.Position) - one.Radius - other.Radius);
            return all.All(static agent => agent.RemainingDistance < 0.01f);
        }, "all have arrived", seconds: 15);
        Assert.True(nearest > -0.1f, $"They ran {-nearest} into each other");
        Assert.True(Vector3.Distance(new(6, 2, 0), all[0].Transform.Position) < 0.02f);
        Assert.Equal(new(0, 2, 0), all[2].Transform.Position);
    }

    [GameFact]
    public void StopsTurnsAndForgetsAsTold()
    {
        var agent = At(0, 0);
        agent.Destination = new(5, 0, 0);
        Play.Seconds(1);
        Assert.True(agent.Transform.Forward.X > 0.99f);
        float left = agent.RemainingDistance;
        // After a second of the 5 units' way, the agent must be well under way but not there yet.
        Assert.InRange(left, 1.5f, 3.5f);
        agent.IsStopped = true;
        Play.Seconds(1);
        Assert.Equal(left, agent.RemainingDistance);
        agent.IsStopped = false;
        agent.TurnsObject = false;
        agent.Destination = new(-5, 0, 0);
        Play.Seconds(0.5f);
        Assert.True(agent.Transform.Forward.X > 0.99f);
        // It stands at 5 − left, so the way to −5 is 5 + 5 − left long, and anything less means
        // that it moves. It goes backwards, as it may no longer turn.
        Assert.True(agent.RemainingDistance < 5 + 5 - left);
        agent.Enabled = false;
        agent.Enabled = true;
        // Disabling drops the destination, so enabling leaves nothing to walk to.
        Assert.Equal(0, agent.RemainingDistance);
    }

    [GameFact]
    public void WhereAPlaceIsTakenItStopsAsSoonAsItTouches()
    {
        var holder = At(5, 0, radius: 1);
        GroundAgent[] all = [At(0, 0), At(10, 1), At(5, 8)];
        // This place lies under the holder, which has a radius of 1, so nobody can reach it.
        foreach (var agent in all) agent.Destination = new(5.2f, 0, 0.1f);
        Play.Until(() => all.All(static agent => agent.RemainingDistance == 0 && agent.Velocity == default), "all have come to rest", seconds: 8);
        // Rims touch at 1 + 0.5 = 1.5 from centre to centre.
        Assert.All(all, agent => Assert.InRange(Vector3.Distance(agent.Transform.Position, holder.Transform.Position), 1.45f, 1.6f));
    }

    /// <summary>Slower ones cross the place again and again, and would push it away.</summary>
    [GameFact]
    public void WhoGoesFirstGetsThroughACrowd()
    {
        GroundAgent[] crowd = [At(-1.5f, 0), At(1.5f, 0.2f), At(0, 1.5f), At(0.2f, -1.5f), At(-1.2f, 1.2f), At(1.2f, -1.2f)];
        // Each one heads for the point opposite its own, through the middle. The loop below sends
        // it back whenever it arrives, so the crowd never thins out.
        foreach (var agent in crowd) (agent.Speed, agent.Destination) = (0.4f, -agent.Transform.Position);
        var guest = At(-4, 0.5f, radius: 0.1f);
        (guest.GoesFirst, guest.Destination) = (true, default);
        Play.Until(() =>
        {
            foreach (var agent in crowd)
                if (agent.RemainingDistance < 0.1f) agent.Destination = -agent.Destination;
            return guest.RemainingDistance < 0.01f;
        }, "it is in the middle", seconds: 2);
    }

    [GameFact]
    public void FindsTheGapInAWall()
    {
        // The standing agents are a unit apart with a radius of 0.5, so they touch and form a
        // wall. Leaving out 5 and 6 opens it from 4.5 to 6.5, wide enough for the walker's 0.8,
        // but far from its straight way at z = 0.
        for (int z = -4; z <= 8; z++)
            if (z != 5 && z != 6) At(0, z);
        var walker = At(-5, 0, radius: 0.4f);
        walker.Destination = new(5, 0, 0);
        Play.Until(() => walker.RemainingDistance < 0.01f, "it is on the other side", seconds: 12);
    }
}
