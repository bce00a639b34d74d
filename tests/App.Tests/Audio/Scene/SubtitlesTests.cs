/*
 * Covers three ways from a played voice to its text: AudioMaster's tab-separated table,
 * GoogleSubtitle with a JSON sheet, and InternationalSubtitle, which testers switch on with a
 * button. Tables and sheets are packed before they are asked for, and the first two ways also need
 * the canvas that PackCanvas packs. A text is shown as key, colon and words. On an AudioMaster
 * channel a text that can't be found is logged, and the sound plays all the same.
 */
using System.Text;
using Lumetto.CodingTools;
using Lumetto.Yiro;

namespace App.Tests.Audio;

public class SubtitlesTests
{
    [GameFact]
    public void WhatPlaysIsShown()
    {
        using var log = new LogRecorder();
        AudioMaster.DisplaysSubtitles = true;
        // Keys are compared in lower case, so "hello" repeats "Hello" and the first text stays.
        // The third column is ignored, a line without a tab is an error, and the empty line isn't.
        Package.Add("audiomaster-subtitles.txt", Encoding.UTF8.GetBytes("Hello\tHi there\tignored\nhello\tagain\nno text\n\n"));
        PackCanvas();

        var channel = AudioMaster.Create("test", new Tones());
        // The key is the last part of the address, here "Hello".
        Assert.True(channel.Play("am://game/voice/Hello").IsPlaying);
        Assert.Equal("hello:Hi there", Subtitles.ShowSubtitles!.subtitlesText!.Text);
        Assert.True(channel.Play("am://voice/unknown").IsPlaying);
        // An unknown key leaves the former text standing.
        Assert.Equal("hello:Hi there", Subtitles.ShowSubtitles.subtitlesText.Text);
        Assert.Equal(["audiomaster-subtitles 文档存在相同的Key:hello", "audiomaster-subtitles: no text has no text", "Key:unknown不在对应的文档里面请检查"], log.Errors);
    }

    static void PackCanvas()
    {
        var template = SceneObject.NewTemplate("SubtitlesCanvas", isRect: true);
        // The label is linked before the template is written, so that the packed canvas carries
        // the link.
        var label = new SceneObject("Text", template.Transform).Add<RichTextLabel>();
        template.Add<ShowSubtitles>().subtitlesText = label;
        Package.Add("SubtitlesCanvas.template", SceneWriter.Write(template));
    }

    /// <summary>A tester's sheet has its keys and texts in columns of its own choice.</summary>
    [GameTheory, InlineData(1, "hi:Hello!"), InlineData(7, null)]
    public void VoicesOfTheToolkitAreCheckedAgainstASheet(int textColumn, string? shown)
    {
        Device.IsDevelopment = true;
        Package.Configure("[app]\nam_display_subtitles=true");
        using var log = new LogRecorder();
        PackCanvas();
        Package.Add("sheet.json", Encoding.UTF8.GetBytes("""{"SheetDatas":[{"SheetName":"voices","Datas":[["key","text"],["hi","Hello!"]]}]}"""));
        // Columns count from 0. Column 1 holds "Hello!", while 7 lies beyond the row's two cells:
        // nothing is shown and two errors are logged.
        new SceneObject().Add<GoogleSubtitle>()._subTitleInfo = new() { TextAssetName = "sheet", contentColumnIndex = textColumn };
        Play.Frames();
        SceneObject.First<GoogleSubtitle>().PlayVoice(PackedTones.Clip("hi", 1));
        Assert.Equal(shown, SceneObject.First<ShowSubtitles>()!.subtitlesText!.Text is { Length: > 0 } text ? text : null);
        Assert.Equal(shown is null ? 2 : 0, log.Errors.Count());
    }

    [GameFact]
    public void WithoutATableItPlaysAllTheSame()
    {
        using var log = new LogRecorder();
        AudioMaster.DisplaysSubtitles = true;
        Assert.True(AudioMaster.Create("test", new Tones()).Play("a").IsPlaying);
        Assert.NotEmpty(log.Errors);
    }

    /// <summary>The next story's sheet takes the place of the last one's; one that can't be read doesn't.</summary>
    [GameFact]
    public void TestersReadWhatAPromptSays()
    {
        Device.IsDevelopment = true;
        using var log = new LogRecorder();
        Package.Add("sheet.json", Encoding.UTF8.GetBytes("""{"SheetDatas":[{"SheetName":"voices","Datas":[["key","text"],["hi","Hello!"]]}]}"""));
        var sheet = Resources.Load<TextAsset>("sheet");
        InternationalSubtitle.ShowSubtitle("hi");
        // Before Init, asking for a subtitle creates nothing.
        Assert.Null(SceneObject.First<InternationalSubtitle>());
        InternationalSubtitle.Init(sheet, 0, 0, 1);
        // There is no sheet 3, so the one read before stays in use.
        InternationalSubtitle.Init(sheet, 3, 0, 1);
        InternationalSubtitle.ShowSubtitle("hi");
        var text = SceneObject.First<InternationalSubtitle>()!.GetInChildren<RichTextLabel>(includeInactive: true)!;
        Assert.Equal("hi:Hello!", text.Text);
        // The text is filled in while it is still hidden; only the button brings it to view.
        Assert.False(text.IsActiveAndEnabled);
        SceneObject.All<ButtonItem>().Find(static item => item.Key == "开启字幕包")!.Get<Button>()!.Clicked.Raise();
        Assert.True(text.IsActiveAndEnabled);
        InternationalSubtitle.ClearAll();
        // After ClearAll, Init has to build the button again, and a frame later it must still be
        // there.
        InternationalSubtitle.Init(sheet, 0, 0, 1);
        Play.Frames();
        Assert.Contains(SceneObject.All<ButtonItem>(), static item => item.Key == "开启字幕包");
    }
}
