using Lumetto.CodingTools;
using Lumetto.Yiro.Lib;

namespace App.Tests.Ui;

public class ScrollTests
{
    [GameFact]
    public void AListShowsTheEntriesInView()
    {
        var canvas = new SceneObject("Canvas").Add<Canvas>();
        var view = new SceneObject("List", canvas.Transform) { Active = false };
        ((RectTransform)view.Transform).SizeDelta = new(300, 500);
        var panel = view.Add<ScrollPanel>();
        panel.scrollMode = ScrollPanel.ScrollMode.Vertical;
        panel.container = (RectTransform)new SceneObject("Content", view.Transform).Transform;
        panel.scrollDataSourceObject = new ScrollDataSource { itemSize = 100, templatePrefab = new("Item", canvas.Transform) };
        var shown = new Dictionary<string, int>();
        int count = 20;
        view.Add<ScrollAdapter>().SetScrollData(() => count, (item, index) => shown[item.Name] = index);
        view.Active = true;
        Play.Frames();
        Assert.Equal([0, 1, 2, 3, 4, 5], shown.Values);

        panel.container.AnchoredPosition = new(0, 250);
        Play.Frames();
        Assert.Equal([2, 3, 4, 5, 6, 7], shown.Values);
        Assert.Equal(-250, ((RectTransform)panel.container[0]).AnchoredPosition.Y);

        count = 4;
        Play.Frames();
        Assert.Equal(2, panel.container.Children.Count(static item => item.Object.Active));
    }
}
