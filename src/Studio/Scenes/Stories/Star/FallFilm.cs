/*
 * Plays once from the evening view to the finch at the shining bush. Build makes the star and the
 * bush, and Play then moves them through the scenes in order, waiting at each yield. Wink, Trail
 * and Rustle run beside it through Meanwhile, so their timing has to fit the pauses in Play. Trail
 * follows the star and Rustle shakes the bush through the shared fields.
 */
using System.Collections;

namespace Studio.Stars;

/// <summary>The finch counts the stars, until one of them has to sneeze.</summary>
sealed class FallFilm : StarFilm
{
    Actor star = null!, bush = null!;

    public override string Name => "Fall";

    protected override void Build()
    {
        base.Build();
        bush = BigBush();
        star = Star("LittleStar", Sky, new(-2, 15.5f, 12), 1);
    }

    protected override IEnumerator Play()
    {
        // The evening, and who is out in it.
        Cut(new(0, 3.4f, -12.5f), new(1.5f, 8.6f, 6));
        Sound("effects/sparkle", 0.4f, 0.8f);
        yield return Pause(0.8f);
        Glide(new(0, 2.2f, -9.6f), new(0, 1.9f, 0), 3);
        Finch.Lean("Head", -14, -8, 0);
        yield return Pause(2.6f);
        Finch.Lean("ArmR", 0, 0, 75, 0.5f, Ease.OutBack);
        yield return Say(Finch, "star_look");
        Finch.Lean("ArmR", 0, 0, 0);
        yield return Pause(0.3f);

        // Up among the stars: each one that is counted winks.
        Cut(new(-1.6f, 15.6f, 2), new(-1.6f, 16.2f, 12), 28);
        // Starts right after the cut and isn't waited for, so the view drifts while the finch
        // counts.
        Glide(new(-1.7f, 15.8f, 3.4f), new(-1.8f, 16.2f, 12), 5);
        SpriteRenderer[] counted =
        [
            SmallStar(new(-4.2f, 17.2f, 12), 0.62f, 0),
            SmallStar(new(0.5f, 17.6f, 12), 0.68f, 0.3f),
            SmallStar(new(1.4f, 15.7f, 12), 0.62f, 0.6f),
        ];
        // The three winks take 2.25 seconds in all. Only the spoken line is waited for, so the
        // sneeze follows its end and not that of the winks.
        Meanwhile(Wink(counted));
        yield return Say(Finch, "star_count");
        star.Do("sneeze", 0.1f);
        // The voice comes 0.72 seconds into the movement and the sparks 0.15 later. A change to
        // the sneeze movement needs new pauses here.
        yield return Pause(0.72f);
        Sound("spoken:star_sneeze");
        yield return Pause(0.15f);
        Sparkle(star.Transform.Position + new Vector3(0, 0.5f, -0.5f), 14, 1.7f);
        yield return Pause(0.35f);
        // It looks down, finds nothing below, and falls.
        star.Do("sad", 0.1f);
        yield return Pause(0.55f);
        Sound("effects/whoosh", 0.9f, 0.7f);
        // Subtracting -1 moves the star one unit to the right while it drops by 9.
        star.Transform.MoveTo(star.Transform.Position - new Vector3(-1, 9, 0), 0.8f).Ease(Ease.InCubic);
        star.Transform.SpinBy(new(0, 0, 400), 0.8f);
        // Shorter than the fall of 0.8 seconds, so the view changes while the star still speeds
        // up, a little over half of the way down.
        yield return Pause(0.65f);

        // Down it comes, into the bush.
        Cut(new(0, 2.4f, -11), new(-0.6f, 2.1f, 0));
        // Comes before the next lines because scale, place and target are all meant within Land.
        // The old place in the sky is dropped, and the star starts anew from the upper left.
        star.Transform.SetParent(Land, keepWorldPlace: false);
        star.Transform.LocalScale = new(0.62f);
        star.Transform.LocalPosition = new(-8, 9, 3);
        star.Transform.LocalMoveTo(bush.Transform.LocalPosition + new Vector3(0, 0.6f, 0.4f), 0.7f).Ease(Ease.InQuad);
        star.Transform.SpinBy(new(0, 0, -500), 0.7f);
        Meanwhile(Trail(0.7f));
        // Just short of the 0.7 seconds of flight, so the star vanishes about 94 hundredths of the
        // way in, before it can come to rest in view.
        yield return Pause(0.68f);
        Sound("effects/boing");
        // Hidden but not destroyed, since Trail may still read its position for a moment.
        star.Object.Active = false;
        Sparkle(bush.Transform.Position + new Vector3(0, 1.4f, -0.6f), 16, 1.8f);
        // Flattens and widens the bush at the blow, then lets it spring back. It ends at 1.5 on
        // each side, whatever its scale was before.
        bush.Transform.ScaleTo(new Vector3(1.75f, 1.2f, 1.75f), 0.12f).Then().ScaleTo(1.5f, 0.6f).Ease(Ease.OutElastic);
        Finch.Do("happy", 0.1f, 0.2f);
        yield return Pause(0.7f);
        Finch.Do("idle");
        Finch.Lean("Head", 0, 0, 0, 0.2f);
        // Not waited for, so the finch speaks while it turns. The later turn to 215 is waited for
        // before it speaks.
        Finch.TurnTo(245, 0.3f);
        yield return Say(Finch, "star_what");

        // Something shines in there.
        Meanwhile(Rustle());
        Glide(new(-0.9f, 1.9f, -8), new(-1.3f, 1.2f, 0), 2);
        yield return Finch.WalkTo(Ground(-0.9f, -0.1f), 1.3f);
        yield return Finch.TurnTo(215);
        yield return Say(Finch, "star_inside");
        yield return Pause(0.2f);
    }

    IEnumerator Wink(SpriteRenderer[] counted)
    {
        foreach (var one in counted)
        {
            one.Transform.SpinBy(new(0, 0, 72), 0.5f);
            // Up and back takes two times 0.25 seconds, which is over before the next star's turn
            // at 0.75.
            one.ColorTo(new(1.5f, 1.5f, 1.5f), 0.25f).Yoyo(2);
            Sound("effects/star", 0.35f);
            yield return Pause(0.75f);
        }
    }

    IEnumerator Trail(float seconds)
    {
        // Drops a bit about every 0.05 seconds where the star is at that moment, some 14 in 0.7
        // seconds. Each shrinks away on its own, so the tail is thinnest at its far end.
        for (float at = 0; at < seconds; at += 0.05f)
        {
            var bit = Picture("SmallStar", Land, star.Transform.Position + new Vector3(0, 0.3f, 0.1f), 0.45f);
            bit.Transform.ScaleTo(0, 0.7f);
            yield return Pause(0.05f);
        }
    }

    IEnumerator Rustle()
    {
        // Starts unseen at alpha 0 and fades in. Colour and place are those of the glow in
        // BushFilm, so change both together.
        var shine = Glow(Land, bush.Transform.Position + new Vector3(0, 0.9f, -1.2f), 3.6f, Color.Hex(0xffdc70, 0));
        shine.FadeTo(0.6f, 1.2f);
        while (true)
        {
            Shake(bush);
            Sound("effects/footstep", 0.5f, 1.4f);
            yield return Pause(1.1f);
        }
    }
}
