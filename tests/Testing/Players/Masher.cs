/*
 * Follows the guide with one finger while a game is being chosen, then ignores it and lets two
 * fingers tap and drag at random. Play never ends by itself; the caller stops enumerating.
 */
using System.Numerics;

namespace Testing;

/// <summary>Two hands, anywhere, some five times a second. They leave out the top corners, where the way home is: no round would last.</summary>
sealed class Masher : Player
{
    internal override IEnumerable<object?> Play(IGuide guide, Random chance)
    {
        var one = new Hand(0);
        while (IsChoosing)
        {
            if (guide.Next() is not { } choice) yield return null;
            else foreach (var frame in one.Do(choice)) yield return frame;
        }
        IEnumerator left = Mash(0, chance).GetEnumerator(), right = Mash(1, chance).GetEnumerator();
        while (true)
        {
            // Both hands advance within the same frame, and neither sequence ends, so the results
            // can be ignored. They share one Random, so swapping these calls changes what a seed
            // plays.
            left.MoveNext();
            right.MoveNext();
            yield return null;
        }
    }

    static IEnumerable Mash(int finger, Random chance)
    {
        var hand = new Hand(finger);
        while (true)
        {
            var from = Anywhere(chance);
            // About one touch in three is a drag; otherwise both ends are equal and the finger
            // stays put.
            var to = chance.Next(3) == 0 ? Anywhere(chance) : from;
            foreach (var frame in hand.Do(new(from, to, Between(chance, 0.05f, 0.25f)))) yield return frame;
            foreach (var frame in Wait(Between(chance, 0, 0.1f))) yield return frame;
        }
    }

    static Vector2 Anywhere(Random chance) => new(Between(chance, 10, Screen.Width - 10), Between(chance, 10, Screen.Height * 0.82f));
}
