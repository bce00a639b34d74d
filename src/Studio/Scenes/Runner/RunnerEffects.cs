/*
 * Builds particle systems in code, as templates in a pack or as parts of other objects. Burst and
 * Stream both start from Make, which fetches the picture and sets the colours and the shrinking,
 * and then differ in how particles come. AddFireworks joins three bursts into each template, which
 * scenes look up by its number.
 */
namespace Studio;

/// <summary>Sparks, smoke and fireworks of the runner.</summary>
static class RunnerEffects
{
    /// <summary>
    /// Has to match the rows of colors, which AddFireworks indexes up to this count. Scenes also
    /// use it to choose among the templates, so a higher number without a new row fails while the
    /// pack is built.
    /// </summary>
    public const int Fireworks = 4;

    static readonly int[][] colors =
    [
        [0xc02a4a, 0xd83a30], [0x1f6fd0, 0x3f9ae0], [0xc0389a, 0xa040c8], [0x2fa858, 0x70b82a],
    ];

    /// <summary>Adds fireworks that burst as wide as their scale, and stay where they are put.</summary>
    public static void AddFireworks(this Pack pack)
    {
        for (int i = 0; i < Fireworks; i++)
        {
            var fire = SceneObject.NewTemplate("Firework" + i);
            // A shell of stars, a heart of glitter, and the light of the burst itself.
            var stars = Burst(pack, "Stars", fire.Transform, "Glow", 64, colors[i]);
            stars.Shape = ParticleShape.Ball;
            stars.ShapeSize = new(0.004f);
            // Speeds and sizes are tiny because the scene scales the firework up. A star at 0.16
            // that slows evenly to nothing over 1.9 seconds gets 0.16 * 1.9 / 2 = 0.152 far, about
            // 26 units at scale 170.
            stars.Speed = new(0.135f, 0.16f);
            stars.Life = new(1.2f, 1.9f);
            stars.Size = new(0.026f, 0.042f);
            stars.SpeedOverLife = AnimationCurve.Linear(0, 1, 1, 0);
            stars.Pull = new(0, -0.03f, 0);
            var light = Burst(pack, "Light", fire.Transform, "Glow", 1, [colors[i][0]]);
            light.Speed = 0;
            light.Life = 0.45f;
            light.Size = 0.34f;
            light.ShapeSize = default;
            var core = Burst(pack, "Core", fire.Transform, "SmallStar", 14, [0xffffff, 0xffe27a]);
            core.Shape = ParticleShape.Ball;
            core.ShapeSize = new(0.003f);
            core.Speed = new(0.03f, 0.09f);
            core.Life = new(0.7f, 1.4f);
            core.Size = new(0.018f, 0.034f);
            core.Spin = new(-200, 200);
            // Particles stay in the firework's own space, so that its scale applies to them too.
            foreach (var system in (ParticleSystem[])[stars, core, light]) system.InWorld = false;
            pack.Add("effects/" + fire.Name, fire);
        }
    }

    /// <summary>Particles that come at once when somebody plays them.</summary>
    public static ParticleSystem Burst(Pack pack, string name, Transform parent, string picture, int count, int[] paints)
    {
        var burst = Make(pack, name, parent, picture, paints);
        // With no steady rate, the whole count comes from the single burst at time 0, once for
        // each play.
        burst.Rate = 0;
        burst.Loop = false;
        burst.Duration = 0.1f;
        burst.PlayOnStart = false;
        burst.Bursts = [new(0, count)];
        return burst;
    }

    /// <summary>Particles that go on coming.</summary>
    public static ParticleSystem Stream(Pack pack, string name, Transform parent, string picture, float rate, params int[] paints)
    {
        var stream = Make(pack, name, parent, picture, paints);
        stream.Rate = rate;
        return stream;
    }

    static ParticleSystem Make(Pack pack, string name, Transform parent, string picture, int[] paints)
    {
        var system = new SceneObject(name, parent).Add(new ParticleSystem
        {
            Sprite = pack.Get<Sprite>("pictures/" + picture), SortingOrder = 5,
            StartColor = new([.. paints.Select(static paint => Color.Hex(paint))]),
            SizeOverLife = AnimationCurve.Linear(0, 1, 1, 0),
        });
        if (picture == "Glow") system.SharedMaterial = pack.Get<Material>("materials/Glow");
        return system;
    }
}
