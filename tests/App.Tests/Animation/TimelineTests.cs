/*
 * Checks timelines: clips that move objects or change materials, markers that call and jump, and
 * the mixers that blend values. Move makes a position clip, and the local Play writes a timeline,
 * reads it back, binds its track and starts a player. Tests then either show one moment with
 * ShowAt or let game time pass. Because the local Play hides the class of that name, time passes
 * through Testing.Play. Tests that need several tracks or players build them by hand.
 */
using Lumetto.CodingTools;

namespace App.Tests.Animation;

public class TimelineTests
{
    /// <summary>
    /// A linear curve makes positions easy to predict: after a share s of a round the object is at
    /// from + s * (to - from).
    /// </summary>
    static TimelineClip Move(float start, float length, float from, float to, TweenLoopType loop = TweenLoopType.Repeat, float round = 0)
    {
        var clip = new PositionInfoClip { template = new() { Curve = new(Ease.Linear), LoopType = loop, LoopDuration = round } };
        clip.template.StartValue.position = new(from, 0, 0);
        clip.template.EndValue.position = new(to, 0, 0);
        return new() { Start = start, Length = length, Content = clip };
    }

    /// <summary>Plays on an object at x = -1, from a timeline as a file holds it.</summary>
    static TimelinePlayer Play(TimelineTrack track, EngineObject? bound = null)
    {
        track.Name = "track";
        var player = new SceneObject("Player").Add<TimelinePlayer>();
        // No clip here leads to -1, so this value shows that the timeline hasn't touched the
        // object yet.
        player.Transform.Position = new(-1, 0, 0);
        // The player gets a copy made from the written text. Later changes to the track or clip a
        // test holds don't reach it, so they must be made before this call.
        player.Timeline = (Timeline)SceneReader.ReadAsset(SceneWriter.WriteAsset(new Timeline { Tracks = [track] }));
        // The track read back is a new object, so the binding goes by its name.
        player.SetBinding("track", bound ?? player.Transform);
        player.Play();
        return player;
    }

    [GameFact]
    public void ClipsLeadToTheirEndHoldItAndFadeIntoEachOther()
    {
        var player = Play(new PositionInfoTrack { Clips = [Move(0.5f, 1, 0, 10), Move(2, 1, 20, 20), Move(2.5f, 1, 40, 40)] });
        // However long a frame is.
        void Go(float seconds)
        {
            // One step lasts a sixtieth of a second, so a speed of seconds * 60 moves the timeline
            // by exactly that many seconds in a single frame.
            player.Graph!.Speed = seconds * 60;
            Game.Step(1 / 60f);
        }
        float X() => MathF.Round(player.Transform.Position.X, 2);
        Go(0);
        Go(0.25f);
        Assert.Equal(-1, X());
        Go(0.75f);
        Assert.Equal(5, X());
        // The time goes from 1 to 1.75 and jumps over the clip's end at 1.5, yet the end value
        // must still be set.
        Go(0.75f); // far beyond its end
        Assert.Equal(10, X());
        player.Transform.Position = new(7, 0, 0); // in the gap the timeline doesn't touch it
        Go(0.1f);
        Assert.Equal(7, X());
        // At 2.75 the time is in the middle of the overlap from 2.5 to 3, so 20 and 40 count half
        // each and give 30.
        Go(0.9f);
        Assert.Equal(30, X());
        // At 3.75 the last clip, which ends at 3.5, is over: its end value stays and the player
        // stops.
        Go(1);
        Assert.Equal((40, false), (X(), player.IsPlaying));
    }

    /// <summary>
    /// A round lasts 1 s. At time 2 two rounds are just complete, and the result is the end, 10,
    /// not a new start at 0. Ping-pong runs back in the second round, so 1.25 gives 7.5, and
    /// forward again in the third, so 2.25 gives 2.5.
    /// </summary>
    [GameTheory]
    [InlineData(TweenLoopType.Repeat, 0.5f, 5)]
    [InlineData(TweenLoopType.Repeat, 2, 10)]
    [InlineData(TweenLoopType.Repeat, 1.25f, 2.5f)]
    [InlineData(TweenLoopType.Reverse, 0.25f, 7.5f)]
    [InlineData(TweenLoopType.PingPong, 1.25f, 7.5f)]
    [InlineData(TweenLoopType.PingPong, 2.25f, 2.5f)]
    public void RoundsGoOnAsTheirKindSays(TweenLoopType loop, float time, float x)
    {
        var player = Play(new PositionInfoTrack { Clips = [Move(0, 4, 0, 10, loop, round: 1)] });
        player.ShowAt(time);
        Assert.Equal(x, player.Transform.Position.X, 0.001f);
    }

    [GameFact]
    public void NamedSnapshotsAreWhereArcsBeginAndEnd()
    {
        var thing = new SceneObject("Thing").Add<Position>();
        thing._list = [new() { desc = "here" }, new() { desc = "there", position = new(4, 0, 0) }];
        var clip = new CurveMoveClip { StartKey = "here", EndKey = "there", template = new() { Curve = new(Ease.Linear) } };
        Play(new CurveMoveTrack { Clips = [new() { Length = 2, Content = clip }] }, thing.Transform).ShowAt(1);
        // The middle of the arc is halfway along, at 2, and raised by a quarter of the distance of
        // 4.
        Assert.Equal(new(2, 1, 0), thing.Transform.Position);

        // For an object without any they can be taken from elsewhere, and changed afterwards.
        var other = new SceneObject("Other").Transform;
        // This takes both snapshots from an object that has them; the end is then replaced, and
        // halfway to 8 is 4.
        clip.SetInfo(thing.Transform);
        clip.template.SetEndValue(new() { position = new(8, 0, 0) });
        Play(new CurveMoveTrack { Clips = [new() { Length = 2, Content = clip }] }, other).ShowAt(1);
        Assert.Equal(4, other.Position.X);
    }

    [GameFact]
    public void MaterialsChangeButNotThoseOfOthers()
    {
        var renderer = new SceneObject("Thing").Add<MeshRenderer>();
        var shared = renderer.SharedMaterial;
        var before = shared.Color;
        // The index 5 is high for a renderer that was given no list of materials, and the colour
        // is still expected on its material.
        var clip = new RendererShaderClip { MaterialsIndex = 5, template = new() { Curve = new(Ease.Linear), PropertyName = "_Color", ClipPropertyType = RendererShaderBehaviour.PropertyType.Color } };
        clip.template.StartValue.SetValue(Color.Black);
        clip.template.EndValue.SetValue(Color.White);
        Play(new RendererShaderTrack { Clips = [new() { Content = clip }] }, renderer).ShowAt(0.5f);
        Assert.Equal(Color.Grey, renderer.Material.Color);
        // The clip has to write to the renderer's own material, because the shared one may be in
        // use on other objects.
        Assert.Equal(before, shared.Color);
    }

    [GameFact]
    public void MarkersCallAndJumpAsOftenAsTheyMay()
    {
        var receiver = new SceneObject("Receiver").Add<EventMarkerReceiver>();
        int calls = 0;
        using var log = new LogRecorder();
        // The exception comes before the jump of the same marker, and the jump must happen in
        // spite of it.
        receiver.AddEvent("hop", () => { calls++; throw new InvalidOperationException("It hops all the same."); }, false);
        var player = Play(new EventMarkerTrack
        {
            Markers =
            [
                new EventMarker { Time = 0.2f, MarkerID = "start" },
                new EventMarker
                {
                    Time = 0.5f, MarkerJumpType = EventMarker.JumpType.JumpToMarker, JumpMarker = "start", JumpCount = 3,
                    ExecuteEventType = EventMarker.ExecuteType.Action, StringKey = "hop",
                },
                new EventMarker { Time = 1, SetSpeed = true, Speed = 0, MarkerJumpType = EventMarker.JumpType.JumpToMarker }, // to none
                new EventMarker { Time = 2 },
            ],
        }, receiver);
        Testing.Play.Seconds(1);
        // The first call comes at 0.5 s. The jump back to 0.2 makes the next one follow 0.3 s
        // later, at 0.8.
        Assert.Equal(2, calls);
        Testing.Play.Seconds(3);
        // Three jumps are allowed, so the marker is passed four times, at 0.5, 0.8, 1.1 and 1.4 s,
        // and the fourth time the timeline goes on.
        Assert.Equal(4, calls);
        // The marker at 1 sets the speed to 0, and its jump has no target, so the time stands
        // there and the marker at 2 isn't reached.
        Assert.Equal(1, player.Graph!.Time, 0.02);
    }

    [GameTheory, InlineData(false, 1), InlineData(true, 3)]
    public void TheLastMarkerOfALoopMayStopItOrPlayItAnew(bool again, int ends)
    {
        var player = new SceneObject("Player").Add<TimelinePlayer>();
        int calls = 0;
        player.Add<EventMarkerReceiver>().AddEvent("end", () =>
        {
            calls++;
            // The marker lies exactly at the end of the loop, so the stop arrives while the player
            // is about to begin a new round.
            player.Stop();
            // Playing anew inside the callback must count as a fresh run, which reaches the end
            // again until there were three calls.
            if (again && calls < ends) player.Play();
        }, false);
        player.Wrap = TimelineWrap.Loop;
        player.Timeline = new()
        {
            Tracks =
            [
                new PositionInfoTrack { Name = "way", Clips = [Move(0, 1, 0, 10)] },
                new EventMarkerTrack { Name = "marks", Markers = [new EventMarker { Time = 1, ExecuteEventType = EventMarker.ExecuteType.Action, StringKey = "end" }] },
            ],
        };
        player.SetBinding("way", player.Transform);
        player.SetBinding("marks", player.Get<EventMarkerReceiver>());
        player.Play();
        Testing.Play.Seconds(5);
        // The position is 10 both times: the move reaches its end value although the marker stops
        // the player in that frame.
        Assert.Equal((ends, 10), (calls, player.Transform.Position.X));
    }

    [Fact]
    public void ValuesAreMixedByWeight()
    {
        var whole = new IntMixer();
        whole.SetupFrame();
        whole.Blend(0, -3, 0.5f, 1);
        // Half of -3 is -1.5, which becomes -2. With a full weight the 9 handed in has no part in
        // it.
        Assert.Equal(-2, whole.ApplyFrame(9));
        whole.SetupFrame();
        // The shares 0.576 and 0.424 of 7 may add up to slightly less than 7, which cutting off
        // the fraction would turn into 6.
        whole.Blend(7, 7, 0.424f, 1); // no rounding takes 1 away
        Assert.Equal(7, whole.ApplyFrame(9));

        var part = new FloatMixer();
        part.SetupFrame();
        // Nothing has been blended in this frame, so the value handed in comes back unchanged.
        Assert.Equal(4, part.ApplyFrame(4));
        part.Blend(0, 8, 1, 0.25f);
        // The blended 8 has a weight of 0.25 and the rest goes to the value handed in: 8 * 0.25 +
        // 4 * 0.75 = 5.
        Assert.Equal(5, part.ApplyFrame(4));

        var turn = new QuaternionMixer();
        turn.SetupFrame();
        turn.Blend(default, new Vector3(0, 90, 0), 0.5f, 1);
        Assert.Equal(45, turn.ApplyFrame(Quaternion.Identity).Euler.Y, 0.01f);
    }

    [GameFact]
    public void PlayersOfOneTimelineKeepTheirOwnObjects()
    {
        var line = new Timeline
        {
            Tracks =
            [
                new PositionInfoTrack { Name = "way", Clips = [new() { Content = new PositionInfoClip { EndKey = "far", template = new() { Curve = new(Ease.Linear) } } }] },
                new RendererShaderTrack { Name = "look", Clips = [new() { Content = Fade() }] },
            ],
        };
        TimelinePlayer Player(string name, bool hasPlaces)
        {
            var player = new SceneObject(name).Add<TimelinePlayer>();
            // Both players get the same timeline and so the same clips. What a clip finds for one
            // player, such as the place "far", must not be left for the other.
            player.Timeline = line;
            if (hasPlaces) player.Add<Position>()._list = [new() { desc = "far", position = new(50, 0, 0) }];
            player.SetBinding("way", player.Transform);
            // The second player has no renderer for "look", and its track must then leave the
            // first one's material alone.
            if (hasPlaces) player.SetBinding("look", player.Add<MeshRenderer>());
            return player;
        }
        var (first, second) = (Player("First", true), Player("Second", false));
        first.ShowAt(0.5);
        // Set by hand after the first player has shown its frame, so a write by the second would
        // replace the 7.
        first.Get<MeshRenderer>()!.Material.SetFloat("_Alpha", 7);
        second.ShowAt(0.5);
        // Halfway to "far" is 25 for the first; the second has no such place and stays at 0.
        Assert.Equal((25, 0, 7), (first.Transform.Position.X, second.Transform.Position.X, first.Get<MeshRenderer>()!.Material.GetFloat("_Alpha")));

        static RendererShaderClip Fade() => new() { template = new() { PropertyName = "_Alpha", ClipPropertyType = RendererShaderBehaviour.PropertyType.Float } };
    }

    [GameFact]
    public void WhatIsDestroyedHearsNoMoreMarkers()
    {
        var receiver = new SceneObject("Receiver").Add<EventMarkerReceiver>();
        int heard = 0;
        receiver.AddEvent("now", () => heard++, false);
        EventMarker At(float time) => new() { Time = time, ExecuteEventType = EventMarker.ExecuteType.Action, StringKey = "now" };
        Play(new EventMarkerTrack { Markers = [At(0.2f), At(0.6f), At(1)] }, receiver);
        Testing.Play.Seconds(0.4f);
        // The player sits on another object and runs on past the markers at 0.6 and 1, so the
        // count of 1 shows they no longer reach the receiver.
        receiver.Object.DestroyNow();
        Testing.Play.Seconds(1);
        Assert.Equal(1, heard);
    }
}
