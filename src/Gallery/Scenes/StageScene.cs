/*
 * Sets up a small stage whose curtain, floor, beams and ball get their pictures from code. The
 * positions in dancers tie it together: Build puts a beam and a model at each, and Pools paints a
 * patch of light at the same places, so changing the array moves all three. Paint is the base of
 * the painted textures and hands its colour function shares of the width and height, not pixels.
 */
using LightMap;
using LumettoEffectToolkit;

namespace Gallery;

sealed class StageScene : GalleryScene
{
    const int glow = 0xffe9a0;

    static readonly float[] dancers = [-2.1f, 0, 2.1f];

    public override string Title => "Small effects: beams of light, a floor with painted light, a mirror ball, and a curtain whose dots slide";
    public override float PictureAt => 1.4f;

    public override void Build()
    {
        var camera = LookFrom(0, 2.4f, -9);
        camera.Transform.LookAt(new(0, 1.75f, 0));
        camera.Background = Color.Hex(0x2a2148);

        BuildCurtain();
        BuildFloor();
        foreach (float x in dancers)
        {
            AddBeam(x);
            // Only an exact 0 picks Finch; -2.1 gives Rabbit and 2.1 gives Hedgehog.
            string name = x == 0 ? "Finch" : x < 0 ? "Rabbit" : "Hedgehog";
            // A model that isn't found leaves null, and the beam then stands there without a
            // dancer.
            var dancer = Resources.Load<SceneObject>("models/" + name)?.Copy(new Vector3(x, 0, 0), Quaternion.FromEuler(0, 180, 0));
            dancer?.Get<Animator>()!.Play(x == 0 ? "happy" : "wave");
        }
        var ball = new SceneObject("Mirror ball").Add(new MeshRenderer { Mesh = Shapes.Ball(new(0.55f), 0xffffff, 0xffffff) });
        ball.Material = new("ClayPicture") { MainTexture = Dots(0xffffff, 0x7fa8e8) };
        ball.Material.SetTextureScale("_MainTex", new(10, 6));
        ball.Transform.Position = new(1.05f, 3.75f, 1);
        ball.Add(new EffectAutoRotating { XYZspeed = new(0, 60, 0) });
    }

    static void BuildCurtain()
    {
        var material = new Material("ClayPicture") { MainTexture = Dots(0xffc93c, 0xd9466f) };
        material.SetTextureScale("_MainTex", new(20, 8));
        var curtain = new SceneObject("Curtain").Add(new MeshRenderer { Mesh = MeshShapes.Quad(), SharedMaterial = material });
        curtain.Transform.Position = new(0, 3.9f, 3);
        // The scale equals the number of tiles, 20 by 8, so a tile stays square and its dot round.
        curtain.Transform.LocalScale = new(20, 8, 1);
        // The animation must hold the same material as the renderer, or the dots on the curtain
        // wouldn't slide.
        curtain.Add(new LumettoEffectToolkit.UV_Animation { m_Material = material, USpeed = 0.3f });
    }

    /// <summary>Its light was painted with it, and comes with each copy.</summary>
    static void BuildFloor()
    {
        var floor = SceneObject.NewTemplate("Floor");
        var mesh = MeshShapes.Plane(20, 10, 8);
        // The light picture is laid out by the second set of coordinates; as a copy of the first,
        // it spans the floor in the same way.
        mesh.Uvs2 = mesh.Uvs;
        var renderer = floor.Add(new MeshRenderer { Mesh = mesh });
        floor.Add(new TemplateLightMapSaver { m_RendererInfo = [new() { renderer = renderer }], m_Lightmaps = [Pools()] });
        floor.Copy();
    }

    static void AddBeam(float x)
    {
        var beam = new SceneObject("Beam").Add(new Lightbeam
        {
            Settings = new() { RadiusTop = 0.12f, RadiusBottom = 1, Length = 6 },
            DefaultMaterial = new("Glow") { Color = Color.Hex(glow, 0.22f), MainTexture = Fade() },
        });
        beam.Transform.Position = new(x, 6, 0);
        beam.GenerateBeam();
    }

    /// <summary>A pool of light under each beam.</summary>
    static Texture2D Pools() => Paint(160, 80, static (x, y) =>
    {
        float light = 0;
        // Shares become floor units, 20 by 10. A dancer gives full light up to 0.6 units away and
        // none from 1.6 on; halfway between two neighbours 0.55 + 0.55 makes 1.1, as the sum isn't
        // clamped here.
        foreach (float dancer in dancers) light += Math.Clamp(1.6f - new Vector2((x - 0.5f) * 20 - dancer, (y - 0.5f) * 10).Length(), 0, 1);
        return Color.Mix(Color.Hex(0x6a5a9c), Color.Hex(0xfff0b8), light);
    });

    static Texture2D Fade() => Paint(4, 64, static (_, y) => Color.White.WithAlpha(y * y));

    static Texture2D Dots(int dot, int ground)
    {
        // Up to 0.22 from the middle the share is zero or less, which is the dot; the edge then
        // blends over 1/30 of the width, about two pixels.
        var texture = Paint(64, 64, (x, y) => Color.Mix(Color.Hex(dot), Color.Hex(ground), (new Vector2(x - 0.5f, y - 0.5f).Length() - 0.22f) * 30));
        // The curtain and the ball use texture scales above 1, which need a texture that repeats.
        texture.Wrap = TextureWrap.Repeat;
        return texture;
    }

    static Texture2D Paint(int width, int height, Func<float, float, Color> colorAt)
    {
        var texture = new Texture2D(width, height);
        // The added half takes the middle of each pixel: a width of 4 gives 0.125, 0.375, 0.625
        // and 0.875.
        for (int y = 0; y < height; y++)
            for (int x = 0; x < width; x++) texture[x, y] = colorAt((x + 0.5f) / width, (y + 0.5f) / height);
        return texture;
    }
}
