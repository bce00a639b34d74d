/*
 * Drops, pushes and turns bodies in small scenes and compares where they end with simple
 * mechanics, within tolerances that leave room for stepwise simulation. Thing builds an object
 * with a collider, and Ground and MeshGround give two floors whose surface lies at height 0, so a
 * resting body's height is the distance from its centre to its underside. Contacts are read from a
 * Witness on the falling object, which must be there before the simulation runs.
 */
namespace Engine.Tests;

public class BodyTests
{
    static T Thing<T>(string name, Vector3 position, Transform? parent = null) where T : Collider, new()
    {
        var thing = new SceneObject(name, parent);
        thing.Transform.Position = position;
        return thing.Add<T>();
    }

    /// <summary>
    /// Centred at -0.5 and 1 thick, so the top is at 0.
    /// </summary>
    static BoxCollider Ground()
    {
        var ground = Thing<BoxCollider>("ground", new(0, -0.5f, 0));
        ground.Size = new(20, 1, 20);
        return ground;
    }

    /// <summary>
    /// The grid reaches 5 to each side and is doubled by the scale, which gives the same 20 by 20
    /// floor as the box, in cells 2 wide.
    /// </summary>
    static MeshCollider MeshGround()
    {
        var ground = Thing<MeshCollider>("ground", default);
        ground.Mesh = Meshes.Grid(10, 5, static (_, _) => 0);
        ground.Transform.LocalScale = new(2, 1, 2);
        return ground;
    }

    [GameTheory]
    [InlineData(typeof(SphereCollider), false, 0.5f)]
    [InlineData(typeof(BoxCollider), false, 0.5f)]
    [InlineData(typeof(CapsuleCollider), false, 1)]
    [InlineData(typeof(SphereCollider), true, 0.5f)]
    [InlineData(typeof(BoxCollider), true, 0.5f)]
    public void ABodyFallsAndComesToRestOnTheGround(Type shape, bool onMesh, float expectedHeight)
    {
        Collider ground = onMesh ? MeshGround() : Ground();
        var thing = new SceneObject("thing");
        thing.Transform.Position = new(0.3f, 3, 0.3f);
        thing.Add(shape);
        var witness = thing.Add<Witness>();
        thing.Add<Body>();
        // Free fall for half a second covers 9.81 * 0.5 * 0.5 / 2 = 9.81 / 8, about 1.23, so the
        // body is still in the air at about 1.77.
        Play.Seconds(0.5f);
        Assert.Equal(3 - 9.81f / 8, thing.Transform.Position.Y, 0.1f);
        Play.Seconds(3);
        Assert.Equal(expectedHeight, thing.Transform.Position.Y, 0.03f);
        Assert.Equal("hit ground", witness.Seen[0]);
        Assert.True(witness.Stays > 50);
        Assert.Equal(1, witness.Last.Normal.Y, 0.01f);
        Assert.Equal(0, witness.Last.Point.Y, 0.05f);

        // Taking the ground away must end the contact and let the resting body fall again, not
        // leave it asleep in the air.
        ground.Object.Destroy();
        Play.Seconds(1);
        Assert.Equal("left ground", witness.Seen[^1]);
        Assert.True(thing.Transform.Position.Y < -2);
    }

    [GameFact]
    public void ABallRollsOverTheSeamsOfAMesh()
    {
        MeshGround();
        // Starts at its resting height, so any rise comes from an edge between triangles. The
        // height is read in each frame because a short hop would be gone by the end.
        var ball = Thing<SphereCollider>("ball", new(-8, 0.5f, 0.3f));
        var body = ball.Add<Body>();
        body.Velocity = new(4, 0, 0);
        float highest = 0;
        for (int i = 0; i < 120; i++)
        {
            Play.Frames();
            highest = MathF.Max(highest, ball.Transform.Position.Y);
        }
        Assert.InRange(highest, 0.45f, 0.52f);
        Assert.Equal(0.3f, ball.Transform.Position.Z, 0.05f);
        Assert.True(ball.Transform.Position.X > -3);
    }

    /// <summary>Several triangles meet under the ball; together they must not become a plate on which it stands.</summary>
    [GameFact]
    public void ABallRollsOffARoundedMesh()
    {
        var hill = Thing<MeshCollider>("hill", default);
        hill.Mesh = Meshes.Ball(new(2.8f, 0.25f, 0.8f), 24);
        hill.Transform.LocalEuler = new(0, 0, 18);
        var ball = Thing<SphereCollider>("ball", new(1.58f, 1.065f, 0));
        ball.Radius = 0.35f;
        // Keeps the ball in the plane of the slope, so that it cannot escape sideways and has to
        // roll down.
        ball.Add<Body>().Frozen = Freeze.PositionZ;
        Play.Seconds(3);
        Assert.True(ball.Transform.Position.Y < -1);
    }

    [GameTheory]
    [InlineData(typeof(SphereCollider))]
    [InlineData(typeof(BoxCollider))]
    public void ACornerOfAMeshHoldsWhatSlidesIntoIt(Type shape)
    {
        // Flat up to x = 3, then rising 4 for each 1: height 0 at x = 3 and 4 at x = 4. The body
        // runs into the fold at speed 6 and must neither climb, sink nor pass through.
        Thing<MeshCollider>("corner", default).Mesh = Meshes.Grid(20, 10, (x, _) => MathF.Max(0, x - 3) * 4);
        var thing = new SceneObject("thing");
        thing.Transform.Position = new(0, 0.5f, 0.2f);
        thing.Add(shape);
        thing.Add<Body>().Velocity = new(6, 0, 0);
        Play.Seconds(4);
        Assert.InRange(thing.Transform.Position.Y, 0.45f, 0.6f);
        Assert.InRange(thing.Transform.Position.X, -10, 3);
    }

    [GameFact]
    public void SpeedIsExactAndFrozenAxesHold()
    {
        var body = Thing<BoxCollider>("car", default).Add<Body>();
        body.Frozen = Freeze.PositionY | Freeze.Rotation;
        // The 5 along Y must have no effect, and nor must gravity, because that axis is frozen.
        body.Velocity = new(1, 5, 2);
        Play.Seconds(1);
        Assert.Equal(1, body.Transform.Position.X, 0.001f);
        Assert.Equal(0, body.Transform.Position.Y);
        Assert.Equal(2, body.Transform.Position.Z, 0.001f);

        body.Transform.Position = new(10, 3, 0);
        body.Velocity = default;
        // The impulse is divided by the mass only when it takes effect in the next step. The mass
        // set afterwards therefore counts: 3 / 2 = 1.5 units per second, from 10 to 11.5.
        body.AddImpulse(new(3, 0, 0));
        body.Mass = 2;
        Play.Seconds(1);
        Assert.Equal(new(11.5f, 3, 0), body.Transform.Position, Near(0.001f));
        // Drag wears the speed down exponentially: after one second at 2, about 1.5 * 0.135 = 0.2
        // is left.
        body.Drag = 2;
        Play.Seconds(1);
        Assert.Equal(1.5f * MathF.Exp(-2), body.Velocity.X, 0.02f);
    }

    [GameFact]
    public void ASmoothBodyMovesEvenlyInEachFrame()
    {
        var body = Thing<BoxCollider>("car", default).Add<Body>();
        body.IsSmooth = true;
        body.UseGravity = false;
        body.Velocity = new(6, 0, 0);
        // Leaves a few frames for the smoothing to settle. From then on each frame of a sixtieth
        // of a second must show 6 / 60 = 0.1 of way.
        Play.Frames(3);
        for (int i = 0; i < 20; i++)
        {
            float before = body.Transform.Position.X;
            Play.Frames();
            Assert.Equal(0.1f, body.Transform.Position.X - before, 0.001f);
        }
        // A place set by hand must replace the smoothed one, not be blended with it. The tolerance
        // allows for the shown place being about a frame behind.
        body.Transform.Position = new(-5, 0, 0);
        Play.Seconds(1);
        Assert.Equal(1, body.Transform.Position.X, 0.13f);
    }

    [GameFact]
    public void ASmoothBodyThatIsSteeredInEachStepLosesNoWay()
    {
        var body = Thing<BoxCollider>("car", default).Add<Body>();
        body.IsSmooth = true;
        body.UseGravity = false;
        body.Velocity = new(6, 0, 0);
        body.Add<Steering>();
        Play.Seconds(5);
        Assert.Equal(30, body.Transform.Position.X, 0.2f);
    }

    /// <summary>
    /// Writes the rotation in each physics step. That must not throw away the movement, so 5 s at
    /// speed 6 still give 30. The velocity is in world space, and turning does not bend the way.
    /// </summary>
    sealed class Steering : Component
    {
        protected override void OnPhysicsStep() => Transform.Rotation = Quaternion.FromEuler(new(0, Time.Now * 10, 0));
    }

    [GameFact]
    public void ItTurnsAboutTheMiddleOfItsColliders()
    {
        var thing = new SceneObject("club");
        // Ends at X 0 and 4 put the centre at 2, away from the object's own origin. Half a turn
        // about it swaps the two: the origin goes to 4 and the second end to 0.
        for (int i = 0; i < 2; i++) Thing<SphereCollider>($"end {i}", new(i * 4, 0, 0), thing.Transform);
        var body = thing.Add<Body>();
        body.UseGravity = false;
        body.AngularDrag = 0;
        body.AngularVelocity = new(0, MathF.PI, 0);
        Play.Seconds(1);
        Assert.Equal(new(2, 0, 0), body.CenterOfMass, Near(0.01f));
        Assert.Equal(new(4, 0, 0), thing.Transform.Position, Near(0.05f));
        Assert.Equal(new(0, 0, 0), thing.Transform.Children[1].Position, Near(0.05f));
    }

    [GameFact]
    public void AKinematicBodyStaysWhereItIsPutAndShrinkingToNothingHarmsNobody()
    {
        Ground();
        var shelf = Thing<BoxCollider>("shelf", new(0, 2, 0));
        shelf.Add<Body>().IsKinematic = true;
        var ball = Thing<SphereCollider>("ball", new(0, 4, 0));
        ball.Add<Body>();
        Play.Seconds(2);
        Assert.Equal(2, shelf.Transform.Position.Y);
        // The shelf does not fall, so the ball rests on it at 2 + 0.5 + 0.5 = 3.
        Assert.Equal(3, ball.Transform.Position.Y, 0.03f);
        // Both shrink to nothing while touching. Only the ball gets its size back, so it then
        // falls past the shelf to the ground, at 0.5.
        ball.Transform.LocalScale = shelf.Transform.LocalScale = default;
        Play.Seconds(0.2f);
        ball.Transform.LocalScale = Vector3.One;
        Play.Seconds(2);
        Assert.Equal(0.5f, ball.Transform.Position.Y, 0.03f);
    }

    static Func<Vector3, Vector3, bool> Near(float tolerance) => (a, b) => Vector3.Distance(a, b) <= tolerance;

    [GameTheory, InlineData(1), InlineData(-1)]
    public void AMirroredMeshIsWhereItIsSeen(int side)
    {
        var ground = new SceneObject("ground").Add<MeshCollider>();
        ground.Mesh = new() { Positions = [default, new(0, 0, 4), new(4, 0, 4), new(4, 0, 0)], Triangles = [0, 1, 2, 0, 2, 3] };
        // A scale of -1 reverses the winding of the triangles, yet the upper side must still be
        // the solid one, with its normal pointing up.
        ground.Transform.LocalScale = new(side, 1, 1);
        Assert.True(Physics.Raycast(new(side * 3, 5, 1), Vector3.Down, out var hit));
        Assert.Equal(1, hit.Normal.Y, 0.01f);
        var ball = new SceneObject("ball").Add<Body>();
        ball.Add<SphereCollider>();
        ball.Transform.Position = new(side * 3, 2, 2);
        Play.Seconds(2);
        Assert.Equal(0.5f, ball.Transform.Position.Y, 0.05f);
        ground.IsTrigger = true; // now by its hull
        Assert.Single(Physics.OverlapSphere(new(side * 3, 0, 1), 0.1f));
    }
}
