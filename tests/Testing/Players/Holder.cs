using System.Numerics;

namespace Testing;

/// <summary>
/// Keeps the finger on the glass, as small children steer. It is lifted only for what must be pressed, and late:
/// a game that asks for something in the middle of the play has to count the held finger as an answer.
/// </summary>
/// <param name="lead">Where the finger goes, from what the hints show and the seconds of this round.</param>
sealed class Holder(Func<Vector2, float, Vector2> lead) : Player
{
    const float late = 3; // seconds

    internal override IEnumerable<object?> Play(IGuide guide, Random chance)
    {
        var hand = new Hand(0);
        float start = Time.RealNow, asked = float.PositiveInfinity;
        while (true)
        {
            var gesture = guide.Next();
            if (gesture is not { Lifts: true }) asked = float.PositiveInfinity;
            else asked = MathF.Min(asked, Time.RealNow);
            if (gesture == null || gesture.Lifts && hand.IsDown && Time.RealNow - asked < late) yield return null;
            else if (gesture.Lifts)
            {
                hand.Lift();
                foreach (var frame in Wait(0.3f)) yield return frame;
                foreach (var frame in hand.Do(gesture)) yield return frame;
            }
            else foreach (var frame in hand.Do(Gesture.Steer(Inside(lead(gesture.To, Time.RealNow - start))))) yield return frame;
        }
    }
}
