/*
 * Checks a scrolling list that shows many entries with few items, from filling and scrolling to
 * choosing, paging and saving. Most tests call List, which builds a canvas, a panel and its
 * controllers, then move the content or feed touches, let frames pass and compare the scroll value
 * or the entries shown. The list reads its length from count while it runs, so a test changes
 * count and plays a frame to see the effect. Scroll values are in units, and an item is 100 long.
 */
using Lumetto.CodingTools;
using Lumetto.Yiro.Lib;
using static Lumetto.Yiro.Lib.ScrollPanel;

namespace App.Tests.Ui;

public class ScrollTests
{
    /// <summary>
    /// Maps an item's name to the entry it was last filled with. A reused item overwrites its old
    /// entry, so the values tell what the items show now.
    /// </summary>
    readonly Dictionary<string, int> shown = [];
    int count = 20;

    /// <summary>500 units long in the middle of the screen, with items of 100.</summary>
    ScrollPanel List(ScrollMode mode = ScrollMode.Vertical, Action<ScrollPanel>? with = null)
    {
        var canvas = new SceneObject("Canvas").Add<Canvas>();
        // Kept inactive until the panel, its source and its controllers are in place, so that
        // nothing starts half set up. The callback "with" also runs before activation and can
        // change settings that matter at the start.
        var view = new SceneObject("List", canvas.Transform) { Active = false };
        view.Add<Image>();
        ((RectTransform)view.Transform).SizeDelta = new(500);
        var panel = view.Add<ScrollPanel>();
        panel.scrollMode = mode;
        panel.container = (RectTransform)new SceneObject("Content", view.Transform).Transform;
        var template = SceneObject.NewTemplate("Item", isRect: true);
        template.Add<Image>();
        panel.scrollDataSourceObject = new ScrollDataSource { itemSize = 100, templatePrefab = template };
        view.Add<ScrollAdapter>().SetScrollData(() => count, (item, index) => shown[item.Name] = index);
        view.Add<ScrollPanelGlideController>();
        view.Add<ScrollPanelElasticBackController>();
        view.Add<ScrollPanelMouseController>();
        with?.Invoke(panel);
        view.Active = true;
        Play.Frames();
        return panel;
    }

    static int Active(ScrollPanel panel) => panel.container!.Children.Count(static item => item.Object.Active);

    [GameFact]
    public void AListShowsTheEntriesInView()
    {
        var panel = List();
        // Five items fill the 500 units and a sixth is ready for when the list stands between two
        // entries.
        Assert.Equal([0, 1, 2, 3, 4, 5], shown.Values);

        panel.container!.AnchoredPosition = new(0, 250);
        Play.Frames();
        Assert.Equal([2, 3, 4, 5, 6, 7], shown.Values);
        // Entry 2 covers 200 to 300, so its middle lies 250 below the top.
        Assert.Equal(-250, ((RectTransform)panel.container[0]).AnchoredPosition.Y);

        count = 4;
        Play.Frames();
        // Four entries are 400 long and fit into 500, so there is nothing left to scroll and the
        // list returns to 0.
        Assert.Equal((0, 4), (panel.CurrentScrollVal, Active(panel)));

        count = 20;
        ((RectTransform)panel.Transform).SizeDelta = new(500, 900);
        Play.Frames();
        // A view of 900 needs nine items and one more.
        Assert.Equal(10, Active(panel));
    }

    [GameFact]
    public void AnEntryThatCantBeShownLeavesTheOthersToBeChosen()
    {
        int chosen = -1;
        var panel = List(with: panel =>
        {
            // Filling entry 1 throws, yet six items must still be active afterwards.
            panel.Get<ScrollAdapter>()!.SetScrollData(() => count, static (_, index) => ArgumentOutOfRangeException.ThrowIfEqual(index, 1));
            panel.OnItemSelect += static _ => throw new InvalidOperationException("on purpose");
            panel.OnItemSelect += item => chosen = item.DataIndex;
        });
        Assert.Equal(6, Active(panel));
        // The list's top is at 790 on the screen, so 540 is 250 below it, within entry 2. The
        // first listener throws, and the second must still hear the choice.
        Fingers.Tap(960, 540);
        Assert.Equal(2, chosen);
    }

    /// <summary>
    /// Twenty entries are 2000 long in a view of 500, which leaves 1500 to scroll. The centre is
    /// therefore at 750, negative for a horizontal list, and the end at 1500. In descending order
    /// entry 19 comes first.
    /// </summary>
    [GameTheory]
    [InlineData(ScrollMode.Vertical, ScrollPivot.TopOrLeft, DataArrangeMode.Ascend, 0, 0)]
    [InlineData(ScrollMode.Horizontal, ScrollPivot.TopOrLeft, DataArrangeMode.Descend, 0, 19)]
    [InlineData(ScrollMode.Horizontal, ScrollPivot.Center, DataArrangeMode.Ascend, -750, 9)]
    [InlineData(ScrollMode.Vertical, ScrollPivot.BottomOrRight, DataArrangeMode.Ascend, 1500, 19)]
    public void AListBeginsAtItsPivot(ScrollMode mode, ScrollPivot pivot, DataArrangeMode order, float start, int entry)
    {
        var panel = List(mode, panel => (panel.scrollPivotMode, panel.dataArrangeMode) = (pivot, order));
        Assert.Equal((start, entry), (panel.CurrentScrollVal, panel.ItemIndex));
    }

    [GameFact]
    public void AnEndlessListGoesRoundAndAnEmptyOneIsEmpty()
    {
        count = 4;
        var panel = List(with: static panel => panel.isInfiniteScroll = true);
        panel.container!.AnchoredPosition = new(0, -100);
        Play.Frames();
        // One item before the start is entry -1, which goes round to 3 in a list of four; after 3
        // comes 0 again.
        Assert.Equal([3, 0, 1, 2, 3, 0], shown.Values);
        count = 0;
        Play.Frames();
        Assert.Equal((0, 0), (Active(panel), panel.ItemIndex));
    }

    [GameFact]
    public void AListFollowsTheFingerGlidesOnAndRestsOnWholeItems()
    {
        var panel = List(with: static panel => panel.doSnapPosition = true);
        InputFeed.Touch(0, TouchPhase.Began, new(960, 400));
        for (int way = 20; way <= 200; way += 20)
        {
            // A frame between the moves makes the list see ten small steps rather than one leap.
            Play.Frames();
            InputFeed.Touch(0, TouchPhase.Moved, new(960, 400 + way));
        }
        Play.Frames();
        Assert.Equal(180, panel.CurrentScrollVal, 1f); // all but the way that made it a drag
        InputFeed.Touch(0, TouchPhase.Ended, new(960, 600));
        Play.Frames(10);
        InputFeed.Touch(0, TouchPhase.Began, new(960, 500)); // a finger holds it
        Play.Frames(2);
        float caught = panel.CurrentScrollVal;
        // The finger let go at about 180, so more than 220 shows that the list went on by itself.
        Assert.True(caught > 220);
        Play.Frames(20);
        Assert.Equal(caught, panel.CurrentScrollVal);
        InputFeed.Touch(0, TouchPhase.Ended, new(960, 500));
        Play.Seconds(3);
        // At rest the value is a multiple of 100 and no controller is still at work.
        Assert.Equal((0, 0), (panel.CurrentScrollVal % 100, panel.ScrollManager.CurrentControllerCount));
    }

    [GameFact]
    public void PulledOverItsEndItResistsAndComesBack()
    {
        var panel = List();
        InputFeed.Touch(0, TouchPhase.Began, new(960, 700));
        for (int way = 20; way <= 400; way += 20)
        {
            Play.Frames();
            InputFeed.Touch(0, TouchPhase.Moved, new(960, 700 - way));
        }
        Play.Frames();
        // The finger moves 400 beyond the beginning, but the list gives way by 100 at most.
        Assert.InRange(panel.CurrentScrollVal, -100, -60);
        InputFeed.Touch(0, TouchPhase.Ended, new(960, 300));
        Play.Seconds(1);
        Assert.Equal(0, panel.CurrentScrollVal, 0.02f);
    }

    [GameFact]
    public void ATapChoosesAnItemAndAPullAcrossTakesItOut()
    {
        var panel = List();
        var chosen = new List<int>();
        panel.OnItemSelect += item => chosen.Add(item.DataIndex);
        Fingers.Tap(960, 640);
        // A pull along the list must not count as a choice, so only the tap on entry 1 is heard.
        Fingers.Drag(new(960, 640), new(960, 600));
        Assert.Equal([1], chosen);

        panel.ChangeItemSelectionMode(ItemSelectionMode.Drag);
        Play.Seconds(2);
        // The pull before has moved the content, so it is put back to make 540 fall on entry 2
        // again.
        panel.container!.AnchoredPosition = default;
        Play.Frames();
        // 140 across against 20 along the list counts as taking the item out. The tap that follows
        // chooses nothing in this mode.
        Fingers.Drag(new(960, 540), new(1100, 560));
        Fingers.Tap(960, 640);
        Assert.Equal([1, 2], chosen);
        // The enum value alone doesn't say which custom selector is meant; the generic overload
        // names its type.
        Assert.Throws<InvalidOperationException>(() => panel.ChangeItemSelectionMode(ItemSelectionMode.Custom));

        // Whatever it had before, there is one way to choose.
        panel.ChangeItemSelectionMode<ScrollPanelItemSelectorCustom>();
        panel.ChangeItemSelectionMode(ItemSelectionMode.Click);
        Play.Frames();
        Assert.IsType<ScrollPanelItemSelectorClick>(Assert.Single(panel.Object.GetAll<ScrollPanelItemSelectorBase>()));
    }

    [GameFact]
    public void PagesTurnAndAGlideWithoutTimeIsAJump()
    {
        var panel = List(with: static panel =>
        {
            panel.Get<ScrollPanelGlideController>()!.DestroyNow(); // they bring their own
            panel.Add<ScrollPanelPageFlipController>();
        });
        var pages = panel.Get<ScrollPanelPageFlipController>()!;
        pages.Move(1);
        Play.Seconds(1.1f);
        // A page is as long as the view, 500.
        Assert.Equal(500, panel.CurrentScrollVal);
        panel.Get<ScrollPanelGlideController>()!.GlideTo(CoordType.UI, 700, 0);
        Assert.Equal(700, panel.CurrentScrollVal);
        pages.ShowOff();
        Play.Seconds(0.7f);
        // Showing off runs to the end, at 2000 - 500 = 1500, and then returns to the 700 where it
        // began.
        Assert.Equal(1500, panel.CurrentScrollVal);
        Play.Seconds(2);
        Assert.Equal(700, panel.CurrentScrollVal);
        Fingers.Drag(new(960, 500), new(960, 600));
        float released = panel.CurrentScrollVal;
        Play.Seconds(1);
        Assert.True(panel.CurrentScrollVal > released + 50);
    }

    [GameFact]
    public void SavedListsWithOneContentAreFilledAlike()
    {
        Folders.Content = TempFolder.Make();
        string folder = Path.Combine(Folders.Resources, "lists");
        Directory.CreateDirectory(folder);
        File.WriteAllBytes(folder + "/Item.template", SceneWriter.Write(SceneObject.NewTemplate("Item", isRect: true)));
        // The template is written and loaded first, because the data asset saved next refers to
        // it.
        var template = new AssetStore("items", new FolderSource(folder)).Load<SceneObject>("Item");
        File.WriteAllBytes(folder + "/friends.data", SceneWriter.WriteAsset(new ScrollDataSource { itemSize = 100, templatePrefab = template }));
        var screen = new SceneObject("Screen");
        screen.Add<Canvas>();
        for (int i = 0; i < 2; i++)
        {
            var list = new SceneObject("List" + i, screen.Transform);
            ((RectTransform)list.Transform).SizeDelta = new(500);
            var content = (RectTransform)new SceneObject("Content", list.Transform).Transform;
            list.Add(new ScrollPanel { container = content, scrollDataSourceObject = Resources.Load<ScrollDataSource>("lists/friends") });
            list.Add<ScrollAdapter>();
        }
        byte[] file = SceneWriter.Write(screen);
        // The built screen is removed, so that what is checked comes from the saved bytes.
        screen.Destroy();

        var panels = SceneReader.Read(file)[0].Copy().GetAllInChildren<ScrollPanel>().ToArray();
        // Only the first list gets its data. Both were saved with the same source asset, so the
        // second must show three items too.
        panels[0].Get<ScrollAdapter>()!.SetScrollData(static () => 3, static (_, _) => { });
        Play.Frames(2);
        Assert.Equal([3, 3], panels.Select(Active));
    }
}
