/*
 * Puts the fishing game's own motions on clay models. Crouch returns a finished clip, while
 * Angler, Rod and Jumper return the whole model with its motions, which Controllers looks up by
 * name and turns into clips; a motion renamed here must be renamed there. Keys are written as time
 * in seconds followed by three values, and their last time matches the length given to Motion.
 * Hold, Breathe and Hop are shared pieces that add their tracks to a motion and hand it back, so
 * they chain with the rest.
 */
using static Studio.Clay;

namespace Studio.Fishing;

/// <summary>Motions that only this game needs, for models that stand elsewhere.</summary>
static class Acting
{
    /// <summary>Down to the box, a hug, and up again with it.</summary>
    public static AnimationClip Crouch(string animal)
    {
        // A name other than Hedgehog or Rabbit gets the hippo, so a new animal needs its own case
        // here or it will crouch with the hippo's body.
        var model = animal switch { "Hedgehog" => Hedgehog.Create(), "Rabbit" => Rabbit.Create(), _ => Hippo.Create() };
        // The body and head end where they began, but the arms stay raised at -60, so the clip
        // ends with the box still hugged. It plays once and does not loop.
        return model.Motion("crouch", 1.1f, loops: false)
            .Scale("Body", (0, 1, 1, 1), (0.3f, 1.12f, 0.8f, 1.12f), (0.6f, 1.1f, 0.84f, 1.1f), (0.85f, 0.96f, 1.06f, 0.96f), (1.1f, 1, 1, 1))
            .Turn("Body", (0, 0, 0, 0), (0.3f, 16, 0, 0), (0.6f, 12, 0, 0), (1.1f, 0, 0, 0))
            .Turn("Head", (0, 0, 0, 0), (0.3f, 10, 0, 0), (0.85f, -8, 0, 0), (1.1f, 0, 0, 0))
            .TurnBoth("Arm", (0, 0, 0, 0), (0.35f, -70, -25, 0), (0.85f, -64, -25, 0), (1.1f, -60, -22, 0))
            .Shut((0.3f, 0.7f)).ToClip(model);
    }

    /// <summary>The finch with a rod before it, both wings on the grip.</summary>
    public static ModelDesign Angler()
    {
        // Each motion whose wings stay on the rod calls Hold. The others turn the arms themselves.
        var finch = Finch.Create();
        // The head's first and last keys are equal, so the loop closes without a jerk. The same
        // holds for watch, shrug and party.
        finch.Motion("wait", 3).Hold().Blink(1.1f, 2.6f).Breathe()
            .Turn("Head", (0, 0, 0, 0), (0.8f, -2, 10, 3), (1.6f, 0, 0, 0), (2.3f, 0, -10, -3), (3, 0, 0, 0));
        finch.Motion("look", 2.4f, loops: false).Hold().Blink(2).Breathe()
            .Turn("Head", (0, 0, 0, 0), (0.4f, 12, 0, 0), (0.9f, 12, 22, 8), (1.5f, 12, -22, -8), (2, -4, 0, 0), (2.4f, 0, 0, 0));
        finch.Motion("stretch", 2.4f, loops: false).Hold().Shut((0.6f, 1.6f))
            .Scale("Body", (0, 1, 1, 1), (0.5f, 1.05f, 0.93f, 1.05f), (1.1f, 0.93f, 1.1f, 0.93f), (1.6f, 1.04f, 0.96f, 1.04f), (2.4f, 1, 1, 1))
            .Turn("Head", (0, 0, 0, 0), (0.5f, 8, 0, 0), (1.1f, -20, 0, 0), (1.8f, 4, 0, 0), (2.4f, 0, 0, 0));
        finch.Motion("watch", 2).Hold().Blink(1.4f).Breathe().Turn("Head", (0, 6, 0, 0), (1, 8, 4, 2), (2, 6, 0, 0));
        // Timed with the rod's cast, also 1.1 seconds long: the body leans back until 0.4, just as
        // the rod does, and is thrown forward by 0.66, shortly after the rod's 0.62. Change the
        // two together.
        finch.Motion("cast", 1.1f, loops: false).Hold()
            .Turn("Body", (0, 0, 0, 0), (0.4f, -20, 0, 0), (0.66f, 24, 0, 0), (0.85f, 12, 0, 0), (1.1f, 0, 0, 0))
            .Scale("Body", (0, 1, 1, 1), (0.4f, 1.07f, 0.92f, 1.07f), (0.66f, 0.95f, 1.07f, 0.95f), (0.85f, 1.03f, 0.97f, 1.03f), (1.1f, 1, 1, 1))
            .Open((0, 1), (0.6f, 1.5f), (1.1f, 1));
        // As long as the rod's bent motion, 0.7 seconds, so that bird and rod keep the same beat
        // while both loop.
        finch.Motion("pull", 0.7f).Hold().Open((0, 0.4f), (0.35f, 0.9f), (0.7f, 0.4f))
            .Sway("Body", Channel.Rotation, At(-16, 0, 0), At(5, 3, 4)).Sway("Body", Channel.Scale, At(1, 1, 1), At(0.03f, -0.04f, 0.03f), 0.2f, 2)
            .Sway("Head", Channel.Rotation, At(8, 0, 0), At(4, 0, 6), 0.2f)
            .Step("LegR", At(0, 0, 0.16f), 0.07f)
            .Step("LegL", At(0, 0, 0.16f), 0.07f, 0.5f);
        finch.Motion("reel", 0.7f, loops: false).Hold().Sway("Body", Channel.Rotation, At(-5, 0, 0), At(3, 0, 3), 0, 2);
        // Starts at a lean of -14, close to the -16 about which pull sways, so the body hardly
        // jumps when the fish comes out.
        finch.Motion("lift", 1.2f, loops: false).Hold().Open((0, 0.5f), (0.4f, 1.5f), (1.2f, 1.3f))
            .Turn("Body", (0, -14, 0, 0), (0.25f, 12, 0, 0), (0.55f, -26, 0, 0), (0.8f, -18, 0, 0), (1.2f, -6, 0, 0))
            .Scale("Body", (0, 1, 1, 1), (0.25f, 1.1f, 0.88f, 1.1f), (0.55f, 0.92f, 1.12f, 0.92f), (0.8f, 1.02f, 0.98f, 1.02f), (1.2f, 1, 1, 1));

        // Hold is left out because the wings let go of the rod. They start and end at (-60, -14,
        // 10), the very pose that Hold sets, so the step to and from a holding motion does not
        // show. The same is true of delight, amaze and duck.
        finch.Motion("joy", 1.5f, loops: false).Laugh(0.2f, 1.35f).Hop(0.35f, 2)
            .TurnBoth("Arm", (0, -60, -14, 10), (0.25f, 0, 0, 110), (0.5f, 0, 0, 80), (0.75f, 0, 0, 118), (1.1f, 0, 0, 90), (1.5f, -60, -14, 10));
        finch.Motion("delight", 1.6f, loops: false).Laugh(0.5f, 1.4f)
            .TurnBoth("Arm", (0, -60, -14, 10), (0.3f, -95, -40, 20), (1.2f, -95, -40, 20), (1.6f, -60, -14, 10))
            .Sway("Body", Channel.Rotation, default, At(0, 0, 7), 0, 3).Sway("Body", Channel.Scale, At(1, 1, 1), At(-0.03f, 0.05f, -0.03f), 0, 3);
        finch.Motion("amaze", 1.6f, loops: false).Open((0, 1), (0.2f, 2), (1.2f, 1.8f), (1.6f, 1))
            .ScaleBoth("Eye", (0, 1, 1, 1), (0.2f, 1.25f, 1.3f, 1.1f), (1.1f, 1.2f, 1.25f, 1.1f), (1.6f, 1, 1, 1))
            .TurnBoth("Arm", (0, -60, -14, 10), (0.2f, -20, 0, 95), (1.2f, -20, 0, 85), (1.6f, -60, -14, 10))
            .Scale("Body", (0, 1, 1, 1), (0.2f, 0.9f, 1.16f, 0.9f), (0.45f, 1.04f, 0.97f, 1.04f), (1.6f, 1, 1, 1))
            .Turn("Body", (0, 0, 0, 0), (0.2f, -14, 0, 0), (1.2f, -8, 0, 0), (1.6f, 0, 0, 0));
        // Scales the root and not the body, so the whole bird shrinks under its wings. The eyes
        // open again at 0.95, when the wings start to come down, and then the head looks to both
        // sides.
        finch.Motion("duck", 1.6f, loops: false).Shut((0.15f, 0.95f))
            .TurnBoth("Arm", (0, -60, -14, 10), (0.18f, -30, 0, 135), (0.95f, -30, 0, 135), (1.3f, 0, 0, 20), (1.6f, -60, -14, 10))
            .Scale("Root", (0, 1, 1, 1), (0.18f, 1.16f, 0.68f, 1.16f), (0.9f, 1.14f, 0.7f, 1.14f), (1.15f, 0.94f, 1.1f, 0.94f), (1.6f, 1, 1, 1))
            .Turn("Head", (0, 0, 0, 0), (0.18f, 22, 0, 0), (0.95f, 20, 0, 0), (1.15f, -6, 16, 0), (1.4f, 0, -16, 0), (1.6f, 0, 0, 0));
        finch.Motion("shrug", 2.4f).Blink(1.9f).TurnBoth("Arm", (0, 0, 0, 20), (0.4f, -25, 0, 62), (1.4f, -25, 0, 58), (2.4f, 0, 0, 20))
            .Turn("Head", (0, 0, 0, 0), (0.4f, 6, 0, 12), (0.8f, 6, 18, 10), (1.2f, 6, -18, 10), (1.6f, 6, 14, 8), (2.4f, 0, 0, 0))
            .Open((0, 0.3f), (1, 0.6f), (2.4f, 0.3f));
        finch.Motion("party", 1.2f).Laugh(0.1f, 1.1f)
            .Hop(0.5f, 1)
            .TurnBoth("Arm", (0, 0, 0, 80), (0.3f, 0, 0, 125), (0.6f, 0, 0, 95), (0.9f, 0, 0, 125), (1.2f, 0, 0, 80))
            .Sway("Head", Channel.Rotation, At(-8, 0, 0), At(0, 0, 10));
        return finch;
    }

    /// <summary>
    /// The fishing rod with its motions. Root is the swing of the whole rod and Tip the bend at its
    /// end.
    /// </summary>
    public static ModelDesign Rod()
    {
        // The list holds makers, and a name is known only once its thing is made, so things are
        // made one by one until the name fits. First throws if none does.
        var rod = PondThings.All.Select(static make => make()).First(static thing => thing.Name == "FishingRod");
        rod.Motion("still", 3)
            .Sway("Root", Channel.Rotation, At(2, 0, 0), At(1.5f, 0, 0))
            .Sway("Tip", Channel.Rotation, At(6, 0, 0), At(2, 0, 1), 0.1f, 2);
        // The tip trails the rod: the root is furthest back at 0.4 and forward at 0.62, while the
        // tip whips to -40 at 0.52 and to 26 at 0.68, then swings out.
        rod.Motion("cast", 1.1f, loops: false)
            .Turn("Root", (0, 0, 0, 0), (0.4f, -75, 0, 0), (0.62f, 32, 0, 0), (0.85f, 16, 0, 0), (1.1f, 4, 0, 0))
            .Turn("Tip", (0, 0, 0, 0), (0.3f, 14, 0, 0), (0.52f, -40, 0, 0), (0.68f, 26, 0, 0), (0.85f, -10, 0, 0), (1.1f, 4, 0, 0));
        rod.Motion("bent", 0.7f)
            .Sway("Root", Channel.Rotation, At(-46, 0, 0), At(4, 5, 0))
            .Sway("Tip", Channel.Rotation, At(52, 0, 0), At(8, 6, 0), 0.1f);
        rod.Motion("lift", 1.2f, loops: false).Turn("Root", (0, -14, 0, 0), (0.25f, 12, 0, 0), (0.55f, -50, 0, 0), (1.2f, -20, 0, 0))
            .Turn("Tip", (0, 46, 0, 0), (0.3f, 60, 0, 0), (0.55f, 20, 0, 0), (0.75f, -14, 0, 0), (0.95f, 8, 0, 0), (1.2f, 0, 0, 0));
        rod.Motion("up", 1.5f)
            .Sway("Root", Channel.Rotation, At(-38, 0, 0), At(7, 0, 6), 0, 2)
            .Sway("Tip", Channel.Rotation, default, At(9, 0, 4), 0.15f, 2);
        return rod;
    }

    /// <summary>A fish that leaps out of the deep, high over the water and in again.</summary>
    public static ModelDesign Jumper(string fish)
    {
        // Looks among the school's forms before the pond's, so the school's wins if both have the
        // name, and an unknown name throws. Both motions below are read by Controllers.PondFish.
        var model = Fish.Create(School.Forms.Concat(PondFish.Forms).First(form => form.Name == fish));
        // The root is highest, 3.6 up, at 0.7, half of the 1.4 seconds, and there its pitch passes
        // through zero between -46 on the way up and 48 on the way down. It dips to -0.5 before
        // and after, and ends 0.2 ahead of where it began.
        model.Motion("leap", 1.4f, loops: false)
            .Move("Root", (0, 0, 0, 0), (0.2f, 0, -0.5f, -0.2f), (0.7f, 0, 3.6f, 0.5f), (1.15f, 0, -0.5f, 1), (1.4f, 0, 0, 0.2f))
            .Turn("Root", (0, 0, 0, 0), (0.2f, -40, 0, 0), (0.45f, -46, 0, 0), (0.7f, 0, 0, 0), (1, 48, 0, 0), (1.2f, 40, 0, 0), (1.4f, 0, 0, 0))
            .Sway("Tail", Channel.Rotation, default, At(0, 34, 0), 0, 5);
        // It throws itself from side to side: from the front alone, nobody would know it.
        model.Motion("fight", 2.2f)
            .Turn("Root", (0, 0, 50, 0), (0.85f, -6, 62, 6), (1.1f, 0, -50, 0), (1.95f, -6, -62, -6), (2.2f, 0, 50, 0))
            .Move("Root", (0, 0, 0, 0), (0.5f, 0, 0.1f, 0), (0.98f, 0, -0.1f, 0), (1.6f, 0, 0.1f, 0), (2.08f, 0, -0.1f, 0), (2.2f, 0, 0, 0))
            .Sway("Body", Channel.Scale, At(0.97f, 0.97f, 1.04f), At(0.02f, 0.02f, -0.04f), 0, 6)
            .Sway("Tail", Channel.Rotation, default, At(0, 30, 0), 0, 6).Sway("TailFin", Channel.Rotation, default, At(0, 34, 0), 0.2f, 6)
            .ScaleBoth("Eye", (0, 1.16f, 1.2f, 1.1f));
        return model;
    }

    /// <summary>Both wings on the rod.</summary>
    static Motion Hold(this Motion motion) => motion.TurnBoth("Arm", (0, -60, -14, 10));

    /// <summary>
    /// The height shrinks while width and depth grow by the same 0.02, so the body seems to fill
    /// and not just to grow.
    /// </summary>
    static Motion Breathe(this Motion motion) => motion.Sway("Body", Channel.Scale, At(1, 1, 1), At(0.02f, -0.02f, 0.02f), 0, 2);

    /// <summary>
    /// Jumps spread evenly over the motion, each with a squash before take-off and another on
    /// landing. Set the motion's length first, since all times come from it.
    /// </summary>
    static Motion Hop(this Motion motion, float height, int hops)
    {
        // Joy lasts 1.5 seconds with two hops, so each takes 0.75.
        float length = motion.Length / hops;
        var places = new List<KeyPose>();
        var sizes = new List<KeyPose>();
        for (int i = 0; i < hops; i++)
        {
            // The second hop of joy starts at 0.75 and is highest halfway through, at 1.125.
            float start = i * length;
            // Shares of one hop. There is no key at share 1, because the next hop's key at 0 falls
            // on that very moment.
            places.AddRange([Up(0, 0), Up(0.15f, 0), Up(0.5f, height), Up(0.82f, 0)]);
            sizes.AddRange([Size(0, 1, 1), Size(0.14f, 1.12f, 0.84f), Size(0.3f, 0.93f, 1.1f), Size(0.6f, 1, 1), Size(0.86f, 1.12f, 0.86f)]);

            // Turns a share of this hop into a time of the motion. Both helpers read start, so
            // they belong inside the loop.
            KeyPose Up(float share, float up) => new(start + length * share, 0, up, 0);
            KeyPose Size(float share, float wide, float high) => new(start + length * share, wide, high, wide);
        }
        // The last hop has no follower to end it, so this key brings the model to the ground at
        // the motion's end, and the next one brings it back to full size.
        places.Add(new(motion.Length, 0, 0, 0));
        sizes.Add(new(motion.Length, 1, 1, 1));
        return motion.Move("Root", [.. places]).Scale("Root", [.. sizes]);
    }
}
