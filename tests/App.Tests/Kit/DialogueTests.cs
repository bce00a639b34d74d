/*
 * Plays a conversation of two speakers from a panel built in code, with one box for each role and
 * one to skip. Dialogue makes the sounds, the panel and a live copy of the talk; StartDialogue
 * then shows line after line as long as its clip lasts and calls back at the end.
 */
using App.Tests.Audio;
using Lumetto.Zorbly.X;

namespace App.Tests.Kit;

public class DialogueTests
{
    /// <summary>
    /// One folder for all dialogues made here, so the second talk named Race finds that the first
    /// was heard, which is what allows tapping.
    /// </summary>
    static string? data;

    static XDialogueControl Dialogue(params DialogueContent[] lines)
    {
        new SceneObject("Sounds").Add<XSoundControl>();
        Folders.Persistent = data ??= TempFolder.Make();
        var panel = new SceneObject("Panel");
        panel.Add<Canvas>();
        foreach (string name in (string[])["芬克对话框", "宠物对话框", "跳过"])
            new SceneObject("Text", new SceneObject(name, panel.Transform).Transform).Add<RichTextLabel>();
        var talk = SceneObject.NewTemplate("Talk").Add<XDialogueControl>();
        talk._gameName = "Race";
        talk._dialogue = panel;
        talk._dialogueContentList = [.. lines];
        return talk.Object.Copy().Get<XDialogueControl>()!;
    }

    static DialogueContent Line(RoleType who, string text) => new() { _roleType = who, _textContent = text, _audioClip = PackedTones.Clip(text, 1) };

    static RichTextLabel Text(XDialogueControl talk, string box) => talk._dialogue.Transform.Find(box + "/Text")!.Object.Get<RichTextLabel>()!;

    [GameFact]
    public void WordsAppearWhileTheyAreSpokenAndTheOtherAnswers()
    {
        var talk = Dialogue(Line(RoleType.芬克, "0123456789"), Line(RoleType.宠物, "Yes!"));
        int ends = 0;
        talk.StartDialogue(() => ends += 10);
        talk.StartDialogue(() => ends++); // instead
        Play.Seconds(0.5f);
        var finch = Text(talk, "芬克对话框");
        // Ten characters over a clip of one second: about five are out after half of it.
        Assert.InRange(finch.VisibleCharacters, 4, 6);
        // At 1.7 seconds the first clip is over and the second still speaks, so the boxes have
        // changed places.
        Play.Seconds(1.2f);
        Assert.Equal((false, true), (finch.Object.ActiveInScene, Text(talk, "宠物对话框").Object.ActiveInScene));
        Assert.Equal(0, ends);
        Play.Seconds(2);
        // The second StartDialogue replaced the callback of the first; with both called this would
        // be 11.
        Assert.Equal((1, false), (ends, talk._dialogue.Active));

        // Who has heard it may tap through it.
        talk = Dialogue(Line(RoleType.芬克, "One"), Line(RoleType.宠物, "Two"));
        talk.StartDialogue(() => ends++);
        var tap = MyEventTriggerListener.Get(talk._dialogue).onClick!;
        tap(null!);
        Assert.True(Text(talk, "宠物对话框").Object.ActiveInScene);
        tap(null!);
        Assert.Equal(2, ends);
    }

    [GameFact]
    public void OneWithoutLinesOrNameEndsToo()
    {
        using var log = new LogRecorder();
        var talk = Dialogue();
        // Both gaps at once: the missing name is logged as an error, and the callback still comes
        // within the call.
        talk._gameName = "";
        int ends = 0;
        talk.StartDialogue(() => ends++);
        Assert.Equal(1, ends);
        Assert.Contains("请设置DialogueControl类上的游戏名", log.Errors);
    }
}
