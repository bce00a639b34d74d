namespace Lumetto.Yiro.Lib;

/// <summary>Tries circles that close onto one thing and open from another: A, S and D choose, F ends it.</summary>
public class Test4 : Component
{
    public Image red = null!;
    public SceneObject green = null!;

    protected override void OnFrame()
    {
        var closing = red.Transform.Position.AsVector2();
        if (Input.WentDown(Key.A)) Run(closing, closing);
        if (Input.WentDown(Key.S)) Run(closing, new(Screen.Width / 2, Screen.Height / 2));
        if (Input.WentDown(Key.D)) Run(closing, Camera.Main!.WorldToScreen(green.Transform.Position).AsVector2());
        if (Input.WentDown(Key.F)) SceneTrans.Kill();
    }

    static void Run(Vector2 closing, Vector2 opening) => SceneTrans.Shrink(static () => Log.Info("Shrink Complete"),
        options: new() { shrinkScreenPosition = closing, expandScreenPosition = opening });
}
