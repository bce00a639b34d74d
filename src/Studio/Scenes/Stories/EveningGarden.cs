/*
 * Turns the home garden into an evening scene: it builds the daytime world, hides its sky and sun,
 * and adds a moon, stars and glows. AddMaterials has to fill the pack first, since Glow, LetShine
 * and Brighten fetch their materials from it by name. Sprites all come from Picture, which Glow
 * and SmallStar then dress up, while models come from the scene's Put and are lit by Brighten.
 * PutMoon relies on the names of the objects that AddSky leaves under the sky.
 */
using Zorbly.Stories;

namespace Studio;

/// <summary>The garden at home on a clear evening, for films and for games within them.</summary>
static class EveningGarden
{
    public static readonly Look Light = new()
    {
        ToSun = new(-0.5f, 0.8f, -0.5f), Sun = new(0.86f, 0.8f, 0.95f), FromAbove = new(0.56f, 0.6f, 0.98f), FromBelow = new(0.55f, 0.42f, 0.58f),
        Mist = Color.Hex(0x5b58b0, 0.5f), MistFrom = 14, MistTo = 90, SkyTop = Color.Hex(0x101a5e), SkyLow = Color.Hex(0x7f66cc),
    };

    /// <summary>What shines by itself needs its own clay.</summary>
    public static void AddMaterials(Pack pack)
    {
        pack.Add("materials/Glow", new Material("Glow"));
        pack.Add("materials/Halo", new Material("Halo"));
        pack.Add("materials/Shining", new Material("Clay") { Queue = 2450 }); // after its halo
        // A colour above 1 makes the clay lighter than its plain white would.
        pack.Add("materials/Bright", new Material("Clay") { Color = new(1.2f, 1.2f, 1.2f) });
    }

    public static void Build(SceneDesign scene, Transform land, Transform sky, int stars = 90)
    {
        HomeWorld.Build(scene, land);
        // Both must exist under the land once HomeWorld has built it. They are only switched off,
        // so they can still be found.
        foreach (string day in (string[])["Sky", "Sun"]) land.Find(day)!.Object.Active = false;
        Glow(scene, land, new(3.5f, 1.5f, 2.1f), 1.6f, Color.Hex(0xffc860, 0.5f));
        AddSky(scene, sky, stars);
    }

    /// <summary>The moon and the stars.</summary>
    public static void AddSky(SceneDesign scene, Transform sky, int stars)
    {
        Brighten(scene, scene.Put("Moon", sky, new(6.6f, 9.6f, 24), 1.3f, 180));
        Glow(scene, sky, new(6.6f, 9.6f, 25), 8, Color.Hex(0xfff0c0, 0.25f));
        // The fixed seed gives the same sky at every build. Each star draws five numbers in a
        // fixed order, so one more or one fewer call moves all the stars after it.
        var chance = new Random(5);
        for (int i = 0; i < stars; i++)
        {
            var place = new Vector3((chance.NextSingle() - 0.5f) * 75, 7 + chance.NextSingle() * 32, 62);
            // Sizes run from 0.5 to just under 1.8. Multiplying two random numbers favours small
            // ones, so the average is about 0.83 and large stars are rare.
            float size = 0.5f + chance.NextSingle() * chance.NextSingle() * 1.3f;
            SmallStar(scene, sky, place, size, chance.NextSingle());
        }
    }

    /// <summary>
    /// Needs a sky that AddSky has filled. The glow stays one unit further back than the moon, as
    /// it was built.
    /// </summary>
    public static void PutMoon(Transform sky, Vector3 place)
    {
        sky.Find("Moon")!.LocalPosition = place;
        sky.Find("Glow")!.LocalPosition = place + new Vector3(0, 0, 1);
    }

    public static SceneObject Firefly(SceneDesign scene, Transform parent, Vector3 place)
    {
        var firefly = scene.Put("Firefly", parent, place, 0.55f, 150);
        Brighten(scene, firefly);
        // The glow hangs under the firefly and shares its scale of 0.55, so 2.4 becomes 1.32 in
        // the parent's units.
        Glow(scene, firefly.Transform, new(0, 0, -0.35f), 2.4f, Color.Hex(0xd8ff60, 0.7f)).Add<Twinkle>().Beats = 4;
        return firefly;
    }

    public static SpriteRenderer SmallStar(SceneDesign scene, Transform sky, Vector3 place, float size, float phase)
    {
        var star = Picture(scene, "SmallStar", sky, place, size);
        // A phase from 0 to just under 1 gives 1, 2 or 3 whole beats: 0.3 gives 1, 0.6 gives 2 and
        // 0.7 gives 3.
        star.Add(new Twinkle { Phase = phase, Beats = 1 + (int)(phase * 3) });
        return star;
    }

    /// <summary>Light that lies over everything behind it.</summary>
    public static SpriteRenderer Glow(SceneDesign scene, Transform parent, Vector3 place, float size, Color color)
    {
        var glow = Picture(scene, "Glow", parent, place, size);
        glow.SharedMaterial = scene.Content.Get<Material>("materials/Glow");
        glow.Color = color;
        return glow;
    }

    /// <summary>Gives the little star a halo that the ground doesn't cut.</summary>
    public static SpriteRenderer LetShine(SceneDesign scene, SceneObject star, float size, Color color)
    {
        var shining = scene.Content.Get<Material>("materials/Shining");
        // Has to run before the halo is added, because the halo is a renderer below the star too
        // and would get the clay. Hidden parts are included so that they match when they are shown
        // later.
        foreach (var part in star.GetAllInChildren<Renderer>(includeInactive: true)) part.SharedMaterial = shining;
        var halo = Glow(scene, star.Transform, new(0, 0.56f, -0.5f), size, color);
        halo.SharedMaterial = scene.Content.Get<Material>("materials/Halo");
        return halo;
    }

    public static SpriteRenderer Picture(SceneDesign scene, string name, Transform parent, Vector3 place, float size)
    {
        var picture = new SceneObject(name, parent).Add(new SpriteRenderer
        {
            Sprite = scene.Content.Get<Sprite>("pictures/" + name),
        });
        picture.Transform.LocalPosition = place;
        // Size is the height in the parent's units, whatever the sprite measures, and the width
        // follows in proportion.
        picture.Transform.LocalScale = new(size / picture.Sprite!.Area.Height);
        return picture;
    }

    public static void Brighten(SceneDesign scene, SceneObject thing)
    {
        var bright = scene.Content.Get<Material>("materials/Bright");
        // Covers the thing itself and all below it, but only meshes, so sprites such as glows keep
        // their own material.
        foreach (var part in thing.WithAllBelow())
            if (part.Get<Renderer>() is MeshRenderer or SkinnedMeshRenderer) part.Get<Renderer>()!.SharedMaterial = bright;
    }
}
