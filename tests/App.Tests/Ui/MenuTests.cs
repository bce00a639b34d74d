/*
 * Checks a bar of tabs, the two buttons at the end of a game and the prompt about the microphone,
 * by tapping on them as a child would. Picture makes the square images they are built from, placed
 * sideways from the middle of their parent. Each test first wires up the fields and callbacks,
 * lets a frame pass, and then compares what was shown or heard after the taps.
 */
using CommonUI;
using Lumetto.Yiro;

namespace App.Tests.Ui;

public class MenuTests
{
    static Image Picture(string name, Transform parent, float x, float size)
    {
        var picture = new SceneObject(name, parent).Add<Image>();
        picture.Box.Place(new(0.5f), new(x, 0), new(size));
        return picture;
    }

    [GameFact]
    public void OfSeveralTabsTheLastTappedIsChosen()
    {
        // The bar stays off until its tabs have their buttons and sprites, so that the list starts
        // with all three complete.
        var bar = new SceneObject("Tabs", new SceneObject("Canvas").Add<Canvas>().Transform) { Active = false };
        var (open, closed) = (new Sprite(new Texture2D(1, 1)), new Sprite(new Texture2D(1, 1)));
        // Tabs of 100 pixels stand 200 apart, so a tap can't hit a neighbour.
        Image[] tabs = [.. Enumerable.Range(0, 3).Select(i => Picture("Tab" + i, bar.Transform, 200 * i, 100))];
        foreach (var tab in tabs)
        {
            tab.Add<Button>();
            tab.Object.Add(new UIButtonClickChangeState { openSprite = open, closeSprite = closed, changeImage = tab });
        }
        bar.Add<UIButtonListManage>();
        bar.Active = true;
        Play.Frames();
        var seen = new List<string> { Look() };
        // The second tap on tab 2 must leave it chosen instead of switching it off. The first
        // look, before any tap, already shows tab 0 open.
        foreach (int tapped in (int[])[2, 2, 1])
        {
            Fingers.Tap(tabs[tapped]);
            seen.Add(Look());
        }
        Assert.Equal(["*--", "--*", "--*", "-*-"], seen);

        string Look() => string.Concat(tabs.Select(tab => tab.Sprite == open ? '*' : '-'));
    }

    [GameFact]
    public void AtTheEndOfAGameAChildGoesBackOrOnceMore()
    {
        var result = new SceneObject("Result", new SceneObject("Canvas").Add<Canvas>().Transform).Add<GameResultUITwoButton>();
        var panel = Picture("Panel", result.Transform, 0, 900);
        result.backButton = Picture("Back", panel.Transform, -200, 100).Add<Button>();
        result.playAgainButton = Picture("Again", panel.Transform, 200, 100).Add<Button>();
        string heard = "";
        // The sender is the ButtonEvent itself, and its Name is that of the object, "Again". It is
        // heard before the action given to Init.
        result.playAgainButton.Add<ButtonEvent>().Click += (sender, _) => heard += ((ButtonEvent)sender!).Name + " ";
        result.Init(() => heard += "home ", () => heard += "once more ");
        Play.Frames();
        Fingers.Tap(result.backButton); // nothing is there yet
        result.ShowUI(true);
        Fingers.Tap(result.playAgainButton);
        Fingers.Tap(result.backButton);
        Assert.Equal("Again once more home ", heard);
    }

    [GameFact]
    public void TheGuideToTheMicrophoneClosesWithATapBesideIt()
    {
        // The prompt's own square reaches from y = 40 to 1040, so the tap at y = 100 still lands
        // on it, but beside the guide in its middle.
        var prompt = Picture("Prompt", new SceneObject("Canvas").Add<Canvas>().Transform, 0, 1000).Add<RecordAuthorizationPrompt>();
        int closed = 0;
        prompt.Init(() => closed++);
        for (int time = 1; time <= 2; time++)
        {
            prompt.SetRecordAuthorizationPromptVisible(true);
            // Showing it twice must not build a second guide; Assert.Single below would find two
            // labels.
            prompt.SetRecordAuthorizationPromptVisible(true);
            Play.Frames();
            Assert.Contains("麦克风", Assert.Single(prompt.Object.GetAllInChildren<RichTextLabel>()).Text, StringComparison.Ordinal);
            Fingers.Tap(960, 540);
            // A tap on the guide itself closes nothing, so closed still has the count of the round
            // before.
            Assert.Equal((time - 1, true), (closed, prompt.Object.Active));
            Fingers.Tap(960, 100);
            Assert.Equal((time, false), (closed, prompt.Object.Active));
        }
    }
}
