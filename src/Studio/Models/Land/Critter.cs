/*
 * Builds the joints of a two-legged animal and the motions that move them. Create makes the tree,
 * AddArms hangs the arms on Body, and AddMotions writes keys against those joint names; each
 * returns the model, so calls can be chained. Keys begin with their time in seconds, followed by
 * the values for x, y and z. Renaming a joint here means renaming it in the motions as well.
 */
using static Studio.Clay;

namespace Studio;

/// <summary>What all animals on two legs share: the same joints, so that one set of motions fits them all.</summary>
static class Critter
{
    /// <summary>Body, Head and two legs, each with its pivot. Arms come later, as parts of their own.</summary>
    public static ModelDesign Create(string name, float neck, Vector3 hip) =>
        new ModelDesign(name)
            .Joint("Body", "Root", 0, hip.Y, 0)
            .Joint("Head", "Body", 0, neck, 0)
            .Joint("LegR", "Root", hip.X, hip.Y, hip.Z).Joint("LegL", "Root", -hip.X, hip.Y, hip.Z);

    /// <summary>Stiff arms, stuck on at the shoulder, so that they can be thrown up without pulling the belly along.</summary>
    public static ModelDesign AddArms(this ModelDesign model, Vector3 shoulder, Shape arm, Shape body) =>
        model.Part("ArmR", "Body", shoulder, arm, 280, body).Part("ArmL", "Body", shoulder with { X = -shoulder.X }, arm.Mirror(), 280, body);

    /// <summary>Idle, happy, sad, talk, walk and wave.</summary>
    /// <param name="weight">1 for a light one; heavier ones move less and wobble more.</param>
    public static ModelDesign AddMotions(this ModelDesign model, float weight = 1)
    {
        // Weight must be above 0. It lowers the jump and the bob of the walk and widens the sway:
        // at weight 2 the jump is 0.225 instead of 0.45, and the sway 10 degrees instead of 5.
        // Times stay the same.
        float light = 1 / weight;

        // Two breaths fill the four seconds, while the head looks to one side and then the other.
        // Each track ends on its first value, so that the motion can repeat without a jerk.
        model.Motion("idle", 4).Blink(1.3f, 3.1f)
            .Scale("Body", (0, 1, 1, 1), (1, 1.025f, 0.975f, 1.025f), (2, 1, 1, 1), (3, 1.025f, 0.975f, 1.025f), (4, 1, 1, 1))
            .Turn("Head", (0, 0, 0, 0), (0.9f, -2, 6, 5), (2, 0, 0, 0), (2.9f, 1, -6, -4), (4, 0, 0, 0))
            .TurnBoth("Arm", (0, 0, 0, 0), (1, 0, 0, 7), (2, 0, 0, 0), (3, 0, 0, 7), (4, 0, 0, 0));

        float jump = 0.45f * light;
        // Root is scaled, not Body, because the legs hang on Root and must squash too. The keys of
        // Scale and Move belong together: squashed at 0.18 before leaving the ground at 0.22,
        // stretched at 0.36 on the way up, highest at 0.55, down at 0.86 and squashed again at
        // 0.88. Shift one track and the other must follow.
        model.Motion("happy", 1.2f)
            .Scale("Root", (0, 1, 1, 1), (0.18f, 1.14f, 0.82f, 1.14f), (0.36f, 0.92f, 1.13f, 0.92f), (0.55f, 1, 1, 1), (0.78f, 0.95f, 1.06f, 0.95f),
                (0.88f, 1.16f, 0.82f, 1.16f), (1.04f, 0.97f, 1.05f, 0.97f), (1.2f, 1, 1, 1))
            .Move("Root", (0, 0, 0, 0), (0.22f, 0, 0, 0), (0.55f, 0, jump, 0), (0.86f, 0, 0, 0), (1.2f, 0, 0, 0))
            .TurnBoth("Arm",
                (0, 0, 0, 10), (0.18f, 0, 0, -8), (0.42f, 0, 0, 118), (0.6f, 0, 0, 95),
                (0.74f, 0, 0, 120), (0.9f, 0, 0, 60), (1.2f, 0, 0, 10))
            .TurnBoth("Leg", (0.2f, 0, 0, 0), (0.5f, -10, 0, 22), (0.85f, 0, 0, 0))
            .Turn("Head", (0, 0, 0, 0), (0.2f, 9, 0, 0), (0.5f, -10, 0, 6), (0.9f, 7, 0, 0), (1.2f, 0, 0, 0))
            .Laugh();

        // The first keys are already bent, so the pose holds through every repeat. Head hangs on
        // Body and their tilts add up, to about 7 + 14 = 21 degrees at 1.5 seconds.
        model.Motion("sad", 3)
            .Scale("Body", (0, 1.03f, 0.94f, 1.03f), (1.5f, 1.04f, 0.91f, 1.04f), (3, 1.03f, 0.94f, 1.03f))
            .Turn("Body", (0, 5, 0, 0), (1.5f, 7, 0, 0), (3, 5, 0, 0))
            .Turn("Head", (0, 13, 7, 4), (0.75f, 15, 0, 0), (1.5f, 14, -7, -4), (2.25f, 15, 0, 0), (3, 13, 7, 4))
            .TurnBoth("Arm", (0, -14, 0, -10), (1.5f, -18, 0, -12), (3, -14, 0, -10))
            .Pout();

        // The arms have keys of their own because they take turns: the right one gestures until
        // about 1.3, and the left one lifts only after that.
        model.Motion("talk", 2).Blink(1.5f)
            .Scale("Body", (0, 1, 1, 1), (0.5f, 0.98f, 1.025f, 0.98f), (1, 1, 1, 1), (1.5f, 0.98f, 1.025f, 0.98f), (2, 1, 1, 1))
            .Turn("Head", (0, 0, 0, 0), (0.35f, 5, 5, 4), (0.7f, -4, 3, 2), (1.15f, 5, -5, -4), (1.6f, -4, -2, -2), (2, 0, 0, 0))
            .Turn("ArmR", (0, 0, 0, 8), (0.4f, -25, 0, 62), (0.65f, -20, 0, 45), (0.9f, -25, 0, 65), (1.3f, 0, 0, 12), (2, 0, 0, 8))
            .Turn("ArmL", (0, 0, 0, -8), (1, 0, 0, -12), (1.4f, -22, 0, -50), (1.7f, -10, 0, -28), (2, 0, 0, -8))
            .Chatter();

        // The head turns back by 0.7 of this, so that it stays calmer than the body: at weight 1
        // the body rolls 5 degrees and the head is left with 1.5.
        float sway = 5 * weight;
        // The left leg repeats the right one's turns 0.4 seconds apart, half the cycle: the 34
        // degrees at 0.45 for LegR come at 0.05 for LegL. That shift cuts LegL's curve in
        // mid-swing, hence the equal keys of 28 at both ends. Each arm swings against the leg on
        // its side, and the body rises twice, once for each step. A change to one leg needs the
        // same change in the other, half a cycle away.
        model.Motion("walk", 0.8f)
            .Move("Body", (0, 0, 0, 0), (0.2f, 0, 0.07f * light, 0), (0.4f, 0, 0, 0), (0.6f, 0, 0.07f * light, 0), (0.8f, 0, 0, 0))
            .Turn("Body", (0, 4, 0, 0), (0.2f, 4, 6, sway), (0.4f, 4, 0, 0), (0.6f, 4, -6, -sway), (0.8f, 4, 0, 0))
            .Scale("Body",
                (0, 1.03f, 0.96f, 1.03f), (0.2f, 0.98f, 1.03f, 0.98f), (0.4f, 1.03f, 0.96f, 1.03f),
                (0.6f, 0.98f, 1.03f, 0.98f), (0.8f, 1.03f, 0.96f, 1.03f))
            .Turn("Head", (0, -3, 0, 0), (0.2f, -3, -3, -sway * 0.7f), (0.4f, -3, 0, 0), (0.6f, -3, 3, sway * 0.7f), (0.8f, -3, 0, 0))
            .Step("LegR", At(0, 0, 0.34f), 0.14f).Step("LegL", At(0, 0, 0.34f), 0.14f, 0.5f)
            .Turn("LegR", (0, -20, 0, 0), (0.15f, 0, 0, 0), (0.3f, 4, 0, 0), (0.45f, 34, 0, 0), (0.62f, 8, 0, 0), (0.8f, -20, 0, 0))
            .Turn("LegL", (0, 28, 0, 0), (0.05f, 34, 0, 0), (0.22f, 8, 0, 0), (0.4f, -20, 0, 0), (0.55f, 0, 0, 0), (0.7f, 4, 0, 0), (0.8f, 28, 0, 0))
            .Turn("ArmR", (0, 35, 0, 15), (0.4f, -35, 0, 15), (0.8f, 35, 0, 15))
            .Turn("ArmL", (0, -35, 0, -15), (0.4f, 35, 0, -15), (0.8f, -35, 0, -15));

        // The right arm is already raised at the first key and ends there again, so that repeated
        // waves don't drop it in between. The last swing reaches only 108 instead of 112 and leads
        // back to 80.
        model.Motion("wave", 1.6f).Blink(1.2f)
            .Sway("Body", Channel.Rotation, default, At(0, 0, 3), 0, 2)
            .Turn("Head", (0, 0, 0, 0), (0.4f, -4, 0, -9), (0.8f, -4, 0, -5), (1.2f, -4, 0, -9), (1.6f, 0, 0, 0))
            .Turn("ArmR",
                (0, -14, 0, 80), (0.2f, -22, 0, 112), (0.4f, -22, 0, 74), (0.6f, -22, 0, 112),
                (0.8f, -22, 0, 74), (1, -22, 0, 112), (1.2f, -22, 0, 74), (1.4f, -22, 0, 108), (1.6f, -14, 0, 80))
            .Turn("ArmL", (0, 0, 0, -8), (0.8f, 0, 0, -16), (1.6f, 0, 0, -8))
            .Open((0, 1), (0.4f, 1.3f), (0.8f, 1), (1.2f, 1.3f), (1.6f, 1));
        return model;
    }
}
