/*
 * Builds a finch as a tree of joints with clay, triangle counts and motions. Create first shapes
 * the head, the skin and the scarf, then hangs them on the model from Critter.Create in one chain,
 * which AddBeak and AddDriving extend. Both change the model they get and return it. The order in
 * the chain matters: a part needs its parent's place, and the skin takes as bones the joints that
 * exist when it is added.
 */
using static Studio.Clay;

namespace Studio;

/// <summary>The main character: a small, round finch with a beak that talks and a scarf that can be taken off.</summary>
static class Finch
{
    public static ModelDesign Create()
    {
        const int feathers = Paint.Yellow, wing = 0xffb02a, beak = Paint.Orange;
        // The hip lies on the model's right, at +x. The foot below is shaped around the same spot
        // and given to LegR.
        var model = Critter.Create("Finch", neck: 1.0f, hip: At(0.2f, 0.24f, 0.02f));

        // Kept apart from the skin because the eyes and the beak need the bare head too. Dolls
        // presses the tuft down onto a ball with this same centre and size, so a change here has
        // to be made in its Hat form as well.
        var head = Ball(At(0, 1.42f, 0), At(0.64f, 0.57f, 0.57f), feathers).Blush(0.42f, 1.27f, 0.115f);
        // The cream belly is tinted before tail, head and feet are added, so the colour stays on
        // the body. Each lump names the joint that it follows. Dolls repeats the body's centre and
        // size for its Chest form.
        var skin = Ball(At(0, 0.62f, 0), At(0.54f, 0.56f, 0.5f), feathers).On("Body")
            .Tint(Ball(At(0, 0.5f, 0.5f), At(0.37f, 0.46f, 0.4f), 0), Paint.Cream)
            .Add(Stick(At(0, 0.45f, -0.4f), At(0, 0.56f, -0.66f), 0.16f, 0.1f, wing).On("Body"), 0.14f)
            .Add(head.On("Head"), 0.18f)
            .Add(Rope(wing, Bead(0, 1.9f, 0, 0.1f), Bead(0.03f, 2.1f, -0.02f, 0.085f), Bead(0.13f, 2.2f, -0.06f, 0.06f)).On("Head"), 0.08f)
            .Add(Rope(wing, Bead(-0.04f, 1.9f, 0, 0.08f), Bead(-0.13f, 2.04f, -0.02f, 0.07f), Bead(-0.24f, 2.08f, -0.05f, 0.05f)).On("Head"), 0.08f)
            .Add(Rope(beak,
                Bead(0.2f, 0.2f, 0.02f, 0.1f), Bead(0.21f, 0.09f, 0.06f, 0.095f), Bead(0.24f, 0.09f, 0.24f, 0.11f)).On("LegR").Twin(), 0.05f);

        // The white stripe is a thin box turned by 45 degrees, so that it crosses the ring where
        // it lies, at 0.33 to the side and 0.3 to the front. It hardly reaches past the ring's
        // middle and leaves the far side teal.
        var scarf = Ring(default, 0.43f, 0.135f, Paint.Teal).Move(0, 0.99f, 0)
            .Tint(Box(At(0.33f, 1, 0.3f), At(0.05f, 0.3f, 0.5f), 0.02f, 0).Turn(At(0.33f, 1, 0.3f), 0, 45, 0), Paint.White);
        // The first bead lies exactly on the joint of ScarfTail, so the tail swings from its knot.
        var tail = Rope(Paint.Teal, Bead(0.24f, 0.94f, 0.5f, 0.12f), Bead(0.3f, 0.78f, 0.56f, 0.1f), Bead(0.34f, 0.58f, 0.55f, 0.115f))
            .Tint(Box(At(0.33f, 0.58f, 0.5f), At(0.4f, 0.035f, 0.4f), 0.01f, 0), Paint.White);

        // Joints added after Skin are no bones of it. ScarfTail hangs on Scarf and moves with it,
        // so Scarf has to come first.
        return model.Skin(skin, 3000)
            .AddArms(At(0.43f, 0.84f, 0.03f), Ball(At(0.6f, 0.65f, 0.03f), At(0.13f, 0.33f, 0.2f), wing).Turn(At(0.6f, 0.65f, 0), 0, 0, 34), skin)
            .AddEyes("Head", head, 0.27f, 1.47f, 0.115f)
            .AddBeak(head, beak)
            .Part("Scarf", "Body", At(0, 0.99f, 0), scarf, 480, skin)
            .Part("ScarfTail", "Scarf", At(0.24f, 0.94f, 0.5f), tail, 220, skin)
            .AddMotions()
            .AddDriving();
    }

    /// <summary>The lower half falls open when the finch talks.</summary>
    static ModelDesign AddBeak(this ModelDesign model, Shape head, int color)
    {
        // The mouth-coloured ball reaches down to 1.225, a little below the beak's 1.25, and shows
        // once the jaw drops.
        var upper = Ball(At(0, 1.35f, 0.59f), At(0.2f, 0.1f, 0.22f), color)
            .Add(Ball(At(0, 1.3f, 0.53f), At(0.14f, 0.075f, 0.17f), Paint.Mouth), 0.01f);
        // The tinting ball ends at 1.285 and the jaw's top is at 1.345, so just the upper side
        // gets the second colour.
        var lower = Ball(At(0, 1.27f, 0.57f), At(0.155f, 0.075f, 0.18f), 0xf2702a)
            .Tint(Ball(At(0, 1.37f, 0.6f), At(0.14f, 0.085f, 0.2f), 0), 0xff7f8f);
        // The jaw's pivot at z 0.42 is near the back end of its clay, which spans 0.39 to 0.75, so
        // a turn opens it at the front.
        return model.Part("Beak", "Head", At(0, 1.33f, 0.5f), upper, 240, head)
            .Part("Jaw", "Head", At(0, 1.31f, 0.42f), lower, 200, head);
    }

    /// <summary>Sitting at the wheel: bobbing with the road, cheering, or shaken by a bump.</summary>
    static ModelDesign AddDriving(this ModelDesign model)
    {
        // The single Leg key holds the legs bent for the whole motion. The arms have opposite
        // signs for y and z because they mirror each other, and phases half a cycle apart, as if
        // steering. The bump below starts and ends on the middle pose of head, arms and legs used
        // here, so it can join this motion without a jump.
        model.Motion("drive", 2.4f).Blink(1.7f)
            .Sway("Root", Channel.Position, default, At(0, 0.03f, 0), cycles: 4)
            .Sway("Body", Channel.Scale, At(1, 1, 1), At(-0.012f, 0.025f, -0.012f), 0.2f, 4)
            .Sway("Head", Channel.Rotation, At(-3, 0, 0), At(2, 5, 4), cycles: 1)
            .TurnBoth("Leg", (0, -80, 0, 0))
            .Sway("ArmR", Channel.Rotation, At(-68, -14, 10), At(7, 0, 0), 0, 2)
            .Sway("ArmL", Channel.Rotation, At(-68, 14, -10), At(7, 0, 0), 0.5f, 2);

        // Both wings up, bouncing on the seat.
        model.Motion("cheer", 1.2f).Laugh(0.12f, 1.08f)
            .Sway("Root", Channel.Position, At(0, 0.07f, 0), At(0, 0.07f, 0), 0.25f, 3)
            .Sway("Body", Channel.Scale, At(1, 1, 1), At(-0.03f, 0.05f, -0.03f), 0.2f, 3)
            .Sway("Head", Channel.Rotation, At(-8, 0, 0), At(0, 0, 9))
            .TurnBoth("Leg", (0, -80, 0, 0))
            .Sway("ArmR", Channel.Rotation, At(-8, 0, 96), At(0, 0, 16), 0, 3)
            .Sway("ArmL", Channel.Rotation, At(-8, 0, -96), At(0, 0, 16), 0, 3);

        // Thrown forward and back, then it shakes the stars out of its head.
        model.Motion("bump", 1.6f, loops: false).Shut((0.08f, 0.22f), (0.72f, 1.05f))
            .Turn("Body", (0, 0, 0, 0), (0.12f, 26, 0, 0), (0.32f, -12, 0, 0), (0.5f, 5, 0, 0), (0.7f, 0, 0, 0), (1.6f, 0, 0, 0))
            .Turn("Head",
                (0, -3, 0, 0), (0.16f, 24, 0, 0), (0.38f, -18, 0, 0), (0.6f, 6, 0, 8), (0.75f, 6, 24, 0),
                (0.9f, 6, -24, 0), (1.05f, 4, 18, 0), (1.2f, 2, -10, 0), (1.6f, -3, 0, 0))
            .TurnBoth("Leg", (0, -80, 0, 0))
            .TurnBoth("Arm", (0, -68, -14, 10), (0.14f, -95, 0, 40), (0.4f, -40, 0, 55), (0.8f, -68, -14, 10), (1.6f, -68, -14, 10))
            .Open((0, 0.3f), (0.14f, 1.5f), (0.6f, 0.8f), (1.6f, 0.3f));
        // Motion has already listed the three motions in the model, so the model itself goes back
        // to the chain in Create.
        return model;
    }
}
