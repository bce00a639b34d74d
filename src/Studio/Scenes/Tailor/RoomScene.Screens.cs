/*
 * Builds the tailor room's screens: the shelf's board, the paint table's tools, the drapes and the
 * guiding hand. AddScreens runs the other methods and stores what they make in parts, where
 * parts.Table must exist and parts.Closet be set beforehand. Board, tools and carried picture
 * start inactive and the hand transparent.
 */
using DressingHouse;
using Lumetto.Yiro.Lib;
using Zorbly.Stories;

namespace Studio.Tailor;

sealed partial class RoomScene
{
    const float button = 150;

    static readonly int[] colors = [0xff4f4a, 0xffc72e, 0x3d9dff, 0x55c94a];

    void AddScreens()
    {
        var screen = Screen("Shelf");
        parts.Shelf = AddShelf(screen);
        parts.Table.Screen = AddTools().Object;
        var drapes = Screen("Drapes");
        drapes.Object.Get<Canvas>()!.SortingOrder = 20;
        parts.Drapes = drapes.Object.Add(new Drapes { Left = Drape(drapes, 0), Right = Drape(drapes, 0.5f) });
        var hints = Screen("Hint");
        // Sorted after the drapes' 20, so the hand isn't covered by them.
        hints.Object.Get<Canvas>()!.SortingOrder = 30;
        var hand = Picture("Hand", hints, default, default, 230);
        hand.Alpha = 0;
        // Even at alpha 0 the hand would lie in the way of a touch.
        hand.TakesPointers = false;
        parts.Hand = hand.Add(new GuidingHand { Patience = 7 });
    }

    Shelf AddShelf(RectTransform screen)
    {
        var board = Board("Board", screen, 0xf2bd82);
        board.Box.AnchorMin = new(0, 0);
        board.Box.AnchorMax = new(1, 0);
        // Anchored to both lower corners, so the width follows the screen, less 90, while the
        // height stays 280.
        board.Box.SizeDelta = new(-90, 280);
        board.Box.AnchoredPosition = new(0, 110);
        board.Object.Active = false;
        // Things slide behind the frame of the board.
        var opening = new SceneObject("Opening", board.Transform).Add(new Image { Color = default });
        opening.Box.Stretch(default, Vector2.One, 28);
        opening.Object.Add<ClipRect>();
        var list = opening.Object.Add<ScrollPanel>();
        list.container = (RectTransform)new SceneObject("Things", opening.Transform).Transform;
        list.doSnapPosition = true;

        // The shelf sits on an object of its own, so it stays active while its board is not.
        var shelf = Root("Wall shelf").Add(new Shelf { Closet = parts.Closet, Board = board.Box, List = list });
        shelf.Place = Template("Place", place =>
        {
            ((RectTransform)place.Transform).SizeDelta = new(215, 250);
            var ground = Board("Ground", place.Transform, 0xfff6e6);
            ground.Box.Place(new(0.5f), new(0, 4), new(204, 214));
            var picture = new SceneObject("Picture", place.Transform).Add(new Image { TakesPointers = false });
            picture.Box.Place(new(0.5f), new(0, 4), new(178));
        }, isRect: true);
        // A child of the screen and not of the board, so the opening doesn't clip it when it is
        // carried out.
        shelf.Carried = new SceneObject("Carried", screen).Add(new Image { TakesPointers = false });
        shelf.Carried.Box.Size = new(230);
        shelf.Carried.Object.Active = false;
        return shelf;
    }

    Image Board(string name, Transform parent, int color) =>
        new SceneObject(name, parent).Add(new Image { Sprite = Sprite("Panel"), Kind = ImageKind.Sliced, Color = Color.Hex(color) });

    /// <summary>Colours on the left, stamps and the sponge on the right, below the button that ends it.</summary>
    RectTransform AddTools()
    {
        var screen = Screen("Tools");
        screen.Object.Active = false;
        // The colours take rows 0 to 3 and the rainbow row 4. With a fifth colour the rainbow's
        // row 5 would wrap to 0 and cover the first pot.
        for (int i = 0; i < colors.Length; i++) Add(Color.Hex(colors[i]), 0, i, null).Color = Color.Hex(colors[i]);
        Add(Color.White, 0, colors.Length, "ToolRainbow").IsRainbow = true;
        AddStamp(1, "StampStar", 0xffc72e);
        AddStamp(2, "StampFish", 0xff7a2a);
        AddStamp(3, "StampRocket", 0x8a5fe0);
        Add(Color.Hex(0xfff3dc), 1, 4, "ToolSponge").Patterns = [.. DressingPictures.Patterns.Select(name => Sprite("Pattern" + name))];
        var finished = Picture("Ok", screen, new(1, 1), new(-125, -125), 180);
        parts.Finished = finished.Add<Button>();
        var original = Picture("ToolPot", screen, new(1, 0), new(-290, 105), button);
        parts.Table.Original = original.Add<Button>();
        parts.Table.OriginalPicture = new SceneObject("Picture", original.Transform).Add(new Image { TakesPointers = false });
        parts.Table.OriginalPicture.Box.Place(new(0.5f), default, new(button * 0.66f));
        return screen;

        void AddStamp(int row, string stamp, int color)
        {
            // The pot stays cream; the colour goes to the sign on it and to the tool.
            var tool = Add(Color.Hex(0xfff3dc), 1, row, stamp, Color.Hex(color));
            tool.Color = Color.Hex(color);
            tool.Stamp = Sprite(stamp);
        }

        // Makes a pot with its button and appends it to the table's tools; the caller then sets
        // what the tool does. Row 0 is at -320 and row 4 at -320 - 4 * 158 = -952. Without a sign
        // the pot is bare, and without a tint the sign keeps its own colours.
        Tool Add(Color color, float side, int row, string? sign, Color? tint = null)
        {
            var face = Picture("ToolPot", screen, new(side, 1), new(side == 0 ? 125 : -125, -320 - row % 5 * 158), button);
            face.Color = color;
            var tool = new Tool { Button = face.Add<Button>() };
            if (sign != null)
            {
                var mark = Picture(sign, face.Transform, new(0.5f), default, button * 0.62f);
                // Lets a press on the sign reach the button beneath.
                mark.TakesPointers = false;
                if (tint is { } own) mark.Color = own;
            }
            parts.Table.Tools.Add(tool);
            return tool;
        }
    }

    RectTransform Drape(RectTransform screen, float from)
    {
        var cloth = new SceneObject("Drape", screen).Add(new Image { Sprite = Sprite("Velvet") });
        // Each half reaches 4 beyond its bounds, so no slit shows where they meet.
        cloth.Box.Stretch(new(from, 0), new(from + 0.5f, 1), -4);
        return cloth.Box;
    }
}
