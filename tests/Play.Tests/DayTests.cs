/*
 * Plays two games and goes to bed as a child would, then checks that the journal tells it all in
 * the right order. Enter opens a game from home and returns once its scene is active, so that a
 * guide can play a round there. The clock starts at 18:40 and moves with the game, which makes the
 * evening the same on every machine.
 */
using Lumetto.CodingTools;
using Lumetto.Product;

namespace Play.Tests;

/// <summary>An afternoon of a machine child in the whole app.</summary>
public class DayTests
{
    [GameFact]
    public void TheHostsJournalTellsTheDay()
    {
        Time.Calendar = new Afternoon();
        WholeApp.Start();
        Enter("PlayRunner");
        Round.Play(new RunnerGuide(), Player.Careful, atMost: 70);
        Road.Home();
        Enter("PlayFish");
        // Set only now, so that bedtime can't come between the first game and the second.
        KeyChainPrefs.SetKeyChain("bedtime", "1120"); // 18:40, which is over
        Round.Play(new FishGuide(), Player.Masher, atMost: 60);
        GameEvent.ModuleComplete("the round", static () => { });
        Until(static () => Scenes.Active.Name == SceneName.bedroom, "it is bedtime");
        Seconds(3);
        Game.Pause(true);

        // The first 21 characters of a line stand before the message and are cut off. Reading
        // waits for the pause, as the list ends with the line on how long this use took.
        string[] day = [.. File.ReadLines(Folders.Persistent + "/host/journal.txt").Select(static line => line[21..])];
        int at = 0;
        Assert.All((string[])
        [
            "Uses of the app today: 1", "The child is at home", "The child touches PlayRunner at home", "A visit to the lane runner begins",
            "The child is at the lane runner", "The child is at home", "A visit to the lane runner ends", "A visit to fish-eat-fish begins",
            "The child is at the reef", "Reef: the fish chosen: 0", "The child is at the bedroom", "This use of the app has taken",
        ], told => Assert.NotEqual(0, at = Array.FindIndex(day, at, line => line.StartsWith(told, StringComparison.Ordinal)) + 1));
    }

    static void Enter(string button)
    {
        // A button that is missing, doesn't react yet or is still small fails the pattern, so the
        // tap comes only when it can work.
        Until(() => Find(button) is { Reacts: true, Transform.LocalScale.X: > 0.9f }, $"{button} is there");
        Fingers.Tap(Find(button)!);
        Until(static () => Scenes.Active.BuildIndex < 0, "the game begins");
    }

    static PlayButton? Find(string name) => SceneObject.All<PlayButton>().Find(button => button.Name == name);

    /// <summary>The calendar goes as fast as the game.</summary>
    sealed class Afternoon : TimeProvider
    {
        static readonly DateTimeOffset begin = new(2026, 3, 3, 18, 40, 0, TimeSpan.Zero);

        /// <summary>
        /// With UTC as the local zone, 18:40 stays 18:40 wherever the test runs.
        /// </summary>
        public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;
        public override DateTimeOffset GetUtcNow() => begin.AddSeconds(Time.RealNow);
    }
}
