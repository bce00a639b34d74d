/*
 * Builds three open cars that differ in body and measures and share the rest. Roadster, Truck and
 * Racer model a body and give it to Build, which cuts the cockpit and wheel arches, sets face,
 * seat, steering wheel and wheels, and ends with AddRoadMotions. The motions find joints by name,
 * so names made in Build, such as EyeR, Mouth and Steer, must match those used there. Wheels hang
 * on Root and the other parts on Body, so the body can bounce while the wheels stay on the road.
 * WithDriver poses a finished car together with the finch.
 */
using static Studio.Clay;

namespace Studio;

/// <summary>
/// Open cars with a face, so that one sees who drives. A driver's root belongs on the joint Seat; the motion drive turns the
/// wheels once a second.
/// </summary>
static class Cars
{
    const int tyre = 0x413a5c;
    /// <summary>
    /// Roll and the hop look the wheels up by these names, which Build puts together from Wheel,
    /// Front or Back, and R or L.
    /// </summary>
    static readonly string[] wheels = ["WheelFrontR", "WheelFrontL", "WheelBackR", "WheelBackL"];

    /// <summary>The red one: round everywhere.</summary>
    public static ModelDesign Roadster()
    {
        const int paint = Paint.Red;
        // The cream stripe is tinted last so that it crosses all the paint; its box runs from z -2
        // to 4, longer than the car.
        var body = Ball(At(0, 0.74f, 0), At(0.88f, 0.5f, 1.38f), paint)
            .Add(Ball(At(0.6f, 0.66f, 0.9f), At(0.33f, 0.42f, 0.5f), paint).Twin(), 0.12f)
            .Add(Ball(At(0.6f, 0.68f, -0.86f), At(0.35f, 0.46f, 0.54f), paint).Twin(), 0.12f)
            .Add(Ball(At(0, 1.02f, -0.72f), At(0.68f, 0.4f, 0.5f), paint), 0.12f)
            .Add(Ball(At(0, 0.86f, 0.85f), At(0.55f, 0.36f, 0.5f), paint), 0.12f)
            .Tint(Box(At(0, 0.72f, 1), At(0.13f, 3, 3), 0.01f, 0), Paint.Cream);
        return Build("Roadster", body, 0.36f, 0.74f, 0.88f, -0.86f, -0.1f, 1);
    }

    /// <summary>A yellow truck with a bed to fill.</summary>
    public static ModelDesign Truck()
    {
        const int paint = Paint.Yellow, bed = Paint.Green;
        // The bed is hollowed before it is added, so the cut, which goes down to y 0.8, can't bite
        // into the cab or the frame.
        var body = Box(At(0, 0.72f, 0.62f), At(0.82f, 0.42f, 0.98f), 0.24f, paint)
            .Add(Box(At(0, 0.62f, 1.45f), At(0.7f, 0.3f, 0.3f), 0.2f, paint), 0.1f)
            .Add(Box(At(0, 0.5f, -0.8f), At(0.62f, 0.14f, 0.95f), 0.1f, tyre), 0.03f)
            .Add(Box(At(0, 1, -1), At(0.92f, 0.46f, 0.82f), 0.16f, bed).Cut(Box(At(0, 1.4f, -1), At(0.74f, 0.6f, 0.64f), 0.1f, 0), 0.05f), 0.02f)
            .Add(Stick(At(0.66f, 1, 0.1f), At(0.66f, 1.95f, 0.08f), 0.08f, 0.08f, Paint.Orange).Twin(), 0.03f)
            .Add(Stick(At(-0.66f, 1.95f, 0.08f), At(0.66f, 1.95f, 0.08f), 0.08f, 0.08f, Paint.Orange), 0.03f);
        // The runner shows it from behind, so its back is worth a look as well.
        return Build("Truck", body, 0.44f, 0.8f, 1, -1, 0.45f, 1.5f)
            .Part("Badge", "Body", At(0, 1.02f, -1.84f), Cookie(Outline.Star(5, 0.3f, 0.17f), 0.06f, Paint.Yellow).Move(0, 1.02f, -1.84f), 120)
            .Part("Lamps", "Body", At(0, 0.98f, -1.84f), Ball(At(0.64f, 0.98f, -1.82f), At(0.15f, 0.15f, 0.08f), Paint.Red).Twin(), 120)
            .Part("Bumper", "Body", At(0, 0.5f, -1.8f), Box(At(0, 0.5f, -1.8f), At(0.78f, 0.1f, 0.1f), 0.09f, Paint.Cream), 90);
    }

    /// <summary>A blue racer: long nose, fat tyres, a wing.</summary>
    public static ModelDesign Racer()
    {
        const int paint = Paint.Blue;
        var body = Ball(At(0, 0.62f, 0.5f), At(0.52f, 0.4f, 1.25f), paint)
            .Add(Ball(At(0, 0.64f, 1.3f), At(0.48f, 0.36f, 0.42f), paint), 0.15f)
            .Add(Ball(At(0, 0.66f, -0.5f), At(0.76f, 0.44f, 0.95f), paint), 0.2f)
            .Tint(Ball(At(0, 1.05f, 0.9f), 0.25f, 0), Paint.White)
            .Add(Box(At(0, 0.36f, 1.72f), At(0.85f, 0.07f, 0.2f), 0.06f, Paint.Yellow), 0.03f)
            .Add(Stick(At(0.4f, 0.8f, -1.2f), At(0.44f, 1.36f, -1.48f), 0.08f, 0.07f, Paint.Yellow).Twin(), 0.04f)
            .Add(Box(At(0, 1.42f, -1.5f), At(0.92f, 0.08f, 0.28f), 0.07f, Paint.Yellow).Turn(At(0, 1.42f, -1.5f), 12, 0, 0), 0.03f);
        return Build("Racer", body, 0.42f, 0.84f, 1.02f, -0.95f, -0.3f, 0.8f);
    }

    /// <summary>A car with the finch at the wheel, for pictures.</summary>
    public static IEnumerable<PosedMesh> WithDriver(ModelDesign car)
    {
        var finch = Finch.Create();
        // Build makes this joint. The finch is not tied to the car but posed by itself and shifted
        // there point by point.
        var seat = car.PlaceOf("Seat");
        // The car is posed without a motion, the finch with its drive. The shifted points go into
        // a new array, so the posed part they come from is left as it is. The sequence is lazy:
        // the shift is done again at each enumeration.
        return Posing.Pose(car).Concat(Posing.Pose(finch, finch["drive"])
            .Select(part => part with { Positions = Array.ConvertAll(part.Positions, point => point + seat) }));
    }

    /// <summary>
    /// The parameter wheel is both the radius and the height of the hubs, so the tyres stand at
    /// about y 0. The track is the distance of a hub from the middle; front, back and seat are
    /// places along z; weight only goes to the motions.
    /// </summary>
    static ModelDesign Build(string name, Shape body, float wheel, float track, float front, float back, float seat, float weight)
    {
        // The lining is larger than the hole by 0.04 or more, so after the cut it still colours
        // the skin of the hollow. Its upper part is taken off at y 1.6.
        var hole = Ball(At(0, 1.3f, seat), At(0.52f, 0.72f, 0.54f), 0);
        var lining = Ball(At(0, 1.3f, seat), At(0.56f, 0.77f, 0.6f), 0).Cut(Box(At(0, 2.6f, seat), At(2, 1, 2), 0.01f, 0), 0.01f);
        body = body.Cut(hole, 0.08f).Tint(lining, Paint.Cream);
        // The arches are 1.16 times the wheel, 0.42 for the roadster's 0.36, which leaves it room
        // to turn.
        foreach (float z in (float[])[front, back])
            body = body.Cut(Stick(At(track - 0.18f, wheel, z), At(track + 0.6f, wheel, z), wheel * 1.16f, wheel * 1.16f, 0).Twin(), 0.1f);

        // Looks back from z 4, ahead of the car, for the nose, so the mouth sits on the front
        // whatever the length of the body, as long as that ends before 4.
        var nose = body.Touch(At(0, 0.62f, 4), -Vector3.UnitZ);
        var model = new ModelDesign(name) { BestSide = -50 }
            .Joint("Body", "Root", 0, wheel, 0)
            .Part("Shell", "Body", At(0, wheel, 0), body, 2600)
            .Joint("Seat", "Body", 0, 0.42f, seat - 0.06f)
            .Part("Steer", "Body", At(0, 1.06f, seat + 0.56f), SteeringWheel().Move(0, 1.06f, seat + 0.56f), 300);

        // Lamps for eyes and a bumper that smiles.
        foreach (int side in (int[])[1, -1])
        {
            // Finds the body's front at the lamp's own x and y. The racer has a narrower nose and
            // is told by its name, here and for the width of the mouth, so renaming it moves its
            // face.
            var place = body.Touch(At(side * (name == "Racer" ? 0.22f : 0.46f), 0.78f, 4), -Vector3.UnitZ);
            var lamp = Ball(place, At(0.17f, 0.19f, 0.1f), Paint.White)
                .Tint(Ball(place + At(0, -0.02f, 0), At(0.1f, 0.12f, 1), 0), Paint.Ink)
                .Tint(Ball(place + At(-0.035f, 0.035f, 0), At(0.036f, 0.036f, 1), 0), Paint.White);
            model.Part(side > 0 ? "EyeR" : "EyeL", "Body", place, lamp, 260, body);
        }
        float wide = name == "Racer" ? 0.16f : 0.3f;
        var smile = Rope(Paint.Cream,
            Bead(-wide, 0.1f, -0.06f, 0.045f), Bead(-wide * 0.5f, 0, 0, 0.055f), Bead(wide * 0.5f, 0, 0, 0.055f), Bead(wide, 0.1f, -0.06f, 0.045f));
        model.Part("Mouth", "Body", At(0, 0.48f, nose.Z), smile.Move(0, 0.48f, nose.Z + 0.01f), 200);

        foreach (var (end, z) in ((string, float)[])[("Front", front), ("Back", back)])
            foreach (int side in (int[])[1, -1])
            {
                var hub = At(side * track, wheel, z);
                // A wheel shows its hub on the +x side, so the left one is turned half round to
                // show it outwards.
                var turned = Wheel(wheel).Turn(default, 0, side > 0 ? 0 : 180, 0);
                model.Part("Wheel" + end + (side > 0 ? "R" : "L"), "Root", hub, turned.Move(hub), 340);
            }
        return model.AddRoadMotions(weight);
    }

    static Shape SteeringWheel() =>
        Ring(default, 0.19f, 0.045f, tyre)
            .Add(Ball(default, At(0.06f, 0.04f, 0.06f), Paint.Yellow), 0.01f)
            .Add(Stick(At(-0.18f, 0, 0), At(0.18f, 0, 0), 0.03f, 0.03f, tyre), 0.01f).Turn(default, -52, 0, 0);

    /// <summary>Faces +x. Its coloured hub shows that it turns.</summary>
    static Shape Wheel(float radius)
    {
        // The boxes begin at x 0 and go outwards, so the cross is coloured on the outer side only.
        var cross = Together(
            Box(At(radius, 0, 0), At(radius, radius * 0.5f, 0.045f), 0.01f, 0),
            Box(At(radius, 0, 0), At(radius, 0.045f, radius * 0.5f), 0.01f, 0));
        // A ring lies flat around y; the quarter turn stands it up with its axle along x. Its 0.66
        // and 0.36 add up to 1.02 of the radius, which is inside the arch's 1.16.
        return Ring(default, radius * 0.66f, radius * 0.36f, tyre).Turn(default, 0, 0, 90)
            .Add(Ball(default, At(radius * 0.34f, radius * 0.62f, radius * 0.62f), Paint.Cream), 0.02f)
            .Tint(cross, Paint.Orange);
    }

    /// <summary>
    /// Idle, drive, happy, sad and talk, and for the road: hop, crash and boost. How high and far it really goes is up to the game.
    /// </summary>
    /// <param name="weight">1 for the roadster; a heavy one rumbles slowly and wide.</param>
    static ModelDesign AddRoadMotions(this ModelDesign car, float weight)
    {
        // Cut to a whole number so that the sway ends a loop where it began: 12 beats for the
        // roadster, 8 for the truck with its weight of 1.5.
        int beats = (int)(12 / weight);
        car.Motion("idle", 3.6f).Wink(2.3f)
            .Sway("Body", Channel.Position, default, At(0, 0.012f * weight, 0), 0, beats)
            .Sway("Body", Channel.Scale, At(1, 1, 1), At(-0.006f, 0.012f, -0.006f) * weight, 0.25f, beats);

        car.Motion("drive", 1).Roll()
            .Sway("Body", Channel.Position, default, At(0, 0.035f, 0), 0, weight < 0.9f ? 3 : 2)
            .Sway("Body", Channel.Rotation, default, At(1.6f, 0, 1) * weight, 0.2f)
            .Sway("Steer", Channel.Rotation, default, At(0, 10, 0));

        car.Motion("happy", 1.2f).Wink(0.5f)
            .Move("Root", (0, 0, 0, 0), (0.2f, 0, 0, 0), (0.5f, 0, 0.42f / weight, 0), (0.8f, 0, 0, 0), (1.2f, 0, 0, 0))
            .Turn("Root", (0, 0, 0, 0), (0.2f, 0, 0, 0), (0.45f, -9, 0, 5), (0.8f, 3, 0, 0), (1.2f, 0, 0, 0))
            .Scale("Body",
                (0, 1, 1, 1), (0.2f, 1.06f, 0.82f, 1.04f), (0.48f, 0.96f, 1.1f, 0.98f),
                (0.84f, 1.08f, 0.8f, 1.05f), (1, 0.98f, 1.06f, 0.98f), (1.2f, 1, 1, 1));

        car.Motion("sad", 2.4f)
            .Sway("Body", Channel.Scale, At(1.03f, 0.88f, 1.02f), At(0.01f, 0.02f, 0))
            .ScaleBoth("Eye", (0, 1, 0.62f, 1))
            .Turn("Body", (0, 4, 0, 0)).Turn("Mouth", (0, 0, 0, 180));

        // Two honks.
        car.Motion("talk", 1.2f)
            .Scale("Body",
                (0, 1, 1, 1), (0.12f, 1.05f, 0.9f, 1.02f), (0.24f, 0.98f, 1.06f, 1), (0.38f, 1, 1, 1),
                (0.5f, 1.05f, 0.9f, 1.02f), (0.64f, 0.97f, 1.07f, 1), (0.9f, 1, 1, 1), (1.2f, 1, 1, 1))
            .Scale("Mouth", (0, 1, 1, 1), (0.24f, 1, 1.7f, 1), (0.38f, 1, 1, 1), (0.64f, 1, 1.7f, 1), (0.9f, 1, 1, 1));

        // Ducks, stretches with its wheels dangling, lands on soft springs.
        var hop = car.Motion("hop", 0.9f, loops: false)
            .Scale("Body",
                (0, 1, 1, 1), (0.1f, 1.08f, 0.78f, 1.04f), (0.24f, 0.95f, 1.14f, 0.98f), (0.5f, 1, 1.02f, 1),
                (0.62f, 1.1f, 0.76f, 1.05f), (0.76f, 0.97f, 1.07f, 0.98f), (0.9f, 1, 1, 1))
            .Turn("Root", (0, 0, 0, 0), (0.1f, 2, 0, 0), (0.26f, -13, 0, 0), (0.5f, 7, 0, 0), (0.64f, 0, 0, 0), (0.9f, 0, 0, 0))
            .ScaleBoth("Eye", (0, 1, 1, 1), (0.25f, 1.12f, 1.2f, 1), (0.55f, 1.1f, 1.15f, 1), (0.64f, 1, 0.5f, 1), (0.78f, 1, 1, 1));
        // The wheels hang on Root and don't follow the body's stretch. They drop by 0.13 while it
        // is drawn long and are back at 0 for the squash of the landing at 0.62.
        foreach (string wheel in wheels)
            hop.Move(wheel, (0, 0, 0, 0), (0.1f, 0, 0, 0), (0.26f, 0, -0.13f, 0), (0.5f, 0, -0.09f, 0), (0.62f, 0, 0, 0), (0.9f, 0, 0, 0));

        // Squeezed like a sponge, then it wobbles itself right again.
        car.Motion("crash", 1.5f, loops: false)
            .Move("Root", (0, 0, 0, 0), (0.08f, 0, 0, 0.1f), (0.34f, 0, 0.12f, -0.38f), (0.5f, 0, 0, -0.42f), (1, 0, 0, -0.2f), (1.5f, 0, 0, 0))
            .Scale("Body",
                (0, 1, 1, 1), (0.09f, 1.16f, 1.12f, 0.7f), (0.28f, 0.94f, 0.96f, 1.1f),
                (0.44f, 1.05f, 1.03f, 0.93f), (0.62f, 0.98f, 0.98f, 1.03f), (0.85f, 1, 1, 1), (1.5f, 1, 1, 1))
            .Turn("Body",
                (0, 0, 0, 0), (0.1f, 7, 0, 0), (0.3f, -5, 0, 9), (0.5f, 2, 0, -8),
                (0.7f, 0, 0, 6), (0.9f, 0, 0, -4), (1.1f, 0, 0, 2), (1.5f, 0, 0, 0))
            .Scale("EyeR",
                (0, 1, 1, 1), (0.09f, 1, 0.15f, 1), (0.3f, 1.35f, 1.35f, 1), (0.5f, 0.75f, 0.75f, 1),
                (0.7f, 1.25f, 1.25f, 1), (0.9f, 0.85f, 0.85f, 1), (1.15f, 1, 1, 1), (1.5f, 1, 1, 1))
            .Scale("EyeL",
                (0, 1, 1, 1), (0.09f, 1, 0.15f, 1), (0.3f, 0.75f, 0.75f, 1), (0.5f, 1.35f, 1.35f, 1),
                (0.7f, 0.8f, 0.8f, 1), (0.9f, 1.15f, 1.15f, 1), (1.15f, 1, 1, 1), (1.5f, 1, 1, 1))
            .Turn("Mouth", (0, 0, 0, 0), (0.09f, 0, 0, 180), (0.9f, 0, 0, 180), (1.1f, 0, 0, 0), (1.5f, 0, 0, 0));

        // Nose up, drawn long by its own speed.
        car.Motion("boost", 0.5f).Roll(2)
            .Sway("Body", Channel.Position, At(0, 0.05f, 0), At(0, 0.02f, 0), 0, 3)
            .Sway("Body", Channel.Rotation, At(-6, 0, 0), At(1, 0, 1.2f), 0, 2)
            .Sway("Body", Channel.Scale, At(0.95f, 0.95f, 1.1f), At(0.01f, 0.01f, -0.025f), 0, 2)
            .ScaleBoth("Eye", (0, 1.1f, 0.85f, 1)).Scale("Mouth", (0, 1.15f, 1.5f, 1));
        return car;
    }

    /// <summary>
    /// The moment must lie at least 0.07 after the start and 0.14 before the end, or the keys run
    /// out of order. For happy, 0.5 gives keys at 0.43, 0.5, 0.55 and 0.64.
    /// </summary>
    static Motion Wink(this Motion motion, float moment) =>
        motion.ScaleBoth("Eye",
            (0, 1, 1, 1), (moment - 0.07f, 1, 1, 1), (moment, 1.05f, 0.1f, 1),
            (moment + 0.05f, 1.05f, 0.1f, 1), (moment + 0.14f, 1, 1, 1), (motion.Length, 1, 1, 1));

    static Motion Roll(this Motion motion, int turns = 1)
    {
        // Whole turns bring a wheel back to its first angle when the loop restarts. Boost makes
        // two turns in 0.5, so its wheels run four times as fast as in drive.
        foreach (string wheel in wheels)
            motion.Spin(wheel, At(360 * turns, 0, 0));
        return motion;
    }
}
