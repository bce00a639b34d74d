/*
 * Plays the whole app, from its start at home into the street, the barbecue and the story, with
 * fingers on the screen or with simulated players. A test starts the app, waits until the home
 * scene with build index 1 is active, and then goes on through Enter or a StreetGuide. Scenes
 * change over several frames, so Play.Until waits for an object of the new scene before it is
 * used. Objects found in a scene must be looked up again after the scene has been loaded anew.
 */
using Lumetto.Framework.Extension;
using Lumetto.CodingTools;
using Lumetto.Yiro.AssetBundleManager;
using Lumetto.Yiro.Lib;
using Zorbly.Stories;
using Zorbly.Street;
using StoryUIControl = Lumetto.Zorbly.Mellowby.StoryUIControl;

namespace App.Tests.Stories;

public class StreetTests
{
    /// <summary>
    /// Each door is tried with three players, and none of them may keep the round from ending: even
    /// the clumsy one and the one who goes away must leave one opening and one completion in the
    /// counters.
    /// </summary>
    [GameTheory]
    [InlineData(StreetGuide.Story, "careful"), InlineData(StreetGuide.Story, "clumsy"), InlineData(StreetGuide.Story, "away")]
    [InlineData(StreetGuide.Barbecue, "careful"), InlineData(StreetGuide.Barbecue, "clumsy"), InlineData(StreetGuide.Barbecue, "away")]
    public void EveryChildComesFromHomeThroughItAndHomeAgain(string door, string player)
    {
        WholeApp.Start();
        Play.Until(() => Scenes.Active.BuildIndex == 1, "home is there");
        using var log = new LogRecorder();
        var street = new StreetLimits();
        var barbecue = new BarbecueLimits();
        var story = new StoryLimits();
        var round = Round.Play(new StreetGuide(door), Player.Named(player), atMost: 500, () =>
        {
            // Played and checked in step: StreetLimits adds up Time.Delta at each check, so it has
            // to be called once for every frame, or its half second of patience is measured
            // wrongly.
            Play.Frames();
            street.Check();
            barbecue.Check();
            story.Check();
        });
        Assert.True(round.IsOver, $"{round}");
        log.HasNoErrors("获取StroyName打开次数"); // a note that looks like an error
        Assert.Equal((1, 1), (StreamPrefs.GetInt32(door + "打开次数"), StreamPrefs.GetInt32(door + "完成次数")));
    }

    [GameTheory, InlineData(StreetGuide.Story), InlineData(StreetGuide.Barbecue)]
    public void TwoHandsThatHitEverythingBreakNothingAndTheArrowLeadsBack(string door)
    {
        WholeApp.Start();
        Play.Until(() => Scenes.Active.BuildIndex == 1, "home is there");
        using var log = new LogRecorder();
        Enter(door);
        // The outcome of the round doesn't matter here, as random hits need not finish it; only
        // the log and the way back are judged.
        Round.Play(new StreetGuide(door), Player.Masher, atMost: 90);
        Play.Seconds(1);
        // Stops as soon as the scene is left, so no further tap lands on the street. Twelve taps
        // with 1.5 seconds each give it up to 18 seconds.
        for (int taps = 0; taps < 12 && IsInside(); taps++)
        {
            Fingers.Tap(120, Screen.Height - 120); // in a film, the first one only shows the arrow
            Play.Seconds(1.5f);
        }
        Assert.False(IsInside());
        log.HasNoErrors("获取StroyName打开次数");

        static bool IsInside() => SceneObject.First<BarbecueTable>() != null || SceneObject.First<StoryStage>() != null;
    }

    [GameFact]
    public void TheFinchGoesWhereAFingerPointsAndFoodWhereItIsDragged()
    {
        WholeApp.Start();
        Play.Until(() => Scenes.Active.BuildIndex == 1, "home is there");
        Enter("主街道");
        var walk = SceneObject.First<StreetWalk>()!;
        float start = walk.Finch.Transform.Position.X;
        Fingers.Tap(1700, 120);
        Play.Seconds(3);
        Assert.InRange(walk.Finch.Transform.Position.X - start, 3, 7);

        // Before a door it would take the touches that are meant for that.
        var grill = walk.Doors.Find(static door => door.Scene == StreetGuide.Barbecue)!;
        walk.GoTo(grill.Transform.Position.X);
        Play.Seconds(4);
        // Kept as a number, because the street is loaded anew before the finch's place is compared
        // with it again.
        float before = grill.Stop;
        Assert.Equal(before, walk.Finch.Transform.Position.X, 0.2f);

        // A finger that rests on a door for a moment opens it, and doesn't lead the finch on.
        var place = OnScreen(grill.Transform.Position + new Vector3(0, 0.9f, -0.5f));
        Fingers.Drag(place, place);
        Play.Until(() => SceneObject.First<BarbecueTable>()?.Wanted != null && !SceneTrans.IsRuning(), "the barbecue is there");

        var table = SceneObject.First<BarbecueTable>()!;
        Assert.True(Lumetto.Zorbly.Mellowby.SoundManager.Main.SoundPlaying("bbq_cut"), "a voice says what to do");
        // One cut for each slice. Every cut must shorten the first vegetable that is still active
        // or use it up, so its length is read before the tap.
        for (int cuts = 0; cuts < table.Slices.Count; cuts++)
        {
            var whole = table.Vegetables.Find(static vegetable => vegetable.Active)!;
            float length = whole.Transform.LocalScale.X;
            var cut = OnScreen(table.Wanted!.Value.To);
            Fingers.Tap(cut.X, cut.Y);
            Play.Seconds(0.5f);
            Assert.True(!whole.Active || whole.Transform.LocalScale.X < length, "the knife cuts nothing off");
        }
        Play.Until(() => table.Skewer.Active && table.Wanted != null, "all is cut");
        var slice = table.Slices[0];
        var home = slice.Transform.Position;
        place = OnScreen(home);
        // Neither tapping a slice nor dropping it 250 pixels away may count as bringing it to the
        // skewer; within a second it has to lie at home again. That also keeps the place on the
        // screen valid for the real drag below.
        for (int taps = 0; taps < 4; taps++) Fingers.Tap(place.X, place.Y);
        Fingers.Drag(place, place + new Vector2(0, 250));
        Play.Seconds(1);
        Assert.False(slice.isTrigger, "it is on the skewer, though nobody has brought it there");
        Assert.Equal(0, Vector3.Distance(home, slice.Transform.Position), 0.01f);
        Fingers.Drag(place, OnScreen(table.Wanted!.Value.To));
        Assert.True(slice.isTrigger, "it is on the skewer");

        IOSPacker.PackerAssetBundleLoader.Main.BackToInitScene();
        Play.Until(() => SceneObject.First<StreetWalk>() != null, "the street is there again");
        Play.Frames(2);
        // Coming out of the barbecue, the finch stands at the stop of that door and not where the
        // street begins.
        Assert.Equal(before, SceneObject.First<StreetWalk>()!.Finch.Transform.Position.X, 0.2f);
    }

    /// <summary>As at home before a game that can't be entered.</summary>
    [GameFact]
    public void WhereNoFilmCanBeShownTheFinchDancesBeforeTheTheatre()
    {
        WholeApp.Start();
        Play.Until(() => Scenes.Active.BuildIndex == 1, "home is there");
        Environment.SetEnvironmentVariable("PATH", "");
        Enter("主街道");
        var walk = SceneObject.First<StreetWalk>()!;
        var theatre = walk.Doors.Find(static door => door.Scene == StreetGuide.Story)!;
        // Two visits, because the dance has to come again at the second one and must not leave the
        // door blocked.
        for (int visits = 0; visits < 2; visits++)
        {
            var place = OnScreen(theatre.Transform.Position + new Vector3(0, 0.9f, -0.5f));
            Fingers.Tap(place.X, place.Y);
            Play.Until(() => walk.Finch.CurrentState().Is("happy"), "the finch dances");
            Play.Seconds(3);
        }
        Assert.Equal("主街道", Scenes.Active.Name);
        Assert.DoesNotContain(theatre, SceneObject.First<StreetHints>()!.Doors); // nobody is sent there

        Directory.SetCurrentDirectory(TempFolder.Make()); // starts look there, too
        File.WriteAllText("ffmpeg", "");
        // The door looks for the program at each question and doesn't keep its first answer: the
        // same object leads on once a file named ffmpeg lies in the current directory. An empty
        // file is enough, as it isn't started here.
        Assert.True(theatre.LeadsOn);
    }

    [GameFact]
    public void AnIdleChildIsAskedLessAndLessOften()
    {
        WholeApp.Start();
        Play.Until(() => Scenes.Active.BuildIndex == 1, "home is there");
        Enter(StreetGuide.Barbecue);
        Play.Until(IsAsked, "a voice says what to do");
        // The gaps double: 7, then 14 (7 + 14 = 21), then 28 (21 + 28 = 49). The next question
        // would come at 49 + 56 = 105, far beyond the 55 seconds watched.
        Assert.Equal([7, 21, 49], AskedWithin(55));
        Game.Pause(true);
        Game.Pause(false);
        // A pause begins the count anew, so the next question comes after 7 seconds and not after
        // the long gap reached before.
        Assert.Equal([7], AskedWithin(10));

        static List<int> AskedWithin(int seconds)
        {
            List<int> asked = [];
            Play.Seconds(0.5f); // looks between full seconds
            for (int second = 1; second <= seconds; second++)
            {
                bool wasAsked = IsAsked();
                Play.Seconds(1);
                // Only the second in which the voice begins is noted; one that goes on sounding,
                // or already sounds at the first look, isn't counted again.
                if (IsAsked() && !wasAsked) asked.Add(second);
            }
            return asked;
        }

        static bool IsAsked() => Lumetto.Zorbly.Mellowby.SoundManager.Main.SoundPlaying("bbq_cut");
    }

    [GameFact]
    public void TheBarbecuesArrowDoesntComeAlongHome()
    {
        WholeApp.Start();
        Play.Until(() => Scenes.Active.BuildIndex == 1, "home is there");
        Enter(StreetGuide.Barbecue);
        Play.Until(() => StoryUIControl.Instance != null, "the barbecue is there");
        Road.Home();
        Play.Until(() => Scenes.Active.BuildIndex == 1, "home is there again");
        // The control is reached through a static property, so it has to be cleared when its scene
        // goes, or home would still see the barbecue's.
        Assert.Null(StoryUIControl.Instance);
    }

    [GameFact]
    public void TheWayOutOfAStorysGameLeadsOnInTheStory()
    {
        WholeApp.Start();
        Play.Until(() => Scenes.Active.BuildIndex == 1, "home is there");
        Enter(StreetGuide.Story);
        Play.Until(() => StoryVideoPlayerManager.Ins?.CurrentIndex == 0, "the story is there");
        Play.Seconds(2);
        StoryVideoPlayerManager.Ins.EnterBigInteractive(4);
        Play.Until(() => SceneObject.First<FireflyGame>() != null && !SceneTrans.IsRuning(), "the game is there");
        // The same call that leads from the barbecue to the street must, inside a game of the
        // story, lead from part 4 to the film with index 5.
        IOSPacker.PackerAssetBundleLoader.Main.BackToInitScene();
        Play.Until(() => StoryVideoPlayerManager.Ins.CurrentIndex == 5, "the next film plays");
    }

    /// <summary>
    /// The pattern only gives the result a name, so that its depth can be dropped; it matches
    /// whatever comes, and the default isn't reached.
    /// </summary>
    static Vector2 OnScreen(Vector3 place) => Camera.Main!.WorldToScreen(place) is var seen ? new(seen.X, seen.Y) : default;

    /// <summary>
    /// Goes straight into a scene of the street without walking there. The bundle has to be set
    /// before the scene is loaded, and AssetBundleManager must exist already, which is why callers
    /// wait for home first.
    /// </summary>
    static void Enter(string scene)
    {
        SubpackageLoading.SceneAssetBundle = AssetBundleManager.Ins!.LoadAssetBundle("street");
        Scenes.Load(scene);
        Play.Frames(3);
    }
}
