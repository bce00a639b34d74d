using System.Collections;
using Zorbly.Stories;

namespace Studio.Stars;

/// <summary>Up it goes, and all the stars say thank you.</summary>
sealed class HomeFilm : LaunchPad
{
    Actor star = null!;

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
        Rocket.ShakePosition(0.07f, 1.5f);
        Meanwhile(Smoke(2.2f));
        Finch.Lean("Head", 0, -30, 0);
        Rabbit.Lean("Head", 0, 30, 0);
        yield return Pause(1.4f);
        Sound("effects/whoosh");
        star.Do("happy", 0.1f);
        Finch.Do("happy", 0.1f);
        Rabbit.Do("happy", 0.1f);
        Rocket.MoveYTo(11, 1.3f).Ease(Ease.InCubic);
        Finch.Lean("Head", -30, -20, 0, 1);
        Rabbit.Lean("Head", -30, 20, 0, 1);
        yield return Pause(1.25f);

        // Through the clouds.
        Tweens.Of(Rocket).Kill();
        Rocket.Position = new(0, 15, 10);
        Rocket.LocalEuler = new(0, 180, 0);
        Cut(new(0, 15.4f, 0), new(0, 15.4f, 10), 34);
        for (int i = 0; i < 7; i++)
        {
            var cloud = Put("Cloud", Land, new((i % 2 * 2 - 1) * (2.2f + i % 3), 17 + i * 2.4f, 8.5f + i % 3 * 1.5f), 1.1f, 180);
            cloud.Transform.MoveYTo(cloud.Transform.Position.Y - 24, 3).Ease(Ease.Linear).OnEnd(() => cloud.Destroy());
        }
        Rocket.ShakeRotation(5, 2.6f);
        Sound("effects/engine", 0.35f, 1.5f);
        Meanwhile(Smoke(2.4f));
        yield return Pause(2.4f);

        // Home. One after the other, the stars light up to a heart around it.
        Rocket.Object.Active = false;
        star.Transform.SetParent(Sky, keepWorldPlace: false);
        star.Transform.LocalScale = new(1);
        star.Transform.LocalEuler = new(0, 180, 0);
        star.Transform.Position = new(0, 10, 12);
        Cut(new(0, 15.6f, 0.5f), new(0, 16.2f, 12), 30);
        Glide(new(0, 15.6f, -2.6f), new(0, 16.1f, 12), 6);
        Sound("effects/magic", 0.6f);
        yield return star.Transform.MoveTo(new(0, 15.5f, 12), 1.1f).Ease(Ease.OutBack);
        Sparkle(star.Transform.Position + new Vector3(0, 0.5f, -0.3f), 14, 1.5f);
        yield return Heart();
        star.Do("happy");
        yield return Pause(0.7f);
        yield return Say(star, "star_home", StarVoice);

        // And below, somebody looks up.
        Cut(new(0, 1.5f, -8.6f), new(0, 2.6f, 0), 36);
        Glide(new(0, 2.1f, -10.4f), new(0, 3.4f, 0), 5);
        star.Transform.Position = new(0, 5.3f, 9);
        star.Transform.LocalScale = new(1.25f);
        HeartInTheDistance();
        Finch.Lean("Head", -18, -14, 0, 0);
        Rabbit.Lean("Head", -18, 14, 0, 0);
        yield return Say(Finch, "star_night", 1, "wave");
        Meanwhile(Shower());
        star.Do("happy");
        yield return Pause(3);
    }

    /// <summary>Evenly spread over the rim of a heart, from the notch on.</summary>
    static Vector2[] Spread(int count)
    {
        const int steps = 720;
        var rim = new Vector2[steps + 1];
        var way = new float[steps + 1];
        for (int i = 0; i <= steps; i++)
        {
            float t = i * MathF.Tau / steps, sin = MathF.Sin(t);
            rim[i] = new(sin * sin * sin, (13 * MathF.Cos(t) - 5 * MathF.Cos(2 * t) - 2 * MathF.Cos(3 * t) - MathF.Cos(4 * t)) / 16);
            if (i > 0) way[i] = way[i - 1] + Vector2.Distance(rim[i - 1], rim[i]);
        }
        return [.. Enumerable.Range(0, count).Select(star => rim[Array.FindIndex(way, length => length >= way[steps] * star / count)])];
    }

    IEnumerator Heart()
    {
        var places = Spread(18);
        for (int i = 0; i < places.Length; i++)
        {
            var one = SmallStar(new(places[i].X * 3.1f, 16.4f + places[i].Y * 2.8f, 12.3f), 0.75f, i / 5f);
            one.Get<Twinkle>()!.GrowsFor = 0.4f;
            if (i % 2 == 0) Sound("effects/star", 0.3f, 0.8f + i * 0.04f);
            yield return Pause(0.1f);
        }
    }

    void HeartInTheDistance()
    {
        foreach (var old in Sky.Children.Where(static child => child.LocalPosition.Z is > 12.2f and < 12.5f).ToArray()) old.Object.Destroy();
        foreach (var place in Spread(18)) SmallStar(new(place.X * 3.1f, 6.2f + place.Y * 2.8f, 9.3f), 0.62f, place.X);
    }

    IEnumerator Smoke(float seconds)
    {
        for (float at = 0; at < seconds; at += 0.06f)
        {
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
            var falling = Picture("SmallStar", Sky, new(-13 + i * 3.4f, 13 + i % 3, 16), 0.5f);
            falling.Transform.MoveTo(falling.Transform.Position + new Vector3(5, -6, 0), 1.3f).Ease(Ease.InQuad);
            falling.Transform.ScaleTo(0, 0.5f).After(0.8f);
            if (i % 3 == 0) Sound("effects/sparkle", 0.35f);
            yield return Pause(0.25f);
        }
    }
}
