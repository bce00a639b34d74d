/*
 * Runs small stories through the real player and compares the order of clips and games with what
 * is expected. A test offers the Pond scene if its story has a game, creates a SmallStory,
 * disturbs it by failing listeners, missing files, buttons or early calls, and lets it play on.
 * Whatever happens on the way, the story has to reach its end. Pond reports its own end through
 * GameEvent, as a game does.
 */
using Lumetto.CodingTools;

namespace App.Tests.Stories;

public class StoryPlayerTests
{
    /// <summary>
    /// Index 2 is the game: its clip plays first, then the scene named Pond opens. Expected lists
    /// and node names below use these indexes.
    /// </summary>
    static readonly string[] clips = ["film", "idle", "Pond", "film", "film"];

    /// <summary>A game that keeps something and ends by itself.</summary>
    sealed class Pond : Component
    {
        /// <summary>Seconds; below 0 within its first moment.</summary>
        public static float Length = 2;

        protected override void OnCreated()
        {
            // The game opens a store under its own name while the story is running; the story's
            // progress must still end up under "Small".
            DataSave.Init("Pond");
            DataSave.SetValue("fish", 3);
            // Ends before OnStarted has run, the earliest moment at which a game can report it.
            if (Length < 0) End();
        }

        /// <summary>
        /// With a Length below 0 this asks for a second End after the one in OnCreated; the story
        /// must tell of the game once.
        /// </summary>
        protected override void OnStarted() => CallLater(nameof(End), MathF.Max(0, Length));
        void End() => GameEvent.ModuleComplete("Pond");
    }

    /// <summary>
    /// Has to be called before the story comes to its game, or the scene can't be found.
    /// </summary>
    static void OfferPond() => Scenes.Offer(SceneSource.InCode("Pond", static () => new SceneObject("Pond").Add<Pond>()));

    [GameTheory, InlineData(2, false), InlineData(0, false), InlineData(-1, false), InlineData(2, true)]
    public void FilmsTasksAndGamesFollowEachOther(float game, bool allFail)
    {
        // Set before the game's scene is created, since Pond reads it in OnCreated.
        Pond.Length = game;
        OfferPond();
        var story = new SmallStory(clips);
        if (allFail) AddListenersThatFail();
        story.PlayToEnd();
        Assert.Equal(["clip 0", "clip 1", "clip 2", "played Pond", "clip 3", "clip 4", "end of Small"], story.Told);
        var kept = new MyBinaryDataStorage(); // whatever happens next, the child finds all games open
        kept.Load(new AssignAppSettingsPersistantProvider("Small"));
        // 4 is the index of the last clip.
        Assert.Equal(4, kept.GetInt(StoryModel.PROGRESS_KEY, 0));
        Assert.False(StoryModel.ButtonState);
        // The game's scene must be gone by the end.
        Assert.Equal(1, Scenes.Count);
    }

    [GameFact]
    public void AMaskOfItsOwnOpensAlsoOverAGameThatIsOverAtOnce()
    {
        Pond.Length = -1;
        OfferPond();
        var story = new SmallStory(clips);
        bool isCovered = false;
        // Whoever takes over the mask has to call covered itself, here at once, to tell the story
        // that the screen is hidden.
        StoryVideoPlayerEvent.Ins.EnterMaskShrinkEvent += covered =>
        {
            isCovered = true;
            covered();
        };
        StoryVideoPlayerEvent.Ins.EnterMaskExpandEvent += _ => isCovered = false;
        story.PlayToEnd();
        Assert.Contains("played Pond", story.Told);
        Assert.False(isCovered);
    }

    /// <summary>
    /// Called after SmallStory's constructor, so its recording listeners stand earlier in the
    /// invocation lists and have run before these throw.
    /// </summary>
    static void AddListenersThatFail()
    {
        var (hub, pool) = (StoryVideoPlayerEvent.Ins, VideoPlayerManager.Ins);
        hub.VideoStartPlayEvent += Fail;
        hub.VideoPlayProgressEvent += Fail;
        hub.LoopPointReachedEvent += Fail;
        hub.EnterSmallInteractiveEvent += Fail;
        hub.EnterBigInteractiveEvent += Fail;
        hub.BigInteractiveExitEvent += Fail;
        hub.BigInteractiveCompleteEvent += Fail;
        hub.EnterMaskShrinkEvent += Fail;
        hub.ExitMaskShrinkEvent += Fail;
        pool.PrepareCompletedAction += Fail;
        pool.StartedAction += Fail;
        pool.LoopPointReachedAction += Fail;

        // Generic, so that one method fits events with different argument types.
        static void Fail<T>(T told) => throw new InvalidOperationException("a listener fails");
    }

    [GameFact]
    public void WhoGoesOnByItselfSkipsOneFilmOnly()
    {
        Scenes.Offer(SceneSource.InCode("Loading", static () => new SceneObject("Loading")));
        SmallStory? story = null;
        Scenes.Offer(SceneSource.InCode("Tale", () =>
        {
            story = new SmallStory(["film", "film", "film", "film"]);
            // The first film is left as soon as it starts; the second calls PlayNext at its end,
            // when the story goes on anyway. Clip 2 must still be played.
            StoryVideoPlayerEvent.Ins.VideoStartPlayEvent += clip => { if (clip == 0) story.Player.PlayNext(); };
            StoryVideoPlayerEvent.Ins.LoopPointReachedEvent += clip => { if (clip == 1) story.Player.PlayNext(); };
        }));
        LoadSceneManager.LoadScene("Tale", "Loading", false, false, SceneMode.Additive);
        // story is null until the Tale scene has been created by the loader.
        Play.Until(() => story?.Told.Contains("end of Small") == true, "the story has ended");
        Assert.Equal(["clip 1", "clip 2", "clip 3", "end of Small"], story!.Told.Where(static told => told != "clip 0"));
        Assert.Null(Scenes.Find("Loading"));
    }

    [GameFact]
    public void AGameThatWasLeftWaitsToBeEnteredAgain()
    {
        OfferPond();
        var story = new SmallStory(clips);
        Play.Until(() => Scenes.Active.Name == "Pond", "the game is there");
        int left = 0;
        StoryVideoPlayerEvent.Ins.BigInteractiveBackEvent += _ => left++;
        story.Player.BigInteractiveBack();
        story.Player.BigInteractiveBack(); // small fingers tap twice
        Play.Until(() => Scenes.Count == 1, "the game has gone");
        Play.Seconds(3);
        // The second tap must not raise the event again.
        Assert.Equal(1, left);
        // Nothing new was told in three seconds: the story stands at the game's clip and offers
        // the button to go back in.
        Assert.Equal("clip 2", story.Told[^1]);
        Assert.True(StoryVideoPlayerUI.Ins.ReenterButton.Active);
        story.Player.Reenter();
        story.PlayToEnd();
    }

    [GameFact]
    public void AGameThatWasReachedCanBeChosenAgain()
    {
        OfferPond();
        var story = new SmallStory(clips);
        Play.Until(() => story.Told.Contains("clip 3"), "the film after the game plays");
        var ui = StoryVideoPlayerUI.Ins;
        var node = ui.StoryProgressBar!.GetInChildren<StoryInteractiveNode>(includeInactive: true)!;
        // The node bears the index of the game's clip and is lit once the game was reached.
        Assert.Equal(("2", true), (node.Name, node.Light.Active));
        story.Told.Clear();
        ui.ClickNode(node.Object);
        story.PlayToEnd();
        // Choosing the node goes straight into the game, so "clip 2" doesn't come again.
        Assert.Equal(["played Pond", "clip 3", "clip 4", "end of Small"], story.Told);
    }

    [GameTheory, InlineData(false), InlineData(true)]
    public void AFilmThatCantBePlayedWaitsWhileTheStoryDoes(bool isGameChosen)
    {
        OfferPond();
        var story = new SmallStory(clips, missing: 3);
        var ui = StoryVideoPlayerUI.Ins;
        ui.StoryProgressBar!.Unlock(); // the child has seen it all before
        // Index 3 has the file video_4.mp4, which was never written; the test steps in while the
        // player is trying it.
        Play.Until(() => VideoPlayerManager.Ins.CurrentVideoPlayer is { Name: "video_4.mp4" }, "the film's turn has come");
        if (isGameChosen) ui.ClickNode(ui.StoryProgressBar.GetInChildren<StoryInteractiveNode>(includeInactive: true)!.Object);
        else
        {
            ui.DownPauseButton();
            StoryVideoPlayerEvent.Ins.PauseEvent!();
            // While paused, the missing film must not be passed over, so the last entry stays the
            // game.
            Play.Seconds(5);
            Assert.Equal("played Pond", story.Told[^1]);
            ui.DownPlayButton();
        }
        story.PlayToEnd();
        // Choosing the game plays it a second time before the story gets to clip 3.
        string[] game = isGameChosen ? ["played Pond"] : [];
        Assert.Equal(["clip 0", "clip 1", "clip 2", "played Pond", .. game, "clip 3", "clip 4", "end of Small"], story.Told);
        Assert.Equal(1, Scenes.Count);
    }

    [GameTheory, InlineData(0), InlineData(1), InlineData(2), InlineData(3), InlineData(4)]
    public void AClipThatCantBePlayedIsPassedOver(int missing)
    {
        OfferPond();
        using var log = new LogRecorder();
        // Even indexes get a file that holds no film, odd ones no file at all, so both kinds of
        // failure are met.
        var story = new SmallStory(clips, missing, isDamaged: missing % 2 == 0);
        story.PlayToEnd();
        Assert.Equal(["clip 0", "clip 1", "clip 2", "played Pond", "clip 3", "clip 4", "end of Small"], story.Told);
        // Exactly one error is logged, and it names the clip's file.
        Assert.Contains($"video_{missing + 1}", Assert.Single(log.Errors));
    }

    /// <summary>
    /// Covers a story without clips, one whose SkipIndex is its last clip, and one that begins with
    /// a clip without a task.
    /// </summary>
    [GameTheory, InlineData("", 0), InlineData("film", 0), InlineData("film,film", 0), InlineData("film,film,film,film", 3), InlineData("free,film,film", 0)]
    public void ShortStoriesEndToo(string clips, int skip)
    {
        var story = new SmallStory(clips.Split(',', StringSplitOptions.RemoveEmptyEntries), skip: skip);
        if (clips.StartsWith("free", StringComparison.Ordinal))
        {
            Play.Until(() => story.Told.Contains("clip 0"), "the first film plays");
            // The film lasts one second, so after three it must still be waiting for the
            // completion sent below.
            Play.Seconds(3);
            Assert.Equal(["clip 0"], story.Told);
            GameEvent.StoryLittleInteractiveComplete();
        }
        story.PlayToEnd();
    }

    [GameFact]
    public void AGameThatIsMissingIsPassedOver()
    {
        using var log = new LogRecorder();
        // No scene called Desert is offered, so the story has to go on to clip 2 without it.
        var story = new SmallStory(["film", "Desert", "film"]);
        story.PlayToEnd();
        Assert.Contains("clip 2", story.Told);
    }

    [GameFact]
    public void PausingHoldsTheStoryAndButtonsWorkAfterwards()
    {
        var story = new SmallStory(["idle", "film", "film"]);
        var ui = StoryVideoPlayerUI.Ins;
        Play.Until(() => story.Told.Contains("clip 1"), "the film after the task plays");
        // A tap on the picture brings up the buttons, fully visible within 0.4 seconds.
        Fingers.Tap(300, 300);
        Play.Seconds(0.4f);
        Assert.Equal(1, ui.CanvasGroup.Alpha);
        ui.PauseButton.Transform.ScaleTo(1.1f, 5); // something else moves it
        ui.DownPauseButton();
        // Five seconds would be enough for both remaining films, so an unchanged Told proves that
        // the pause holds.
        Play.Seconds(5);
        Assert.Equal(["clip 0", "clip 1"], story.Told);
        Assert.True(ui.BackAndPlayContainer.Active && StoryModel.ButtonState);
        ui.DownPlayButton();
        story.PlayToEnd();
    }
}
