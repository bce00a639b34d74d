using System.Numerics;

namespace Testing;

/// <summary>Follows a game's hints, more or less well.</summary>
/// <param name="misses">The part of gestures that go wrong.</param>
/// <param name="awayAt">When something else is more interesting for a minute, in seconds from the start.</param>
/// <param name="onlyWatches">Leaves the game to itself while that goes on without a finger.</param>
sealed class Follower(float misses, float awayAt, bool onlyWatches = false) : Player
{
    const float awayFor = 60;

    internal override IEnumerable<object?> Play(IGuide guide, Random chance)
    {
        var hand = new Hand(0);
        float start = Time.RealNow;
        bool wasAway = false, isSteering = false;
        while (true)
        {
            if (!wasAway && Time.RealNow - start > awayAt)
            {
                (wasAway, isSteering) = (true, false);
                hand.Lift();
                foreach (var frame in Wait(awayFor)) yield return frame;
            }
            if (guide.Next() is not { } gesture || onlyWatches && guide.IsPlaying)
            {
                hand.Lift();
                isSteering = false;
                yield return null;
                continue;
            }
            // A child looks before it begins; while it steers, eye and hand go together.
            if (!isSteering) foreach (var frame in Wait(Between(chance, 0.2f, 0.5f))) yield return frame;
            if (!isSteering && guide.Next() is { } latest) gesture = latest;
            if (chance.NextSingle() < misses) gesture = Spoil(gesture, chance);
            isSteering = !gesture.Lifts;
            foreach (var frame in hand.Do(gesture)) yield return frame;
        }
    }

    /// <summary>Let go too early, beside the thing, or in another direction.</summary>
    static Gesture Spoil(Gesture gesture, Random chance)
    {
        var beside = new Vector2(Between(chance, -250, 250), Between(chance, -250, 250));
        var way = gesture.To - gesture.From;
        if (way != default && chance.Next(3) == 0) return gesture with { To = gesture.From + way * 0.4f };
        if (chance.Next(2) == 0) way = new(way.Y, -way.X);
        var from = Inside(gesture.From + beside);
        return gesture with { From = from, To = Inside(from + way) };
    }
}
