using System.Numerics;

namespace Testing;

/// <summary>
/// A three-year-old: looks for long, presses on what it wants, holds too long and trembles, and drums on the picture when it
/// is happy. Only where the game waits and pressing didn't help does it try what the waving hand shows, at first too shortly.
/// </summary>
sealed class Presser : Player
{
    internal override IEnumerable<object?> Play(IGuide guide, Random chance)
    {
        var hand = new Hand(0);
        int tries = 0;
        while (true)
        {
            if (guide.Next() is null)
            {
                tries = 0;
                yield return null;
                continue;
            }
            foreach (var frame in Wait(Between(chance, 0.3f, 1))) yield return frame;
            if (guide.Next() is not { } wish) continue;
            if (!guide.IsPlaying && ++tries > 2)
            {
                float part = MathF.Min(1, tries * 0.2f);
                foreach (var frame in hand.Do(wish with { To = wish.From + (wish.To - wish.From) * part, Seconds = 0.5f })) yield return frame;
                continue;
            }
            int presses = chance.Next(5) == 0 && guide.IsPlaying ? 4 : 1;
            for (int i = 0; i < presses; i++)
            {
                var place = Inside(wish.To + new Vector2(Between(chance, -40, 40), Between(chance, -40, 40)));
                foreach (var frame in hand.Do(new(place, place + new Vector2(Between(chance, -12, 12), 4), presses > 1 ? 0.1f : Between(chance, 0.1f, 0.9f)))) yield return frame;
                foreach (var frame in Wait(0.15f)) yield return frame;
            }
        }
    }
}
