/*
 * Checks that a spoken prompt tells its end once, whether it runs out, is stopped or cannot be
 * spoken at all. The callbacks write into one list, whose order shows which of them ran.
 */
namespace App.Tests.Audio;

public class AudioReminderTests
{
    readonly List<string> told = [];

    [GameFact]
    public void APromptTellsItsEndOnce()
    {
        PackedTones.Add(0.25f, "引导提示/a");
        var reminder = new SceneObject().Add<AudioReminder>();
        Assert.Equal(0.25f, AudioReminder.PlayAndReturnLenght("a", () => told.Add("a")));
        Play.Seconds(0.2f);
        Assert.Empty(told);
        // The 0.05 s still left must not run out while this flag is set.
        DataPrefs.pauseStatus = true;
        Play.Seconds(1);
        Assert.Empty(told);
        DataPrefs.pauseStatus = false;
        Play.Seconds(1);
        Assert.Equal(["a"], told);

        AudioReminder.Play("a", () => told.Add("dropped"));
        Play.Seconds(0.1f);
        // Replaces a prompt that is still speaking, whose callback is dropped.
        AudioReminder.Play("a", () => AudioReminder.Play("a", () => told.Add("next")));
        // The callback runs inside Stop and starts another prompt, which Stop must not clear away.
        AudioReminder.Stop(needCallback: true);
        Assert.True(AudioReminder.isPlaying);
        Play.Seconds(1);
        AudioReminder.Play("a", () => told.Add("never"));
        AudioReminder.Stop();
        Play.Seconds(1);
        Assert.Equal(["a", "next"], told);
    }

    [GameTheory]
    [InlineData(true)]
    [InlineData(false)]
    public void WhatCantBeSpokenIsPassedOver(bool hasPlayer)
    {
        using var log = new LogRecorder();
        PackedTones.Add(0.25f, "引导提示/a");
        if (hasPlayer) new SceneObject().Add<AudioReminder>();
        AudioReminder.Play(hasPlayer ? "missing" : "a", () => told.Add("passed"));
        // No time was stepped, so the callback ran within Play and the caller does not get stuck.
        Assert.Equal(["passed"], told);
        if (hasPlayer) Assert.Contains("True----音频缺失：引导提示/missing", log.Errors);
    }
}
