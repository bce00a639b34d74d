/*
 * Presents a thousand entries on a scrolling shelf, made from a dozen models. Build first
 * photographs each model, then sets up the list, which calls Fill to dress a place for an entry.
 * Selecting an entry leads to TakeOut, which puts the real model on the stage. Fill and TakeOut
 * both reduce the entry by the number of things, so picture and model agree.
 */
using Lumetto.CodingTools;
using Lumetto.Yiro.Lib;

namespace Gallery;

/// <summary>A shelf with more things than there are objects to show them.</summary>
sealed class ScrollingShelfScene : GalleryScene
{
    static readonly string[] things = ["StrawHat", "RainHat", "Crown", "Bow", "RainCoat", "Lantern", "Rocket", "Mushroom", "Starfish", "Shell", "Flower", "Truck"];

    public override string Title => "A thousand things on one shelf: push it, pull it over its end, tap one to take it out";
    public override float PictureAt => 1;

    readonly Dictionary<string, Texture> photographs = [];
    Transform stage = null!;

    public override void Build()
    {
        // Has to come before the list is set up, because Fill looks the pictures up and raises for
        // a missing name. Twelve pictures serve all entries.
        foreach (string thing in things) photographs[thing] = Photograph(thing);
        var camera = LookFrom(0, 1.3f, -9);
        camera.Background = Color.Hex(0xffe3c2);
        stage = new SceneObject("Stage").Transform;
        stage.Position = new(0, 1, 0);
        stage.LocalScale = new(1.6f);

        var screen = new SceneObject("Screen").Add<Canvas>().Transform;
        screen.Object.Add<CanvasScaler>();
        var board = Flat.Panel(screen, new(0.5f, 0), new(0, 190), default, 0xc98a55, "Shelf");
        board.Box.AnchorMin = new(0, 0);
        board.Box.AnchorMax = new(1, 0);
        // The anchors span the whole width, so -60 means 60 narrower than the canvas; 300 is the
        // plain height.
        board.Box.SizeDelta = new(-60, 300);
        // Kept inactive while the components are added and wired, so that they begin with their
        // container, source and handlers in place.
        board.Object.Active = false;
        board.Object.Add<ClipRect>();

        var list = board.Object.Add<ScrollPanel>();
        list.container = (RectTransform)new SceneObject("Things", board.Transform).Transform;
        list.doSnapPosition = true;
        // The item size equals the width of the template made in Place; change both together.
        list.scrollDataSourceObject = new ScrollDataSource { itemSize = 250, templatePrefab = Place() };
        list.OnItemSelect += item => TakeOut(item.DataIndex);
        board.Object.Add<ScrollAdapter>().SetScrollData(static () => 1000, Fill);
        board.Object.Add<ScrollPanelMouseController>();
        board.Object.Add<ScrollPanelGlideController>().glideSensitivity = 2; // a light push is enough for small hands
        board.Object.Add<ScrollPanelElasticBackController>();
        board.Object.Active = true;
        TakeOut(2);
    }

    static SceneObject Place()
    {
        var place = SceneObject.NewTemplate("Place", isRect: true);
        ((RectTransform)place.Transform).SizeDelta = new(250, 280);
        // The board takes the taps for the whole place, which is why the picture above it lets
        // them through.
        Flat.Panel(place.Transform, new(0.5f), default, new(226, 260), 0xfff3dc, "Board").TakesPointers = true;
        var picture = new SceneObject("Picture", place.Transform).Add<RawImage>();
        picture.TakesPointers = false;
        picture.Box.Place(new(0.5f), new(0, 16), new(200, 200));
        var number = Flat.Label(place.Transform, "", 30);
        number.Align = TextAlign.LowerCenter;
        return place;
    }

    void Fill(SceneObject place, int entry)
    {
        // Entry 14 shows things[2], the crown, under the number 15.
        place.GetInChildren<RawImage>()!.Texture = photographs[things[entry % things.Length]];
        place.GetInChildren<RichTextLabel>()!.Text = $"{entry + 1}";
    }

    void TakeOut(int entry)
    {
        // Goes through a copy, as destroying may change the list of children.
        foreach (var old in stage.Children.ToArray()) old.Object.Destroy();
        var thing = Resources.Load<SceneObject>("models/" + things[entry % things.Length])!.Copy(stage).Transform;
        thing.LocalEuler = new(0, 160, 0);
        thing.ScaleFrom(0, 0.4f).Ease(Ease.OutBack);
        // Linear, so that one turn runs into the next without slowing down.
        thing.SpinBy(new(0, 360, 0), 9).Ease(Ease.Linear).Repeat();
    }

    /// <summary>A small picture of a model, taken far below the scene.</summary>
    static Texture Photograph(string model)
    {
        // Far from the stage, so that nothing else gets into the picture.
        var studio = new SceneObject("Studio").Transform;
        studio.Position = new(0, -100, 0);
        var thing = Resources.Load<SceneObject>("models/" + model)!.Copy(studio);
        thing.Transform.LocalEuler = new(0, 155, 0);
        // Measured after the turn, because the bounds depend on it.
        var size = SizeOf(thing);
        var camera = new SceneObject("Camera", studio).Add<Camera>();
        camera.IsOrthographic = true;
        // Half the longer side would just fill the square picture; 0.55 leaves a margin. A side of
        // 2 gives 1.1, or 2.2 from edge to edge.
        camera.OrthographicSize = 0.55f * MathF.Max(size.Size.X, size.Size.Y);
        // The default colour is fully transparent, so the board shows behind the thing.
        camera.Background = default;
        camera.Transform.Position = size.Center - new Vector3(0, 0, 20);
        camera.Target = new RenderTexture(256, 256);
        camera.Render();
        var picture = camera.Target;
        // Removed at once and not at the end of the frame, or the next model would be photographed
        // together with this one at the same spot.
        studio.Object.DestroyNow();
        return picture;
    }

    /// <summary>
    /// Joins the bounds of all renderers, starting with those of the first. A model without any
    /// raises, as there is nothing to measure.
    /// </summary>
    static Bounds SizeOf(SceneObject thing)
    {
        Bounds? whole = null;
        foreach (var part in thing.GetAllInChildren<Renderer>()) whole = whole?.With(part.Bounds) ?? part.Bounds;
        return whole!.Value;
    }
}
