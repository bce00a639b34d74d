using static Studio.Clay;

namespace Studio;

/// <summary>Eyes and mouths are parts of their own, finely meshed and laid onto the head, so that they can blink and talk.</summary>
static class Face
{
    /// <summary>Two dark, shiny eyes that look ahead.</summary>
    public static ModelDesign AddEyes(this ModelDesign model, string joint, Shape head, float x, float y, float size)
    {
        var eye = Ball(default, At(size, size * 1.25f, size * 0.5f), Paint.Ink)
            .Tint(Ball(At(0, -size * 0.74f, size * 0.5f), At(size * 0.58f, size * 0.32f, size), 0), 0x6b4fa8)
            .Sparkle(size);
        return model.AddEye("R", joint, head, At(x, y, 4), -Vector3.UnitZ, eye, size)
            .AddEye("L", joint, head, At(-x, y, 4), -Vector3.UnitZ, eye, size);
    }

    /// <summary>Round white eyes on both sides of a fish, looking a little ahead.</summary>
    public static ModelDesign AddSideEyes(this ModelDesign model, string joint, Shape head, float y, float z, float size)
    {
        foreach (int side in (int[])[1, -1])
        {
            var pupil = At(-side * size * 0.2f, -size * 0.02f, size * 0.4f);
            var eye = Ball(default, At(size, size * 1.08f, size * 0.6f), Paint.White)
                .Tint(Ball(pupil, At(size * 0.7f, size * 0.78f, size), 0), Paint.Ink)
                .Tint(Ball(pupil - At(0, size * 0.45f, 0), At(size * 0.4f, size * 0.24f, size), 0), 0x6b4fa8)
                .Sparkle(size * 0.8f, pupil.X);
            model.AddEye(side > 0 ? "R" : "L", joint, head, At(side * 4, y, z), At(-side, 0, 0), eye, size);
        }
        return model;
    }

    /// <summary>The white sparks that make an eye alive. They sit on the same side of both eyes: they mirror one window.</summary>
    static Shape Sparkle(this Shape eye, float size, float middle = 0) => eye
        .Tint(Ball(At(middle - size * 0.3f, size * 0.5f, size * 0.5f), size * 0.36f, 0), Paint.White)
        .Tint(Ball(At(middle + size * 0.28f, -size * 0.1f, size * 0.5f), size * 0.22f, 0), Paint.White);

    /// <summary>
    /// An eye where a finger would touch the head. Behind it, inside the head, wait the arc of a closed laughing eye
    /// and a sad lid; motions bring them forward.
    /// </summary>
    static ModelDesign AddEye(this ModelDesign model, string side, string joint, Shape head, Vector3 from, Vector3 way, Shape eye, float size)
    {
        var place = head.Touch(from, way);
        var normal = Vector3.Normalize(head.Slope(place, 0.03f));
        float yaw = float.RadiansToDegrees(MathF.Atan2(normal.X, normal.Z)), pitch = -float.RadiansToDegrees(MathF.Asin(normal.Y));
        var inside = place - normal * size * 1.2f;

        var arc = Rope(Paint.Ink, Bead(-size, -size * 0.3f, 0, size * 0.2f), Bead(-size * 0.55f, size * 0.3f, 0, size * 0.24f),
            Bead(0, size * 0.5f, 0, size * 0.25f), Bead(size * 0.55f, size * 0.3f, 0, size * 0.24f), Bead(size, -size * 0.3f, 0, size * 0.2f));
        var skin = head.Color(place);
        int color = (int)(skin.X * 255) << 16 | (int)(skin.Y * 255) << 8 | (int)(skin.Z * 255);
        // Its lower rim falls towards the outside: the look of a child that lost a balloon.
        float slant = side == "R" ? -20 : 20;
        var lid = Ball(default, At(size * 1.14f, size * 1.4f, size * 0.66f), color)
            .Cut(Box(At(0, -size * 1.5f, 0), At(size * 3, size * 2, size * 2), size * 0.1f, 0).Turn(default, 0, 0, slant), size * 0.12f);

        return model.Part("Eye" + side, joint, place, Laid(eye, pitch, yaw, place), 400)
            .Part("Laugh" + side, joint, inside, Laid(arc, pitch, yaw, inside), 130)
            .Part("Lid" + side, joint, inside, Laid(lid, pitch, yaw, inside), 110);
    }

    /// <summary>An open, laughing mouth, Mouth: flat above and round below, with a tongue.</summary>
    public static ModelDesign AddMouth(this ModelDesign model, string joint, Shape head, float y, float width)
    {
        var place = head.Touch(At(0, y, 4), -Vector3.UnitZ);
        var normal = Vector3.Normalize(head.Slope(place, 0.03f));
        // Facing the feet, it would not be seen.
        float w = width, pitch = Math.Clamp(-float.RadiansToDegrees(MathF.Asin(normal.Y)), -15, 15);
        Vector2[] smile = Outline.Soft(
            To(-w, w * 0.35f), To(0, w * 0.22f), To(w, w * 0.35f), To(w * 0.72f, -w * 0.45f), To(0, -w * 0.8f), To(-w * 0.72f, -w * 0.45f));
        var mouth = Cookie(smile, w * 0.16f, Paint.Mouth)
            .Tint(Ball(At(0, -w * 0.85f, 0), At(w * 0.62f, w * 0.5f, w), 0), 0xff7f8f);
        return model.Part("Mouth", joint, place, Laid(mouth, pitch, 0, place), 260);
    }

    /// <summary>Two pink cheeks painted onto a head.</summary>
    public static Shape Blush(this Shape head, float x, float y, float size, int color = Paint.Blush)
    {
        var place = head.Touch(At(x, y, 4), -Vector3.UnitZ);
        return head.Tint(Ball(place, At(size, size * 0.72f, size), 0).Twin(), color);
    }

    static Shape Laid(Shape shape, float pitch, float yaw, Vector3 place) =>
        shape.Turn(default, pitch, yaw, 0).Move(place);
}
