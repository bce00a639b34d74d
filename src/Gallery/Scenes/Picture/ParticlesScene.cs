/*
 * Shows three particle systems side by side, each made by Add and then set up in Build: a steady
 * cone, a single burst of confetti and a ring of glowing sparks. The first and last share one dot
 * sprite; the confetti takes its shapes from a texture that Sheet draws in white, so that
 * StartColor can tint them.
 */
namespace Gallery;

sealed class ParticlesScene : GalleryScene
{
    public override string Title => "Particles: a fountain, a burst of confetti, glowing sparks";
    /// <summary>
    /// Late enough for the burst at 0.6 to have spread.
    /// </summary>
    public override float PictureAt => 1.5f;

    public override void Build()
    {
        LookFrom(0, 0, -10).Background = Color.Hex(0x2b2350);
        var dot = new Sprite(Shapes.Dot());

        var fountain = Add(-3.5f, -2);
        fountain.Sprite = dot;
        fountain.Shape = ParticleShape.Cone;
        fountain.ConeAngle = 12;
        fountain.Rate = 120;
        fountain.Life = new(1.2f, 1.8f);
        fountain.Speed = new(5, 6);
        fountain.Pull = new(0, -6, 0);
        fountain.StartColor = new(Color.Hex(0x39b5e0), Color.Hex(0xd8f0ff));

        var confetti = Add(0, 1.5f);
        confetti.Sprite = new(Sheet());
        // Columns and Rows have to match the two by two cells of Sheet.
        confetti.Columns = 2;
        confetti.Rows = 2;
        confetti.SheetRounds = 0;
        // No steady flow: the 150 pieces come from the one burst below.
        confetti.Rate = 0;
        confetti.Bursts = [new(0.6f, 150)];
        confetti.Size = new(0.14f, 0.3f);
        confetti.Life = 3;
        confetti.Speed = new(0.5f, 4);
        confetti.Spin = new(-300, 300);
        confetti.Pull = new(0, -2, 0);
        confetti.StartColor = new(Color.Hex(0xff5a4d), Color.Hex(0xffd23a), Color.Hex(0x60d080), Color.Hex(0x3aa0ff));

        var sparks = Add(3.5f, 0);
        sparks.Sprite = dot;
        sparks.SharedMaterial = new("Glow");
        sparks.Shape = ParticleShape.Circle;
        sparks.ShapeSize = new(1);
        sparks.Rate = 200;
        sparks.SizeOverLife = AnimationCurve.Linear(0, 2, 1, 0);
        sparks.ColorOverLife = new(Color.Hex(0xffd23a), Color.Hex(0xff5a4d, 0));
    }

    /// <summary>A square, a lozenge, a ring and a dot.</summary>
    static Texture2D Sheet()
    {
        const int size = 32;
        var sheet = new Texture2D(size * 2, size * 2);
        for (int y = 0; y < size * 2; y++)
            for (int x = 0; x < size * 2; x++)
            {
                // Runs from about -0.97 to 0.97 in each cell; the added half pixel keeps the
                // shapes centred.
                var place = new Vector2(x % size + 0.5f, y % size + 0.5f) / size * 2 - Vector2.One;
                float reach = place.Length();
                // Cells count along x first: 0 is the ring, 1 the dot, 2 the square, 3 the
                // lozenge. Their limits stay below 1, which leaves a clear margin to the next
                // cell.
                bool isInside = (x / size + y / size * 2) switch
                {
                    0 => reach is > 0.5f and < 0.95f,
                    1 => reach < 0.9f,
                    2 => MathF.Max(MathF.Abs(place.X), MathF.Abs(place.Y)) < 0.8f,
                    _ => MathF.Abs(place.X) + MathF.Abs(place.Y) < 0.95f,
                };
                sheet[x, y] = isInside ? Color.White : Color.White.WithAlpha(0);
            }
        return sheet;
    }

    static ParticleSystem Add(float x, float y)
    {
        var system = new SceneObject("Particles").Add<ParticleSystem>();
        system.Transform.Position = new(x, y, 0);
        return system;
    }
}
