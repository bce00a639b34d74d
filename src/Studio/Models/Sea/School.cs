/*
 * Holds the forms that Fish.Create turns into models, and the patterns and manners that only some
 * of them need. A form's Finish runs while the clay is built, and its Manners run after
 * AddSwimming has made the motions, so Blink and PuffUp can rely on finding these. Patterns such
 * as Band and Spots only colour the fish, while Thorns, Horn and Lamp add clay bound to joints.
 */
using static Studio.Clay;
using static Studio.FishForm;

namespace Studio;

/// <summary>The nine fish that a child can play, told apart by outline, fins and pattern.</summary>
static class School
{
    /// <summary>
    /// After the name come the colours of body, belly and fins. What a form leaves out keeps the
    /// default from FishForm: a forked tail, a hump on the back and no keel.
    /// </summary>
    public static readonly FishForm[] Forms =
    [
        new("Clown", Paint.Orange, 0xffab4d, 0xff6f2a)
        {
            // Beat sets the length of the swim motion; the tail's 20 degrees and the single fin
            // beat come from Gait's defaults.
            Gait = new() { Beat = 0.7f, Body = At(0, 9, 5) },
            Tail = Paddle, Keel = Under(Hump), Waterline = -0.6f,
            Finish = fish => fish.Band(0.24f, 0.075f, Paint.White).Band(-0.34f, 0.07f, Paint.White).Band(-0.86f, 0.05f, Paint.White),
        },
        new("Tang", Paint.Blue, 0x5fb8ff, Paint.Yellow)
        {
            Gait = new() { Beat = 0.6f, Tail = 16, Body = At(0, 5, 0) },
            Size = At(0.34f, 0.74f, 0.82f), Back = Ridge, Keel = Under(Ridge), Waterline = -2,
            Finish = fish => fish
                .Tint(Rope(0, Bead(0, 0.28f, 0.1f, 0.1f), Bead(0, 0.36f, -0.3f, 0.14f), Bead(0, 0.05f, -0.66f, 0.1f)).Wide(), 0x2a3f9e)
                .Tint(Rope(0, Bead(0, -0.18f, -0.05f, 0.07f), Bead(0, -0.3f, -0.3f, 0.1f), Bead(0, 0, -0.66f, 0.1f)).Wide(), 0x2a3f9e),
        },
        new("Puffer", 0xffd23f, Paint.Cream, Paint.Orange)
        {
            Gait = new() { Tail = 12, Body = At(0, 3, 5), Fins = 34, FinBeats = 3 }, Manners = PuffUp,
            Size = At(0.74f, 0.74f, 0.78f), Wings = 0.24f, Eye = 0.2f, Waterline = -0.2f,
            Tail = [.. Paddle.Select(point => point * 0.7f)], Back = [.. Hump.Select(point => point * 0.6f)],
            Finish = Thorns,
        },
        new("Angel", 0xffe04f, 0xffe04f, 0xff6fa0)
        {
            Gait = new() { Beat = 1.7f, Tail = 12, Body = At(4, 4, 10), Float = 0.11f, Fins = 14 },
            Size = At(0.26f, 0.72f, 0.66f), Waterline = -2, Eye = 0.15f,
            Tail = [.. Fork.Select(point => point * 0.85f)], Back = Sail, Keel = Under(Sail),
            Finish = fish => fish.Band(0.1f, 0.07f, 0xff6fa0).Band(-0.26f, 0.07f, 0xff6fa0),
        },
        new("Shark", 0xff5d6c, 0xfff8e4, 0xe23d58) // nothing else in the reef is long and red
        {
            Gait = new() { Beat = 1.3f, Pace = 1.2f, Tail = 22, Body = At(0, 13, 5), Fins = 8 },
            Size = At(0.42f, 0.46f, 1.2f), Tail = Moon, Back = Blade, Wings = 0.42f, Eye = 0.155f, Waterline = -0.1f,
            Finish = fish => fish.Tint(Gill(0.3f).Add(Gill(0.2f), 0).Add(Gill(0.1f), 0), 0xb82c48),
        },
        new("Unicorn", 0xc79bff, 0xffe3f7, 0xff9ad0)
        {
            Gait = new() { Body = At(9, 4, 0), Float = 0.1f, Tail = 18 },
            Size = At(0.42f, 0.52f, 0.95f), Back = Ridge, Waterline = -0.2f,
            Finish = fish => fish.Add(Horn().On("Body"), 0.03f),
        },
        new("Goldfish", 0xff5a3c, 0xffb13d, 0xffa03a)
        {
            Gait = new() { Beat = 1.2f, Tail = 27, Body = At(0, 6, 3) },
            Size = At(0.52f, 0.6f, 0.7f), Tail = Veil,
            Back = [new(0.3f, -0.1f), new(0.16f, 0.3f), new(-0.2f, 0.56f), new(-0.55f, 0.5f), new(-0.42f, 0.2f), new(-0.44f, -0.12f)],
            Keel = [new(0.05f, 0.1f), new(-0.1f, -0.3f), new(-0.42f, -0.5f), new(-0.34f, -0.1f), new(-0.3f, 0.1f)], Wings = 0.36f,
        },
        new("Lantern", 0x6a4bd0, 0x8f6cf0, 0x43d6c6)
        {
            Gait = new() { Beat = 1, Tail = 15, Body = At(3, 5, 0) }, Manners = Blink,
            Joints = [("Rod", At(0, 0.6f, 0.1f)), ("Lamp", At(0, 0.92f, 0.84f))],
            Size = At(0.58f, 0.66f, 0.72f), Tail = [.. Fork.Select(point => point * 0.8f)], Back = [], Eye = 0.19f, Waterline = -0.45f,
            Finish = fish => fish.Add(Lamp(), 0.04f)
                .Tint(Spots(0.06f, (0.1f, 0.05f), (-0.1f, 0.1f), (-0.3f, 0.08f), (-0.5f, 0.06f)), 0x7ff5e0),
        },
        new("Cowfish", 0x7fd65a, 0xe6f7a8, 0x3fb56a)
        {
            Gait = new() { Beat = 0.9f, Tail = 30, Body = At(0, 2, 7), Fins = 32, FinBeats = 2 },
            Size = At(0.5f, 0.5f, 0.74f), Tail = Paddle, Back = [], Waterline = -0.45f,
            Build = trunk => trunk
                .Add(Box(At(0, 0, 0), At(0.54f, 0.56f, 0.64f), 0.26f, 0x7fd65a)
                    .Tint(Box(At(0, -1.23f, 0), At(2, 1, 2), 0.01f, 0), 0xe6f7a8).On("Body"), 0.12f),
            Finish = fish => fish
                .Add(Rope(Paint.Cream,
                    Bead(0.26f, 0.45f, 0.42f, 0.1f), Bead(0.32f, 0.7f, 0.56f, 0.075f), Bead(0.33f, 0.82f, 0.7f, 0.055f)).On("Body").Twin(), 0.03f)
                .Tint(Spots(0.1f, (-0.05f, 0.3f), (-0.34f, 0.12f), (0.08f, 0.02f), (-0.5f, 0.38f)), 0x2f9e5c),
        },
    ];

    /// <summary>
    /// Cuts a slightly smaller ball out of a huge one, which leaves a thin, nearly flat shell whose
    /// front crosses the fish. With z 0.24 and width 0.075 it colours from 0.165 to 0.315 along the
    /// axis. The shell's far side lies about 6 behind and never meets the fish.
    /// </summary>
    static Shape Band(this Shape fish, float z, float width, int color) =>
        fish.Tint(Ball(At(0, 0, z - 3), At(9, 9, 3 + width), 0).Cut(Ball(At(0, 0, z - 3), At(9, 9, 3 - width), 0), 0.001f), color);

    /// <summary>The same pattern through the whole fish, on both sides.</summary>
    static Shape Wide(this Shape pattern) => new Through(pattern);

    /// <summary>
    /// Needs at least one place: Aggregate without a seed throws on an empty list.
    /// </summary>
    static Shape Spots(float size, params (float Z, float Y)[] places) =>
        places.Select(place => Ball(At(0, place.Y, place.Z), size, 0)).Aggregate((a, b) => a.Add(b, 0.001f)).Wide();

    /// <summary>
    /// The middle bead lies 0.04 further back than the ends, so the slit bows towards the tail.
    /// </summary>
    static Shape Gill(float z) => Rope(0, Bead(0, 0.12f, z, 0.022f), Bead(0, 0, z - 0.04f, 0.026f), Bead(0, -0.1f, z, 0.022f)).Wide();

    /// <summary>
    /// Sets thorns in five staggered rings on the right half and the midline, and lets Twin supply
    /// the left.
    /// </summary>
    static Shape Thorns(Shape fish)
    {
        for (int row = 0; row < 5; row++)
            for (int i = 0; i < 9; i++)
            {
                // Angles in radians: around starts at the top, along runs from -0.95 near the tail
                // to 0.73 near the nose. Odd rows are shifted by half a step, 20 degrees.
                float around = (i + row % 2 * 0.5f) * MathF.Tau / 9, along = -0.95f + row * 0.42f;
                var way = At(MathF.Cos(along) * MathF.Sin(around), MathF.Cos(along) * MathF.Cos(around), MathF.Sin(along));
                // Leaves out the left half, the belly and the face. The margin of -0.05 keeps
                // thorns on the midline. Only the front row reaches way.Z over 0.35 (sin 0.73 is
                // 0.67), and there just the one on top remains.
                if (way.X < -0.05f || way.Y < -0.55f || way.Z > 0.35f && way.X > 0.3f) continue;
                // way has length 1, so feet lie 0.72 from the centre, a little under the skin of
                // half width 0.74, and no thorn floats.
                var foot = way * 0.72f + At(0, 0, 0.04f);
                fish = fish.Add(Stick(foot, foot + way * 0.17f, 0.08f, 0.045f, Paint.Orange).On("Body").Twin(), 0.05f);
            }
        return fish;
    }

    static Shape Horn()
    {
        Shape horn = Stick(At(0, 0.3f, 0.78f), At(0, 0.66f, 1.5f), 0.1f, 0.035f, Paint.Gold);
        for (int i = 0; i < 4; i++)
        {
            // A place along the horn from 0 to 1, here 0.15, 0.36, 0.57 and 0.78. The ring's
            // radius shrinks with it from 0.077 to 0.042, as the horn tapers.
            float t = 0.15f + i * 0.21f;
            // The horn leans about 63 degrees forward from upright, so 66 sets the ring nearly
            // square to it, and the 12 makes it sit a little askew. It is turned at the origin
            // before it is moved, or it would swing away from the horn.
            var ring = Ring(default, 0.085f - t * 0.055f, 0.026f, 0xffe27a).Turn(default, 66, 0, 12);
            horn = horn.Add(ring.Move(0, 0.3f + 0.36f * t, 0.78f + 0.72f * t), 0.015f);
        }
        return horn;
    }

    /// <summary>
    /// Stalk and ball hang on different joints, so Blink can swell the ball alone. "Rod" and "Lamp"
    /// must match the Joints of the Lantern's form.
    /// </summary>
    static Shape Lamp() =>
        Rope(0x8f6cf0, Bead(0, 0.55f, 0.1f, 0.07f), Bead(0, 0.95f, 0.2f, 0.05f), Bead(0, 1.12f, 0.5f, 0.045f), Bead(0, 1.02f, 0.78f, 0.045f))
            .On("Rod")
            .Add(Ball(At(0, 0.9f, 0.86f), 0.16f, 0xffe65a).On("Lamp"), 0.03f);

    /// <summary>The lamp flickers up and nods on its rod.</summary>
    static void Blink(ModelDesign model)
    {
        foreach (var motion in model.Motions)
        {
            // Whole beats of roughly 0.8 seconds, so that a loop closes: idle with 3.2 gets 4,
            // talk with 2 gets 2. Flee with 0.36 would get 0 and is raised to 1.
            int beats = Math.Max(1, (int)(motion.Length / 0.8f));
            motion.Sway("Lamp", Channel.Scale, new(motion.Name == "sad" ? 0.7f : 1.2f), new(motion.Name == "sad" ? 0.06f : 0.26f), 0, beats)
                .Sway("Rod", Channel.Rotation, At(motion.Name == "sad" ? 14 : 0, 0, 0), At(7, 0, 5), 0.2f, motion.Length > 2 ? 2 : 1);
        }
    }

    /// <summary>Takes a deep breath now and then; joy and fright make it a balloon.</summary>
    static void PuffUp(ModelDesign model)
    {
        // These keys are set after Stretch has run, so they count final seconds. They end at 3.2,
        // idle's length at a Pace of 1; with another Pace in the Puffer's form they would no
        // longer fit.
        model["idle"].Scale("Body",
            (0, 1, 1, 1), (1, 0.97f, 0.97f, 0.98f), (1.3f, 1.17f, 1.17f, 1.1f), (1.5f, 1.13f, 1.13f, 1.08f),
            (2.1f, 1.15f, 1.15f, 1.09f), (2.5f, 0.98f, 0.98f, 1), (3.2f, 1, 1, 1));
        // Instead of a full turn the balloon rocks from side to side. Root is level again at 1.2,
        // and the last 0.4 seconds belong to the body springing back to its size.
        model["happy"]
            .Turn("Root", (0, 0, 0, 0), (0.45f, -8, 0, 10), (0.7f, -8, 0, -10), (0.95f, -8, 0, 8), (1.2f, 0, 0, 0), (1.6f, 0, 0, 0))
            .Scale("Body",
                (0, 1, 1, 1), (0.18f, 0.9f, 0.86f, 0.95f), (0.42f, 1.4f, 1.38f, 1.24f), (0.55f, 1.32f, 1.3f, 1.2f),
                (1, 1.36f, 1.34f, 1.22f), (1.2f, 0.88f, 0.9f, 1.02f), (1.36f, 1.05f, 1.04f, 1), (1.6f, 1, 1, 1));
        model["flee"].Sway("Body", Channel.Scale, At(1.28f, 1.28f, 1.16f), At(0.02f, 0.02f, 0.02f));
    }
}
