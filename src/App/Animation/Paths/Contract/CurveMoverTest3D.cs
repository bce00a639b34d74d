namespace Lumetto.Yiro.Lib;

/// <summary>Keys 1 to 3 fly a thing to a place in the world, to a place on the screen, and an element of the user interface.</summary>
public class CurveMoverTest3D : Component
{
    public SceneObject red = null!, ui = null!;
    public Transform redTarget1 = null!, redTarget2 = null!, uiTarget = null!;

    Vector3 redOrigin, uiOrigin;

    protected override void OnStarted() => (redOrigin, uiOrigin) = (red.Transform.Position, ui.Transform.Position);

    protected override void OnFrame()
    {
        if (Input.WentDown(Key.Digit1)) Fly(red, redOrigin, redTarget1.Position, -Vector3.UnitZ, 0.75f);
        if (Input.WentDown(Key.Digit2))
        {
            var camera = Camera.Main!;
            float distance = Vector3.Distance(camera.Transform.Position, redOrigin);
            Fly(red, redOrigin, camera.ScreenToWorld(redTarget2.Position with { Z = distance }), Vector3.UnitX, 0.5f);
        }
        if (Input.WentDown(Key.Digit3)) Fly(ui, uiOrigin, uiTarget.Position, Vector3.UnitX, 0.2f);
    }

    static void Fly(SceneObject thing, Vector3 from, Vector3 to, Vector3 direction, float multiplier)
    {
        thing.Transform.Position = from;
        CurveMover.Move(thing, to, direction, 2, null, multiplier, Ease.OutCubic);
    }
}
