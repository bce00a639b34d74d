/*
 * Tests single building blocks of the stories, such as curves, brush, rubbing, dragging and sound,
 * outside a running story. Each test makes its own objects, sets their fields, feeds them calls,
 * touches, keys or time, and looks at the result. Where a component is put on an inactive object,
 * that object is switched on after the fields are set.
 */
using System.Buffers.Binary;
using Lumetto.CodingTools;
using Lumetto.Yiro;
using Lumetto.Zorbly.Mellowby.MidAutumn;
using Slinkvale;

namespace App.Tests.Stories;

public class StoryPartTests
{
    [GameFact]
    public void ACurveTellsPointsByTheirShareOfTheWay()
    {
        var curve = new SceneObject("Curve").Add<BezierCurve>();
        // Without nodes the curve gives the zero vector instead of failing.
        Assert.Equal(default, curve.GetVector(0.5f));
        foreach (var (x, y) in ((float, float)[])[(0, 0), (4, 0), (4, 4), (0, 4)]) curve.AddNode(new() { origin = new(x, y, 0) });
        // Three sides of 4 make 12, so half the way is 6: the whole first side and half of the
        // second, which is (4, 2).
        Assert.Equal(12, curve.CurveLength, 0.01f);
        Near(new(4, 2, 0), curve.GetVector(0.5f));
        // An open curve stops at its last node for shares above 1.
        Near(new(0, 4, 0), curve.GetVector(1.2f));
        // Closing adds a fourth side, 16 in all, and shares now wrap: 1.25 counts as 0.25, or 4
        // units, and -0.25 as 0.75, or 12 units.
        curve.IsClosedLoop = true;
        Near(new(4, 0, 0), curve.GetVector(1.25f));
        Near(new(0, 4, 0), curve.GetVector(-0.25f));

        // A handle that pulls draws the points of a plain curve together, but not those of even pace.
        var pulled = new SceneObject("Pulled").Add<BezierCurve>();
        pulled.AddNode(new() { type = BezierCurve.ConnectionType.Linked, handle1 = new(9, 0, 0) });
        pulled.AddNode(new() { origin = new(10, 0, 0) });
        // The straight way is 10 long, so a share of i / 10 has to lie near x = i in spite of the
        // handle.
        for (int i = 1; i < 10; i++) Assert.Equal(i, pulled.GetVectorLinearMode(i / 10f).X, 0.25f);

        var straight = new SceneObject("Straight").Add<BezierCurve>();
        // Uneven gaps tell length from node count: half of the 5 units is 2.5, while half of the
        // nodes would be x = 1.
        foreach (float x in (float[])[0, 1, 5]) straight.AddNode(new() { origin = new(x, 0, 0) });
        Assert.Equal(2.5f, straight.GetVectorLinearMode(0.5f).X, 0.1f);
        // One unit is left, so 0.99 of the way is 0.99. The tight tolerance demands that points
        // between the few samples are interpolated.
        straight.RemoveNode(2);
        straight.UpdateLinearData(); // at once, though it has just become shorter
        straight.CustomLinearModeRes = 4;
        Assert.Equal(0.99f, straight.GetVectorLinearMode(0.99f).X, 0.001f);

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
        // A step this short yields no mesh yet, so the renderer is still missing.
        brush.Draw(new(0.005f, 0, 0));
        Assert.Null(brush.target.Get<MeshRenderer>());
        brush.Draw(new(1, 0, 0));
        var ribbon = brush.target.Get<MeshRenderer>()!.Mesh!;
        // Eight positions are four pairs across the stroke. The three quads between them take two
        // triangles each, so 3 * 2 * 3 = 18 indices.
        Assert.Equal((8, 18), (ribbon.Positions.Length, ribbon.Triangles.Length));
        Assert.Equal(0.4f, Vector3.Distance(ribbon.Positions[4], ribbon.Positions[5]), 0.001f);
        // The mesh fetched above is checked again below, so the brush has to go on filling the
        // same mesh.
        for (int i = 2; i < 30; i++) brush.Draw(new(i, 0, 0));
        // Fading in over 2, drawing over 4 and fading out over 2 make the 8 units. The points from
        // 2 to 8 add seven pairs to the first four: 11 pairs, 22 positions.
        Assert.Equal(22, ribbon.Positions.Length); // after 8 units the brush is dry
    }

    [GameFact]
    public void OnlyTheWayOfARubbingFingerCountsWhateverElseRestsOnTheScreen()
    {
        int complete = 0;
        NotificationManager<string>.Ins.AddEventListener(GameEvent.STORY_LITTLE_INTERACTIVE_COMPLETE, _ => complete++);
        var rub = new SceneObject("Rub").Add<TouchInteractive>();
        rub.Camera = new SceneObject("Camera").Add<Camera>();
        // The distance still to be rubbed; it counts down.
        rub.Disctance = 300;
        InputFeed.Touch(0, TouchPhase.Began, new(100, 100)); // a thumb
        // The taps lie 50 apart, but the finger is lifted in between, so the jumps must not count
        // as way.
        for (int i = 0; i < 8; i++) Fingers.Tap(500 + i * 50, 300, finger: 1);
        Assert.Equal(300, rub.Disctance);
        // 200 of the 300 are done and 100 remain, so the next 110 complete the task, once.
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
        // Inactive, so that DragInteractive has its camera, prop and place before it starts.
        var panel = new SceneObject("Panel", new SceneObject("Canvas").Add<Canvas>().Transform) { Active = false };
        var drag = panel.Add(new DragInteractive { Camera = eye, Prop = Box("Prop", 2), Hit = Box("Place", -2) });
        panel.Active = true;
        Play.Seconds(1);
        Vector2 from = Fingers.PlaceOf(drag.Prop.Transform), to = Fingers.PlaceOf(drag.Hit.Transform);
        // Taps without a way must neither complete the task nor move the prop from where it is
        // taken back to.
        for (int i = 0; i < 4; i++) Fingers.Tap(from.X, from.Y);
        Play.Seconds(2);
        // Let go 200 pixels off, away from the place, the prop has to be back at x = 2 a second
        // later.
        Fingers.Drag(from, from + new Vector2(0, 200));
        Play.Seconds(1);
        Assert.Equal((0, 2f), (complete, drag.Prop.Transform.Position.X));
        Fingers.Drag(from, to);
        Assert.Equal(1, complete);

        // Copied after the task was completed, so the copy must start afresh. The prop already
        // lies in its place, and pressing and letting go there is enough.
        panel.Copy(panel.Transform.Parent); // the child comes back to the task
        panel.Destroy();
        Play.Seconds(1);
        Fingers.Drag(to, to);
        Assert.Equal(2, complete);

        static SceneObject Box(string name, float x)
        {
            var box = new SceneObject(name);
            box.Transform.Position = new(x, 0, 0);
            box.Add<BoxCollider>().Size = new(1.5f, 1.5f, 1.5f);
            return box;
        }
    }

    [GameFact]
    public void AThingIsDraggedOverTheGroundAndSwellsWhileNobodyTouchesIt()
    {
        const int ground = 8;
        var eye = new SceneObject("Eye") { Tag = Camera.MainTag }.Add<Camera>();
        eye.Transform.Position = new(0, 0, -10);
        new SceneObject("Ground") { Layer = ground }.Add<BoxCollider>().Size = new(100, 100, 0.1f);
        var thing = new SceneObject("Cone");
        thing.Add<BoxCollider>();
        // What was stored doesn't count: it can always be dragged when it comes.
        thing.Add(new Vornadel.Drag3DS { IsRunThisScript = false, NeedTip = false, BiggerScale = new(1.5f), AirWall = 100, NeedReurnToStart = true });
        float most = 0;
        // 300 seconds at 30 frames each, without a touch; most keeps the largest size seen on the
        // way.
        for (int frame = 0; frame < 30 * 300; frame++)
        {
            Game.Step(1 / 30f);
            most = MathF.Max(most, thing.Transform.LocalScale.X);
        }
        Assert.Equal(1.2f, most, 0.01f);
        // Waits until the swelling is over, so that the size of 1.5 below comes from the touch.
        Play.Until(() => MathF.Abs(thing.Transform.LocalScale.X - 1) < 0.001f, "it has its own size again", 3);

        var start = Fingers.PlaceOf(thing.Transform);
        InputFeed.Touch(0, TouchPhase.Began, start);
        Play.Frames(5);
        Assert.Equal(1.5f, thing.Transform.LocalScale.X, 0.001f);
        var held = start;
        // The first place is followed. The second is 50 pixels from the right edge, inside the
        // AirWall of 100, so the thing stays where it was held before.
        foreach (var place in (Vector2[])[new(1200, 700), new(Screen.Width - 50, 540)])
        {
            InputFeed.Touch(0, TouchPhase.Moved, place);
            Play.Frames(3);
            if (place.X < Screen.Width - 100) held = place; // else it would leave the picture
            Assert.Equal(0, Vector2.Distance(held, Fingers.PlaceOf(thing.Transform)), 2f);
        }
        // Let go, it must be back at its start and at size 1 within 0.6 seconds.
        InputFeed.Touch(0, TouchPhase.Ended, held);
        Play.Seconds(0.6f);
        Assert.Equal((default, 1f), (thing.Transform.Position, MathF.Round(thing.Transform.LocalScale.X, 3)));
    }

    [GameFact]
    public void DevelopersTryAScenesSoundsAndEffectsByKeys()
    {
        Device.IsDevelopment = true;
        // 60 seconds of sound, longer than the test, so a source that falls silent was stopped.
        var sources = Enumerable.Range(0, 4).Select(static i => new SceneObject().Add(new AudioSource { Clip = new("sound", 60_000, 1, 1000) })).ToArray();
        var sounds = new SceneObject("Sounds").Add<Vornadel.AudioManager>();
        sounds.Author("_audios", sources);
        sounds.Add<Vornadel.AudioText>();
        var effects = new SceneObject("Effects").Add<Vornadel.EffectManager>();
        effects.Effects = [.. Enumerable.Range(0, 2).Select(static i => new SceneObject().Add<ParticleSystem>().Object)];
        effects.Add<Vornadel.EffectText>();
        // Stopped by hand, so that effects seen later were started by a key.
        foreach (var effect in effects.Effects) effect.Get<ParticleSystem>()!.Stop();
        Play.Frames(2);
        Assert.Equal("0", Heard());
        Fingers.Press(Key.F);
        Fingers.Press(Key.A);
        Fingers.Press(Key.S);
        Assert.Equal(("03", "01"), (Heard(), Seen()));
        Play.Seconds(2.1f);
        // Source 1 joins after the wait, and by then source 3 has reached full volume.
        Assert.Equal(("013", 1f), (Heard(), sources[3].Volume));
        Fingers.Press(Key.Space);
        Fingers.Press(Key.D);
        Assert.Equal(("013", "1"), (Heard(), Seen()));
        Play.Seconds(2.1f);
        Assert.Equal(0, sources[3].Volume);
        // Playing right after a fade was begun must win: the volume is 1 after the second in which
        // it would have sunk to 0.
        sounds.FadeAudioDown(3, 0, 1);
        sounds.PlayAudio(3);
        Play.Seconds(1.1f);
        Assert.Equal(1, sources[3].Volume);

        string Heard() => string.Concat(Enumerable.Range(0, 4).Where(i => sources[i].IsPlaying));
        string Seen() => string.Concat(Enumerable.Range(0, 2).Where(i => effects.Effects[i].Get<ParticleSystem>()!.IsPlaying));
    }

    [GameFact]
    public void AThingTurnsAboutItsOwnAxisWhileItIsSwitchedOn()
    {
        var wheel = new SceneObject("Wheel").Add<Vornadel.EasyRotate>();
        // Turned sideways, its own axis differs from the world's: a turn about the world's X would
        // leave Forward.Y at 0.
        wheel.Transform.LocalEuler = new(0, 90, 0);
        wheel.Author("_speed", 45f);
        Play.Seconds(1);
        Assert.Equal(0, wheel.Transform.Forward.Y, 0.001f);
        wheel.Author("_isRotate", true);
        // 45 degrees a second for two seconds are 90 degrees, which points Forward straight down.
        Play.Seconds(2);
        Assert.Equal(-1, wheel.Transform.Forward.Y, 0.001f);
    }

    [Fact]
    public void ARecordingGrowsLouderWithoutBreaking()
    {
        // A further chunk stands before the data, so the samples must be found by their chunk and
        // not at a fixed offset.
        byte[] wav = [.. "RIFF    WAVE"u8, .. "LIST\x02\0\0\0ab"u8, .. "data\x06\0\0\0"u8, .. new byte[6]];
        foreach (var (at, sample) in ((int, short)[])[(0, 100), (2, -20000), (4, 16384)]) BinaryPrimitives.WriteInt16LittleEndian(wav.AsSpan(wav.Length - 6 + at), sample);
        byte[] louder = VoiceRecognizer.AdjustVolume(wav, 2);
        Assert.Equal(wav[..^6], louder[..^6]);
        // Doubled, 100 gives 200, while -20000 and 16384 would give -40000 and 32768 and are held
        // at the limits of 16 bits.
        Assert.Equal([200, -32768, 32767], Enumerable.Range(0, 3).Select(i => BinaryPrimitives.ReadInt16LittleEndian(louder.AsSpan(louder.Length - 6 + i * 2))).Select(static sample => (int)sample));
    }
}
