/*
 * Fills one screen with ready-made widgets, a group for each Make method. The methods share only
 * the screen and the anchor in its middle, so their order counts just for drawing. A widget is put
 * together from plain panels: the component goes on one, and its parts, such as a fill, a handle
 * or a menu, are handed over as properties. Starting values put the widgets into states worth
 * seeing without any input.
 */
namespace Gallery;

sealed class WidgetsScene : GalleryScene
{
    public override string Title => "Buttons, toggles, sliders, fills, a field, a list to choose from, a list to scroll";

    public override float PictureAt => 0.4f; // while the caret is seen

    static readonly Vector2 middle = new(0.5f);

    public override void Build()
    {
        var screen = Flat.Screen();
        MakeButtons(screen);
        MakeSliders(screen);
        MakeField(screen);
        MakeDropdown(screen);
        MakeScrollView(screen);
    }

    static void MakeButtons(Transform screen)
    {
        for (int i = 0; i < 3; i++)
        {
            var panel = Flat.Panel(screen, middle, new(-640 + i * 270, 360), new(240, 110), 0xff8a5c);
            var button = panel.Object.Add<Button>();
            var label = Flat.Label(panel.Transform, i == 2 ? "Off" : "Press me", 44, 0xffffff);
            // Declared inside the loop, so each button's listener has a count and a label of its
            // own.
            int count = 0;
            button.Clicked.Listen(() => label.Text = $"{++count} ×");
            // Raised after Listen, so the second button already shows one press.
            if (i == 1) button.Clicked.Raise();
            button.IsInteractable = i < 2;
        }
        for (int i = 0; i < 2; i++)
        {
            var box = Flat.Panel(screen, middle, new(-700 + i * 130, 220), new(90, 90), 0xffffff);
            box.Object.Add(new Toggle
            {
                Mark = Flat.Panel(box.Transform, middle, default, new(54, 54), 0x5cc98a, "Mark"), IsOn = i == 0,
            });
        }
        var pie = Flat.Panel(screen, middle, new(-400, 220), new(110, 110), 0x6fb7ff);
        pie.Kind = ImageKind.Filled;
        pie.FillWay = FillWay.Around;
        pie.FillAmount = 0.7f;
        var column = Flat.Panel(screen, middle, new(-250, 220), new(110, 110), 0xc48cff);
        column.Kind = ImageKind.Filled;
        column.FillWay = FillWay.Vertical;
        column.FillAmount = 0.6f;
    }

    static void MakeSliders(Transform screen)
    {
        var track = Flat.Panel(screen, middle, new(-370, 90), new(760, 40), 0xe8d5b5);
        var slider = track.Object.Add<Slider>();
        var fill = Flat.Panel(track.Transform, default, default, default, 0xffc33d, "Fill");
        // Spans the whole track first; the slider then takes this box as its fill.
        fill.Box.Fill();
        slider.Fill = fill.Box;
        slider.Handle = Flat.Panel(track.Transform, new(0, 0.5f), default, new(80, 80), 0xffffff, "Handle").Box;
        // Set last, when the slider knows both the fill and the handle it has to move.
        slider.Value = 0.35f;
    }

    static void MakeField(Transform screen)
    {
        var box = Flat.Panel(screen, middle, new(-370, -40), new(760, 100), 0xffffff);
        // Cuts off text that grows longer than the box.
        box.Object.Add<ClipRect>();
        var field = box.Object.Add(new InputField { Label = Flat.Label(box.Transform, "") });
        field.Label!.Align = TextAlign.MiddleLeft;
        field.Label.Box.Fill(24);
        // Comes after the label is given, since that is where the text is shown.
        field.Text = "My name is 小明";
        // Selecting from code gives the field its caret without a click.
        Selection.Select(field.Object);
    }

    static void MakeDropdown(Transform screen)
    {
        var face = Flat.Panel(screen, middle, new(-370, -170), new(760, 90), 0xbfe6ff);
        // Options count from 0, so 1 is Banana.
        var dropdown = face.Object.Add(new Dropdown
        {
            Label = Flat.Label(face.Transform, ""), Options = ["Apple", "Banana", "Cherry"], Value = 1,
        });
        // Hangs by its top from the lower edge of the face, 10 below it. Its height of 240 fits
        // three items: 3 * 70, two gaps of 5 and a padding of 10 above and below.
        var menu = Flat.Panel(face.Transform, new(0.5f, 0), new(0, -10), new(760, 240), 0xffffff, "Menu");
        menu.Box.Pivot = new(0.5f, 1);
        menu.Object.Add(new VerticalLayout { SetsWidth = true, SpreadsWidth = true, Padding = new(10), Spacing = 5 });
        // The dropdown gets this one as the pattern for its options, so it needs the button and
        // the label.
        var item = Flat.Panel(menu.Transform, middle, default, new(700, 70), 0xe3f4ff, "Item");
        item.Object.Add<Button>();
        Flat.Label(item.Transform, "");
        dropdown.Menu = menu.Object;
        dropdown.Item = item.Object;
        // Waits until the scene runs, yet opens before PictureAt, so the picture shows the open
        // menu.
        dropdown.CallLater(nameof(Dropdown.Open), 0.1f);
    }

    static void MakeScrollView(Transform screen)
    {
        var view = Flat.Panel(screen, middle, new(420, 0), new(700, 860), 0xffffff);
        view.Object.Add<Mask>();
        var scroll = view.Object.Add<ScrollView>();
        var content = new SceneObject("Content", view.Transform).Add(new VerticalLayout
        {
            Padding = new(24), Spacing = 16, SetsWidth = true, SpreadsWidth = true,
        });
        var box = (RectTransform)content.Transform;
        // Tied to the top of the view with its pivot there, so the content grows downwards as rows
        // are added.
        box.Stretch(new(0, 1), Vector2.One);
        box.Pivot = new(0.5f, 1);
        // The rows set the height: 20 * 90 + 19 * 16 + 2 * 24 = 2152, more than the view's 860, so
        // there is something to scroll.
        content.Add<SizeFitter>().FitsHeight = true;
        for (int i = 0; i < 20; i++)
        {
            // The width of 100 is only a start, as the layout sets it.
            var row = Flat.Panel(box, middle, default, new(100, 90), i % 2 == 0 ? 0xffe3c2 : 0xd9f2d0, $"Row {i}");
            Flat.Label(row.Transform, $"Row {i + 1}");
        }
        scroll.Content = box;
        // Gives the list a push, so it moves without being touched.
        scroll.Velocity = new(0, 400);
    }
}
