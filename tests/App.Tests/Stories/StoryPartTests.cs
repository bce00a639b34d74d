using System.Buffers.Binary;
using Lumetto.CodingTools;
using Lumetto.Zorbly.Mellowby.MidAutumn;
using Slinkvale;

namespace App.Tests.Stories;

public class StoryPartTests
{
    [GameFact]
    public void ACurveTellsPointsByTheirShareOfTheWay()
    {
        var curve = new SceneObject("Curve").Add<BezierCurve>();
        Assert.Equal(default, curve.GetVector(0.5f));
        foreach (var (x, y) in ((float, float)[])[(0, 0), (4, 0), (4, 4), (0, 4)]) curve.AddNode(new() { origin = new(x, y, 0) });
        Assert.Equal(12, curve.CurveLength, 0.01f);
        Near(new(4, 2, 0), curve.GetVector(0.5f));
        Near(new(0, 4, 0), curve.GetVector(1.2f));
        curve.IsClosedLoop = true;
        Near(new(4, 0, 0), curve.GetVector(1.25f));
        Near(new(0, 4, 0), curve.GetVector(-0.25f));

        // A handle that pulls draws the points of a plain curve together, but not those of even pace.
        var pulled = new SceneObject("Pulled").Add<BezierCurve>();
        pulled.AddNode(new() { type = BezierCurve.ConnectionType.Linked, handle1 = new(9, 0, 0) });
        pulled.AddNode(new() { origin = new(10, 0, 0) });
        for (int i = 1; i < 10; i++) Assert.Equal(i, pulled.GetVectorLinearMode(i / 10f).X, 0.25f);

        static void Near(Vector3 wanted, Vector3 point) => Assert.True(Vector3.Distance(wanted, point) < 0.05f, $"{point} instead of {wanted}");
    }

    [GameFact]
    public void AStrokeBecomesARibbonThatSwells()
    {
        var brush = new SceneObject("Brush").Add<LineMeshCreator>();
        brush.InitBrushSize = 0.1f;
        brush.BrushSize = 0.3f;
        brush.SizeFadeInDistance = 2;
        brush.baseNormalDrawDistance = 4;
        brush.baseSizeFadeOutDistance = 2;
        brush.baseheadLength = 0.2f;
        brush.basetailLength = 0.2f;
        brush.basetailSizeLerp = 0.5f;
        brush.target = new SceneObject("Ribbon");
        brush.Draw(default);
        brush.Draw(new(0.005f, 0, 0));
        Assert.Null(brush.target.Get<MeshRenderer>());
        brush.Draw(new(1, 0, 0));
        var ribbon = brush.target.Get<MeshRenderer>()!.Mesh!;
        Assert.Equal((8, 18), (ribbon.Positions.Length, ribbon.Triangles.Length));
        Assert.Equal(0.4f, Vector3.Distance(ribbon.Positions[4], ribbon.Positions[5]), 0.001f);
        for (int i = 2; i < 30; i++) brush.Draw(new(i, 0, 0));
        Assert.Equal(22, ribbon.Positions.Length); // after 8 units the brush is dry
    }

    [GameFact]
    public void OnlyTheWayOfARubbingFingerCountsWhateverElseRestsOnTheScreen()
    {
        int complete = 0;
        NotificationManager<string>.Ins.AddEventListener(GameEvent.STORY_LITTLE_INTERACTIVE_COMPLETE, _ => complete++);
        var rub = new SceneObject("Rub").Add<TouchInteractive>();
        rub.Camera = new SceneObject("Camera").Add<Camera>();
        rub.Disctance = 300;
        InputFeed.Touch(0, TouchPhase.Began, new(100, 100)); // a thumb
        for (int i = 0; i < 8; i++) Fingers.Tap(500 + i * 50, 300, finger: 1);
        Assert.Equal(300, rub.Disctance);
        Fingers.Drag(new(500, 300), new(700, 300), finger: 1);
        Assert.Equal(0, complete);
        Fingers.Drag(new(500, 300), new(610, 300), finger: 1);
        Assert.Equal(1, complete);
    }

    [GameFact]
    public void AThingIsDroppedInItsPlaceOrGoesBackToWhereItWasTaken()
    {
        int complete = 0;
        NotificationManager<string>.Ins.AddEventListener(GameEvent.STORY_LITTLE_INTERACTIVE_COMPLETE, _ => complete++);
        var eye = new SceneObject("Eye") { Tag = Camera.MainTag }.Add<Camera>();
        eye.Transform.Position = new(0, 0, -10);
        var panel = new SceneObject("Panel", new SceneObject("Canvas").Add<Canvas>().Transform) { Active = false };
        var drag = panel.Add(new DragInteractive { Camera = eye, Prop = Box("Prop", 2), Hit = Box("Place", -2) });
        panel.Active = true;
        Play.Seconds(1);
        Vector2 from = Fingers.PlaceOf(drag.Prop.Transform), to = Fingers.PlaceOf(drag.Hit.Transform);
        for (int i = 0; i < 4; i++) Fingers.Tap(from.X, from.Y);
        Play.Seconds(2);
        Fingers.Drag(from, from + new Vector2(0, 200));
        Play.Seconds(1);
        Assert.Equal((0, 2f), (complete, drag.Prop.Transform.Position.X));
        Fingers.Drag(from, to);
        Assert.Equal(1, complete);

        static SceneObject Box(string name, float x)
        {
            var box = new SceneObject(name);
            box.Transform.Position = new(x, 0, 0);
            box.Add<BoxCollider>().Size = new(1.5f, 1.5f, 1.5f);
            return box;
        }
    }

    [Fact]
    public void ARecordingGrowsLouderWithoutBreaking()
    {
        byte[] wav = [.. "RIFF    WAVE"u8, .. "LIST\x02\0\0\0ab"u8, .. "data\x06\0\0\0"u8, .. new byte[6]];
        foreach (var (at, sample) in ((int, short)[])[(0, 100), (2, -20000), (4, 16384)]) BinaryPrimitives.WriteInt16LittleEndian(wav.AsSpan(wav.Length - 6 + at), sample);
        byte[] louder = VoiceRecognizer.AdjustVolume(wav, 2);
        Assert.Equal(wav[..^6], louder[..^6]);
        Assert.Equal([200, -32768, 32767], Enumerable.Range(0, 3).Select(i => BinaryPrimitives.ReadInt16LittleEndian(louder.AsSpan(louder.Length - 6 + i * 2))).Select(static sample => (int)sample));
    }
}
