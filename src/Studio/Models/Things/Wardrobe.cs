/*
 * Makes hats, a bow and a coat as separate models, each paired with the finch joint that carries
 * it. Garments are modelled around that joint as their origin. Dressed poses the finch and the
 * chosen garments at rest, then shifts each garment to its joint's place.
 */
using static Studio.Clay;

namespace Studio;

/// <summary>The finch's clothes. A template put below the joint Head or Body, with its place at zero, is worn.</summary>
static class Wardrobe
{
    public static readonly (string Joint, Func<ModelDesign> Make)[] All =
    [
        ("Head", () => Props.Prop("StrawHat", StrawHat(), 500)),
        ("Head", () => Props.Prop("Bow", Bow(), 300)),
        ("Head", () => Props.Prop("RainHat", RainHat(), 500)),
        ("Body", () => Props.Prop("RainCoat", RainCoat(), 600)),
    ];

    /// <summary>The finch in some of its clothes, for pictures.</summary>
    public static IEnumerable<PosedMesh> Dressed(params string[] clothes)
    {
        var finch = Finch.Create();
        // Names are known only once models are made, so each enumeration builds all the garments
        // before filtering. Unknown names are passed over silently, and the order is that of All.
        // A shift is enough because nothing is turned at rest.
        return Posing.Pose(finch).Concat(All.Select(static each => (each.Joint, Model: each.Make())).Where(each => clothes.Contains(each.Model.Name))
            .SelectMany(each => Posing.Pose(each.Model)
                .Select(part => part with { Positions = Array.ConvertAll(part.Positions, point => point + finch.PlaceOf(each.Joint)) })));
    }

    static Shape StrawHat() =>
        Brim(0.72f, 0xffd98a).Move(0, 0.84f, 0)
            .Add(Ball(At(0, 0.9f, 0), At(0.44f, 0.42f, 0.43f), 0xffe3a3).Tint(Box(At(0, 1.01f, 0), At(1, 0.07f, 1), 0.01f, 0), Paint.Red), 0.05f)
            .Turn(At(0, 0.6f, 0), -9, 0, 6);

    /// <summary>
    /// With equal inner and outer radii the star has no points and becomes a nearly round disc,
    /// which the quarter turn lays flat.
    /// </summary>
    static Shape Brim(float radius, int color) => Cookie(Outline.Star(24, radius, radius), 0.065f, color).Turn(default, 90, 0, 0);

    /// <summary>
    /// The loop is doubled before the knot, tilt and move, so both halves match around the bow's
    /// own middle.
    /// </summary>
    static Shape Bow() =>
        Ball(At(0.2f, 0, 0), At(0.2f, 0.15f, 0.1f), Paint.Pink).Turn(default, 0, 0, 14).Twin()
            .Add(Ball(At(0, 0, 0.03f), At(0.085f, 0.09f, 0.1f), Paint.Berry), 0.02f)
            .Turn(default, -28, 14, -24).Move(0.27f, 0.93f, 0.24f);

    static Shape RainHat() =>
        Brim(0.72f, Paint.Red).Move(0, 0.74f, -0.06f)
            .Add(Ball(At(0, 0.74f, 0), At(0.58f, 0.56f, 0.55f), Paint.Red), 0.1f)
            .Turn(At(0, 0.6f, 0), -12, 0, 0);

    /// <summary>Wide at the hem, so that short legs can run in it.</summary>
    static Shape RainCoat()
    {
        var coat = Ball(At(0, 0.4f, 0), At(0.6f, 0.58f, 0.56f), Paint.Red).Add(Stick(At(0, 0.4f, 0), At(0, 0.1f, 0), 0.5f, 0.61f, Paint.Red), 0.1f)
            .Cut(Box(At(0, -1.04f, 0), At(2, 1, 2), 0.02f, 0), 0.06f);
        // Each button is placed where a line from far in front, at z 4, going backward meets the
        // coat, so it follows the curved surface.
        foreach (float y in (float[])[0.5f, 0.3f, 0.1f])
            coat = coat.Add(Ball(coat.Touch(At(0.11f, y, 4), -Vector3.UnitZ), 0.065f, Paint.Cream), 0.01f);
        return coat;
    }
}
