/*
 * Builds a rabbit whose dungarees are just colour on its skin and whose ears are bones of that
 * skin. Create adds the ear joints, shapes head, ear and body, hangs everything on the model, and
 * finally gives the shared motions extra keys for the ears.
 */
using static Studio.Clay;

namespace Studio;

/// <summary>A lively rabbit with long ears that lag behind, in blue dungarees.</summary>
static class Rabbit
{
    public static ModelDesign Create()
    {
        const int fur = 0xfff4ea, cloth = Paint.Blue;
        // The ear joints must exist before Skin is called, which takes the joints named so far as
        // its bones.
        var model = Critter.Create("Rabbit", neck: 0.95f, hip: At(0.2f, 0.24f, 0))
            .Joint("EarR", "Head", 0.2f, 1.78f, -0.02f).Joint("EarL", "Head", -0.2f, 1.78f, -0.02f);

        var head = Ball(At(0, 1.36f, 0), At(0.58f, 0.5f, 0.5f), fur)
            .Add(Ball(At(0.14f, 1.2f, 0.4f), At(0.17f, 0.13f, 0.13f), fur).Twin(), 0.06f)
            .Blush(0.39f, 1.22f, 0.11f);
        // The ear reaches down to about 1.7, below the head's top at 1.86, so its root is buried.
        // It is tilted around that root, near the joint.
        var ear = Ball(At(0.25f, 2.18f, -0.03f), At(0.15f, 0.48f, 0.1f), fur)
            .Tint(Ball(At(0.25f, 2.18f, 0.1f), At(0.085f, 0.36f, 0.1f), 0), Paint.Pink)
            .Turn(At(0.2f, 1.78f, 0), 0, 0, -8);
        // The cloth is tinted before buttons and tail are added. The trouser box covers everything
        // up to 0.64, so a tail added earlier would turn blue. Dolls repeats the body's size in
        // its Chest form.
        var skin = Ball(At(0, 0.58f, 0), At(0.46f, 0.54f, 0.43f), fur).On("Body")
            .Tint(Box(At(0, 0.3f, 0), At(1, 0.34f, 1), 0.02f, 0), cloth)
            .Tint(Box(At(0, 0.66f, 0.4f), At(0.21f, 0.19f, 0.4f), 0.05f, 0), cloth)
            .Tint(Box(At(0.2f, 0.8f, 0), At(0.055f, 0.4f, 1), 0.02f, 0).Twin(), cloth)
            .Add(Ball(At(0.2f, 0.78f, 0.345f), 0.06f, Paint.Yellow).On("Body").Twin(), 0.01f)
            .Add(Ball(At(0, 0.4f, -0.47f), 0.18f, 0xffffff).On("Body"), 0.05f)
            .Add(head.On("Head"), 0.13f)
            .Add(ear.On("EarR").Twin(), 0.06f)
            .Add(Stick(At(0.2f, 0.28f, 0), At(0.21f, 0.2f, 0.02f), 0.16f, 0.14f, cloth)
                .Add(Ball(At(0.22f, 0.11f, 0.14f), At(0.16f, 0.11f, 0.28f), fur), 0.03f).On("LegR").Twin(), 0.06f);

        // The chain changes model itself, so its result is not needed.
        model.Skin(skin, 3600)
            .AddArms(At(0.34f, 0.8f, 0), Stick(At(0.34f, 0.8f, 0), At(0.6f, 0.5f, 0.1f), 0.11f, 0.135f, fur), skin)
            .AddEyes("Head", head, 0.24f, 1.44f, 0.1f)
            .Part("Nose", "Head", At(0, 1.3f, 0.52f), Ball(At(0, 1.3f, 0.53f), At(0.085f, 0.06f, 0.06f), 0xff6f91), 100, head)
            .AddMouth("Head", head, 1.13f, 0.14f)
            .Part("Teeth", "Mouth", At(0, 1.16f, 0.5f),
                Box(At(0.038f, 1.155f, 0.53f), At(0.036f, 0.05f, 0.03f), 0.02f, Paint.White).Twin(), 120, head)
            .AddMotions(0.8f);

        // The indexer throws for a motion that does not exist, so this has to follow AddMotions.
        // Here and in the motions below the last key repeats the first, which lets the ears loop
        // without a jump.
        model["idle"].TurnBoth("Ear",
            (0, 0, 0, 0), (1, -4, 0, -3), (1.8f, 0, 0, 0), (1.95f, -12, 0, -18), (2.15f, 3, 0, 4), (2.4f, 0, 0, 0), (4, 0, 0, 0));
        model["happy"].TurnBoth("Ear",
            (0, 0, 0, 0), (0.2f, 14, 0, -6), (0.42f, -30, 0, -12), (0.62f, 0, 0, 0),
            (0.8f, 22, 0, 4), (0.98f, -22, 0, -14), (1.2f, 0, 0, 0));
        // The ears hang for the whole motion and sink just 6 degrees further in the middle.
        model["sad"].TurnBoth("Ear", (0, -22, 0, -62), (1.5f, -24, 0, -68), (3, -22, 0, -62));
        model["talk"].TurnBoth("Ear", (0, 0, 0, 0), (0.45f, -10, 0, -6), (1, 4, 0, 0), (1.5f, -8, 0, -8), (2, 0, 0, 0));
        // Two equal swings of 0.4 each, back at 0 and forward at 0.2.
        model["walk"].TurnBoth("Ear", (0, -16, 0, -6), (0.2f, 10, 0, 0), (0.4f, -16, 0, -6), (0.6f, 10, 0, 0), (0.8f, -16, 0, -6));
        return model;
    }
}
