/*
 * Checks which trigger messages a kinematic body, its child collider and a still trigger get as
 * they meet and part. The constructor builds a fish with the body, a nose child with the sphere,
 * and a coin with the trigger box; xUnit makes a new instance for each case, so nothing carries
 * over. Meet moves the fish to the coin, and the Witness components keep the messages in order for
 * the asserts.
 */
namespace Engine.Tests;

public class TriggerTests
{
    readonly SceneObject fish = new("fish"), nose = new("nose"), coin = new("coin");
    readonly Witness fishWitness, noseWitness, coinWitness;
    readonly Collider coinCollider;

    public TriggerTests()
    {
        fish.Add<Body>().IsKinematic = true;
        fishWitness = fish.Add<Witness>();
        nose.Transform.SetParent(fish.Transform);
        nose.Add<SphereCollider>();
        noseWitness = nose.Add<Witness>();
        coinCollider = coin.Add<BoxCollider>();
        coinCollider.IsTrigger = true;
        coinWitness = coin.Add<Witness>();
        // Out of the nose's reach while the fish is at the origin; Meet relies on that when it
        // first asserts silence.
        coin.Transform.Position = new(5, 0, 0);
    }

    void Meet()
    {
        Play.Seconds(0.1f);
        Assert.Empty(coinWitness.Seen);
        fish.Transform.Position = new(4.5f, 0, 0);
        Play.Seconds(0.1f);
    }

    [GameFact]
    public void BothAndTheBodyAreToldWhomTheyMet()
    {
        Meet();
        // The fish has no collider and hears of the coin through its Body, while the coin is told
        // of the collider it met, the nose.
        Assert.Equal(["in coin"], fishWitness.Seen);
        Assert.Equal(["in coin"], noseWitness.Seen);
        Assert.Equal(["in nose"], coinWitness.Seen);
        Assert.InRange(coinWitness.Stays, 4, 5);
        fish.Transform.Position = default;
        Play.Seconds(0.1f);
        Assert.Equal(["in nose", "out nose"], coinWitness.Seen);
        Assert.Equal(["in coin", "out coin"], fishWitness.Seen);
    }

    [GameTheory]
    [InlineData("collider")]
    [InlineData("object")]
    [InlineData("destroyed")]
    [InlineData("solid")]
    public void WhoIsSwitchedOffHasLeft(string how)
    {
        Meet();
        if (how == "collider") coinCollider.Enabled = false;
        else if (how == "object") coin.Active = false;
        else if (how == "solid") coinCollider.IsTrigger = false;
        else coin.Destroy();
        Play.Seconds(0.1f);
        // Even the destroyed coin must still give its name when the exit message is written.
        Assert.Equal(["in coin", "out coin"], fishWitness.Seen);
        Assert.Equal(["in coin", "out coin"], noseWitness.Seen);
    }

    [GameFact]
    public void AnErrorOfOneLeavesTheOthersTheirNews()
    {
        using var log = new LogRecorder();
        coin.Add<Thrower>();
        // Added after the Thrower, so its news shows that the exception didn't end the round of
        // messages.
        var late = coin.Add<Witness>();
        Meet();
        Assert.Equal(["in nose"], late.Seen);
        Assert.Single(log.Errors);
    }

    /// <summary>
    /// The slopes fall from y 1 at x 0 to y 0 at x 2 and -2, and the sphere's radius is 0.3. At (0,
    /// 0.9) a slope is about 0.09 away, at (0, 1.6) the ridge is 0.6 away, and at (-1.4, 1) the
    /// slope is about 0.63 away.
    /// </summary>
    [GameTheory]
    [InlineData(0, 0.9f, true)]    // above the flat roof of the wedge
    [InlineData(0, 1.6f, false)]
    [InlineData(-1.4f, 1, false)]  // in the wedge's box, but beside its slope
    public void ATriggerFeelsTheTrianglesOfASolidMesh(float x, float y, bool expected)
    {
        var wedge = new SceneObject("wedge").Add<MeshCollider>();
        wedge.Transform.Position = new(0, 10, 0);
        wedge.Mesh = new()
        {
            Positions = [new(-2, 0, -1), new(-2, 0, 1), new(0, 1, -1), new(0, 1, 1), new(2, 0, -1), new(2, 0, 1)],
            Triangles = [0, 1, 2, 2, 1, 3, 2, 3, 4, 4, 3, 5],
        };
        nose.Get<SphereCollider>()!.IsTrigger = true;
        nose.Get<SphereCollider>()!.Radius = 0.3f;
        fish.Transform.Position = new(x, 10 + y, 0);
        Play.Seconds(0.1f);
        Assert.Equal(expected ? ["in wedge"] : [], noseWitness.Seen);
    }

    [GameFact]
    public void ManyMovingTriggersAllocateNothing()
    {
        coin.Active = fish.Active = false;
        var things = new List<Transform>();
        for (int i = 0; i < 300; i++)
        {
            var thing = new SceneObject($"thing {i}");
            thing.Add<SphereCollider>().IsTrigger = true;
            thing.Add<Body>().IsKinematic = i % 10 != 0;
            thing.Get<Body>()!.UseGravity = false;
            // Rows of twenty, 0.9 apart: thing 45 stands in column 5 of row 2, at (4.5, 1.8).
            thing.Transform.Position = new(i % 20 * 0.9f, i / 20 * 0.9f, 0);
            things.Add(thing.Transform);
        }
        // Lists still grow now and then in the first seconds; soon a whole one passes without.
        long garbage = long.MaxValue;
        for (int second = 0; second < 10 && garbage > 0; second++)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            for (int i = 0; i < 60; i++) Step();
            garbage = GC.GetAllocatedBytesForCurrentThread() - before;
        }
        Assert.Equal(0, garbage);

        // Runs inside the measured span, so it must not allocate either; foreach over a List uses
        // a struct enumerator.
        void Step()
        {
            foreach (var thing in things) thing.Position += new Vector3(MathF.Sin(Time.Now * 3 + thing.Id) * 0.02f, 0, 0);
            Play.Frames();
        }
    }

    sealed class Thrower : Component
    {
        protected override void OnTriggerEnter(Collider other) => throw new InvalidOperationException("on purpose");
    }
}
