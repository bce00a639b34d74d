/*
 * Checks the key frame animation: the expressions that frame values are written in, the player
 * with its events and callbacks, data shared between players, and the queue that makes curves.
 * Slide supplies a small animation and Player puts it on an object and sets it up. The tests then
 * let time pass and compare the recorded events in their order. Expressions need no game, so they
 * run as plain theories.
 */
using Lumetto.Yiro;

namespace App.Tests.Animation;

public class KeyFrameTests
{
    /// <summary>
    /// The unusual cases fix the rules: names ignore case, 2.5 rounds to the even 2, min of nothing
    /// is 0, and of two values without an operator the last counts.
    /// </summary>
    [Theory]
    [InlineData("2+3*4", 14)]
    [InlineData("-x*2", -6)]
    [InlineData("2*(-3)", -6)]
    [InlineData("MAX(1, 5, (x+1))", 5)]
    [InlineData("10%4 - atan2(0, 1)", 2)]
    [InlineData("round(2.5)", 2)]
    [InlineData("min()", 0)]
    [InlineData("1 2", 2)]
    public void ExpressionsAreCalculated(string text, float value)
    {
        var values = new Dictionary<string, float> { ["x"] = 3 };
        var kept = new MathematicalExpression(doCache: true);
        // The caching evaluator is asked twice, so an answer from its cache must equal a freshly
        // calculated one.
        Assert.Equal([value, value, value], [kept.Evaluate(text, values), kept.Evaluate(text, values), new MathematicalExpression().Evaluate(text, values)]);
    }

    /// <summary>
    /// A space parts a name from its bracket, so "sin (1)" looks for a variable called sin. A bare
    /// sum as an argument upsets the count of pow's arguments, while MAX above takes one in
    /// brackets of its own.
    /// </summary>
    [Theory]
    [InlineData("a_b", "Wrong character: \"_\"")]
    [InlineData("(1+2", "Mismatched parentheses")]
    [InlineData("sin(1", "Mismatched parentheses")]
    [InlineData("FOO(1)", "the function \"foo\" is not supported")]
    [InlineData("pow(1+1, 3)", "expect: 2, actual: 3.")]
    [InlineData("sin (1)", "couldn't evaluate variable: sin")]
    [InlineData("", "lacks a value")]
    public void WhatCannotBeCalculatedSaysWhy(string text, string reason) =>
        Assert.Contains(reason, Assert.ThrowsAny<ArgumentException>(() => new MathematicalExpression().Evaluate(text)).Message);

    /// <summary>Twelve frames from x = 0 to s times 10, and an event in the sixth.</summary>
    static SimpleAnimationData Slide(string name = "slide") => new()
    {
        name = name,
        length = 0.5f,
        varList = [new() { key = "s", value = 1 }, new() { key = "@hit", value = 5.7f }],
        frames = [new() { Items = [new() { rawValue = "0|0|0" }, new() { rawValue = "s*10|0|0", frameIndex = 11 }] }],
    };

    /// <summary>
    /// Settings are made before OnCreated is sent, so the set-up finds both them and the data.
    /// Without data the player is handed back before that message.
    /// </summary>
    static SimpleAnimation Player(SimpleAnimationData? data, Action<SimpleAnimation>? set = null, SceneObject? on = null)
    {
        var player = (on ?? new SceneObject("Thing")).Add<SimpleAnimation>();
        set?.Invoke(player);
        if (data is null) return player;
        // As buttons do it.
        player.Author("_data", data);
        player.Object.Send("OnCreated");
        return player;
    }

    [GameFact]
    public void AnAnimationPlaysForwardAndBackwardWithItsEvents()
    {
        var player = Player(Slide());
        List<string> told = [];
        // The name comes without its @, and the frame without its fraction: 5.7 is told as 5.
        player.FrameEvent += (_, name, frame) => told.Add($"{name} {frame}");
        player.Complete += _ => told.Add($"end {player.Transform.Position.X}");
        player.Play(() => told.Add("once"));
        Play.Seconds(0.25f);
        Assert.InRange(player.Transform.Position.X, 3, 7);
        player.Pause();
        Play.Seconds(1);
        // Going on after a pause passes the callback again, yet it is heard once, after Complete.
        // It belongs to that play alone: the way back doesn't tell it.
        player.Play(() => told.Add("once"));
        Play.Seconds(1);
        Assert.Equal(["hit 5", "end 10", "once"], told);

        told.Clear();
        player.ReversePlay();
        Play.Seconds(1);
        Assert.Equal(["hit 5", "end 0"], told);
    }

    /// <summary>No event is told again where it goes on, and each play has its own end.</summary>
    [GameFact]
    public void ListenersMayPauseItAndPlayOn()
    {
        var player = Player(Slide());
        List<string> told = [];
        player.FrameEvent += (_, name, _) =>
        {
            told.Add(name);
            // The first hit pauses; the play after it goes on without telling that hit again. On
            // the second round this Play takes the place of the one that would have said "too
            // early".
            if (told.Count == 1) player.Pause();
            else player.Play(() => told.Add("second end"));
        };
        player.Complete += _ =>
        {
            // This starts the next round while the current end is still being told, yet "first
            // end" must still be heard for the round that is over.
            if (told.Count == 1) player.Play(() => told.Add("too early"));
        };
        player.Play();
        Play.Seconds(1);
        player.Play(() => told.Add("first end"));
        Play.Seconds(2);
        Assert.Equal(["hit", "first end", "hit", "second end"], told);

        var restless = Player(Slide(), static player => player.customVars = [new() { key = "@begin" }]);
        int begun = 0;
        restless.FrameEvent += (_, name, _) =>
        {
            if (name != "begin") return;
            begun++;
            // Starting again from within the event of the first frame must not tell that event
            // again, or it would never come to an end.
            restless.ReStart();
        };
        restless.Play();
        Assert.Equal(1, begun);
        restless.FrameEvent += (_, _, _) => restless.Stop();
        restless.Stop();
        restless.Play();
        restless.Play();
        // One from the first play and one from each of the two after a stop, since these begin at
        // the first frame again.
        Assert.Equal(3, begun);
    }

    [GameFact]
    public void OneAnimationServesManyPlayers()
    {
        var data = Slide().DeepClone();
        // The player's own s = 3 hides the animation's s = 1 for this player and leaves the shared
        // data as it was.
        var tall = Player(data, static player => player.customVars = [new() { key = "s", value = 3 }]);
        var usual = Player(data, null, tall.Object);
        Assert.Equal((3, 1, 1), (tall.GetVariable("s")!.value, tall.GetVariable("s", originOnly: true)!.value, usual.GetVariable("s")!.value));

        var other = Player(Slide("other"), null, tall.Object);
        other.Play();
        // Two players here hold a "slide"; the one added later is chosen, and the running "other"
        // is stopped.
        Assert.Same(usual, SimpleAnimation.Play(tall.Object, "slide"));
        Assert.False(other.IsPlaying);

        // A property that came later has no curve yet, and moves evenly.
        data.frames.Add(new() { propName = SimpleAnimationProps.Scale, Items = [new() { rawValue = "0|0|0" }, new() { rawValue = "1|1|1", frameIndex = 4 }] });
        // Frame 1 of the 4 between the two keys is a quarter of the way, so the scale is 0.25.
        usual.ApplyAnimation(1, data, null, []);
        Assert.Equal(0.25f, usual.Transform.LocalScale.X, 0.001f);
        Player(null).Play(); // nothing to play
    }

    [GameFact]
    public void CurvesCanWaitForTheirTurn()
    {
        SimpleAnimationCurveGen.MaxConcurrentGens = 2;
        int made = 0;
        // Dividing the length brings each finished animation to a count of 1, so made shows how
        // many are ready.
        for (int i = 0; i < 5; i++) SimpleAnimationCurveGen.Generate(Slide(), curves => made += curves[SimpleAnimationProps.Position][0].Length / 22);
        List<int> steps = [made];
        for (int i = 0; i < 4; i++)
        {
            Play.Frames();
            steps.Add(made);
        }
        // Nothing is ready at once; then come two a frame, and the odd fifth alone.
        Assert.Equal([0, 2, 4, 5, 5], steps);

        for (int i = 0; i < 5; i++) SimpleAnimationCurveGen.Generate(Slide(), _ => made++);
        // The limit is lifted while five are waiting, so the next frame must finish them together.
        SimpleAnimationCurveGen.MaxConcurrentGens = -1; // all at once from now on
        Play.Frames();
        Assert.Equal(10, made);
    }
}
