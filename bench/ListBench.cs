/*
 * Builds the same scrolling list twice, first with an object for each of the 1,000 things and then
 * with a ScrollPanel fed by a ScrollAdapter, and times frames of both under the same movement.
 * Mover's action shifts the content and steps the game, so one call is one frame. The plain list
 * is cleared before the recycled one is built, so that neither weighs on the other. Then 300 more
 * frames measure what the panel's way allocates.
 */
using Lumetto.CodingTools;
using Lumetto.Yiro.Lib;

/// <summary>Scrolls a list of 1000 labelled things, beside the same with an object for each thing. Needs a display.</summary>
static class ListBench
{
    const int things = 1000, height = 120;

    static readonly string[] names = [.. Enumerable.Range(0, things).Select(static i => $"Thing no. {i}")];

    public static void Run()
    {
        Engine.Window.Open("Bench", 1280, 720, hidden: true);
        Frames.Title($"A list of {things} things in motion");
        double plain = Frames.Best(Mover(OneForEach()));
        Frames.Clear();
        var move = Mover(Recycled());
        double ours = Frames.Best(move);
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 300; i++) move();
        long garbage = GC.GetAllocatedBytesForCurrentThread() - before;
        Frames.Clear();
        Console.Out.WriteLine($"  ScrollPanel {ours,7:f0}   an object for each {plain,7:f0}   ratio {ours / plain:f2}   {garbage} bytes in 300 frames");
    }

    static Action Mover(RectTransform content)
    {
        int frame = 0;
        return () =>
        {
            // Runs from 20,025 to 34,975, then jumps to 20,000 and starts again: well inside the
            // 120,000 that the things take up, at 25 a frame.
            content.AnchoredPosition = new(0, 20000 + ++frame % 600 * 25);
            Game.Step();
        };
    }

    static RectTransform View(out SceneObject view)
    {
        // Stays inactive while the caller fills it; each caller must switch it on itself.
        view = new SceneObject("View", new SceneObject("Canvas").Add<Canvas>().Transform) { Active = false };
        ((RectTransform)view.Transform).SizeDelta = new(600, 960);
        view.Add<ClipRect>();
        return (RectTransform)new SceneObject("Content", view.Transform).Transform;
    }

    static RectTransform OneForEach()
    {
        var content = View(out var view);
        content.Place(new(0.5f, 1), default, default);
        // Centres lie half a height below each row's top: thing 0 at -60, thing 1 at -180.
        for (int i = 0; i < things; i++)
        {
            var thing = Thing().Copy(content);
            ((RectTransform)thing.Transform).AnchoredPosition = new(0, -height * (i + 0.5f));
            thing.Get<RichTextLabel>()!.Text = names[i];
        }
        view.Active = true;
        return content;
    }

    static RectTransform Recycled()
    {
        var content = View(out var view);
        var list = view.Add<ScrollPanel>();
        list.container = content;
        list.scrollMode = ScrollPanel.ScrollMode.Vertical;
        list.scrollDataSourceObject = new ScrollDataSource { itemSize = height, templatePrefab = Thing() };
        view.Add<ScrollAdapter>().SetScrollData(static () => things, static (thing, entry) => thing.Get<RichTextLabel>()!.Text = names[entry]);
        view.Active = true;
        // One frame passes before anything is timed, so the panel's first frame isn't counted.
        Game.Step();
        return content;
    }

    static SceneObject Thing()
    {
        var thing = SceneObject.NewTemplate("Thing", isRect: true);
        ((RectTransform)thing.Transform).SizeDelta = new(560, 100);
        thing.Add<RichTextLabel>();
        return thing;
    }
}
