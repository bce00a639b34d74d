using Lumetto.CodingTools;
using AppListener = EventTriggerListener;

namespace App.Tests.Ui;

public class TouchTests
{
    static SceneObject Button(string name = "Button")
    {
        var canvas = SceneObject.First<Canvas>() ?? new SceneObject("Canvas").Add<Canvas>();
        var button = new SceneObject(name, canvas.Transform);
        button.Add<Image>();
        return button;
    }

    [GameFact]
    public void APressRunsBothCallbacksThePlainOneFirst()
    {
        var button = Button();
        var heard = new List<string>();
        button.OnDown((DownEvent press) => heard.Add($"finger {press.PointerEventData!.Pointer}"));
        button.OnDown(() => heard.Add("replaced"));
        button.OnDown(() => heard.Add("down"));
        button.Transform.OnUp(() => heard.Add("up"));
        button.Add<Lumetto.JypTools.ClickEvent>().SetAction((_, _) => heard.Add("click in another kit")).OnClick(() => heard.Add("plainly"));
        button.OnClick(() => heard.Add("click"));
        Fingers.Tap(960, 540);
        Assert.Equal(["down", "finger 0", "up", "plainly", "click in another kit", "click"], heard);
    }

    [GameFact]
    public void AListenerTakesTheEventsItKnowsAndLeavesTheOthersToTheScene()
    {
        var button = Button();
        var listener = AppListener.Get(button);
        var heard = new List<string>();
        listener.On(EventKind.PointerClick, _ => heard.Add("authored click"));
        listener.On(EventKind.Drop, _ => heard.Add("authored drop"));
        listener.onClick += _ => heard.Add("first");
        AppListener.Get(button).onClick += go => heard.Add(go.Name);
        listener.onDrag += (_, delta) => heard.Add($"{delta.X:0} {delta.Y:0}");
        Fingers.Tap(960, 540);
        Assert.Equal(["first", "Button"], heard);

        heard.Clear();
        Fingers.Drag(new(960, 540), new(980, 540), frames: 1);
        Assert.Equal(["20 0", "first", "Button", "authored drop"], heard);

        listener.DestroyNow();
        Assert.Null(AppListener.Get(button).onClick);
    }

    [GameFact]
    public void TheToolkitsListenerKeepsTheLastCallback()
    {
        var button = Button();
        var heard = new List<Vector2>();
        button.OnEventTrigger().OnDrag(_ => heard.Add(default)).OnDrag(drag => heard.Add(drag.Position));
        Fingers.Drag(new(960, 540), new(980, 540), frames: 1);
        Assert.Equal([new(980, 540)], heard);
    }

    [GameFact]
    public void RaysTellWhatLiesUnderAFingerAndBelowAnObject()
    {
        var eye = new SceneObject("Eye").Add<Camera>();
        SceneObject near = Wall("near", new(0, 0, 5)), far = Wall("far", new(0, 0, 10)), ground = Wall("ground", new(0, -20, 5));
        var middle = new Vector2(960, 540);

        Assert.Equal(near, eye.RayHit(middle));
        Assert.True(far.IsRayHit(eye, middle));
        Assert.True(far.IsRayHit(eye, new Vector3(0, 0, 1))); // the ray goes on beyond the place
        Assert.False(ground.IsRayHit(eye, middle));
        Assert.False(eye.IsInArea(far.Transform.Position, layerMask: 0));

        Assert.Equal(new Vector3(0, -19.5f, 5), ground.GetRayDownHitPoint(near.Transform));
        Assert.Equal(default, far.GetRayDownHitPoint(near.Transform));
        near.Transform.Euler = new(0, 0, 180);
        Assert.Null(near.Transform.RayDownHit());

        static SceneObject Wall(string name, Vector3 place)
        {
            var wall = new SceneObject(name);
            wall.Transform.Position = place;
            wall.Add<BoxCollider>();
            return wall;
        }
    }
}
