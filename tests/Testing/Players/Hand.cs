/*
 * Turns a gesture into one touch per frame through InputFeed. The finger's state outlasts the
 * gesture, so the next one continues with Moved unless Lift came between.
 */
using System.Numerics;

namespace Testing;

/// <summary>A finger that moves frame by frame.</summary>
sealed class Hand(int finger)
{
    bool isDown;
    Vector2 place;

    public bool IsDown => isDown;

    /// <summary>One element for each frame that it takes.</summary>
    public IEnumerable Do(Gesture gesture)
    {
        // At least 1, since the loop divides by it: a gesture of zero seconds still touches From
        // and then To, in two frames.
        int frames = Math.Max(1, (int)(gesture.Seconds / Play.Frame));
        for (int frame = 0; frame <= frames; frame++)
        {
            place = Vector2.Lerp(gesture.From, gesture.To, (float)frame / frames);
            InputFeed.Touch(finger, isDown ? TouchPhase.Moved : TouchPhase.Began, place);
            isDown = true;
            yield return null;
        }
        if (!gesture.Lifts) yield break;
        Lift();
        yield return null;
    }

    public void Lift()
    {
        if (isDown) InputFeed.Touch(finger, TouchPhase.Ended, place);
        isDown = false;
    }
}
