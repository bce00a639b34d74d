/*
 * Plays the clean star's bright moment, how its light fails, and the firefly that brings some of
 * it back. Build keeps the star's glow sprite for the flicker; the slower changes go through
 * Shine, which changes clay and glow together.
 */
using System.Collections;

namespace Studio.Stars;

/// <summary>Clean at last, it shines; but not for long.</summary>
sealed class ShineFilm : StarFilm
{
    Actor star = null!;
    SpriteRenderer shine = null!;

    public override string Name => "Shine";

    protected override void Build()
    {
        base.Build();
        BigBush();
        star = Star("LittleStar", Land, StarPlace, 0.62f, 1.18f, 0.75f);
        // Star gives the glow this name, so it can be found only after Star has run.
        shine = star.Transform.Find("Shine")!.Get<SpriteRenderer>()!;
        Finch.Transform.LocalPosition = Ground(0.3f, 1.4f);
        Finch.Transform.LocalEuler = new(0, 210, 0);
    }

    protected override IEnumerator Play()
    {
        Cut(new(-0.95f, 1.05f, -4.9f), new(-0.95f, 0.78f, -1), 30);
        Glide(new(-0.95f, 1.05f, -5.1f), new(-0.95f, 0.8f, -1), 4);
        Sound("effects/magic", 0.8f);
        shine.Transform.ScaleFrom(0.2f, 0.6f).Ease(Ease.OutBack);
        star.Transform.SpinBy(new(0, 360, 0), 0.9f).Ease(Ease.InOutSine);
        Sparkle(star.Transform.Position + new Vector3(0, 0.4f, -0.3f), 16, 1.3f);
        yield return Pause(0.9f);
        star.Do("happy");
        yield return Pause(1.2f);
        yield return Say(star, "star_shine");

        // Like a lamp whose battery is empty.
        Sound("effects/oops", 0.6f);
        // Six passes of 0.12 seconds take 0.72, and the pause below outlasts them, so the flicker
        // is over before Shine fades the same sprite.
        shine.FadeTo(0.25f, 0.12f).Yoyo(6);
        yield return Pause(0.75f);
        Shine(star, 0.95f, 0.03f, 0.4f);
        star.Do("sad");
        yield return Pause(0.5f);
        yield return Say(star, "star_dim");
        star.Do("sad");

        Cut(new(-0.3f, 1.6f, -7.8f), new(-0.3f, 1.35f, 0));
        Finch.Transform.LocalPosition = Ground(0.35f, -0.3f);
        var firefly = Firefly(new(3.6f, 2.6f, -1.5f));
        Sound("effects/sparkle", 0.6f);
        // Begins where the firefly was made, so that it doesn't jump, and ends near the star.
        Vector3[] flight =
            [new(3.6f, 2.6f, -1.5f), new(1.8f, 1.6f, -1.9f), new(0.2f, 2.6f, -1.7f),
             new(-1.2f, 1.9f, -1.5f), new(-1.1f, 1.35f, -1.4f)];
        // Not waited for: the star starts to glow again after 1.5 of the 2.4 seconds, as the
        // firefly comes near.
        firefly.Transform.MoveAlong(new(flight), 2.4f).Ease(Ease.InOutSine);
        Finch.TurnTo(165);
        Finch.Lean("Head", -12, 0, 0);
        yield return Pause(1.5f);
        star.Do("idle");
        // Only to 0.3, less than the 0.75 it had when clean.
        Shine(star, 1, 0.3f, 0.6f);
        Finch.TurnTo(200);
        yield return Pause(0.7f);
        Finch.Lean("ArmR", 0, 0, 80, 0.4f, Ease.OutBack);
        yield return Say(Finch, "star_help");
        Finch.Do("happy");
        yield return Pause(1);
    }
}
