/*
 * Touches a toy six times, each time before it has come to rest, and checks that every touch moves
 * it and that it ends exactly as it stood.
 */
namespace App.Tests.Shell;

public class HomeToyTests
{
    /// <summary>However quick the finger is, and the thing stands as before when it rests.</summary>
    [GameFact]
    public void EachTouchIsAnswered()
    {
        var toy = new SceneObject("Tree").Add(new HomeToy { Turn = new(0, 0, 8) });
        var place = toy.Transform;
        place.LocalEuler = new(0, 40, 0);
        var stand = place.LocalRotation;
        for (int touch = 0; touch < 6; touch++)
        {
            float before = place.LocalScale.X;
            toy.OnPointerDown(null!);
            Play.Seconds(0.08f);
            // A touch during the last movement must still change the width by more than a
            // hundredth.
            Assert.NotEqual(before, place.LocalScale.X, 0.01f);
            Play.Seconds(0.07f);
        }
        Play.Seconds(2);
        // The comparison is exact, so six interrupted movements may leave no trace in size or
        // turn.
        Assert.Equal((Vector3.One, stand), (place.LocalScale, place.LocalRotation));
    }
}
