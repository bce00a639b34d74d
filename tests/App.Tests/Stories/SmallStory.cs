/*
 * Builds a whole story in code and records what it does. The constructor writes the clips into a
 * new temporary folder, wires the player, its buttons, progress bar and video pool under an
 * inactive root, and then switches the root on. From there the story runs by itself while a test
 * lets frames pass; listeners append to Told in the order in which things happen, and PlayToEnd
 * waits for the last entry.
 */
using System.Diagnostics;
using Lumetto.CodingTools;

namespace App.Tests.Stories;

/// <summary>A story of short films with all that belongs to it, and what it tells.</summary>
sealed class SmallStory
{
    /// <summary>
    /// Made at first use and kept as bytes, so later stories just write copies. Needs ffmpeg on the
    /// path: without it Process.Start throws, and Lazy keeps that exception for later uses.
    /// </summary>
    static readonly Lazy<byte[]> film = new(static () =>
    {
        string file = Path.Combine(TempFolder.Make(), "film.mp4");
        using var maker = Process.Start("ffmpeg", ["-v", "error", "-f", "lavfi", "-i", "color=blue:size=32x18:rate=30:duration=1", "-pix_fmt", "yuv420p", file]);
        maker.WaitForExit();
        return File.ReadAllBytes(file);
    });

    public readonly List<string> Told = [];
    public readonly StoryVideoPlayerManager Player;

    /// <param name="clips">"film", "idle" for a film that waits for a task, "free" for a film without one, or the name of a game that follows.</param>
    /// <param name="missing">The clip that can't be played; below 0 for none.</param>
    public SmallStory(string[] clips, int missing = -1, int skip = 0, bool isDamaged = false)
    {
        Folders.Persistent = TempFolder.Make();
        string folder = Directory.CreateDirectory(Path.Combine(Folders.Persistent, "video", "Small")).FullName;
        for (int i = 0; i < clips.Length; i++)
        {
            // File numbers begin at 1 and indexes at 0, so an "idle" at index 1 becomes
            // video_2_idle.mp4. A game's name gets a film as well, without the suffix.
            string file = Path.Combine(folder, $"video_{i + 1}{(clips[i] is "idle" or "free" ? "_idle" : "")}.mp4");
            if (i != missing) File.WriteAllBytes(file, film.Value);
            else if (isDamaged || i == 0) File.WriteAllText(file, "no film"); // the first one tells where all are
        }

        // Stays inactive until the last field is set, so that the components find their parts when
        // the root is switched on.
        var root = new SceneObject("Story") { Active = false };
        var canvas = new SceneObject("Canvas", root.Transform);
        var ui = canvas.Add<StoryVideoPlayerUI>();
        SceneObject Button(string name) => new(name, canvas.Transform);
        ui.BackButton1 = Button("Back1");
        ui.BackButton2 = Button("Back2");
        ui.PauseButton = Button("Pause");
        ui.ReenterButton = Button("Reenter");
        ui.PlayButton = Button("Play");
        ui.BackAndPlayContainer = Button("Panel");
        ui.CanvasGroup = canvas.Add<CanvasGroup>();
        var bar = new SceneObject("Bar", canvas.Transform).Add<StoryProgressBar>();
        var node = new SceneObject("Node", new SceneObject("InteractiveNodes", bar.Transform).Transform).Add<StoryInteractiveNode>();
        SceneObject Look(string name) => new(name, node.Transform);
        node.Grey = Look("Grey");
        node.Light = Look("Light");
        node.Chosed = Look("Chosed");
        var pool = new SceneObject("VideoPlayer", root.Transform).Add<VideoPlayerManager>();
        pool.VideoPlayerCamera = new SceneObject("VideoPlayerCamera", pool.Transform).Add<Camera>();

        Player = root.Add<StoryVideoPlayerManager>();
        Player.ProjectName = "Small";
        Player.SkipIndex = skip;
        // One object serves all "idle" clips. It is inactive itself, so switching on the root
        // doesn't start it.
        var task = new SceneObject("Task", root.Transform) { Active = false };
        task.Add<StoryTask>();
        // A "free" clip is idle but has no task, so it waits until a completion is reported from
        // elsewhere.
        Player.InteractiveParameters = [.. clips.Select(clip => new InteractiveParameter
        {
            IsIdle = clip is "idle" or "free",
            LittleInteractive = clip == "idle" ? task : null,
            BigInteractiveName = clip is "film" or "idle" or "free" ? "" : clip,
        })];
        root.Active = true;

        // Added after the root is active, so an event raised during the activation itself would
        // not be in Told.
        var hub = StoryVideoPlayerEvent.Ins;
        hub.VideoStartPlayEvent += index => Told.Add("clip " + index);
        hub.BigInteractiveCompleteEvent += name => Told.Add("played " + name);
        NotificationManager<string, string>.Ins.AddEventListener(GameEvent.STORY_COMPLETE, (_, name) => Told.Add("end of " + name));
    }

    /// <summary>
    /// The awaited name is the ProjectName set in the constructor; change both together.
    /// </summary>
    public void PlayToEnd() => Play.Until(() => Told.Contains("end of Small"), "the story has ended");

    /// <summary>A child that is done after a second.</summary>
    sealed class StoryTask : LittleInteractivBase
    {
        protected override void OnStarted() => CallLater(nameof(Complete), 1);
    }
}
