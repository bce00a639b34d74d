namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Stands on the game's canvas and turns margins in its units into places in the sea.</summary>
public sealed class UIToWorldPoint : Component
{
    RectTransform canvasRect => (RectTransform)Transform;

    /// <summary>The part of half the canvas that lies inside of a margin.</summary>
    public float CalculatePercent(float boundaryLength, bool isXNotY)
    {
        float half = (isXNotY ? canvasRect.Size.X : canvasRect.Size.Y) / 2;
        return (half - boundaryLength) / half;
    }

    /// <summary>The window in which the child's fish doesn't move the camera.</summary>
    public Window GetCameraMoveInfo(float moveAreaHorizontalWidth, float moveAreaVerticalHeightUp, float moveAreaVerticalHeightDown)
    {
        float side = CalculatePercent(moveAreaHorizontalWidth, true) * Screen.Width / 2;
        float up = CalculatePercent(moveAreaVerticalHeightUp, false) * Screen.Height / 2, down = CalculatePercent(moveAreaVerticalHeightDown, false) * Screen.Height / 2;
        var middle = new Vector2(Screen.Width, Screen.Height) / 2;
        Vector3 low = FishTools.ScreenToSea(middle - new Vector2(side, down)), high = FishTools.ScreenToSea(middle + new Vector2(side, up));
        return new(low.X, high.X, high.Y, low.Y);
    }

    public readonly record struct Window(float Left, float Right, float Top, float Bottom);
}
