/*
 * Builds the clay models of the runner's road: roadblocks, rocket, mat, gate, ring, charging
 * station and a toy train. Shapes are put together from simple solids, where Add joins, Tint only
 * colours what lies inside another solid, and Twin supplies the second half of what is described
 * on one side. All hands out functions, so a model is built when its function is called, and it
 * takes in the models of RunnerScenery as well. RunnerProps later looks some of these up by name,
 * so names here and there must agree.
 */
using static Studio.Clay;
using static Studio.Props;

namespace Studio;

/// <summary>What stands on the runner's road and beside it.</summary>
static class RunnerModels
{
    /// <summary>
    /// The rocket must stay first, because AddRunnerPictures takes All[0] for its portrait.
    /// </summary>
    public static readonly Func<ModelDesign>[] All =
    [
        () => Prop("Cracker", Cracker(), 170),
        () => Prop("Barrier", Barrier(), 420),
        () => Prop("Cones", Cones(), 360),
        () => Prop("Hay", Hay(), 380),
        () => Prop("Mat", Mat(), 200),
        () => Prop("Gate", Gate(), 1100),
        () => Prop("BeachBall", BeachBall(), 300),
        () => Prop("Ring", SkyRing(), 500),
        Charger,
        .. RunnerScenery.All,
    ];

    /// <summary>A fat little rocket that is easy to see from afar.</summary>
    static Shape Cracker() =>
        Ball(At(0, 0.95f, 0), At(0.34f, 0.5f, 0.34f), 0xff5a5f)
            .Tint(Box(At(0, 0.9f, 0), At(1, 0.13f, 1), 0.01f, 0), 0xfff3b0)
            .Tint(Box(At(0, 2.2f, 0), At(1, 1, 1), 0.01f, 0), 0xffc928)
            .Add(Stick(At(0, 0.5f, 0), At(0, 0.16f, 0), 0.09f, 0.16f, 0xffa02e), 0.05f)
            .Add(Ball(At(0.3f, 0.58f, 0), At(0.12f, 0.2f, 0.08f), 0x3d9dff).Twin(), 0.03f);

    /// <summary>
    /// A white plank with slanting red stripes on two legs, with a lamp above each.
    /// </summary>
    static Shape Barrier()
    {
        Shape barrier = Box(At(0, 0.95f, 0), At(1.2f, 0.3f, 0.16f), 0.14f, 0xffffff);
        // Five stripes stand at x = -1.2, -0.6, 0, 0.6 and 1.2. Each is turned by 28 degrees
        // around its own middle, so the slant does not shift the spacing.
        for (int i = -2; i <= 2; i++)
        {
            var middle = At(i * 0.6f, 0.95f, 0);
            barrier = barrier.Tint(Box(middle, At(0.14f, 1, 1), 0.01f, 0).Turn(middle, 0, 0, 28), Paint.Red);
        }
        // Legs and lamps come after the stripes. Added earlier, they would be painted red where a
        // stripe crosses them.
        return barrier.Add(Stick(At(0.85f, 0, 0), At(0.85f, 0.9f, 0), 0.16f, 0.12f, Paint.Orange).Twin(), 0.04f)
            .Add(Ball(At(0.85f, 1.35f, 0), 0.19f, 0xffd23e).Twin(), 0.04f).Flat();
    }

    static Shape Cones()
    {
        // There is no empty shape to start from, so the first cone becomes the shape and the later
        // ones are added to it. The list is never empty, which is why the result can't be null.
        Shape? cones = null;
        foreach (var (x, z, size) in (Cone[])[new(-0.75f, 0.1f, 1), new(0, -0.15f, 1.2f), new(0.75f, 0.1f, 1)])
        {
            // The cone is built around the origin, scaled, and only then moved. The other way
            // round the scale would stretch its place too: x = 0.75 at size 1.2 would become 0.9.
            var cone = Stick(At(0, 0.1f, 0), At(0, 1, 0), 0.34f, 0.1f, 0xff7a2e).Tint(Box(At(0, 0.52f, 0), At(1, 0.12f, 1), 0.01f, 0), Paint.White)
                .Add(Box(At(0, 0.06f, 0), At(0.4f, 0.08f, 0.4f), 0.06f, 0xff9a4a), 0.05f).Scale(size).Move(x, 0, z);
            cones = cones?.Add(cone, 0.01f) ?? cone;
        }
        return cones!.Flat();
    }

    /// <summary>
    /// The bale lies along x. Its axis is 0.72 high and its radius 0.66, so it ends just above the
    /// road, at 0.06.
    /// </summary>
    static Shape Hay() =>
        Stick(At(-0.85f, 0.72f, 0), At(0.85f, 0.72f, 0), 0.66f, 0.66f, 0xf5c451)
            .Tint(Box(At(0.42f, 0.7f, 0), At(0.1f, 2, 2), 0.01f, 0).Twin(), 0xe0653a)
            .Add(Ball(At(0, 1.5f, 0.1f), At(0.2f, 0.12f, 0.2f), Paint.Leaf), 0.03f).Flat();

    /// <summary>Arrows that ask to be driven over.</summary>
    static Shape Mat()
    {
        var mat = Box(At(0, 0.04f, 0), At(1.3f, 0.07f, 1.9f), 0.05f, 0x28b8f0);
        for (int i = 0; i < 3; i++)
        {
            // The three arrows sit at z = -1.1, -0.05 and 1. Each is a pair of strokes that meet
            // at x = 0 and run outwards to greater z, so the tips point towards negative z. The
            // strokes are 0.17 thick around y = 0 and so reach through the mat's top at 0.11;
            // thinner than that, the colour would stay hidden inside.
            float z = -1.1f + i * 1.05f;
            mat = mat.Tint(Stick(At(0, 0, z - 0.25f), At(0.8f, 0, z + 0.45f), 0.17f, 0.17f, 0).Twin(), 0xfff27a);
        }
        return mat;
    }

    /// <summary>Wide enough for all lanes, with a star on top.</summary>
    static Shape Gate()
    {
        // The rope runs from the right foot up to the middle at x = 0, where its twin meets it.
        // The last bead has to stay at x = 0 or the arch opens at the top.
        var arch = Rope(0xff7fb0, Bead(5.6f, 0, 0, 0.62f), Bead(5.5f, 3, 0, 0.56f), Bead(4, 5.7f, 0, 0.54f), Bead(0, 6.9f, 0, 0.56f)).Twin();
        // Bands are 1.6 apart and 0.8 high, so colour and plain rope are equally tall.
        for (int i = 0; i < 5; i++) arch = arch.Tint(Box(At(5.5f, 0.8f + i * 1.6f, 0), At(1.6f, 0.4f, 2), 0.01f, 0).Twin(), 0xfff1c9);
        return arch.Add(Cookie(Outline.Star(5, 1.5f, 0.8f), 0.34f, 0xffd028).Move(0, 7.5f, 0.1f), 0.05f).Flat();
    }

    static Shape BeachBall()
    {
        // The ball is painted while its middle is at the origin, because Slice cuts around the y
        // axis through the origin. With slices of 45 degrees at every 90, four colours alternate
        // with the white left between them.
        Shape ball = Ball(default, 0.95f, 0xffffff);
        int[] colors = [Paint.Red, Paint.Yellow, Paint.Blue, Paint.Green];
        // Slices of an orange, with a button where they meet.
        for (int i = 0; i < 4; i++)
            ball = ball.Tint(RunnerScenery.Slice(i * 90, 45), colors[i]);
        // Tipped first and lifted by its radius of 0.95 last, so it rests on y = 0 and the turn
        // does not carry it off.
        return ball.Tint(Ball(At(0, 0.95f, 0), 0.3f, 0), Paint.Orange).Turn(default, 62, 0, 20).Move(0, 0.95f, 0);
    }

    /// <summary>Hangs in the air, around its middle.</summary>
    static Shape SkyRing()
    {
        // Ring and beads are laid out flat in x and z, and the last step stands them up by 90
        // degrees around x, so that the car can go through.
        Shape ring = Ring(default, 2.3f, 0.26f, 0xffe05a);
        for (int i = 0; i < 8; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 8);
            // Eight beads, 45 degrees apart. The count must stay even for the two colours to
            // alternate all the way round.
            ring = ring.Add(Ball(At(sin * 2.3f, 0, cos * 2.3f), 0.36f, i % 2 == 0 ? 0xff8fd0 : 0x7fe3ff), 0.05f);
        }
        return ring.Turn(default, 90, 0, 0);
    }

    /// <summary>A big battery that laughs, with a cable over the road.</summary>
    static ModelDesign Charger()
    {
        // The bolt has no left and right alike, so the battery on the other side is mirrored
        // instead of just moved.
        Vector2[] bolt = [To(0.1f, 0.75f), To(-0.45f, -0.1f), To(-0.06f, -0.1f), To(-0.14f, -0.75f), To(0.45f, 0.16f), To(0.06f, 0.16f)];
        var body = Box(At(0, 1.9f, 0), At(1.15f, 1.8f, 0.9f), 0.5f, 0x58d66a).Add(Box(At(0, 3.9f, 0), At(0.5f, 0.3f, 0.4f), 0.2f, 0xfff1c9), 0.05f)
            .Tint(Box(At(0, 0.6f, 0), At(2, 0.6f, 2), 0.01f, 0), 0x35b37a)
            .Add(new Slab(bolt, 0, 0.16f, 0.08f, 0xffdf3a).Move(0, 0.95f, 0.9f), 0.02f);
        // RunnerProps fetches the finished model under this same constant.
        var model = new ModelDesign(RunnerProps.Charger);
        foreach (int side in (int[])[1, -1])
        {
            // Mirrored while it still stands around x = 0, and moved to its side of the road
            // afterwards. Mirroring after the move would send it across the road.
            var shape = side > 0 ? body : body.Mirror();
            model.Part("Battery" + side, "Root", At(side * 6.4f, 0, 0), shape.Move(side * 6.4f, 0, 0), 440);
            foreach (int eye in (int[])[1, -1])
            {
                // Eyes sit 0.42 to each side of their battery's middle, at x = 6.82 and 5.98 on
                // the right. The front of the body is at z = 0.9, so at 0.93 they stand out of it.
                // Both signs go into the part's name to keep the four names apart.
                var place = At(side * 6.4f + eye * 0.42f, 2.7f, 0.93f);
                var ball = Ball(place, At(0.2f, 0.26f, 0.1f), Paint.Ink).Tint(Ball(place + At(-0.06f, 0.1f, 0.05f), 0.08f, 0), Paint.White);
                model.Part($"Eye{side}{eye}", "Root", place, ball, 90);
            }
        }
        // Starts inside the cap of the right battery, which ends at 4.2, rises to 6.2 and sags to
        // 5.6 in the middle, where the ball hides the joint with the twin.
        var cable = Rope(0xffcf3a, Bead(6.4f, 4.1f, 0, 0.18f), Bead(5, 6, 0, 0.18f), Bead(2.5f, 6.2f, 0, 0.18f), Bead(0, 5.6f, 0, 0.18f)).Twin()
            .Add(Ball(At(0, 5.5f, 0), 0.5f, 0xff7f5e), 0.05f);
        return model.Part("Cable", "Root", At(0, 5, 0), cable, 500);
    }

    /// <summary>A toy train that faces the children who come: it drives along its parent's x.</summary>
    public static ModelDesign Locomotive()
    {
        // The boiler points towards positive z, which is the front: eyes and smile sit at its end,
        // at about z = 1.9.
        var engine = Stick(At(0, 1.15f, 0.2f), At(0, 1.15f, 1.9f), 0.72f, 0.7f, 0x35a7e8)
            .Add(Box(At(0, 1.35f, -0.7f), At(0.95f, 1.2f, 0.8f), 0.2f, Paint.Red), 0.04f)
            .Add(Box(At(0, 2.65f, -0.7f), At(1.15f, 0.14f, 1), 0.1f, Paint.Yellow), 0.02f)
            .Add(Stick(At(0, 1.7f, 1.35f), At(0, 2.5f, 1.35f), 0.2f, 0.32f, Paint.Yellow), 0.04f)
            .Add(Box(At(0, 0.42f, 0.4f), At(0.8f, 0.2f, 1.75f), 0.1f, 0x413a5c), 0.03f)
            .Tint(Box(At(0, 1.7f, -0.7f), At(2, 0.42f, 0.42f), 0.1f, 0), Paint.Sky);
        var model = new ModelDesign("Locomotive").Part("Body", engine, 1200);
        // Made lying flat, then turned by 90 degrees around z so that its axle lies along x. Its
        // outer radius of 0.47 fits the hub's height of 0.46, so the wheels touch the ground.
        var wheel = Ring(default, 0.34f, 0.13f, 0x413a5c).Add(Ball(default, At(0.3f, 0.1f, 0.3f), 0xffcf4a), 0.01f).Turn(default, 0, 0, 90);
        foreach (float z in (float[])[-0.95f, 0.3f, 1.45f])
            foreach (int side in (int[])[1, -1])
            {
                // The hub serves as the part's joint and as the place its shape is moved to. The
                // two must agree, or a turning wheel would swing around a point beside it.
                var hub = At(side * 0.95f, 0.46f, z);
                model.Part($"Wheel{z}{side}", "Root", hub, wheel.Move(hub), 110);
            }
        foreach (int side in (int[])[1, -1])
        {
            var place = At(side * 0.28f, 1.35f, 1.9f);
            var eye = Ball(place, At(0.18f, 0.23f, 0.1f), Paint.White).Tint(Ball(place + At(0, -0.02f, 0.06f), At(0.11f, 0.14f, 0.1f), 0), Paint.Ink);
            model.Part("Eye" + side, "Root", place, eye, 100);
        }
        var smile = Rope(Paint.Cream, Bead(-0.3f, 1, 1.88f, 0.06f), Bead(0, 0.84f, 1.93f, 0.07f), Bead(0.3f, 1, 1.88f, 0.06f));
        return model.Part("Smile", "Root", At(0, 0.9f, 1.9f), smile, 100);
    }

    /// <summary>
    /// Where a cone stands on the road, and a factor for its size, with 1 for a cone about as high
    /// as the plank of the barrier.
    /// </summary>
    readonly record struct Cone(float X, float Z, float Size);
}
