namespace Lumetto.Yiro.Lib;

/// <summary>Turns on a closed mask while the next scene loads, so that the child doesn't wait before an empty screen.</summary>
public sealed class MaskStar : Component
{
    const float after = 0.2f;     // seconds
    const float growing = 0.3f;   // seconds
    const float share = 0.14f;    // of the screen's height

    public Image Star = null!;

    float closed;

    protected override void OnFrame()
    {
        closed = SceneTrans.IsRuning() ? 0 : closed + Time.Delta;
        float grown = Ease.OutBack.At(Math.Clamp((closed - after) / growing, 0, 1));
        Star.Color = Color.White.WithAlpha(closed > after ? 1 : 0);
        Star.Box.SizeDelta = new(((RectTransform)Transform).SizeDelta.Y * share * grown);
        Star.Transform.LocalEuler = new(0, 0, -closed * 120);
    }
}
