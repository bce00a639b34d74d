/*
 * Tests the shop: orders, the list of food, the cutting board, the mixer and the note that keeps a
 * catch for later. Some tests build a bare object and call its component directly; the others
 * enter the shop and use fingers, waiting for each step before the next. Whoever touches the food
 * must call WaitForFood first, because the list runs by itself when it opens. Sizes and places on
 * the screen are compared in numbers, so a changed layout has to be changed here too.
 */
using Gofishing;
using Zorbly.Fishing;
using static App.Tests.Games.Fishing.FishingVisit;

namespace App.Tests.Games.Fishing;

public class ShopTests
{
    [GameTheory]
    [InlineData(GameResult.空, 2, 0, 4)]
    [InlineData(GameResult.成功, 0, 1, 6)]
    [InlineData(GameResult.成功, 2, 2, 8)]
    [InlineData(GameResult.失败, 2, 1, 6)]
    [InlineData(GameResult.失败, 0, 0, 4)]
    public void WhoDidWellGetsALargerOrder(GameResult last, int level, int next, int fish)
    {
        // A success raises the level by one and a failure lowers it, within 0 and 2; without a
        // result it goes back to 0. The order is 4 fish and 2 more for each level, so a failure at
        // level 2 leads to level 1 and 6 fish.
        FishGameControl.gameresult = last;
        FishGameControl.currentGameLevel = level;
        new SceneObject("Flow").Add<FishGameControl>().Customedemand(new("Customer"));
        Assert.Equal((next, fish, GameResult.空), (FishGameControl.currentGameLevel, FishGameControl.currentFishType, FishGameControl.gameresult));
    }

    [GameTheory]
    [InlineData("红红绿", "红")]
    [InlineData("绿红绿", "绿")]
    [InlineData("绿红黄", "绿")]
    [InlineData("白黄红", "红")]
    [InlineData("白白黄", "黄")]
    [InlineData("白白白", "白")]
    public void ThreeColoursMakeOne(string food, string bait)
    {
        // The table is static, and a second component must neither fail on it nor make it grow.
        // Four colours in three places give 4 x 4 x 4 = 64 entries. White yields even when it is
        // in the majority: 白白黄 makes 黄.
        new SceneObject("Colours").Add<StoshColor>();
        new SceneObject("Colours again").Add<StoshColor>();
        Play.Frames();
        Assert.Equal((64, bait), (StoshColor.stoshtable.Count, StoshColor.stoshtable[food]));
    }

    [GameFact]
    public void TheWayHomeWorksFromTheStart()
    {
        Enter();
        Play.Seconds(1f);
        Fingers.Tap(FishGameControl.Instance.backBtn!);
        Play.Until(static () => Scenes.Active.BuildIndex == 1 && !Scenes.IsChanging, "home");
        // Leaving early must put back what the visit has changed, gravity included.
        Assert.Equal((0, 0, -9.81f), (FishNpcControl.Allcustomers, FishGameControl.currentFishType, Physics.Gravity.Y));
    }

    /// <summary>It runs once through all food and back when it opens.</summary>
    [GameFact]
    public void TheListOfFoodHasNoGapWhileItRuns()
    {
        Enter();
        GoOn(static () => SceneObject.First<FishPagemove>() is { IsMoving: true }, "the list runs");
        var list = SceneObject.First<FishPagemove>()!;
        for (int frame = 0; frame < 200; frame++)
        {
            Play.Frames();
            float scrolled = ((RectTransform)list.Transform).AnchoredPosition.Y;
            // Probes the visible strip every 50 units. Places count downwards and the scroll
            // upwards: scrolled by 100, the probe at 55 is met exactly by an item at -155. Half an
            // item and the gap are allowed on either side.
            for (float place = 5; place < list.displayHeight; place += 50)
                Assert.Contains(list.SelectButton, item => MathF.Abs(item.Box.AnchoredPosition.Y + scrolled + place) < list.itemHeight / 2 + list.gap);
        }
    }

    /// <summary>Beside the list, whatever shape the window takes meanwhile. A place that is taken passes food on to the first free one.</summary>
    [GameFact]
    public void FoodLiesWhereItIsDropped()
    {
        Enter();
        WaitForFood();
        var board = SelectMateria.Instance;
        // A narrow window, a wide one and a common one, each 1080 high. The drags below then
        // happen in the last of them.
        foreach (var (width, place) in ((int, float)[])[(1188, -285), (2592, -460), (1920, -390)])
        {
            Screen.Resize(width, 1080);
            Play.Seconds(0.3f);
            Assert.Equal(place, MakeFoodcontrol.Instance.selectFoodUI!.AnchoredPosition.X, 1f);
        }
        // Place 2 is free and takes the first food. Aimed at again, it passes the next on to 0,
        // the first free one, and 1 is still free for the third.
        foreach (var (aim, filled) in ((int, int)[])[(2, 2), (2, 0), (1, 1)])
        {
            Fingers.Drag(Fingers.PlaceOf(board.ListedAt(Screen.Height / 2)!), Fingers.PlaceOf(board.foodpos[aim]));
            Assert.Equal(1, board.foodpos[filled].ChildCount);
        }
    }

    /// <summary>
    /// Eight cuts are enough for each food, and none takes more than thirty. Meat is the widest: what is carried over it, or
    /// cut beside it, leaves it where the knife finds it.
    /// </summary>
    [GameFact]
    public void AllFoodIsCutSmall()
    {
        Enter();
        WaitForFood();
        var board = SelectMateria.Instance;
        foreach (int place in (int[])[2, 0, 1])
        {
            var meat = Array.Find(board.selectitem, static food => food.selfFood == MateriaFood.肉)!;
            // Too near the upper or lower edge the meat can't be gripped, so the list is moved on
            // by a page.
            if (Fingers.PlaceOf(meat).Y is < 200 or > 880)
            {
                Fingers.Tap(board.upBtn!);
                Play.Until(static () => !SceneObject.First<FishPagemove>()!.IsMoving, "the next page");
            }
            Fingers.Drag(Fingers.PlaceOf(meat), Fingers.PlaceOf(board.foodpos[place]), frames: 30);
            Play.Seconds(1);
        }
        // Taken before the first cut, as the measure for all later pieces: cutting must leave each
        // at the height where the knife looks for it.
        float[] heights = Heights();
        Assert.Equal(3, heights.Length);
        var knife = MouseSplitStosh.Instance;
        foreach (int food in (int[])[1, 0, 2])
        {
            var place = Fingers.PlaceOf(board.foodpos[food]);
            Fingers.Tap(place.X, place.Y); // no stroke, no cut
            // A stroke of nine pixels is too short and must not cut either.
            Fingers.Drag(place, place + new System.Numerics.Vector2(9, 0), frames: 1);
            Assert.Equal(0, Cuts(food));
            // The middle food goes up to the limit of thirty, the others only to the eight that
            // are enough.
            int wanted = food == 1 ? 30 : 8;
            // Sixty strokes are the most, so a knife that no longer cuts ends in a failed check
            // and not in an endless loop.
            for (int stroke = 0; stroke < 60 && Cuts(food) < wanted; stroke++)
            {
                // The last one by few strokes, over and over.
                var aside = new System.Numerics.Vector2(90, stroke % (food < 2 ? 9 : 2) * 20 - 20);
                Fingers.Drag(place - aside, place + aside);
            }
            Assert.InRange(Cuts(food), wanted, 30);
            // The foods are cut in the order 1, 0, 2, so the knife must stay on after the first
            // two and go off after the last.
            Assert.Equal(food < 2, MouseSplitStosh.Enabled);
            Assert.All(Heights(), height => Assert.Equal(heights[0], height, 0.001f));
        }

        int Cuts(int food) => food switch { 0 => knife.Onecutcount, 1 => knife.Twocutcount, _ => knife.Threecutcount };
        float[] Heights() => [.. board.allfoods!.Children.Select(static piece => piece.Position.Y)];
    }

    /// <summary>A number too large or small, one that is none, too few of them, nothing at all.</summary>
    [GameFact]
    public void ADamagedNoteOfACatchIsThrownAway()
    {
        foreach (string note in (string[])["9,0,4,1,7", "1,-1,4,1,7", "1,0,4,1,", "1,0,4,99999999999,7", "1,0,4,1", ""])
        {
            Prefs.Set("fishingCatch", note);
            // Each damaged note must be read without an exception and leave the same state as no
            // catch at all.
            OwedCatch.Recall();
            Assert.Equal((false, 0, 0), (OwedCatch.IsThere, FishNpcControl.currentCustomerIndex, FishGameControl.Arrestedfish.Count));
        }
    }

    [GameFact]
    public void AFingerOnTheBowlPressesTheButton()
    {
        Enter();
        GoOn(static () => !MixingStoshControl.isNullOfInstance && MixingStoshControl.Instance.mixstoshSection == MixStoshSection.完成, "all is in the mixer");
        // The place of the bowl on the screen depends on the camera, so the tap has to wait until
        // the view has arrived.
        Play.Until(static () => MixMachine.Instance.clickEffect!.Active, "the camera is at the mixer");
        Fingers.Tap(MixMachine.Instance.flour!.Transform);
        Assert.Equal(1, MixMachine.Instance.clickCount);
    }

    [GameTheory]
    [InlineData(60)]
    [InlineData(15)]
    public void TheMixerSpitsFourBallsOnAnyMachine(int framesPerSecond)
    {
        Enter();
        GoOn(static () => !MixingStoshControl.isNullOfInstance && MixingStoshControl.Instance.mixstoshSection == MixStoshSection.完成, "all is in the mixer");
        var machine = MixMachine.Instance;
        machine.canAddtime = true;
        float kneading = 0;
        // Counts seconds of the game, not frames, so 15 and 60 frames a second must both end
        // within the same span. The limit of 20 stops a mixer that never finishes.
        while (machine.isClick && kneading < 20)
        {
            kneading += 1f / framesPerSecond;
            Game.Step(1f / framesPerSecond);
        }
        Assert.Equal(4, machine.stoshList.Count);
        Assert.InRange(kneading, 4.6f, 5.2f);
        Assert.Contains(MakeFoodcontrol.selectColor!, "绿红黄白");

        // The four balls from before would otherwise stand in front of those made here, one for
        // each colour.
        machine.stoshList.Clear();
        foreach (string food in (string[])["绿绿绿", "红红红", "黄黄黄", "白白白"])
        {
            MakeFoodcontrol.selectColor = food;
            machine.ProduceStosh();
        }
        Assert.Equal(["BaitGreen", "BaitRed", "BaitYellow", "BaitWhite"], machine.stoshList.Select(static ball => ball.Name));
    }

    /// <summary>Until the list has shown all that there is, and the child may choose.</summary>
    static void WaitForFood()
    {
        // Two waits are needed: a list that has not started yet doesn't move either, so waiting
        // only for rest could end too early.
        Play.Until(static () => SceneObject.First<FishPagemove>() is { IsMoving: true }, "the list runs");
        Play.Until(static () => !SceneObject.First<FishPagemove>()!.IsMoving, "the list rests");
    }
}
