using System.Numerics;

namespace Testing;

/// <summary>A child at the screen, who has nothing but fingers.</summary>
public abstract class Player
{
    /// <summary>Does what the hints show, a little slowly.</summary>
    public static Player Careful => new Follower(misses: 0, awayAt: float.PositiveInfinity);

    /// <summary>Misses half of the time, or does something else.</summary>
    public static Player Clumsy => new Follower(misses: 0.5f, awayAt: float.PositiveInfinity);

    /// <summary>Touches nothing for a minute in the middle of the game, then goes on.</summary>
    public static Player Away => new Follower(misses: 0, awayAt: 20);

    /// <summary>Touches everywhere with two hands.</summary>
    public static Player Masher => new Masher();

    /// <summary>Pokes and rubs, and never drags anything to its end.</summary>
    public static Player Toddler => new Toddler();

    /// <summary>Holds the finger on whatever the hints show to catch. With a guide that doesn't flee, it never does.</summary>
    public static Player Chaser => new Holder(static (shown, _) => shown);

    /// <summary>Holds the finger down and draws circles.</summary>
    public static Player Circler => new Holder(static (_, time) =>
        new Vector2(Screen.Width, Screen.Height) * (new Vector2(0.5f) + new Vector2(MathF.Cos(time * 1.6f), MathF.Sin(time * 1.6f)) * 0.3f));

    /// <summary>Holds the finger down and lets it wander, without any plan.</summary>
    public static Player Drifter => new Holder(static (_, time) =>
        new Vector2(Screen.Width, Screen.Height) * (new Vector2(0.5f) + new Vector2(MathF.Sin(time * 0.7f) + MathF.Sin(time * 1.9f), MathF.Cos(time * 0.53f) + MathF.Sin(time * 1.3f)) * 0.22f));

    /// <summary>Presses and holds on what it wants where others swipe.</summary>
    public static Player Presser => new Presser();

    /// <summary>Only does what the game stands still for, and watches otherwise.</summary>
    public static Player Watcher => new Follower(misses: 0, awayAt: float.PositiveInfinity, onlyWatches: true);

    /// <summary>By name, as tables of cases and the bench have them.</summary>
    public static Player Named(string name) => name switch
    {
        "careful" => Careful, "clumsy" => Clumsy, "away" => Away, "masher" => Masher,
        "toddler" => Toddler,
        "presser" => Presser, "watcher" => Watcher,
        "chaser" => Chaser, "circler" => Circler, "drifter" => Drifter,
        _ => throw new ArgumentException($"Nobody is called {name}"),
    };

    /// <summary>One element for each frame. Goes on until the round is over.</summary>
    /// <param name="chance">What this child does differently from the last one.</param>
    internal abstract IEnumerable<object?> Play(IGuide guide, Random chance);

    /// <summary>At home and in the street other pictures lead to other games, and a round is about one.</summary>
    protected static bool IsChoosing => Scenes.Active is { BuildIndex: 0 or 1 } or { Name: "主街道" };

    protected static float Between(Random chance, float from, float to) => from + chance.NextSingle() * (to - from);
    protected static IEnumerable<object?> Wait(float seconds) => Enumerable.Repeat<object?>(null, (int)(seconds / Testing.Play.Frame));
    protected static Vector2 Inside(Vector2 place) => Vector2.Clamp(place, new(10), new(Screen.Width - 10, Screen.Height - 10));
}
