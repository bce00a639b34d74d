namespace Lumetto.Yiro.Lib;

/// <summary>Tries a hole of another shape. Space begins.</summary>
public class Test5 : Component
{
    public Texture2D? maskTex;

    protected override void OnFrame()
    {
        if (Input.WentDown(Key.Space)) SceneTrans.Shrink(static () => YLog.Info("shrink complete!"), options: new() { maskTex = maskTex });
    }
}
