namespace Lumetto.LittleGameStory;

/// <summary>Makes an effect as large as its canvas is, compared with the canvas that it was made for.</summary>
public class EffectAdaption : Component
{
    public RectTransform? canvas;
    public float originCanvasWidth, originCanvasHeight;

    /// <summary>Further factors.</summary>
    public float xOffest = 1, yOffest = 1;
    Vector3 originSize;

    public void ChangeSize()
    {
        if (canvas == null || originCanvasWidth <= 0 || originCanvasHeight <= 0) return;
        var share = canvas.SizeDelta / new Vector2(originCanvasWidth, originCanvasHeight);
        Transform.LocalScale = new(share.X * originSize.X * xOffest, share.Y * originSize.Y * yOffest, 1);
    }

    protected override void OnStarted()
    {
        originSize = Transform.LocalScale;
        ChangeSize();
    }
}
