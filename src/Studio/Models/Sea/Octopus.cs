/*
 * Models a head with eight two-part arms and gives the arms their own wave in all motions. Create
 * takes the common motions from AddSwimming, then goes through them and adds a sway for each arm
 * and hand. The octopus has no joints named for tail or fins, so Wag and Flap pass it by.
 */
using static Studio.Clay;

namespace Studio;

/// <summary>A big-headed octopus whose arms never rest.</summary>
static class Octopus
{
    const int arms = 8;

    public static ModelDesign Create()
    {
        const int skinColor = 0xf0609e;
        var model = new ModelDesign("Octopus").Joint("Body", "Root", 0, 0, 0);
        var head = Ball(At(0, 0.85f, -0.05f), At(0.92f, 0.95f, 0.86f), skinColor)
            .Add(Ball(At(0, 0.12f, 0), At(0.66f, 0.42f, 0.62f), skinColor), 0.2f)
            .Blush(0.55f, 0.42f, 0.14f, 0xd8407f);
        var dots = Dots(Bead(0.5f, 1.5f, 0.3f, 0.13f), Bead(0.25f, 1.72f, 0.2f, 0.09f), Bead(0.68f, 1.2f, 0.3f, 0.08f));
        var skin = head.Tint(dots, 0xff9cc4).On("Body");
        for (int i = 0; i < arms; i++)
        {
            // The half step puts the first arm at 22.5 degrees, so none points straight ahead
            // under the face.
            var (x, z) = MathF.SinCos((i + 0.5f) * MathF.Tau / arms);
            string upper = "Arm" + i, lower = "Hand" + i;
            model.Joint(upper, "Body", x * 0.45f, -0.05f, z * 0.42f).Joint(lower, upper, x * 0.95f, -0.5f, z * 0.85f);
            // Arm and hand share this bead, close to the lower joint, so the two ropes stay joined
            // when it bends.
            var elbow = Bead(x * 0.95f, -0.52f, z * 0.85f, 0.17f);
            var arm = Rope(skinColor, Bead(x * 0.4f, 0, z * 0.38f, 0.25f), Bead(x * 0.72f, -0.32f, z * 0.66f, 0.2f), elbow);
            var hand = Rope(skinColor, elbow,
                Bead(x * 1.22f, -0.58f, z * 1.1f, 0.14f), Bead(x * 1.4f, -0.42f, z * 1.26f, 0.11f), Bead(x * 1.36f, -0.25f, z * 1.22f, 0.09f));
            skin = skin.Add(arm.On(upper), 0.12f).Add(hand.On(lower), 0.04f);
        }
        model.Skin(skin, 4000)
            .AddEyes("Body", head, 0.34f, 0.85f, 0.17f)
            .AddMouth("Body", head, 0.36f, 0.2f)
            .AddSwimming(new() { Beat = 1.6f });

        foreach (var motion in model.Motions)
        {
            bool sad = motion.Name == "sad", lively = motion.Name is "happy" or "swim" or "flee";
            float lift = sad ? -22 : motion.Name == "happy" ? 35 : 0, wave = sad ? 4 : lively ? 24 : 11;
            for (int i = 0; i < arms; i++)
            {
                // Outwards and up, seen from the middle.
                var (x, z) = MathF.SinCos((i + 0.5f) * MathF.Tau / arms);
                var up = At(-z, 0, x);
                // Swimming arms pull together. Otherwise i * 3 % 8 gives eight different starts,
                // 0, 0.375, 0.75, 0.125 and so on, with neighbours well apart.
                float phase = motion.Name == "swim" ? 0 : i * 3 % arms / (float)arms;
                // The cycles are whole numbers, so loops close; idle, sad and talk are long enough
                // for two.
                motion.Sway("Arm" + i, Channel.Rotation, up * lift, up * wave, phase, motion.Length > 1.9f ? 2 : 1)
                    .Sway("Hand" + i, Channel.Rotation, up * lift * 0.6f, up * wave * 1.5f, phase + 0.2f, motion.Length > 1.9f ? 2 : 1);
            }
        }
        return model;
    }
}
