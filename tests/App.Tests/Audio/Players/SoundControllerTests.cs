/*
 * Checks that a sound asked for twice is heard as one, that its length does not follow game time,
 * and that a scene's SoundPlayer can be stopped and used again. Durations are read from Ears, and
 * the sources left on the "Sounds" object show whether finished sounds were cleared away.
 */
namespace App.Tests.Audio;

public class SoundControllerTests
{
    readonly Ears ears = new();

    /// <summary>The same sound of half a second is asked for again after a quarter.</summary>
    [GameTheory]
    [InlineData("gives way", 0.5f)]
    [InlineData("takes its place", 0.75f)]
    [InlineData("gives way by name", 0.5f)]
    [InlineData("music gives way", 0.5f)]
    [InlineData("delayed", 0.5f)]
    [InlineData("destroyed", 0.25f)]
    [InlineData("may end", 0.5f)]
    public void TheSameSoundPlaysOnlyOnce(string way, float seconds)
    {
        PackedTones.Add(0.5f, "music/a");
        Ask();
        Play.Seconds(0.25f);
        // Destroying at once cuts the sound at 0.25 s; otherwise it may play to its end at 0.5 s.
        // In the other cases the second request gives way, or replaces the first and makes 0.25 +
        // 0.5 = 0.75 s.
        if (way is "destroyed" or "may end") SoundController.DestroySounds("a", 0, isImmidiatelyDestroy: way == "destroyed");
        else Ask();
        Play.Seconds(3);
        Assert.Equal(seconds, ears.Heard, 0.012f);
        if (!way.StartsWith("music", StringComparison.Ordinal)) Assert.Empty(SceneObject.Find("Sounds")!.GetAll<AudioSource>());

        void Ask()
        {
            // With a delay of 0.5 s the second request comes while the first still waits, and it
            // must give way even then.
            if (way == "gives way by name") SoundController.PlaySound(Resources.Load<AudioClip>("music/a"), "a", 0);
            else if (way.StartsWith("music", StringComparison.Ordinal)) SoundController.PlayBackGroundMusic("music/a", isLoop: false);
            else SoundController.PlayYinXiao("music/", "a", way == "delayed" ? 0.5f : 0, isImmidiatelyDestroy: way == "takes its place");
        }
    }

    [GameTheory, InlineData(3), InlineData(0)]
    public void ASoundLastsAsLongWhateverGameTimeDoes(float scale)
    {
        // Measured in game time, a scale of 3 would cut the sound after a third of a second, and a
        // scale of 0 would never clear it away.
        Time.Scale = scale;
        SoundController.PlayYinXiao(PackedTones.Clip("a", 1), 0, isImmidiatelyDestroy: false);
        Play.Seconds(1.5f);
        Assert.Equal(1, ears.Heard, 0.012f);
        Assert.Empty(SceneObject.Find("Sounds")!.GetAll<AudioSource>());
    }

    [GameFact]
    public void AScenesPlayerSpeaksBuiltInSoundsUntilItIsStopped()
    {
        using var log = new LogRecorder();
        PackedTones.Add(0.25f, "音效/pop");
        // There is no player in the scene yet, so both calls have to pass without effect.
        SoundPlayer.Play("pop");
        SoundPlayer.Stop();
        new SceneObject().Add<SoundPlayer>();
        SoundPlayer.Play("missing");
        Assert.Contains("找不到音效: missing", log.Errors);
        // The second round shows that stopping leaves the clip fit to be played again.
        for (int round = 0; round < 2; round++)
        {
            SoundPlayer.PlayNoUnload("pop", loop: true);
            Play.Seconds(1);
            Assert.NotEqual(0, ears.Level);
            SoundPlayer.Stop();
            Play.Seconds(0.5f);
            Assert.Equal(0, ears.Level);
        }
    }
}
