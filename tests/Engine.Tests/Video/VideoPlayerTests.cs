/*
 * Plays short films made on the spot with ffmpeg and checks pictures, sound, events and the
 * processes behind them. FlashAndBeep writes a film whose picture and sound can be told apart by
 * simple thresholds, and Open puts it into a player that is not yet playing. Most tests then run
 * the game frame by frame or until something has happened, since films are opened in the
 * background; one works on Film directly, without a player. ffmpeg must be installed, and the
 * search for its processes needs /proc.
 */
using System.Diagnostics;

namespace Engine.Tests;

public class VideoPlayerTests
{
    /// <summary>Each second begins with a flash and a beep.</summary>
    static string FlashAndBeep(int seconds)
    {
        string file = Path.Combine(TempFolder.Make(), "film.mp4");
        // The arguments go to ffmpeg without a shell, so the single quotes are for its filter
        // parser and keep the commas within the expressions. A flash lasts 0.1 seconds, three
        // pictures at a rate of 30, and 6283 is about 2π times 1000, a tone of 1000 Hz.
        using var maker = Process.Start("ffmpeg", ["-v", "error", "-f", "lavfi", "-i", $"color=black:size=64x36:rate=30:duration={seconds},geq=lum='if(lt(mod(T,1),0.1),255,16)':cb=128:cr=128",
            "-f", "lavfi", "-i", $"aevalsrc='if(lt(mod(t,1),0.1),sin(6283*t),0)':duration={seconds}:sample_rate=48000", "-c:a", "aac", "-pix_fmt", "yuv420p", file]);
        // The file is complete only when ffmpeg has ended.
        maker.WaitForExit();
        return file;
    }

    static VideoPlayer Open(string path, bool loop = false)
    {
        var player = new SceneObject("Film").Add<VideoPlayer>();
        player.Path = path;
        player.Loop = loop;
        return player;
    }

    [GameFact]
    public void PictureAndSoundStayTogetherThroughAllPassesOfALoop()
    {
        var player = Open(FlashAndBeep(10), loop: true);
        List<double> beeps = [], flashes = [];
        // Both count sample pairs at 48000 a second. quietSince holds the last loud one, and it
        // starts a second before zero so that a beep at the very beginning counts too.
        long heard = 0, quietSince = -48000;
        Audio.Rendered += samples =>
        {
            for (int i = 0; i < samples.Length; i += 2, heard++)
            {
                if (Math.Abs(samples[i]) < 0.2f) continue;
                // The wave falls below the threshold many times within one beep, so only a loud
                // sample after more than half a second of quiet begins a new one.
                if (heard - quietSince > 24000) beeps.Add(heard / 48000.0);
                quietSince = heard;
            }
        };
        int passes = 0;
        player.LoopPointReached += _ => passes++;
        player.Play();
        bool wasWhite = false;
        for (int frame = 0; frame < 180 * 60; frame++)
        {
            // Frame 1230 is second 20.5, between two beeps, so none is cut in half. The beeps of
            // seconds 21 to 30 are lost, which leaves 170 of 180.
            if (frame is 1230 or 1830) Audio.SilencePresent(frame == 1230); // for ten seconds
            Play.Frames();
            bool isWhite = ((Texture2D)player.Texture!)[32, 18].R > 128;
            // The pattern takes in both bounds: the frame is before 1230 or after 1830. Flashes in
            // the silence are left out because they have no beep to be paired with.
            if (isWhite && !wasWhite && frame is < 1230 or > 1830) flashes.Add(frame / 60.0);
            wasWhite = isWhite;
        }
        Assert.Equal((170, 17), (beeps.Count, passes));
        Assert.Equal(170, flashes.Count);
        // Zip would drop what is left over without a word, so the counts are compared first. The
        // tolerance is a little more than one picture, 1/30 of a second.
        Assert.All(beeps.Zip(flashes), static pair => Assert.Equal(pair.First, pair.Second, 0.04));
    }

    [GameFact]
    public void EndsOnItsLastPictureAndGoesWhereItIsPut()
    {
        var player = Open(FlashAndBeep(2));
        var events = new List<string>();
        player.Prepared += _ => events.Add("prepared");
        player.Started += _ => events.Add("started");
        player.LoopPointReached += _ => events.Add("end");
        player.Prepare();
        Play.Until(() => player.IsPrepared, "the film is open");
        Assert.Equal((60, 2f, false), (player.FrameCount, player.Length, player.IsPlaying));
        player.Play();
        Play.Seconds(0.5f);
        player.Pause();
        Play.Seconds(3);
        Assert.Equal(0.5f, player.Position, 0.05f);
        player.Frame = 50;
        Play.Frames(2);
        Assert.Equal(50, player.Frame);
        // From picture 50 only ten are left, a third of a second, so half a second is enough to
        // reach the end.
        player.Play();
        Play.Seconds(0.5f);
        Assert.Equal(["prepared", "started", "started", "end"], events);
        Assert.Equal((59, false), (player.Frame, player.IsPlaying));
        // The second flash covers pictures 30 to 32. The player has ended and isn't started again,
        // yet it has to show the picture it is put on.
        player.Frame = 31;
        Play.Frames(2);
        Assert.True(((Texture2D)player.Texture!)[32, 18].R > 128, "The picture of the second flash");
    }

    [GameTheory, InlineData("missing.mp4"), InlineData("text.mp4")]
    public void AFilmThatCantBeReadSaysSoAndHoldsNobodyUp(string name)
    {
        string path = Path.Combine(TempFolder.Make(), name);
        if (name == "text.mp4") File.WriteAllText(path, "Once upon a time");
        using var log = new LogRecorder();
        var player = Open(path);
        bool failed = false;
        player.Failed += _ => failed = true;
        player.Play();
        Play.Until(() => failed, "it failed");
        // Exactly one error may be logged, and it has to name the file.
        Assert.Contains(path, Assert.Single(log.Errors));
        Assert.False(player.IsPlaying);
    }

    /// <summary>Films in .mp4 files are read in another way than all others.</summary>
    [GameFact]
    public void TheKindOfFileMakesNoDifference()
    {
        string film = FlashAndBeep(2), other = Path.ChangeExtension(film, ".mkv");
        // The streams are copied as they are, so only the container differs.
        using (var copier = Process.Start("ffmpeg", ["-v", "error", "-i", film, "-c", "copy", other])) copier.WaitForExit();
        var facts = FilmFacts.Read(film);
        Assert.Equal(new(64, 36, 60, 30, HasSound: true), facts);
        Assert.Equal(facts, FilmFacts.Read(other) with { Frames = 60 }); // counted from its length, which includes the sound's
    }

    [GameFact]
    public void PicturesThatFallBehindTheSoundGoOnFromItsPlace()
    {
        using var film = new Film(FlashAndBeep(10), shows: true, loops: true);
        var picture = new Pixel[64 * 36];
        // Waiting makes sure that picture 0 is taken before the sound runs ahead.
        Assert.Equal(0, film.Take(0, picture, waits: true));
        // A pass has 300 pictures and the numbers go on from pass to pass, so 3020 is picture 20
        // after ten whole passes.
        const int sound = 3020; // in the eleventh pass
        // The first picture after the jump may still be one that was read ahead from the old
        // place.
        Assert.InRange(Next(sound), 1, 10);
        Assert.InRange(Next(sound + 900), sound, sound + 900); // a busy machine takes its time, and aims as far ahead

        long Next(long frame)
        {
            long? shown = null;
            SpinWait.SpinUntil(() => (shown = film.Take(frame, picture, waits: false)) is not null, TimeSpan.FromSeconds(30));
            // -1 lies outside both ranges, so a picture that never comes fails the test.
            return shown ?? -1;
        }
    }

    [GameFact]
    public void LeavesNoProcessBehind()
    {
        string path = FlashAndBeep(10);
        // A looping film has no end at which its reader would stop of its own accord.
        var player = Open(path, loop: true);
        player.Play();
        Play.Frames(10);
        Assert.NotNull(player.Texture);
        Assert.NotEmpty(Readers(path));
        player.Object.Destroy();
        Play.Until(() => !Readers(path).Any(), "all processes that read the film have ended");
    }

    /// <summary>
    /// The result is lazy, so /proc is searched anew whenever it is enumerated. A process can end
    /// between the listing and the reading, and others can't be read at all; both count as not
    /// reading the film.
    /// </summary>
    static IEnumerable<string> Readers(string path) => Directory.GetDirectories("/proc").Where(folder =>
    {
        try { return File.ReadAllText(Path.Combine(folder, "cmdline")) is var line && line.StartsWith("ffmpeg", StringComparison.Ordinal) && line.Contains(path, StringComparison.Ordinal); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { return false; }
    });

    [GameFact]
    public void AnotherPathIsAnotherFilm()
    {
        var player = Open(FlashAndBeep(1));
        player.Play();
        Play.Until(() => player.IsPrepared, "the first film is open");
        player.Path = FlashAndBeep(2);
        Assert.False(player.IsPlaying);
        player.Play();
        Play.Until(() => player.IsPrepared, "the second film is open");
        // The first film lasts one second, so a length of 2 shows that the second was really
        // opened.
        Assert.Equal(2, player.Length, 0.1f);
    }
}
