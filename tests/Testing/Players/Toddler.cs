using System.Numerics;

namespace Testing;

/// <summary>
/// Plays as a three-year-old does: pokes at what the hints show, several times and only roughly, rubs a little where
/// something wants to be dragged, lets the finger rest, and now and then prefers something else.
/// </summary>
sealed class Toddler : Player
{
    const float aside = 45; // screen units

    internal override IEnumerable<object?> Play(IGuide guide, Random chance)
    {
        var hand = new Hand(0);
        while (true)
        {
            bool isChoosing = IsChoosing;
            bool strays = !isChoosing && chance.Next(6) == 0;
            if (strays) foreach (var frame in hand.Do(Gesture.Tap(Inside(new(Between(chance, 0, Screen.Width), Between(chance, 0, Screen.Height * 0.8f)))))) yield return frame;
            else if (guide.Next() is { } shown)
            {
                int pokes = isChoosing ? 1 : 1 + chance.Next(3);
                for (int poke = 0; poke < pokes && guide.Next() is not null; poke++)
                {
                    var from = isChoosing ? shown.From : Inside(shown.From + new Vector2(Between(chance, -aside, aside), Between(chance, -aside, aside)));
                    // One touch in four is a rub, which soon tires, and one in four rests.
                    var way = chance.Next(4) == 0 ? (shown.To - shown.From) * 0.3f : default;
                    float seconds = isChoosing || chance.Next(4) > 0 ? 0.12f : 0.8f;
                    foreach (var frame in hand.Do(new(from, from + way, seconds))) yield return frame;
                    foreach (var frame in Wait(0.15f)) yield return frame;
                }
            }
            foreach (var frame in Wait(Between(chance, 0.3f, 1))) yield return frame;
        }
    }
}
