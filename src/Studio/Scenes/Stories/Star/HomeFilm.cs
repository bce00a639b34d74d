/*
 * Plays the flight home in four shots: lift-off, clouds, the star among the others, and the garden
 * below. Play moves the same rocket and star from shot to shot and sets their places anew at each
 * cut. Smoke and Shower run beside it through Meanwhile, while Heart is waited for, because it
 * creates the heart that the last shot moves. The star sits on the rocket as its child until Play
 * hands it over to the sky.
 */
using System.Collections;
using Zorbly.Stories;

namespace Studio.Stars;

/// <summary>Up it goes, and all the stars say thank you.</summary>
sealed class HomeFilm : LaunchPad
{
    const float wide = 3.7f;   // from the heart's middle to its sides
    const float high = 3.2f;   // from its middle to its lower end

    Actor star = null!;
    /// <summary>
    /// Null until Heart has run; Play may touch it only after that.
    /// </summary>
    Transform heart = null!;

    public override string Name => "Home";

    protected override void Build()
    {
        base.Build();
        star = SeatedStar();
    }

    protected override IEnumerator Play()
    {
        // It trembles, it smokes, it's off.
        Cut(new(0, 1.4f, -7.6f), new(0, 1.5f, 0));
        Sound("effects/drum_roll", 0.7f);
        Sound(FilmCue.Spoken + "star_go"); // the child has called it out
        Rocket.ShakePosition(0.07f, 1.5f);
        Meanwhile(Smoke(2.2f));
        Finch.Lean("Head", 0, -30, 0);
        Rabbit.Lean("Head", 0, 30, 0);
        yield return Pause(1.4f);
        Sound("effects/whoosh");
        star.Do("happy", 0.1f);
        Finch.Do("happy", 0.1f);
        Rabbit.Do("happy", 0.1f);
        // Climbs for 1.3 seconds, but the shot ends after 1.25, so the rocket is still rising at
        // the cut.
        Rocket.MoveYTo(11, 1.3f).Ease(Ease.InCubic);
        Finch.Lean("Head", -30, -20, 0, 1);
        Rabbit.Lean("Head", -30, 20, 0, 1);
        yield return Pause(1.25f);

        // Through the clouds.
        Tweens.Of(Rocket).Kill();
        // The tweens had to be killed first: the climb still running would pull the rocket back to
        // its own path.
        Rocket.Position = new(0, 15, 10);
        Rocket.LocalEuler = new(0, 180, 0);
        Cut(new(0, 15.4f, 0), new(0, 15.4f, 10), 34);
        for (int i = 0; i < 7; i++)
        {
            // The first factor is -1 or 1 in turn, so the clouds switch sides: x is -2.2, then
            // 3.2, then -4.2. Each starts 2.4 higher than the one before.
            var cloud = Put("Cloud", Land, new((i % 2 * 2 - 1) * (2.2f + i % 3), 17 + i * 2.4f, 8.5f + i % 3 * 1.5f), 1.1f, 180);
            // The rocket stays where it is; clouds falling by 24 make it seem to climb.
            cloud.Transform.MoveYTo(cloud.Transform.Position.Y - 24, 3).Ease(Ease.Linear).OnEnd(() => cloud.Destroy());
        }
        Rocket.ShakeRotation(5, 2.6f);
        Sound("effects/engine", 0.35f, 1.5f);
        Meanwhile(Smoke(2.4f));
        yield return Pause(2.4f);

        // Home. The other stars dim, and one after the other these light up to a heart around it.
        Rocket.Object.Active = false;
        // Runs before the star and the heart are put into the sky, so only the stars that were
        // there already grow dim.
        foreach (var other in Sky.Children)
            if (other.Object.Name == "SmallStar") other.Get<SpriteRenderer>()!.FadeTo(0.25f, 1.5f);
            else if (other.LocalPosition.Z is > 20 and < 30) other.LocalPosition += new Vector3(7, 1, 0); // the moon makes room
        // Takes the star out of the hidden rocket, which would keep it hidden too. Its old world
        // place is of no use, so scale, turn and position are set afresh below.
        star.Transform.SetParent(Sky, keepWorldPlace: false);
        star.Transform.LocalScale = new(1);
        star.Transform.LocalEuler = new(0, 180, 0);
        star.Transform.Position = new(0, 10, 12);
        Cut(new(0, 15.8f, -1.2f), new(0, 16, 12), 30);
        Glide(new(0, 16, -3.4f), new(0, 16, 12), 3);
        Sound("effects/magic", 0.6f);
        yield return star.Transform.MoveTo(new(0, 15.3f, 12), 1.1f).Ease(Ease.OutBack);
        Sparkle(star.Transform.Position + new Vector3(0, 0.5f, -0.3f), 14, 1.5f);
        // Waited for to the end: from here on the heart exists, with its stars in place.
        yield return Heart();
        star.Do("happy");
        yield return Pause(0.9f);
        yield return Say(star, "star_home");

        // And below, the finch looks up.
        Cut(new(0, 1.5f, -8.6f), new(0, 2.6f, 0), 36);
        Glide(new(0, 2.1f, -10.4f), new(0, 3.4f, 0), 5);
        // Heart and star come down from about 16 to about 6, into the view over the garden; the
        // heart stays 0.3 behind the star.
        heart.Position = new(0, 6.5f, 9.3f);
        heart.LocalScale = new(0.85f);
        star.Transform.Position = new(0, 5.6f, 9);
        star.Transform.LocalScale = new(1.05f);
        Finch.Lean("Head", -18, -14, 0, 0);
        Rabbit.Lean("Head", -18, 14, 0, 0);
        yield return Say(Finch, "star_night", "wave");
        Meanwhile(Shower());
        star.Do("happy");
        yield return Pause(3);
    }

    /// <summary>Evenly spread over the rim of a heart, from the notch on.</summary>
    static Vector2[] Spread(int count)
    {
        // Equal steps of t don't give equal distances on the rim. So the curve is sampled finely,
        // way adds up the length walked to each sample, and the stars are placed by length.
        const int steps = 720;
        var rim = new Vector2[steps + 1];
        var way = new float[steps + 1];
        for (int i = 0; i <= steps; i++)
        {
            float t = i * MathF.Tau / steps, sin = MathF.Sin(t);
            // t = 0 gives the notch at (0, 0.3125), half a turn gives the lower end at (0,
            // -1.0625), and x stays between -1 and 1.
            rim[i] = new(sin * sin * sin, (13 * MathF.Cos(t) - 5 * MathF.Cos(2 * t) - 2 * MathF.Cos(3 * t) - MathF.Cos(4 * t)) / 16);
            if (i > 0) way[i] = way[i - 1] + Vector2.Distance(rim[i - 1], rim[i]);
        }
        // Takes the first sample that lies star / count of the whole length along. For 22, star 0
        // is the notch and star 11 is halfway round. The end of the curve is left out, as it is
        // the notch again.
        return [.. Enumerable.Range(0, count).Select(star => rim[Array.FindIndex(way, length => length >= way[steps] * star / count)])];
    }

    IEnumerator Heart()
    {
        heart = new SceneObject("Heart", Sky).Transform;
        heart.Position = new(0, 16.3f, 12.4f);
        var places = Spread(22);
        for (int i = 1; i < places.Length; i++) // none in the notch
        {
            var place = new Vector3(places[i].X * wide, places[i].Y * high, 0);
            Glow(heart, place, 2.2f, Color.Hex(0xff6aa8, 0.55f)).Transform.ScaleFrom(0, 0.4f);
            var one = Picture("SmallStar", heart, place, 0.95f);
            one.Add(new Twinkle { Phase = i / 5f, Strength = 0.12f, GrowsFor = 0.4f });
            // Every second star sounds, and the last value climbs with i, from 0.87 at 2 to 1.5 at
            // 20.
            if (i % 2 == 0) Sound("effects/star", 0.3f, 0.8f + i * 0.035f);
            yield return Pause(0.09f);
        }
        // It fills with light, and beats.
        var light = Picture("SmallHeart", heart, new(0, -0.25f, 0.2f), 6.6f);
        light.SharedMaterial = Content.Get<Material>("materials/Glow");
        light.Color = Color.Hex(0xff9ac0, 0);
        light.FadeTo(0.5f, 0.5f);
        // Not waited for: the coroutine ends here, and Play goes on while the heart beats.
        heart.ScaleTo(1.1f, 0.3f).Ease(Ease.InOutSine).Yoyo(4);
    }

    IEnumerator Smoke(float seconds)
    {
        for (float at = 0; at < seconds; at += 0.06f)
        {
            // Reads the rocket's place for every puff, so the trail follows it as it climbs. Each
            // puff is turned 54 degrees further than the last (0.06 * 900).
            var puff = Put("CloudSmall", Land, Rocket.Position - new Vector3(0, 1.3f, 0), 0.15f, at * 900, isFar: true);
            float side = MathF.Sin(at * 40);
            puff.Transform.MoveTo(puff.Transform.Position + new Vector3(side * 1.6f, -0.2f - MathF.Abs(side) * 0.2f, -0.3f), 0.9f).Ease(Ease.OutQuad);
            puff.Transform.ScaleTo(0.7f, 0.4f).Then().ScaleTo(0, 0.6f).OnEnd(() => puff.Destroy());
            yield return Pause(0.06f);
        }
    }

    IEnumerator Shower()
    {
        for (int i = 0; i < 9; i++)
        {
            // Nine stars start from x = -13 to 14.2, at heights 13, 14 and 15 in turn.
            var falling = Picture("SmallStar", Sky, new(-13 + i * 3.4f, 13 + i % 3, 16), 0.5f);
            falling.Transform.MoveTo(falling.Transform.Position + new Vector3(5, -6, 0), 1.3f).Ease(Ease.InQuad);
            // 0.8 and 0.5 seconds add up to the 1.3 of the fall, so each star is gone when it
            // arrives.
            falling.Transform.ScaleTo(0, 0.5f).After(0.8f);
            if (i % 3 == 0) Sound("effects/sparkle", 0.35f);
            yield return Pause(0.25f);
        }
    }
}
