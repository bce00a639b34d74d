/*
 * Checks sounds that are timed against each other: sequences in which one key follows another, and
 * tempo callbacks raised on beats or bars. The sequence test steps frame by frame, notes which
 * sounds become current and steps in once at a fixed frame. The tempo tests collect the beats told
 * to their callback and compare them with positions in the sound.
 */
using Lumetto.Yiro;

namespace App.Tests.Audio;

public class SequenceTests
{
    readonly Ears ears = new();
    readonly AudioChannel channel = AudioMaster.Create("test", new Tones());

    /// <summary>What is heard of three sounds of half a second, of which the second may be missing, and in which order they begin.</summary>
    [GameTheory]
    [InlineData("", "a b c", 1.5f)]
    [InlineData("missing", "a c", 1)]
    [InlineData("skip", "a b c", 1.2f)]
    [InlineData("stop", "a", 0.2f)]
    [InlineData("last", "a c", 0.7f)]
    [InlineData("restart", "a a b c", 1.7f)]
    [InlineData("purge", "a", 0.2f)]
    public void OneFollowsTheOther(string way, string expected, float seconds)
    {
        using var log = new LogRecorder();
        var began = new List<AudioData?>();
        string[] keys = ["a 0.5", way == "missing" ? "missing" : "b 0.5", "c 0.5"];
        var order = new List<string>();
        var sequence = channel.PlaySequence(keys);
        // At 60 frames a second this is 2.5 seconds, enough for the longest case of 1.7.
        for (int frame = 0; frame < 150; frame++)
        {
            Play.Frames();
            // Compares the audio objects, not their keys, so the a begun by a restart counts as a
            // second one.
            if (sequence.CurrentAudio is { Key: { } key } audio && !began.Contains(audio))
            {
                began.Add(audio);
                order.Add(key[..1]);
            }
            // Twelve frames, or 0.2 seconds, have passed. Skipping then leaves two whole sounds,
            // 0.2 + 1 = 1.2; the last sound alone gives 0.7, and a restart 0.2 + 1.5 = 1.7.
            if (frame != 11) continue;
            if (way == "skip") sequence.StopCurrent(force: true);
            if (way == "stop") sequence.StopSequence(AudioSequence.StopStrategy.StopImmeditate);
            if (way == "last") sequence.StopSequence(AudioSequence.StopStrategy.PlayLastSound);
            if (way == "restart") sequence.RestartSequence();
            if (way == "purge") channel.Purge();
        }
        Assert.Equal(expected, string.Join(' ', order));
        // Nothing is cut off or left out in between: what was stopped fades for a hundredth of a second.
        Assert.Equal(seconds, ears.Heard, way is "" or "missing" ? 0.0001f : 0.03f);
        if (way != "purge") Assert.Null(SceneObject.Find("Audio") ?? SceneObject.Find("AudioSequence"));
        Assert.Equal(way == "missing", log.Errors.Any(static line => line.StartsWith("无法加载及播放:", StringComparison.Ordinal)));
    }

    [GameTheory]
    [InlineData(AudioTempo.TriggerMode.EveryBeat, "0 1 2 3 4 9", 0.06f, 0.56f)]
    [InlineData(AudioTempo.TriggerMode.EveryBar, "0 1 2", 0.06f, 2.06f)]
    public void BeatsAreToldInStep(AudioTempo.TriggerMode mode, string expected, float first, float second)
    {
        List<int> beats = [];
        List<float> times = [];
        var tempo = channel.PlayWithTempo("long 10", 120, beat =>
        {
            beats.Add(beat);
            // Takes the time from the source itself, so the beat is measured against the music and
            // not against game time.
            times.Add(channel.CurrentAudio!.Source!.Position);
        }, triggerMode: mode);
        // At 120 beats a minute a beat lasts 0.5 seconds and a bar of four 2 seconds: beats 0 to 4
        // fall within 2.3 seconds, bars 0 to 2 within the 4.5 of the other case.
        Play.Seconds(2.3f);
        // After the jump 0.2 seconds remain, enough for beat 9 but too short for beat 10.
        if (mode == AudioTempo.TriggerMode.EveryBeat) tempo.GoTo(9, mode);
        else Play.Seconds(2);
        Play.Seconds(0.2f);
        Assert.Equal(expected, string.Join(' ', beats));
        Assert.Equal(first, times[0], 0.02f);
        Assert.Equal(second, times[1], 0.02f);
        channel.Purge();
        Play.Frames(2);
        Assert.Null(SceneObject.Find("AudioTempo"));
    }

    [GameFact]
    public void AfterAJumpTheBeatJumpedToIsTheNext()
    {
        int beat = -1;
        // A beat of 60 / 140 seconds is no whole number of frames, so rounding at a jump could
        // tell the beat before or after. Beat 59 begins near 25.3 seconds, inside the 30-second
        // sound.
        var tempo = channel.PlayWithTempo("long 30", 140, told => beat = told, triggerMode: AudioTempo.TriggerMode.EveryBeat);
        for (int goal = 1; goal < 60; goal++)
        {
            // Cleared before the jump, so that Until waits for a newly told beat and not the
            // previous goal.
            beat = -1;
            tempo.GoTo(goal, AudioTempo.TriggerMode.EveryBeat);
            Play.Until(() => beat >= 0, "a beat is told");
            Assert.Equal(goal, beat);
        }
    }
}
