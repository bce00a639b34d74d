using System.Numerics;

namespace Testing;

/// <summary>One movement of a finger, in screen units from the bottom left.</summary>
/// <param name="Seconds">From one end to the other.</param>
/// <param name="Lifts">False if the finger stays down for the next gesture, as it does while it steers.</param>
public sealed record Gesture(Vector2 From, Vector2 To, float Seconds, bool Lifts = true)
{
    public static Gesture Tap(Vector2 place) => new(place, place, 0.1f);
    public static Gesture Swipe(Vector2 from, Vector2 way) => new(from, from + way, 0.2f);

    /// <summary>Keeps the finger down and leads it there.</summary>
    public static Gesture Steer(Vector2 place) => new(place, place, 0.1f, Lifts: false);

    /// <summary>A tap on a button where it is seen.</summary>
    public static Gesture? Press(string path)
    {
        if (SceneObject.Find(path) is not { } button) return null;
        var point = button.Transform.Position;
        if (button.GetInParents<Canvas>()?.Viewer is { } eye) point = eye.WorldToScreen(point);
        return Tap(new(point.X, point.Y));
    }
}
