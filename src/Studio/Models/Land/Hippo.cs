/*
 * Builds a hippo and the three motions it needs as a guest at a meal. Create shapes muzzle, head
 * and skin from the inside out, each used in the next, then hangs skin, arms, face and teeth on
 * the model from Critter.Create. AddMeals closes the chain with asking, eating and thanking, which
 * move those joints by name. Most clay is shaped on the right and doubled by Twin.
 */
using static Studio.Clay;

namespace Studio;

/// <summary>A gentle heavyweight: mostly belly and muzzle, with two proud teeth.</summary>
static class Hippo
{
    /// <summary>
    /// Each call makes a new model, so what one caller changes does not reach another.
    /// </summary>
    public static ModelDesign Create()
    {
        const int hide = 0x9c83f0, light = 0xd9c2ff;
        // The hip is the right one; the leg in the skin starts close to it and follows LegR.
        var model = Critter.Create("Hippo", neck: 1.05f, hip: At(0.3f, 0.28f, 0));

        // The muzzle has its own variable so that the two bumps for the nostrils join it before it
        // joins the head.
        var muzzle = Ball(At(0, 1.26f, 0.42f), At(0.56f, 0.35f, 0.4f), light)
            .Add(Ball(At(0.25f, 1.42f, 0.6f), At(0.17f, 0.14f, 0.16f), light).Twin(), 0.12f);
        // Ears are left out here and added to the skin instead. This shape is also handed to eyes,
        // nose, mouth and teeth as the surface around them.
        var head = Ball(At(0, 1.55f, 0), At(0.56f, 0.5f, 0.46f), hide)
            .Add(muzzle, 0.08f)
            .Blush(0.47f, 1.3f, 0.1f);
        // The belly is tinted first, so the lighter colour cannot touch tail or legs. In the ears
        // the pink ball starts at z 0.02 while the ear ends at 0.06, which colours the front
        // alone. The toes join the leg before On and Twin, so one call gives leg and toes their
        // joint and another doubles them all.
        var skin = Ball(At(0, 0.68f, 0), At(0.74f, 0.62f, 0.62f), hide).On("Body")
            .Tint(Ball(At(0, 0.6f, 0.6f), At(0.5f, 0.48f, 0.4f), 0), light)
            .Add(Stick(At(0, 0.6f, -0.58f), At(0, 0.68f, -0.76f), 0.07f, 0.06f, hide).On("Body"), 0.06f)
            .Add(head.On("Head"), 0.16f)
            .Add(Ball(At(0.4f, 2, -0.02f), At(0.13f, 0.15f, 0.08f), hide)
                .Tint(Ball(At(0.4f, 2, 0.09f), At(0.08f, 0.1f, 0.07f), 0), Paint.Pink).On("Head").Twin(), 0.05f)
            .Add(Stick(At(0.3f, 0.3f, 0), At(0.32f, 0.16f, 0.04f), 0.21f, 0.2f, hide)
                .Add(Ball(At(0.2f, 0.08f, 0.22f), 0.065f, light), 0.015f)
                .Add(Ball(At(0.33f, 0.08f, 0.25f), 0.07f, light), 0.015f)
                .Add(Ball(At(0.46f, 0.08f, 0.2f), 0.065f, light), 0.015f)
                .On("LegR").Twin(), 0.08f);

        // The teeth hang on Mouth, so AddMouth has to come first: a part with an unknown parent
        // throws. As children they are stretched with the mouth, up to 2.5 times its height when
        // it opens to eat. Both nostrils are one part named Nose, which needs no second joint.
        return model.Skin(skin, 3550)
            .AddArms(At(0.56f, 0.92f, 0.04f), Stick(At(0.56f, 0.92f, 0.04f), At(0.85f, 0.56f, 0.18f), 0.17f, 0.18f, hide), skin)
            .AddEyes("Head", head, 0.23f, 1.74f, 0.095f)
            .Part("Nose", "Head", At(0, 1.47f, 0.74f), Ball(At(0.22f, 1.48f, 0.72f), At(0.055f, 0.075f, 0.05f), 0x7a4fb5).Twin(), 160, head)
            .AddMouth("Head", head, 1.14f, 0.2f)
            .Part("Teeth", "Mouth", At(0, 1.2f, 0.78f),
                Box(At(0.1f, 1.19f, 0.845f), At(0.055f, 0.065f, 0.04f), 0.035f, Paint.White).Twin(), 160, head)
            .AddMotions(1.5f)
            .AddMeals();
    }

    /// <summary>A guest's manners: ask, eat and thanks.</summary>
    static ModelDesign AddMeals(this ModelDesign model)
    {
        // One hand rubs the belly, the other points at the mouth.
        model.Motion("ask", 2.4f).Blink(1.9f)
            .Sway("Body", Channel.Rotation, default, At(0, 0, 3))
            .Turn("Head", (0, -6, 0, 7), (0.6f, -9, 5, 9), (1.2f, -6, 0, 7), (1.8f, -9, -3, 5), (2.4f, -6, 0, 7))
            .Sway("ArmR", Channel.Rotation, At(-62, -42, 0), At(10, 6, 10), 0, 3)
            .Sway("ArmL", Channel.Rotation, At(-112, 22, 0), At(9, 0, 0), 0, 3)
            .Open((0, 0.5f), (0.3f, 1.6f), (0.6f, 0.5f), (0.9f, 1.6f), (1.2f, 0.5f), (2.4f, 0.5f));

        // Wide open, snap, and a long chew with the whole head.
        model.Motion("eat", 2.4f, loops: false).Shut((0.55f, 1.85f))
            .Scale("Mouth",
                (0, 1, 1, 1), (0.25f, 1.35f, 2.5f, 1.2f), (0.42f, 1.3f, 2.4f, 1.2f), (0.52f, 1.1f, 0.14f, 1),
                (0.75f, 0.8f, 0.4f, 1), (0.95f, 1.1f, 0.14f, 1), (1.15f, 0.8f, 0.4f, 1), (1.35f, 1.1f, 0.14f, 1),
                (1.55f, 0.8f, 0.4f, 1), (1.8f, 1.1f, 0.14f, 1), (2.1f, 1.1f, 1.3f, 1), (2.4f, 1, 1, 1))
            .Turn("Head",
                (0, 0, 0, 0), (0.25f, -16, 0, 0), (0.42f, -14, 0, 0), (0.54f, 12, 0, 0), (0.75f, 2, 0, 5), (0.95f, 7, 0, 0),
                (1.15f, 2, 0, -5), (1.35f, 7, 0, 0), (1.55f, 2, 0, 5), (1.8f, 8, 0, 0), (2.1f, -5, 0, 0), (2.4f, 0, 0, 0))
            .Scale("Head",
                (0, 1, 1, 1), (0.5f, 1, 1, 1), (0.6f, 1.06f, 0.95f, 1.03f), (0.75f, 1, 1.02f, 1), (0.95f, 1.06f, 0.95f, 1.03f),
                (1.15f, 1, 1.02f, 1), (1.35f, 1.06f, 0.95f, 1.03f), (1.55f, 1, 1.02f, 1), (1.8f, 1.04f, 0.97f, 1), (2.4f, 1, 1, 1))
            .Scale("Body", (0, 1, 1, 1), (1.75f, 1, 1, 1), (1.95f, 1.1f, 0.97f, 1.12f), (2.15f, 1.02f, 1.01f, 1.02f), (2.4f, 1, 1, 1))
            .TurnBoth("Arm", (0, 0, 0, 0), (0.25f, -50, -20, 20), (0.55f, -70, -30, 0), (1.8f, -60, -30, 0), (2.4f, 0, 0, 0));

        // Hands on the heart and a bow.
        model.Motion("thanks", 2, loops: false).Shut((0.35f, 1.4f))
            .Turn("Body", (0, 0, 0, 0), (0.3f, -4, 0, 0), (0.65f, 17, 0, 0), (1.1f, 17, 0, 0), (1.5f, -3, 0, 0), (2, 0, 0, 0))
            .Turn("Head", (0, 0, 0, 0), (0.3f, -6, 0, 0), (0.7f, 12, 0, 0), (1.1f, 12, 0, 0), (1.55f, -6, 0, 8), (2, 0, 0, 0))
            .TurnBoth("Arm", (0, 0, 0, 0), (0.35f, -72, -46, 0), (1.3f, -72, -46, 0), (1.6f, -20, 0, 35), (2, 0, 0, 0))
            .Open((0, 1), (0.5f, 1.2f), (1.4f, 1.3f), (2, 1));
        // The motions are in the model's list already; this return keeps the chain in Create
        // going. The head and mouth keys of ask end as they begin, so it can loop. The other two
        // play once and go from rest to rest. In eat the tracks depend on each other: the mouth
        // snaps shut at 0.52, the head nods at 0.54, they chew together until 1.8, and the body
        // swells at 1.95 for the swallow.
        return model;
    }
}
