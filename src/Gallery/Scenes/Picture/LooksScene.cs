/*
 * Shows the same lumps on a hill under changing light. Build makes the things once and then chains
 * blends on a single SceneLook: to reef, lateLight, evening and at last a default Look. What a
 * Look here leaves out keeps that type's default.
 */
namespace Gallery;

sealed class LooksScene : GalleryScene
{
    public override string Title => "One place in four lights: a sunny day, under water, late light, a blue evening";
    public override float PictureAt => 3;

    static readonly Look reef = new()
    {
        ToSun = new(0.1f, 1, -0.3f), Sun = new(0.9f, 1, 0.9f), FromAbove = new(0.55f, 0.95f, 1.1f), FromBelow = new(0.3f, 0.5f, 0.65f),
        Mist = Color.Hex(0x2fa9cf), MistFrom = 7, MistTo = 26, Ripples = 0.9f, SkyTop = Color.Hex(0x8cf0e6), SkyLow = Color.Hex(0x2fa9cf),
    };

    static readonly Look lateLight = new()
    {
        ToSun = new(-1, 0.45f, 0.1f), Sun = new(1.2f, 0.75f, 0.45f), FromAbove = new(0.85f, 0.75f, 0.9f), FromBelow = new(0.75f, 0.5f, 0.45f),
        Mist = Color.Hex(0xffc890, 0.8f), SkyTop = Color.Hex(0xf8a58c), SkyLow = Color.Hex(0xffdf9e),
    };

    static readonly Look evening = new()
    {
        Sun = new(0.5f, 0.55f, 0.85f), FromAbove = new(0.45f, 0.5f, 0.95f), FromBelow = new(0.4f, 0.3f, 0.5f),
        Mist = Color.Hex(0x4a4f9e, 0.9f), SkyTop = Color.Hex(0x232a6b), SkyLow = Color.Hex(0x8a6fb8),
    };

    public override void Build()
    {
        LookFrom(0, 2.6f, -9).Clear = CameraClear.Sky;
        // A centre at -41 with a radius of 40 puts the top of the ground at y = -1.
        Lump(new(0, -41, 10), new(60, 40, 60), 0xa8d86a, 0xa8d86a, 48);
        // The rows at z 0, 7 and 14 are about 9, 16 and 23 from the camera, within reef's mist
        // from 7 to 26, so they show it in three strengths.
        for (int i = 0; i < 9; i++)
            Lump(new(i % 3 * 2.6f - 2.6f, 0, i / 3 * 7), new(0.9f, 1.1f, 0.9f), 0xff8a2a, i % 2 == 0 ? 0xffe06a : 0xff9ab0);
        var look = new SceneObject("Look").Add<SceneLook>();
        look.BlendTo(reef, 1).After(1.5f).Then().BlendTo(lateLight, 1).After(2).Then().BlendTo(evening, 1).After(2).Then().BlendTo(new(), 1).After(2);
    }

    static void Lump(Vector3 place, Vector3 radii, int low, int high, int rings = 24)
    {
        var lump = new SceneObject("Lump").Add(new MeshRenderer { Mesh = Shapes.Ball(radii, low, high, rings) });
        lump.Transform.Position = place;
    }
}
