/*
 * Plays voices on an AudioMaster channel with subtitles switched on, then compares the label's
 * text and the logged errors. The first test packs the table and the canvas before it creates the
 * channel; the second packs neither and still expects sound.
 */
using System.Text;
using Lumetto.Yiro;

namespace App.Tests.Audio;

public class SubtitlesTests
{
    [GameFact]
    public void WhatPlaysIsShown()
    {
        using var log = new LogRecorder();
        AudioMaster.DisplaysSubtitles = true;
        // Four lines for four cases: a text with a column too many, the same key in another case,
        // a key without text, and an empty line that is passed over silently.
        PackedTones.AddFile("audiomaster-subtitles.txt", Encoding.UTF8.GetBytes("Hello\tHi there\tignored\nhello\tagain\nno text\n\n"));
        var template = SceneObject.NewTemplate("SubtitlesCanvas", isRect: true);
        var label = new SceneObject("Text", template.Transform).Add<RichTextLabel>();
        template.Add<ShowSubtitles>().subtitlesText = label;
        PackedTones.AddFile("SubtitlesCanvas.template", SceneWriter.Write(template));

        var channel = AudioMaster.Create("test", new Tones());
        Assert.True(channel.Play("am://game/voice/Hello").IsPlaying);
        Assert.Equal("hello:Hi there", Subtitles.ShowSubtitles!.subtitlesText!.Text);
        Assert.True(channel.Play("am://voice/unknown").IsPlaying);
        Assert.Equal("hello:Hi there", Subtitles.ShowSubtitles.subtitlesText.Text);
        // The table's own errors come first, as it is read before the unknown key is looked up.
        Assert.Equal(["audiomaster-subtitles 文档存在相同的Key:hello", "audiomaster-subtitles: no text has no text", "Key:unknown不在对应的文档里面请检查"], log.Errors);
    }

    [GameFact]
    public void WithoutATableItPlaysAllTheSame()
    {
        using var log = new LogRecorder();
        AudioMaster.DisplaysSubtitles = true;
        Assert.True(AudioMaster.Create("test", new Tones()).Play("a").IsPlaying);
        Assert.NotEmpty(log.Errors);
    }
}
