using System.Collections;

namespace Studio.Stars;

/// <summary>The place where the dusty star waits to be rubbed clean. The star itself isn't filmed: it sits before the film, alive.</summary>
sealed class RubFilm : StarFilm
{
    const float fieldOfView = 30;
    static readonly Vector3 from = new(-0.95f, 1.05f, -4.9f), to = new(-0.95f, 0.78f, -1);

    public override string Name => "Rub";
    public override float LoopLength => 4;

    /// <summary>Where the star's feet are in the film's 1920 by 1080 units, and how long one of its own units is there.</summary>
    public static (Vector2 Feet, float Unit) StarPlaceOnFilm
    {
        get
        {
            var forward = Vector3.Normalize(to - from);
            var (way, up) = (StarPlace - from, Vector3.Cross(forward, Vector3.UnitX));
            float unit = 540 / (MathF.Tan(float.DegreesToRadians(fieldOfView / 2)) * Vector3.Dot(way, forward));
            return (new(960 + way.X * unit, 540 + Vector3.Dot(way, up) * unit), StarSize * unit);
        }
    }

    protected override void Build()
    {
        base.Build();
        BigBush();
        Finch.Transform.LocalPosition = Ground(0.3f, 1.4f);
        Finch.Transform.LocalEuler = new(0, 210, 0);
        Cut(from, to, fieldOfView);
    }

    protected override IEnumerator Play()
    {
        while (true)
        {
            Finch.Lean("Head", 14, 30, 0, 0.5f);
            yield return Pause(2);
            Finch.Lean("Head", 4, -5, 0, 0.5f);
            yield return Pause(2);
        }
    }
}
