/*
 * Plays the arrival of the dusty star: it leaps out of the bush, sneezes its dust off, and says
 * how it fell; then the finch walks up and answers. Build places the star hidden in the bush, and
 * Play shows it and moves it to StarPlace. Leaves and Dust only start their tweens and return at
 * once, so their bits fly while Play goes on.
 */
using System.Collections;

namespace Studio.Stars;

/// <summary>Out of the bush comes a star, all dusty.</summary>
sealed class HelloFilm : StarFilm
{
    Actor bush = null!, star = null!;

    public override string Name => "Hello";

    protected override void Build()
    {
        base.Build();
        bush = BigBush();
        star = Star("DustyStar", Land, bush.Transform.LocalPosition + new Vector3(0.2f, 0.5f, 0.2f), 0.62f, 1.1f, 0.18f);
        // Hidden until the bush bursts open; Play switches it on right at the pop.
        star.Object.Active = false;
        Finch.Transform.LocalPosition = Ground(0.5f, -0.2f);
        Finch.Transform.LocalEuler = new(0, 225, 0);
    }

    protected override IEnumerator Play()
    {
        Cut(new(-1.4f, 1.5f, -8.4f), new(-1.2f, 1.3f, 0));
        Sound("effects/bubbles", 0.7f);
        // Wider and lower than the 1.5 that BigBush gives it: the bush ducks before it springs
        // back.
        bush.Transform.ScaleTo(new Vector3(1.75f, 1.2f, 1.75f), 0.3f);
        yield return Pause(0.45f);
        bush.Transform.ScaleTo(1.5f, 0.8f).Ease(Ease.OutElastic);
        Sound("effects/pop");
        star.Object.Active = true;
        Finch.Do("happy", 0.1f, 0.15f);
        Leaves();
        // Takes 0.7 seconds like the jump below, so the full turn ends just as the star lands.
        // Only the jump is waited for.
        star.Transform.SpinBy(new(0, 0, -360), 0.7f).Ease(Ease.Linear);
        yield return star.Transform.JumpTo(StarPlace, 1.6f, 0.7f);
        star.Transform.LocalEuler = new(0, 180, 0);
        Sound("effects/boing", 0.8f, 1.2f);
        // Flattened by the landing for 0.1 seconds, then back to its usual 0.62.
        star.Transform.ScaleTo(new Vector3(0.78f, 0.45f, 0.7f), 0.1f).Then().ScaleTo(0.62f, 0.6f).Ease(Ease.OutElastic);
        yield return Pause(0.5f);
        Finch.Do("idle");

        // Moved in the same frame as the cut, so nobody sees the finch jump.
        Finch.Transform.LocalPosition = Ground(0.5f, 1.2f);
        Cut(new(-0.95f, 1.05f, -5.7f), new(-0.95f, 0.8f, -1), 28);
        Glide(new(-0.95f, 1.05f, -5.3f), new(-0.95f, 0.8f, -1), 4);
        star.Do("sneeze", 0.1f);
        yield return Pause(0.72f);
        Sound("spoken:star_sneeze");
        yield return Pause(0.1f);
        Dust();
        yield return Pause(0.8f);
        yield return Say(star, "star_fell");
        star.Do("sad");

        Finch.Transform.LocalPosition = Ground(0.6f, -0.2f);
        Cut(new(-0.4f, 1.5f, -7.4f), new(-0.3f, 1.15f, 0));
        yield return Finch.WalkTo(Ground(0.1f, -0.75f), 1.3f);
        yield return Finch.TurnTo(205);
        Finch.Lean("Head", 10, 25, 0);
        yield return Say(Finch, "star_dusty");
        yield return Pause(0.2f);
    }

    void Leaves()
    {
        for (int i = 0; i < 10; i++)
        {
            var leaf = Put("CloudSmall", Land, bush.Transform.Position + new Vector3(0, 0.9f, -0.5f), 0.16f, isFar: true);
            Brighten(leaf, 1);
            leaf.GetAllInChildren<Renderer>()[0].Material.Color = Color.Hex(0x5fc25a);
            // Ten steps of 0.63 make 6.3, about one full circle, so the leaves fly to all sides.
            float angle = i * 0.63f;
            var way = new Vector3(MathF.Cos(angle) * 2, -0.8f, -0.6f + MathF.Sin(angle));
            leaf.Transform.JumpTo(leaf.Transform.Position + way, 1 + i % 3 * 0.4f, 0.9f);
            leaf.Transform.SpinBy(new(200, 300, 0), 0.9f);
            // Shrinks from 0.7 to 1.0 seconds, past the end of the jump at 0.9, and then the leaf
            // removes itself.
            leaf.Transform.ScaleTo(0, 0.3f).After(0.7f).OnEnd(() => leaf.Destroy());
        }
    }

    void Dust()
    {
        for (int i = 0; i < 9; i++)
        {
            var puff = Put("CloudSmall", Land, star.Transform.Position + new Vector3(0, 0.35f, -0.3f), 0.02f, isFar: true);
            puff.GetAllInChildren<Renderer>()[0].Material.Color = Color.Hex(0xb9a48c);
            float angle = i * 0.7f;
            var way = new Vector3(MathF.Cos(angle) * 0.9f, MathF.Sin(angle) * 0.5f + 0.2f, -0.5f);
            puff.Transform.MoveTo(puff.Transform.Position + way, 1).Ease(Ease.OutCubic);
            // Grows and shrinks for 1.05 seconds in all, just longer than the drift of 1 second,
            // so no puff is destroyed while it still moves.
            puff.Transform.ScaleTo(0.22f, 0.25f).Then().ScaleTo(0, 0.8f).OnEnd(() => puff.Destroy());
        }
    }
}
