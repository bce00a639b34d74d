using Xunit;

namespace Testing;

/// <summary>The clock in a test's hand: runs the game by fixed frames, as fast as the machine allows.</summary>
public static class Play
{
    public const float Frame = 1 / 60f;

    public static void Frames(int count = 1)
    {
        for (int i = 0; i < count; i++) Game.Step(Frame);
    }

    public static void Seconds(float seconds) => Frames((int)MathF.Round(seconds / Frame));

    /// <summary>
    /// Plays until something has happened; a minute of play without it is a failure. Time passes slower while a scene
    /// is being loaded, or the game's clock would run out before a background thread has read its files, and slower still
    /// near the end of the patience, for machines with much else to do.
    /// </summary>
    public static void Until(Func<bool> happened, string what, float seconds = 60)
    {
        for (int frame = 0; !happened(); frame++)
        {
            Assert.True(frame * Frame < seconds, $"After {seconds} s of play still not: {what}");
            Game.Step(Frame);
            if (frame * Frame > seconds * 2 / 3) Thread.Sleep(TimeSpan.FromSeconds(Frame));
            else if (Scenes.IsChanging) Thread.Sleep(TimeSpan.FromMilliseconds(3));
            else if (frame % 60 == 59) Thread.Sleep(TimeSpan.FromSeconds(Frame));
        }
    }
}
