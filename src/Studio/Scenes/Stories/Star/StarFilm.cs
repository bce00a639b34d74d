using System.Collections;

namespace Studio.Stars;

/// <summary>The garden at home on the evening on which a star fell into it.</summary>
abstract class StarFilm : FilmDesign
{
    protected const float StarVoice = 1.22f, RabbitVoice = 1.1f;

    static readonly Look evening = new()
    {
        ToSun = new(-0.5f, 0.8f, -0.5f), Sun = new(0.86f, 0.8f, 0.95f), FromAbove = new(0.56f, 0.6f, 0.98f), FromBelow = new(0.55f, 0.42f, 0.58f),
        Mist = Color.Hex(0x5b58b0, 0.5f), MistFrom = 14, MistTo = 90, SkyTop = Color.Hex(0x101a5e), SkyLow = Color.Hex(0x7f66cc),
    };

    protected Transform Land = null!;
    protected Transform Sky = null!;
    protected Camera Lens = null!;
    protected Actor Finch = null!;
    protected SceneLook Light = null!;

    protected override void Build()
    {
        Light = Root("Look").Add<SceneLook>();
        Light.Look = evening;
        Lens = Look(new(0, 2.2f, -11), new(0, 1.2f, 0));
        Lens.Clear = CameraClear.Sky;
        Land = Root("Land").Transform;
        HomeWorld.Build(this, Land);
        foreach (string day in (string[])["Sky", "Sun"]) Land.Find(day)!.Object.Active = false;
        Glow(Land, new(3.5f, 1.5f, 2.1f), 1.6f, Color.Hex(0xffc860, 0.5f));

        Sky = Root("Stars").Transform;
        Brighten(Put("Moon", Sky, new(6.6f, 9.6f, 24), 1.3f, 180), 2);
        Glow(Sky, new(6.6f, 9.6f, 25), 8, Color.Hex(0xfff0c0, 0.25f));
        var chance = new Random(5);
        for (int i = 0; i < 90; i++)
            SmallStar(new((chance.NextSingle() - 0.5f) * 75, 7 + chance.NextSingle() * 32, 62), 0.5f + chance.NextSingle() * chance.NextSingle() * 1.3f, chance.NextSingle());
        Finch = Stand("Finch", 0.3f, -0.2f);
        Brighten(Finch.Object, 1.12f);
    }

    // ---- the set ----

    protected static Vector3 Ground(float x, float z) => HomeLand.Ground(x, z).Place;

    /// <summary>Somebody on the lawn, with a shadow that comes along.</summary>
    protected Actor Stand(string model, float x, float z, float scale = 1, float turn = 180)
    {
        var actor = Cast(model, Land, Ground(x, z), scale, turn);
        HomeWorld.AddShadow(this, actor.Transform, Land, 3 * scale, 2.2f * scale);
        return actor;
    }

    /// <summary>Where the little star is once it has come out: between the finch and the bush.</summary>
    protected static Vector3 StarPlace => Ground(-1.1f, -1);

    protected Actor BigBush() => Cast("Bush", Land, Ground(-2.5f, 0.6f), 1.5f);

    /// <summary>From the ground to the middle of the rocket, when it stands on its stick.</summary>
    protected static Vector3 RocketStands => new(0, 1.5f, 0);

    protected SceneObject Firefly(Vector3 place)
    {
        var firefly = Put("Firefly", Land, place, 0.55f, 150);
        Brighten(firefly, 1.4f);
        Glow(firefly.Transform, new(0, 0, -0.35f), 2.4f, Color.Hex(0xd8ff60, 0.7f)).Add<Twinkle>().Beats = 4;
        return firefly;
    }

    protected SpriteRenderer SmallStar(Vector3 place, float size, float phase)
    {
        var star = Picture("SmallStar", Sky, place, size);
        var twinkle = star.Add<Twinkle>();
        (twinkle.Phase, twinkle.Beats) = (phase, 1 + (int)(phase * 3));
        return star;
    }

    /// <summary>Light that lies over everything behind it.</summary>
    protected SpriteRenderer Glow(Transform parent, Vector3 place, float size, Color color)
    {
        var glow = Picture("Glow", parent, place, size);
        glow.Material = new("Glow");
        glow.Color = color;
        return glow;
    }

    protected SpriteRenderer Picture(string name, Transform parent, Vector3 place, float size)
    {
        var picture = new SceneObject(name, parent).Add<SpriteRenderer>();
        picture.Sprite = Content.Get<Sprite>("pictures/" + name);
        picture.Transform.LocalPosition = place;
        picture.Transform.LocalScale = new(size / picture.Sprite.Area.Height);
        return picture;
    }

    /// <summary>The little star shines by itself.</summary>
    protected Actor Star(string model, Transform parent, Vector3 place, float scale, float light = 1.5f, float glow = 0.5f)
    {
        var star = Cast(model, parent, place, scale);
        Brighten(star.Object, light);
        Glow(star.Transform, new(0, 0.56f, -0.5f), 3.2f, Color.Hex(0xffdc70, glow)).Object.Name = "Shine";
        return star;
    }

    protected static void Brighten(SceneObject thing, float light)
    {
        foreach (var renderer in thing.GetAllInChildren<Renderer>(includeInactive: true))
            if (renderer is MeshRenderer or SkinnedMeshRenderer) renderer.Material.Color = new(light, light, light);
    }

    // ---- the camera ----

    protected void Cut(Vector3 from, Vector3 to, float fieldOfView = 30)
    {
        Tweens.Of(Lens.Transform).Kill();
        Lens.FieldOfView = fieldOfView;
        Lens.Transform.Position = from;
        Lens.Transform.LookAt(to);
    }

    protected Tween Glide(Vector3 from, Vector3 to, float seconds)
    {
        Lens.Transform.RotateTo(Quaternion.Looking(to - from, Vector3.UnitY), seconds).Ease(Ease.InOutSine);
        return Lens.Transform.MoveTo(from, seconds).Ease(Ease.InOutSine);
    }

    /// <summary>Its light grows or dwindles.</summary>
    protected static void Shine(Actor star, float light, float glow, float seconds)
    {
        var clay = star.Object.Get<SkinnedMeshRenderer>()!.Material;
        clay.ColorTo(new(light, light, light), seconds);
        star.Transform.Find("Shine")!.Get<SpriteRenderer>()!.FadeTo(glow, seconds);
    }

    /// <summary>Bits of light that fly off.</summary>
    protected void Sparkle(Vector3 place, int count = 12, float reach = 1.2f)
    {
        for (int i = 0; i < count; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / count + 0.3f);
            var spark = Picture("SmallStar", Land, place, 0.22f);
            float way = reach * (0.7f + 0.3f * (i % 3));
            spark.Transform.MoveTo(place + new Vector3(cos, sin, 0) * way, 0.7f).Ease(Ease.OutCubic);
            spark.Transform.ScaleTo(0, 0.75f).Ease(Ease.InQuad).OnEnd(() => spark.Object.Destroy());
        }
    }

    protected static void Shake(Actor bush) => bush.Transform.ShakeRotation(7, 0.7f);
}
