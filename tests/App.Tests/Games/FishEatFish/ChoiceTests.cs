using Lumetto.LittleGame.FishEatFish;
using static App.Tests.Games.FishEatFish.Reef;

namespace App.Tests.Games.FishEatFish;

public class ChoiceTests
{
    [GameFact]
    public void TheFirstFishStandsWhereTheOthersDo()
    {
        Enter();
        Play.Until(static () => UI.uIState == UIState.SelectFish, "a fish can be chosen");
        Play.Seconds(1);
        var fish = UI.selectFishUI.showFishGos;
        Assert.Equal(fish[1].Transform.LocalPosition, fish[0].Transform.LocalPosition);
    }

    [GameFact]
    public void ATouchOnALargeLockedFishBringsACloserLookAndATouchBesideItLeadsBack()
    {
        Enter();
        Play.Until(static () => UI.uIState == UIState.SelectFish, "a fish can be chosen");
        UI.selectFishUI.SelectCell(7, playVoice: true);
        Play.Seconds(1);
        Tap("Look");
        Play.Until(static () => UI.uIState == UIState.Unlock, "the fish is seen closely");
        Tap("Gift");
        Play.Frames(10);
        Assert.True(UI.unlockUI.fishImages[7].GetInChildren<Animator>()!.CurrentState().Is("happy"), "The fish doesn't answer a touch");
        for (int touch = 0; touch < 5; touch++)
        {
            Fingers.Tap(Screen.Width / 2, Screen.Height * 0.22f); // beside it, by an impatient child
            Play.Seconds(0.1f);
        }
        Play.Until(static () => UI.uIState == UIState.SelectFish, "the choice is back");
        Assert.True(UI.selectFishUI.selectFishUI.ActiveInScene);
    }

    /// <summary>The second touch of an impatient child, on another fish, changes nothing.</summary>
    [GameTheory]
    [InlineData("Look")]
    [InlineData("Page/Start")]
    public void ATouchOnOnesOwnFishOrTheButtonBeginsARound(string touched)
    {
        Enter();
        Play.Until(static () => UI.uIState == UIState.SelectFish, "a fish can be chosen");
        Play.Seconds(1);
        Tap(touched);
        Tap("Cell5");
        Play.Until(static () => Manager.isGameStart, "the round begins", 2);
        Assert.Equal(0, Manager.currentFishIndex);
    }

    static void Tap(string name)
    {
        var thing = SceneObject.Find(name)!;
        var place = thing.GetInParents<Canvas>()!.Viewer!.WorldToScreen(thing.Transform.Position);
        Fingers.Tap(place.X, place.Y);
    }

    [GameFact]
    public void ALockedFishCannotPlayAndAChildThatKeepsTappingItsLockSeesWhoCan()
    {
        Enter();
        Play.Until(static () => UI.uIState == UIState.SelectFish, "a fish can be chosen");
        UI.selectFishUI.SelectCell(7, playVoice: true);
        for (int tap = 0; tap < 20; tap++)
        {
            Tap("Page/Start");
            Play.Seconds(0.4f);
        }
        Assert.Equal((7, false), (Manager.currentFishIndex, Manager.isGameStart));
        var hand = UI.guideUI.finger;
        Assert.True(hand.Object.ActiveInScene, "No hand helps");
        Assert.True(Vector3.Distance(hand.Position, SceneObject.Find("Cell0")!.Transform.Position) < 0.5f, "It shows something else");
        Tap("Cell0");
        Play.Frames(2);
        Assert.False(hand.Object.ActiveInScene, "It still shows what is done");
    }
}
