/*
 * Drives the widgets as a finger, a wheel or a keyboard would and checks what they report. Make
 * places a widget with an image on a canvas or within another widget; Touch and Tap feed pointer
 * events and run the game after each, so that the widgets have reacted before the next check.
 * Places are given from the parent's lower left corner to the middle of the widget, which is what
 * the coordinates of the touches are worked out from.
 */
namespace Engine.Tests.Ui;

public class WidgetTests
{
    /// <summary>
    /// The image comes first because its box gives the object its rectangle, and a button is later
    /// tinted and shaped through it.
    /// </summary>
    static T Make<T>(Transform parent, float x, float y, float width, float height) where T : Component, new()
    {
        var image = new SceneObject(typeof(T).Name, parent).Add<Image>();
        image.Box.Place(Vector2.Zero, new(x, y), new(width, height));
        return image.Object.Add<T>();
    }

    static Transform Canvas() => new SceneObject("canvas").Add<Canvas>().Transform;

    static void Touch(PointerPhase phase, float x, float y)
    {
        Pointers.Feed(new(0, phase, new(x, y)) { IsTouch = true });
        Play.Frames();
    }

    static void Tap(float x, float y)
    {
        Touch(PointerPhase.Down, x, y);
        Touch(PointerPhase.Up, x, y);
    }

    [GameFact]
    public void WhatIsOffDoesntReact()
    {
        var canvas = Canvas();
        var button = Make<Button>(canvas, 200, 200, 100, 100);
        int count = 0;
        button.Clicked.Listen(() => count++);
        Tap(200, 200);
        Assert.Equal(1, count);
        button.IsInteractable = false;
        Tap(200, 200);
        button.IsInteractable = true;
        // The button itself is on again here, so only the group above it can hold the click back.
        canvas.Add<CanvasGroup>().IsInteractable = false;
        Tap(200, 200);
        Assert.Equal(1, count);
    }

    [GameFact]
    public void ASliderFollowsTheFinger()
    {
        var slider = Make<Slider>(Canvas(), 500, 200, 400, 50);
        slider.Max = 8;
        slider.WholeNumbers = true;
        float told = -1;
        slider.Changed.Listen(value => told = value);
        Touch(PointerPhase.Down, 510, 200);
        // The slider spans 300 to 700, so 510 is 210 / 400 of the way; of 8 that is 4.2, rounded
        // to 4.
        Assert.Equal((4, 4), (slider.Value, told));
        // The finger is now far outside, yet the slider keeps following it and stops at its
        // maximum.
        Touch(PointerPhase.Held, 2000, 600);
        Assert.Equal(8, slider.Value);
    }

    [GameFact]
    public void ARoundButtonIsNotPressedAtItsCorners()
    {
        var button = Make<Button>(Canvas(), 200, 200, 100, 100);
        button.Get<Image>()!.IsRound = true;
        int count = 0;
        button.Clicked.Listen(() => count++);
        // 42 off on both axes is 59 from the middle, beyond the radius of 50 though still within
        // the square.
        Tap(242, 242);
        Assert.Equal(0, count);
        // 30 and 35 off is 46 from the middle, just inside the circle.
        Touch(PointerPhase.Down, 230, 235);
        Assert.True(button.Face!.Tint.r < 0.9f, "it doesn't darken under the finger");
        Touch(PointerPhase.Up, 230, 235);
        Assert.Equal((1, Color.White), (count, button.Face.Tint));
    }

    [GameFact]
    public void AListDraggedByAButtonDoesntPressIt()
    {
        var view = Make<ScrollView>(Canvas(), 500, 500, 400, 400);
        var content = Make<Lump>(view.Transform, 200, 200, 400, 2000);
        view.Content = (RectTransform)content.Transform;
        // The content's lower left corner is at (300, -500), which puts the middle of the button
        // at (500, 500), under the finger.
        var button = Make<Button>(content.Transform, 200, 1000, 380, 380);
        int count = 0;
        button.Clicked.Listen(() => count++);
        Tap(500, 500);
        Assert.Equal(1, count);
        Touch(PointerPhase.Down, 500, 500);
        Touch(PointerPhase.Held, 500, 530); // the button stays under the finger
        Touch(PointerPhase.Held, 500, 560);
        Touch(PointerPhase.Up, 500, 560);
        Assert.Equal(1, count);
    }

    [GameFact]
    public void AListRunsOnAndSpringsBackFromItsEnd()
    {
        var view = Make<ScrollView>(Canvas(), 500, 500, 400, 400);
        var content = Make<Lump>(view.Transform, 200, 400, 400, 2000);
        // Half its height of 2000 below 700 puts the content's top edge level with the view's,
        // which is position 1. The way to scroll is 2000 - 400 = 1600.
        content.Transform.Position = content.Transform.Position with { Y = 700 - 1000 };
        view.Content = (RectTransform)content.Transform;
        Play.Frames();
        Assert.Equal(1, view.Position.Y, 0.001f);

        Touch(PointerPhase.Down, 500, 400);
        for (int y = 400; y <= 600; y += 20) Touch(PointerPhase.Held, 500, y);
        float held = view.Position.Y; // the first step only begins the drag
        // The finger rises by 200 in steps of 20, and without the first step 180 count.
        Assert.Equal(1 - 180 / 1600f, held, 0.001f);
        Touch(PointerPhase.Up, 500, 600);
        // Nobody touches the list now, so what it still moves comes from the speed of the drag.
        Play.Seconds(0.5f);
        Assert.True(view.Position.Y < held - 0.05f);

        Touch(PointerPhase.Down, 500, 400);
        Touch(PointerPhase.Held, 500, 380);
        Touch(PointerPhase.Held, 500, -2000);
        // Past its end the list gives way only a little: 0.3 of 1600 is 480 at most, for a finger
        // that went down by more than 2000.
        Assert.InRange(view.Position.Y, 1.01f, 1.3f);
        Touch(PointerPhase.Up, 500, -2000);
        Play.Seconds(2);
        Assert.Equal(1, view.Position.Y, 0.001f);

        Pointers.Feed(new(0, PointerPhase.Hover, new(500, 500), Scroll: new(0, -2))); // the wheel towards the hand
        Assert.Equal(1 - 2 * view.WheelStep / 1600, view.Position.Y, 0.001f);
    }

    /// <summary>
    /// Gives Make a component that does nothing, for content that needs only an image and a
    /// rectangle.
    /// </summary>
    class Lump : Component;

    [GameFact]
    public void AFieldTakesLettersWhereTheCaretIs()
    {
        var field = Make<InputField>(Canvas(), 500, 500, 400, 60);
        field.Label = new SceneObject("label", field.Transform).Add<RichTextLabel>();
        field.Label.TakesPointers = false;
        field.Limit = 6;
        Selection.Write("nobody hears it");
        Tap(500, 500);
        // The child's face is two code points, four UTF-16 units in all, so the text just reaches
        // the limit of 6. One press of Back has to remove the whole face.
        Selection.Write("小熊👶🏽");
        Selection.Press(EditKey.Back);
        Selection.Press(EditKey.Left);
        Selection.Write("<b>");
        // What is typed is shown as it is, so the label must not take these letters for a mark.
        Assert.Equal(("小<b>熊", "小<b>熊"), (field.Text, field.Label.PlainText));
        string finished = "";
        field.Finished.Listen(text => finished = text);
        // Five of the six places are taken, so only the "1" goes in, at the caret.
        Selection.Write("123");
        Tap(10, 10);
        Assert.Equal("小<b>1熊", finished);
        Assert.Null(Selection.Current);
    }

    [GameFact]
    public void ADropdownChoosesAndCloses()
    {
        var canvas = Canvas();
        var dropdown = Make<Dropdown>(canvas, 500, 800, 400, 60);
        dropdown.Options = ["a", "b", "c"];
        // The menu reaches from 770 down to 470. With items 100 high the third lies between 570
        // and 470, where the tap at 520 hits it.
        var menu = Make<VerticalLayout>(dropdown.Transform, 200, -150, 400, 300);
        dropdown.Menu = menu.Object;
        dropdown.Item = Make<Button>(menu.Transform, 0, 0, 400, 100).Object;
        Play.Frames();
        Tap(500, 800);
        Assert.True(dropdown.IsOpen);
        Tap(500, 1000); // elsewhere
        Assert.False(dropdown.IsOpen);
        Tap(500, 800);
        Tap(500, 520); // the third
        Assert.Equal((2, false), (dropdown.Value, dropdown.IsOpen));
    }
}
