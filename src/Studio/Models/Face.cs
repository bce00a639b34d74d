using static Studio.Clay;

namespace Studio;

/// <summary>Eyes and mouths are parts of their own, finely meshed and laid onto the head, so that they can blink and talk.</summary>
static class Face
{
    /// <summary>
    /// Two dark, shiny eyes, EyeR and EyeL, and behind them, inside the head, the arcs of closed laughing eyes,
    /// LaughR and LaughL, which a happy motion brings forward.
    /// </summary>
    public static ModelDesign AddEyes(this ModelDesign model, string joint, Shape head, float x, float y, float size)
    {
        foreach (int side in (int[])[1, -1])
        {
            var place = head.Touch(At(side * x, y, 3), -Vector3.UnitZ);
            var normal = Vector3.Normalize(head.Slope(place, 0.03f));
            float yaw = float.RadiansToDegrees(MathF.Atan2(normal.X, normal.Z)), pitch = -float.RadiansToDegrees(MathF.Asin(normal.Y));

            // The sparks sit on the same side of both eyes: they mirror one window.
            var eye = Ball(default, At(size, size * 1.25f, size * 0.5f), Paint.Ink)
                .Tint(Ball(At(0, -size * 1.05f, size * 0.5f), At(size * 0.75f, size * 0.62f, size), 0), 0x6b4fa8)
                .Tint(Ball(At(-size * 0.3f, size * 0.5f, size * 0.5f), size * 0.36f, 0), Paint.White)
                .Tint(Ball(At(size * 0.38f, -size * 0.35f, size * 0.5f), size * 0.17f, 0), Paint.White);
            var arc = Rope(Paint.Ink, Bead(-size, -size * 0.3f, 0, size * 0.2f), Bead(-size * 0.55f, size * 0.3f, 0, size * 0.24f),
                Bead(0, size * 0.5f, 0, size * 0.25f), Bead(size * 0.55f, size * 0.3f, 0, size * 0.24f), Bead(size, -size * 0.3f, 0, size * 0.2f));
            string letter = side > 0 ? "R" : "L";
            var inside = place - normal * size;
            model.Part("Eye" + letter, joint, place, Laid(eye, pitch, yaw, place), 400)
                .Part("Laugh" + letter, joint, inside, Laid(arc, pitch, yaw, inside), 150);
        }
        return model;
    }

    /// <summary>An open, laughing mouth, Mouth: flat above and round below, with a tongue.</summary>
    public static ModelDesign AddMouth(this ModelDesign model, string joint, Shape head, float y, float width)
    {
        var place = head.Touch(At(0, y, 3), -Vector3.UnitZ);
        var normal = Vector3.Normalize(head.Slope(place, 0.03f));
        float w = width, pitch = -float.RadiansToDegrees(MathF.Asin(normal.Y));
        var mouth = Cookie(Outline.Soft(To(-w, w * 0.35f), To(0, w * 0.22f), To(w, w * 0.35f), To(w * 0.72f, -w * 0.45f), To(0, -w * 0.8f), To(-w * 0.72f, -w * 0.45f)),
                w * 0.16f, Paint.Mouth)
            .Tint(Ball(At(0, -w * 0.85f, 0), At(w * 0.62f, w * 0.5f, w), 0), 0xff7f8f);
        return model.Part("Mouth", joint, place, Laid(mouth, pitch, 0, place), 260);
    }

    static Shape Laid(Shape shape, float pitch, float yaw, Vector3 place) =>
        shape.Turn(default, pitch, yaw, 0).Move(place.X, place.Y, place.Z);
}
