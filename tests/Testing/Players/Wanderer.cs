using Lumetto.Product;
using Lumetto.Yiro.Lib;

namespace Testing;

/// <summary>A child that goes anywhere in the app: taps, holds and drags with two hands, and presses the back key now and then.</summary>
public static class Wanderer
{
    const int home = 1;

    /// <summary>The last things that happened, for who looks for a fault.</summary>
    public static List<string> Diary { get; } = [];

    /// <summary>With no question open. The app hears of one a moment later, from the host's own thread.</summary>
    public static bool IsHome =>
        Scenes.Active.BuildIndex == home && !Scenes.IsChanging && !NativePluginEventHandler.IsHeld && SceneObject.Find("/Host/Dialog") is null;

    /// <summary>Plays for so many seconds of game time.</summary>
    public static void Play(int seed, float seconds)
    {
        var chance = new Random(seed);
        Chance.Seed = seed;
        IEnumerator[] hands = [Move(0, chance).GetEnumerator(), Move(1, chance).GetEnumerator()];
        string scene = "";
        float end = Time.RealNow + seconds, key = 0, calm = chance.Next(2) == 0 ? 1 : 4; // some stay longer where they are
        while (Time.RealNow < end)
        {
            foreach (var hand in hands) hand.MoveNext();
            if (Time.RealNow > key)
            {
                // Often two or three in a row, as children do.
                key = Time.RealNow + (chance.Next(3) > 0 ? Between(chance, 6, 30) * calm : Between(chance, 0.05f, 0.6f));
                Press();
            }
            Step();
            if (Scenes.Active.Name != scene) Note(scene = Scenes.Active.Name);
        }
        foreach (int finger in (int[])[0, 1]) InputFeed.Touch(finger, TouchPhase.Ended, default);
    }

    /// <summary>Presses the back key once a second, or the picture of home where a game shows one, until the child is there. Says whether it got there.</summary>
    public static bool GoesHome(float patience = 40)
    {
        for (float start = Time.RealNow; Time.RealNow - start < patience;)
        {
            if (IsHome) return true;
            if (Scenes.Active.BuildIndex != home && SceneObject.All<Button>().Find(static button => button is { Name: "Home", IsActiveAndEnabled: true, Reacts: true }) is { } way) Fingers.Tap(way);
            else Press();
            Note($"back, in {Scenes.Active.Name}");
            for (int frame = 0; frame < 60 && !IsHome; frame++) Step();
        }
        return IsHome;
    }

    static void Press()
    {
        InputFeed.TurnKey(Key.Escape, true);
        Step();
        InputFeed.TurnKey(Key.Escape, false);
    }

    /// <summary>Files are read in real time, which a fast clock would leave behind.</summary>
    static void Step()
    {
        Testing.Play.Frames();
        bool isLoading = Scenes.IsChanging || Road.IsHeadingHome;
        if (isLoading || Time.Frame % 60 == 0) Thread.Sleep(TimeSpan.FromMilliseconds(isLoading ? 3 : 1));
    }

    static IEnumerable Move(int finger, Random chance)
    {
        var hand = new Hand(finger);
        while (true)
        {
            var from = chance.Next(4) == 0 ? Something(chance) : Anywhere(chance);
            var to = chance.Next(3) == 0 ? Anywhere(chance) : from;
            foreach (var frame in hand.Do(new(from, to, chance.Next(8) == 0 ? 1.5f : Between(chance, 0.03f, 0.25f)))) yield return frame;
            for (int rest = chance.Next(finger == 0 ? 30 : 200); rest > 0; rest--) yield return null;
        }
    }

    /// <summary>Where something is that can be touched, in the world or on the screen. It may be covered, or behind the eye.</summary>
    static System.Numerics.Vector2 Something(Random chance)
    {
        var things = SceneObject.All<IPointerDown>().ConvertAll(static thing => (Component)thing).FindAll(static thing => thing.IsActiveAndEnabled);
        return things.Count == 0 ? Anywhere(chance) : Fingers.PlaceOf(things[chance.Next(things.Count)]);
    }

    static void Note(string what) => Diary.Add($"{Time.RealNow:0.0} {what}");
    static System.Numerics.Vector2 Anywhere(Random chance) => new(Between(chance, 0, Screen.Width), Between(chance, 0, Screen.Height));
    static float Between(Random chance, float from, float to) => from + chance.NextSingle() * (to - from);
}
