namespace Studio;

/// <summary>Sparks, smoke and fireworks of the runner.</summary>
static class RunnerEffects
{
    public const int Fireworks = 4;

    static readonly int[][] colors =
    [
        [0xff5a5f, 0xffd34e, 0xffffff], [0x4fd8ff, 0x8f7bff, 0xffffff], [0xff8fd0, 0xffe27a, 0xff6a9a], [0x7dff9a, 0xffffff, 0x4fd8ff],
    ];

    /// <summary>Adds fireworks that burst as wide as their scale, and stay where they are put.</summary>
    public static void AddFireworks(this Pack pack)
    {
        for (int i = 0; i < Fireworks; i++)
        {
            var fire = SceneObject.NewTemplate("Firework" + i);
            var stars = Burst(pack, "Stars", fire.Transform, "Glow", 46, colors[i]);
            (stars.Shape, stars.ShapeSize, stars.Speed, stars.Life, stars.Size) = (ParticleShape.Ball, new(0.004f), new(0.1f, 0.125f), new(0.9f, 1.5f), new(0.016f, 0.03f));
            (stars.SpeedOverLife, stars.Pull) = (AnimationCurve.Linear(0, 1, 1, 0.05f), new(0, -0.035f, 0));
            var core = Burst(pack, "Core", fire.Transform, "SmallStar", 14, [0xffffff]);
            (core.Shape, core.ShapeSize, core.Speed, core.Life, core.Size) = (ParticleShape.Ball, new(0.003f), new(0.03f, 0.07f), new(0.6f, 1.1f), new(0.015f, 0.028f));
            core.Spin = new(-200, 200);
            foreach (var system in (ParticleSystem[])[stars, core]) system.InWorld = false;
            pack.Add("effects/" + fire.Name, fire);
        }
    }

    /// <summary>Particles that come at once when somebody plays them.</summary>
    public static ParticleSystem Burst(Pack pack, string name, Transform parent, string picture, int count, int[] paints)
    {
        var burst = Make(pack, name, parent, picture, paints);
        (burst.Rate, burst.Loop, burst.Duration, burst.PlayOnStart) = (0, false, 0.1f, false);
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
        var system = new SceneObject(name, parent).Add<ParticleSystem>();
        (system.Sprite, system.SortingOrder) = (pack.Get<Sprite>("pictures/" + picture), 5);
        system.StartColor = new([.. paints.Select(static paint => Color.Hex(paint))]);
        system.SizeOverLife = AnimationCurve.Linear(0, 1, 1, 0);
        if (picture == "Glow") system.SharedMaterial = pack.Get<Material>("materials/Glow");
        return system;
    }
}
