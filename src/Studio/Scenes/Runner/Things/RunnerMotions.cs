/*
 * Makes the animation clips and controllers for the runner: car, driver, opening flight, swell and
 * leaping creatures. AddRunnerMotions is the way in and puts them all into the pack. Car and
 * Driver each describe one motion for every state name, and Design wraps either of them in the
 * same state machine, so both answer the same parameters. The small controllers hold one or two
 * states without transitions. Keys are written as time, then x, y and z, with times in seconds and
 * turns in degrees.
 */
using static Studio.ControllerDesign;

namespace Studio;

/// <summary>How the car and its driver move on the road. Game code names the states.</summary>
static class RunnerMotions
{
    /// <summary>
    /// Each name serves as state, as motion of both models and as the last part of the clip's path.
    /// A new state needs a motion in Car and in Driver as well as a place in Design.
    /// </summary>
    const string stop = "停车", drive = "行驶", fast = "加速", left = "左切道", right = "右切道", bump = "撞击",
        glide = "滑翔伞飞翔", glideLeft = "滑翔切道左", glideRight = "滑翔切道右", show = "车展示反馈", fail = "失败";

    /// <summary>The joints below the car's body: it leans as a whole, and the glider opens above it.</summary>
    public const string Lean = "Lean", Effects = "Effects", Glider = "降落伞";

    /// <summary>Kinds of leaps.</summary>
    public const int Leaps = 3, Vaults = 2;

    /// <summary>
    /// The numbers in the paths run from 0 to Vaults - 1 and Leaps - 1, and each number also sets
    /// how late its creature jumps.
    /// </summary>
    public static void AddRunnerMotions(this Pack pack)
    {
        pack.Add("motions/RunnerCar", Design(Car(), pack));
        pack.Add("motions/RunnerDriver", Design(Driver(), pack));
        pack.Add("motions/Opening", Opening(pack));
        pack.Add("motions/Swell", Swell(pack));
        for (int i = 0; i < Vaults; i++) pack.Add($"motions/Vault{i}", Vault(pack, i));
        for (int i = 0; i < Leaps; i++) pack.Add($"motions/Leap{i}", Leap(pack, i));
    }

    /// <summary>The sea rises and falls while the car is on it.</summary>
    static RuntimeAnimatorController Swell(Pack pack)
    {
        // Two states: at rest at zero, and swaying 0.16 up and down in 3.2 seconds. No transition
        // joins them, so whoever plays this has to choose the state by name.
        var sea = new ModelDesign("Swell");
        sea.Motion("null", 1).Move("Root", (0, 0, 0, 0));
        sea.Motion("移动", 3.2f).Sway("Root", Channel.Position, default, new(0, 0.16f, 0));
        return new ControllerDesign().State("null", Clip("null")).State("移动", Clip("移动")).Make();

        AnimationClip Clip(string name) => pack.Add("motions/Swell/" + name, sea[name].ToClip(sea));
    }

    /// <summary>Out of the water and in again, each at its own time.</summary>
    static RuntimeAnimatorController Leap(Pack pack, int number)
    {
        var leaper = new ModelDesign("Leap" + number);
        // Each number starts 0.9 seconds after the one before, at 0.3, 1.2 and 2.1. The last key
        // of the leap is at up + 1.3, so number 2 just fills the 3.4 seconds, and a further leap
        // would need a longer motion.
        float up = 0.3f + number * 0.9f;
        // The creature waits at y = -4, peaks at 2.2 and dives again, its nose turning from -50 to
        // 50 degrees on the way. It ends where it began, and the way back from z = 4 to -4 is made
        // down at y = -4.
        leaper.Motion("idle", 3.4f)
            .Move("Root",
                (0, 0, -4, -4), (up, 0, -4, -4), (up + 0.3f, 0, 0.6f, -2.4f), (up + 0.65f, 0, 2.2f, 0),
                (up + 1, 0, 0.6f, 2.4f), (up + 1.3f, 0, -4, 4), (3.4f, 0, -4, -4))
            .Turn("Root", (0, -50, 0, 0), (up + 0.2f, -50, 0, 0), (up + 1.1f, 50, 0, 0), (3.4f, -50, 0, 0));
        return new ControllerDesign().State("idle", pack.Add($"motions/{leaper.Name}/idle", leaper["idle"].ToClip(leaper))).Make();
    }

    /// <summary>Out of the river, high over the road and into the water on the other side, with a great splash.</summary>
    static RuntimeAnimatorController Vault(Pack pack, int number)
    {
        var vaulter = new ModelDesign("Vault" + number);
        // Starts at 0.2 or 1.7 seconds. The dive ends at up + 2.2, which is 3.9 for the later one
        // and leaves room in the 4.2 seconds.
        float up = 0.2f + number * 1.5f;
        // Goes from z = -22 on one side to 22 on the other, 9.5 high over the middle. It ends on
        // the far side, so starting over means a jump back across the road, which happens at y =
        // -16.
        vaulter.Motion("idle", 4.2f)
            .Move("Root",
                (0, 0, -16, -22), (up, 0, -16, -22), (up + 0.5f, 0, 2, -13), (up + 1.1f, 0, 9.5f, 0),
                (up + 1.7f, 0, 2, 13), (up + 2.2f, 0, -16, 22), (4.2f, 0, -16, 22))
            .Turn("Root", (0, -60, 0, 0), (up + 0.3f, -60, 0, 0), (up + 1.9f, 60, 0, 0), (4.2f, 60, 0, 0));
        var clip = vaulter["idle"].ToClip(vaulter);
        // Falls between the keys at up + 1.7, where y is 2, and up + 2.2, where it is -16: the
        // time of the splash, 2.2 seconds for number 0. If the flight's keys move, this must move
        // with them. The event finds its method by name, and nameof makes a rename show up when
        // compiling.
        clip.Events.Add(new() { Time = up + 2, Method = nameof(Lumetto.Zorbly.Stone.StoneDown) });
        return new ControllerDesign().State("idle", pack.Add($"motions/{vaulter.Name}/idle", clip)).Make();
    }

    /// <summary>The camera flies from the driver's face to its place behind the car.</summary>
    static RuntimeAnimatorController Opening(Pack pack)
    {
        const string name = "开场动画";
        var flight = new ModelDesign("Opening");
        // The path swings out to x = 4.6 on its way from z = 4.6 to -7, so the camera goes around
        // the car and not through it. It plays once and stays behind the car at its last key.
        flight.Motion(name, 2, loops: false).Move("Root", (0, 1.6f, 1.9f, 4.6f), (0.7f, 2.4f, 1.9f, 4), (1.4f, 4.6f, 2.8f, -2.5f), (2, 0, 3.9f, -7));
        return new ControllerDesign().State(name, pack.Add("motions/Opening/flight", flight[name].ToClip(flight))).Make();
    }

    /// <summary>
    /// Builds the state machine that car and driver share. When leaves a state on a parameter, with
    /// ! for one that is off, and Then leaves it once its motion is over.
    /// </summary>
    static RuntimeAnimatorController Design(ModelDesign model, Pack pack)
    {
        // Looks up the motion that bears the state's name, so the model must have all of them
        // before it comes here.
        AnimationClip Clip(string name) => pack.Add($"motions/{model.Name}/{name}", model[name].ToClip(model));
        // From rest to boost the way leads through driving: driving first, then speedUp. A lane
        // change in the air returns to gliding before it looks at openSan again, so a glider that
        // closes meanwhile is noticed only then. Nothing here leads to the show or fail states, so
        // they must be started by name, and fail is left only by a hit or by name. A hit cuts in
        // from anywhere and ends in driving.
        return new ControllerDesign()
            .Bools("driving", "speedUp", "openSan", "isLowSpeed")
            .Triggers("hit", "normalLeft", "normalRight", "flyingLeft", "flyingRight")
            .State(stop, Clip(stop), When("driving", drive, 0.3f)).Tagged("idle")
            .State(drive, Clip(drive),
                When("openSan", glide, 0.3f), When("speedUp", fast), When("normalLeft", left, 0.05f),
                When("normalRight", right, 0.05f), When("!driving", stop, 0.4f)).Tagged("drive")
            .State(fast, Clip(fast),
                When("openSan", glide, 0.3f), When("!speedUp", drive, 0.3f), When("normalLeft", left, 0.05f),
                When("normalRight", right, 0.05f)).Tagged("boost")
            .State(left, Clip(left), When("openSan", glide, 0.3f), Then(drive), When("normalRight", right, 0.08f)).Tagged("drive")
            .State(right, Clip(right), When("openSan", glide, 0.3f), Then(drive), When("normalLeft", left, 0.08f)).Tagged("drive")
            .State(bump, Clip(bump), Then(drive, 0.2f)).Tagged("crash")
            .State(glide, Clip(glide),
                When("flyingLeft", glideLeft, 0.1f), When("flyingRight", glideRight, 0.1f),
                When("!openSan", drive, 0.35f)).Tagged("idle")
            .State(glideLeft, Clip(glideLeft), Then(glide, 0.25f)).Tagged("idle")
            .State(glideRight, Clip(glideRight), Then(glide, 0.25f)).Tagged("idle")
            .State(show, Clip(show), Then(drive, 0.25f)).Tagged("happy")
            .State(fail, Clip(fail)).Tagged("sad")
            .Anywhere(When("hit", bump, 0.04f))
            .Make();
    }

    /// <summary>
    /// Moves only the joints Lean and Glider, so that effects hung on the joint between them follow
    /// the car.
    /// </summary>
    static ModelDesign Car()
    {
        // A chain: Lean carries Effects, and Effects carries Glider. The glider therefore leans
        // with the car.
        var car = new ModelDesign("RunnerCar").Joint(Lean, "Root", 0, 0, 0).Joint(Effects, Lean, 0, 0, 0).Joint(Glider, Effects, 0, 1.7f, -0.2f);
        // Every motion of the car sets the glider's scale, 0 on the road and 1 in the air. One
        // that left it out could keep the glider open from the state before. These three also hold
        // the lean at zero, which undoes what a turn has left.
        foreach (string name in (string[])[stop, drive, fast])
            car.Motion(name, 1).Turn(Lean, (0, 0, 0, 0)).Move(Lean, (0, 0, 0, 0)).Scale(Glider, (0, 0, 0, 0));
        // For left, side is 1: at 0.16 seconds the car has turned by -13 and rolled by 9, at 0.38
        // the roll has swung past level to -4, and at 0.55 all is straight. For right, every sign
        // flips.
        foreach (var (name, side) in ((string, float)[])[(left, 1), (right, -1)])
            car.Motion(name, 0.55f, loops: false).Scale(Glider, (0, 0, 0, 0))
                .Move(Lean, (0, 0, 0, 0), (0.2f, 0, 0.16f, 0), (0.4f, 0, 0, 0), (0.55f, 0, 0, 0))
                .Turn(Lean, (0, 0, 0, 0), (0.16f, 0, -13 * side, 9 * side), (0.38f, 0, -4 * side, -4 * side), (0.55f, 0, 0, 0));
        // Thrown up and back, the car spins once around. The turn ends at 360, which looks the
        // same as 0, so driving can follow without a jerk.
        car.Motion(bump, 0.9f, loops: false).Scale(Glider, (0, 0, 0, 0))
            .Move(Lean, (0, 0, 0, 0), (0.12f, 0, 0.5f, -0.5f), (0.34f, 0, 0, -0.25f), (0.46f, 0, 0.14f, 0), (0.6f, 0, 0, 0), (0.9f, 0, 0, 0))
            .Turn(Lean, (0, 0, 0, 0), (0.1f, -9, 20, 6), (0.45f, 4, 230, -5), (0.75f, 0, 350, 3), (0.9f, 0, 360, 0));
        // Hovers between 0.12 below and 0.32 above the road's height, with its nose at about -4
        // degrees.
        car.Motion(glide, 2.4f).Scale(Glider, (0, 1, 1, 1))
            .Sway(Lean, Channel.Position, new(0, 0.1f, 0), new(0, 0.22f, 0)).Sway(Lean, Channel.Rotation, new(-4, 0, 0), new(2, 0, 4), 0.2f);
        // Begins and ends at -4 degrees, the middle of the gliding sway, so that it blends in and
        // out softly.
        foreach (var (name, side) in ((string, float)[])[(glideLeft, 1), (glideRight, -1)])
            car.Motion(name, 0.8f, loops: false).Scale(Glider, (0, 1, 1, 1))
                .Turn(Lean, (0, -4, 0, 0), (0.3f, -4, -10 * side, 20 * side), (0.8f, -4, 0, 0));
        // The new car jumps for joy and shows itself from all sides.
        car.Motion(show, 1.3f, loops: false).Scale(Glider, (0, 0, 0, 0))
            .Move(Lean, (0, 0, 0, 0), (0.14f, 0, -0.08f, 0), (0.55f, 0, 1.5f, 0), (0.95f, 0, 0, 0), (1.08f, 0, 0.12f, 0), (1.3f, 0, 0, 0))
            .Turn(Lean, (0, 0, 0, 0), (0.14f, 0, 0, 0), (0.95f, 0, 360, 0), (1.3f, 0, 360, 0));
        car.Motion(fail, 2).Scale(Glider, (0, 0, 0, 0)).Sway(Lean, Channel.Rotation, new(3, 0, 0), new(0, 0, 1.5f));
        return car;
    }

    /// <summary>
    /// Gives the finch a motion for each state of the car. It sits, so each motion also sets the
    /// legs forward.
    /// </summary>
    static ModelDesign Driver()
    {
        var finch = Finch.Create();
        // Standing and driving differ only in the bounce, 0.01 against 0.035, four times in 2.4
        // seconds. The left arm has the right arm's pose with the signs of y and z flipped.
        foreach (string name in (string[])[stop, drive])
            finch.Motion(name, 2.4f).Blink(1.7f)
                .Sway("Root", Channel.Position, default, new(0, name == drive ? 0.035f : 0.01f, 0), cycles: 4)
                .Sway("Head", Channel.Rotation, new(-3, 0, 0), new(2, 6, 4))
                .TurnBoth("Leg", (0, -80, 0, 0))
                .Sway("ArmR", Channel.Rotation, new(-68, -14, 10), new(7, 0, 0), 0, 2)
                .Sway("ArmL", Channel.Rotation, new(-68, 14, -10), new(7, 0, 0), 0.5f, 2);
        // Three bounces in 1.2 seconds with the arms high: wilder than the one slow bounce of
        // gliding.
        Cheer(fast, 96, 3);
        // As long as the car's own lane change, 0.55 seconds, so that both are done together. The
        // head looks the way the car turns, as both use negative y for left.
        foreach (var (name, side) in ((string, float)[])[(left, 1), (right, -1)])
            finch.Motion(name, 0.55f, loops: false).TurnBoth("Leg", (0, -80, 0, 0)).TurnBoth("Arm", (0, -68, -14, 10))
                .Turn("Body", (0, 0, 0, 0), (0.18f, 0, 0, 17 * side), (0.42f, 0, 0, -6 * side), (0.55f, 0, 0, 0))
                .Turn("Head", (0, -3, 0, 0), (0.18f, -3, -22 * side, 12 * side), (0.55f, -3, 0, 0));
        // The body is thrown forward by 26 degrees and back by 12, and the head follows a little
        // later and then shakes. It lasts 0.3 seconds longer than the car's spin.
        finch.Motion(bump, 1.2f, loops: false).Shut((0.08f, 0.22f), (0.5f, 0.8f))
            .Turn("Body", (0, 0, 0, 0), (0.12f, 26, 0, 0), (0.32f, -12, 0, 0), (0.5f, 5, 0, 0), (0.7f, 0, 0, 0), (1.2f, 0, 0, 0))
            .Turn("Head",
                (0, -3, 0, 0), (0.16f, 24, 0, 0), (0.38f, -18, 0, 0), (0.55f, 6, 24, 0),
                (0.7f, 6, -24, 0), (0.85f, 4, 16, 0), (1.2f, -3, 0, 0))
            .TurnBoth("Leg", (0, -80, 0, 0))
            .TurnBoth("Arm", (0, -68, -14, 10), (0.14f, -95, 0, 40), (0.4f, -40, 0, 55), (0.8f, -68, -14, 10), (1.2f, -68, -14, 10));
        Cheer(glide, 62, 1, 2.4f);
        foreach (var (name, side) in ((string, float)[])[(glideLeft, 1), (glideRight, -1)])
            finch.Motion(name, 0.8f, loops: false).Laugh(0.1f, 0.7f).TurnBoth("Leg", (0, -60, 0, 0)).TurnBoth("Arm", (0, 0, 0, 75))
                .Turn("Body", (0, 0, 0, 0), (0.3f, 0, 0, 20 * side), (0.8f, 0, 0, 0));
        // Looks back at the child and waves.
        finch.Motion(show, 1.3f, loops: false).Laugh(0.2f, 1.1f).TurnBoth("Leg", (0, -80, 0, 0))
            .Turn("Body", (0, 0, 0, 0), (0.3f, 0, 70, 0), (1, 0, 70, 0), (1.3f, 0, 0, 0))
            .Turn("Head", (0, 0, 0, 0), (0.3f, 0, 60, 0), (1, 0, 60, 0), (1.3f, 0, 0, 0))
            .Turn("ArmR", (0, -20, 0, 60), (0.3f, 0, 0, 120), (0.5f, 0, 0, 80), (0.7f, 0, 0, 120), (0.9f, 0, 0, 80), (1.3f, -60, 0, 20))
            .Turn("ArmL", (0, -68, 14, -10));
        // The head's last key equals its first, so the slow shake repeats without a jump.
        finch.Motion(fail, 2.4f).Pout().TurnBoth("Leg", (0, -80, 0, 0)).TurnBoth("Arm", (0, -14, 0, -8))
            .Turn("Body", (0, 8, 0, 0)).Turn("Head", (0, 16, 9, 4), (1.2f, 18, -9, -4), (2.4f, 16, 9, 4));
        return finch;

        // Laughing with arms spread to both sides. The laugh keeps 0.12 seconds free at either
        // end, so length must be more than 0.24. The body rises by 0.07 around a middle of 0.07,
        // from 0 to 0.14, and so never sinks into the seat.
        void Cheer(string name, float reach, int bounces, float length = 1.2f) =>
            finch.Motion(name, length).Laugh(0.12f, length - 0.12f)
                .Sway("Root", Channel.Position, new(0, 0.07f, 0), new(0, 0.07f, 0), 0.25f, bounces)
                .Sway("Head", Channel.Rotation, new(-8, 0, 0), new(0, 0, 9))
                .TurnBoth("Leg", (0, -80, 0, 0))
                .Sway("ArmR", Channel.Rotation, new(-8, 0, reach), new(0, 0, 16), 0, bounces)
                .Sway("ArmL", Channel.Rotation, new(-8, 0, -reach), new(0, 0, 16), 0, bounces);
    }
}
