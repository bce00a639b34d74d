namespace Lumetto.CodingTools;

/// <summary>Where elements of the user interface lie on the screen. Canvases on the screen have no camera.</summary>
public static class UIMathTools
{
    /// <summary>Its corners on the screen: bottom left, top left, top right, bottom right.</summary>
    public static Vector2[] GetUIPoints(RectTransform UIRect, Camera? UICamera)
    {
        var position = UIRect.Position;
        var rotation = UIRect.Rotation;
        var pivot = UIRect.Pivot;
        var size = UIRect.Size;
        // Flat sizes multiplied upwards, so that a turned parent doesn't skew the corners.
        for (Transform? level = UIRect; level is not null; level = level.Parent) size *= new Vector2(level.LocalScale.X, level.LocalScale.Y);
        return [Corner(0, 0), Corner(0, 1), Corner(1, 1), Corner(1, 0)];

        Vector2 Corner(float x, float y)
        {
            var corner = position + new Vector3((new Vector2(x, y) - pivot) * size, 0);
            return ToScreen(VectorMathTools.GetPositionAfterRotate(corner, position, rotation), UICamera);
        }
    }

    /// <summary>Whether one of its corners can be seen.</summary>
    public static bool IsUIInScreen(RectTransform UIRect, Camera? UICamera) => Array.Exists(GetUIPoints(UIRect, UICamera),
        static corner => corner.X > 0 && corner.X < Screen.Width && corner.Y > 0 && corner.Y < Screen.Height);

    /// <summary>Where a point of the screen lies in an element: 0 to 1 along its lower and its left edge, beyond that outside.</summary>
    public static Vector2 ScreenPositionToUV(Vector2 screenPosition, SceneObject targetUI, Camera? UICamera)
    {
        var corners = GetUIPoints((RectTransform)targetUI.Transform, UICamera);
        var way = screenPosition - corners[0];
        return new(Share(way, corners[3] - corners[0]), Share(way, corners[1] - corners[0]));
    }

    static float Share(Vector2 way, Vector2 edge) => Vector2.Dot(way, edge) / edge.LengthSquared();

    static Vector2 ToScreen(Vector3 point, Camera? camera) => (camera == null ? point : camera.WorldToScreen(point)).AsVector2();
}
