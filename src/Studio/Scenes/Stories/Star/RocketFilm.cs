/*
 * Plays the star's failed leap to the sky and the rabbit's arrival with a rocket. Build starts
 * four endless Accompany coroutines, which run beside Play and read the star's position in each
 * frame, so Play moves only the star and the fireflies follow. Rabbit and rocket stand far to the
 * right until the last shot brings them in.
 */
using System.Collections;

namespace Studio.Stars;

/// <summary>Full of light, the star tries to fly; but the sky is high. The rabbit knows how to get there.</summary>
sealed class RocketFilm : StarFilm
{
    Actor star = null!, rabbit = null!;
    Transform rocket = null!;

    public override string Name => "Rocket";

    protected override void Build()
    {
        base.Build();
        BigBush();
        star = Star("LittleStar", Land, StarPlace, 0.62f, 1.18f, 0.7f);
        Finch.Transform.LocalPosition = Ground(0.35f, -0.3f);
        Finch.Transform.LocalEuler = new(0, 200, 0);
        rabbit = Stand("Rabbit", 5.5f, -0.4f, 0.95f, 270);
        rocket = Put("Rocket", Land, Ground(6.8f, -0.2f) + RocketStands, 1.5f, 180).Transform;
        // Must come after the star is made, because Accompany follows it.
        for (int i = 0; i < 4; i++) Meanwhile(Accompany(Firefly(StarPlace + new Vector3(i, 2, 0)).Transform, i));
    }

    /// <summary>Fireflies go wherever the star goes, and circle above it.</summary>
    IEnumerator Accompany(Transform firefly, int number)
    {
        firefly.LocalScale = new(0.45f);
        // The fireflies start a quarter turn apart. At 1.6 radians a second, one circle takes
        // about 3.9 seconds.
        for (float time = number * MathF.Tau / 4; ; time += Time.Delta * 1.6f)
        {
            var (sin, cos) = MathF.SinCos(time);
            var place = star.Transform.Position + new Vector3(cos * 0.75f, 0.95f + MathF.Sin(time * 1.7f) * 0.16f, 0.1f + sin * 0.4f);
            // Goes only part of the way, so the firefly trails behind the star; a higher number
            // catches up faster. For number 0 at 60 frames a second that part is 0.05. The limit
            // of 1 keeps a long frame from overshooting.
            firefly.Position = Vector3.Lerp(firefly.Position, place, MathF.Min(1, Time.Delta * (3 + number * 0.5f)));
            yield return null;
        }
    }

    protected override IEnumerator Play()
    {
        Cut(new(-0.7f, 1.3f, -6.2f), new(-0.6f, 1.1f, -1), 30);
        star.Do("happy");
        Sound("effects/sparkle", 0.7f);
        yield return Pause(1.1f);
        yield return Say(star, "star_bright");

        // A run-up, a leap, and down again.
        Cut(new(-0.5f, 2, -9), new(-0.5f, 1.7f, 0));
        // Crouching and stretching take 0.5 seconds, but the leap begins after 0.4, so the star is
        // still stretching as it takes off.
        star.Transform.ScaleTo(new Vector3(0.75f, 0.42f, 0.7f), 0.35f).Then().ScaleTo(new Vector3(0.55f, 0.75f, 0.6f), 0.15f);
        Finch.Lean("Head", 6, 20, 0, 0.2f);
        yield return Pause(0.4f);
        Sound("effects/whoosh", 0.8f, 1.2f);
        Finch.Lean("Head", -26, 15, 0, 0.5f);
        yield return star.Transform.MoveYTo(star.Transform.Position.Y + 2.9f, 0.7f).Ease(Ease.OutCubic);
        star.Transform.ScaleTo(0.62f, 0.1f);
        star.Do("sad", 0.1f);
        yield return star.Transform.ShakePosition(0.08f, 0.4f);
        Finch.Lean("Head", 10, 25, 0, 0.5f);
        // Back to the fixed StarPlace, not down by 2.9, so neither leap nor shaking can leave the
        // star a little off.
        yield return star.Transform.MoveTo(StarPlace, 0.5f).Ease(Ease.InQuad);
        Sound("effects/plop");
        star.Transform.ScaleTo(new Vector3(0.85f, 0.4f, 0.7f), 0.1f).Then().ScaleTo(0.62f, 0.6f).Ease(Ease.OutElastic);
        yield return Pause(0.6f);

        // So small down here, and the sky so high.
        Finch.Transform.LocalPosition = Ground(0.5f, 0.7f);
        Finch.TurnTo(215, 0);
        Cut(new(-1, 0.95f, -4.8f), new(-0.9f, 0.95f, 0), 38);
        // Beside the finch, who would wear the moon.
        foreach (var moon in Sky.Children.Where(static thing => thing.LocalPosition.Z is > 20 and < 30)) moon.LocalPosition += new Vector3(-9, 1, 0);
        star.Lean("Body", -14, 0, 0, 0.5f);
        Glide(new(-1, 0.8f, -4.2f), new(-0.9f, 0.85f, 0), 3.5f);
        yield return Pause(0.5f);
        yield return Say(star, "star_high");
        star.Do("sad");
        star.Lean("Body", 6, 0, 0, 0.5f);
        Finch.Lean("Head", 16, 20, 0, 0.4f);
        yield return Pause(0.7f);
        star.Lean("Body", 0, 0, 0, 0.2f);
        Finch.Transform.LocalPosition = Ground(0.35f, -0.3f);

        // The finch pulls a rocket through the garden.
        Cut(new(1.1f, 2, -10), new(1.1f, 1.5f, 0));
        Sound("effects/horn", 0.4f, 1.3f);
        Finch.Lean("Head", 0, 0, 0);
        Finch.TurnTo(130);
        star.Do("idle");
        // Not waited for. Rocket and rabbit both travel 3.5 to the left, so the gap of 1.3 between
        // them is the same at the end as at the start.
        rocket.LocalMoveTo(Ground(3.3f, -0.1f) + RocketStands, 2.2f).Ease(Ease.Linear);
        rocket.ShakeRotation(4, 2.4f);
        yield return rabbit.WalkTo(Ground(2, -0.5f), 1.65f);
        yield return rabbit.TurnTo(200);
        star.Do("idle");
        yield return Say(rabbit, "star_rocket");
        Finch.Do("happy");
        star.Do("happy");
        yield return Pause(1.1f);
    }
}
