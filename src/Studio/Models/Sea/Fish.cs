/*
 * Turns a FishForm into a finished model: joints first, then trunk, fins and pattern, then face
 * and side fins, and motions at the end. The trunk is kept apart from the full skin, because nose,
 * cheeks and shoulders are found by touching it from outside, and fins or horns would be in the
 * way. Joint places are given in the model's own space, not relative to the parent.
 */
using static Studio.Clay;

namespace Studio;

/// <summary>One recipe for a whole sea: each <see cref="FishForm"/> gives a fish that a child knows by its outline alone.</summary>
static class Fish
{
    public static ModelDesign Create(FishForm form)
    {
        var (size, tailEnd) = (form.Size, -form.Size.Z - 0.12f);
        var model = new ModelDesign(form.Name) { BestSide = -68 }
            .Joint("Body", "Root", 0, 0, 0)
            .Joint("Tail", "Body", 0, 0, -size.Z * 0.45f)
            .Joint("TailFin", "Tail", 0, 0, tailEnd + 0.1f);
        string parent = "Body";
        // Hangs the joints in a chain, so their order in the form matters: the Lantern gets Body,
        // Rod, Lamp, and the lamp follows its rod.
        foreach (var (name, place) in form.Joints)
        {
            model.Joint(name, parent, place.X, place.Y, place.Z);
            parent = name;
        }

        var back = Rope(form.Body, Bead(0, 0, -size.Z * 0.25f, MathF.Min(size.X, size.Y) * 0.72f), Bead(0, 0, tailEnd + 0.05f, 0.12f));
        // The box's top lies at half height times Waterline: 0.62 * -0.35 = -0.217 by default. At
        // -2 it sinks below the trunk, and no belly colour shows.
        var trunk = form.Build(Ball(At(0, 0, size.Z * 0.1f), size * At(1, 1, 0.9f), form.Body).On("Body").Add(back.On("Tail"), 0.22f))
            .Tint(Box(At(0, size.Y * form.Waterline - 2, 0), At(4, 2, 4), 0.01f, 0).Turn(At(0, size.Y * form.Waterline, 0), -6, 0, 0), form.Belly);
        var skin = trunk.Add(Fin(form.Fins, 0.075f, form.Tail).Move(0, 0, tailEnd).On("TailFin"), 0.07f);
        if (form.Back.Length > 0) skin = skin.Add(Fin(form.Fins, 0.075f, form.Back).Move(0, size.Y * 0.96f, 0).On("Body"), 0.07f);
        if (form.Keel.Length > 0) skin = skin.Add(Fin(form.Fins, 0.075f, form.Keel).Move(0, -size.Y * 0.96f, 0).On("Body"), 0.07f);
        // Comes after the fins, so stripes run across them too.
        skin = form.Finish(skin);

        var nose = trunk.Touch(At(0, -size.Y * 0.15f, 4), -Vector3.UnitZ);
        // Keeps the cheek at least 0.36 behind the nose, which matters on short fish.
        var cheek = trunk.Touch(At(4, -size.Y * 0.16f, MathF.Min(size.Z * 0.62f, nose.Z - 0.36f)), -Vector3.UnitX);
        skin = skin.Tint(Ball(cheek, At(0.2f, 0.075f, 0.11f), 0).Twin(), Paint.Blush);

        // Sunk 0.03 into the trunk, so that no gap opens when the fin flaps.
        var shoulder = trunk.Touch(At(4, -size.Y * 0.28f, size.Z * 0.08f), -Vector3.UnitX) - At(0.03f, 0, 0);
        float reach = form.Wings;
        var wing = Ball(At(0.04f, 0, -reach * 0.75f), At(0.07f, reach * 0.55f, reach), form.Fins)
            .Turn(default, 22, -28, 0).Move(shoulder);

        // A smile around the nose, to be seen from both sides.
        Vector2[] curve = Outline.Soft(
            To(0.2f, 0.05f), To(-0.08f, 0), To(-0.27f, 0.08f), To(-0.2f, -0.06f), To(-0.05f, -0.13f), To(0.2f, -0.14f));
        var smile = new Slab(curve, 0, 1, 0.01f, 0).Turn(default, 0, -90, 0).Move(0, nose.Y, nose.Z);
        var mouth = trunk.Layer(smile, 0.018f, Paint.Mouth).Tint(Ball(nose - At(0, 0.15f, 0.04f), At(2, 0.075f, 0.13f), 0), 0xff7f8f);

        model.Skin(skin, 2200)
            .AddSideEyes("Body", trunk, size.Y * 0.2f, size.Z * 0.5f, form.Eye)
            .Part("FinR", "Body", shoulder, wing, 200, trunk)
            .Part("FinL", "Body", shoulder with { X = -shoulder.X }, wing.Mirror(), 200, trunk)
            .Part("Mouth", "Body", nose - At(0, 0.03f, 0.1f), mouth, 300, trunk)
            .AddSwimming(form.Gait);
        // Must come last, since manners look up motions by name that AddSwimming has made.
        form.Manners(model);
        return model;
    }
}
