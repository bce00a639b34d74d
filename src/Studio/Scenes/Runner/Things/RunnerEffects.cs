namespace Studio;

/// <summary>The fireworks of the runner.</summary>
static class RunnerEffects
{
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
            pack.AddBurst("Stars", fire.Transform, "Glow", 52, new()
            {
                Duration = 0.1f, InWorld = false, StartColor = Paint.Any(colors[i]), SharedMaterial = pack.Get<Material>("materials/Glow"),
                Shape = ParticleShape.Ball, ShapeSize = new(0.004f), Speed = new(0.135f, 0.16f), Life = new(1.2f, 1.9f),
                Size = new(0.02f, 0.034f), SpeedOverLife = AnimationCurve.Linear(0, 1, 1, 0), Pull = new(0, -0.03f, 0),
            });
            pack.AddBurst("Light", fire.Transform, "Glow", 1, new()
            {
                Duration = 0.1f, InWorld = false, StartColor = Paint.Any(colors[i][0]), SharedMaterial = pack.Get<Material>("materials/Glow"),
                Speed = 0, Life = 0.45f, Size = 0.34f, ShapeSize = default,
            });
            pack.AddBurst("Core", fire.Transform, "SmallStar", 14, new()
            {
                Duration = 0.1f, InWorld = false, StartColor = Paint.Any(0xffffff, 0xffe27a), Shape = ParticleShape.Ball, ShapeSize = new(0.003f),
                Speed = new(0.03f, 0.09f), Life = new(0.7f, 1.4f), Size = new(0.018f, 0.034f), Spin = new(-200, 200),
            });
            pack.Add("effects/" + fire.Name, fire);
        }
    }
}
