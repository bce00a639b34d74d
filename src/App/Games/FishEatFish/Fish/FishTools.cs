using Zorbly.FishEatFish;

namespace Lumetto.LittleGame.FishEatFish;

/// <summary>
/// The geometry of the sea. Every fish swims in a plane of its own depth, and the camera looks a little down: code that
/// changes its depth moves along the line of sight, so that it stays at its place in the picture.
/// </summary>
public static class FishTools
{
    /// <summary>How far the camera looks down, in degrees.</summary>
    public const float CameraAngle = 6.3f;

    /// <summary>The depth of the child's fish and of everything that touches it.</summary>
    public const float PlayerPlane = -10;

    static Camera Camera => EatFishGameManager.Instance!.MainCamera!;

    public static Vector3 PositionChangeZInCamera(Vector3 pos, float targetZ, float angle = CameraAngle) =>
        new(pos.X, pos.Y - (targetZ - pos.Z) * MathF.Tan(float.DegreesToRadians(angle)), targetZ);

    public static float GetDistanceAfterPositionChangeZ(Vector3 needChangePos, Vector3 dontChangePos, float angle = CameraAngle) =>
        Vector3.Distance(dontChangePos, PositionChangeZInCamera(needChangePos, dontChangePos.Z, angle));

    // ---- between screen, canvas and sea; a canvas has its origin in its middle ----

    public static Vector3 ScreenToUIPoint(RectTransform canvasRect, Vector3 screenPoint, float z)
    {
        var size = canvasRect.Size;
        return new((screenPoint.X / Screen.Width - 0.5f) * size.X, (screenPoint.Y / Screen.Height - 0.5f) * size.Y, z);
    }

    /// <summary>How far a finger is from something on the game's canvas, in canvas units.</summary>
    public static float DistanceOnCanvas(Vector2 finger, Transform thing)
    {
        var canvas = UIController.Instance!.canvas;
        var way = canvas.ToLocal(thing.Position) - ScreenToUIPoint(canvas, new(finger, 0), 0);
        return MathF.Sqrt(way.X * way.X + way.Y * way.Y);
    }

    public static Vector3 WorldToUIPoint(RectTransform canvasRect, Vector3 worldPoint, float z) =>
        ScreenToUIPoint(canvasRect, Camera.WorldToScreen(worldPoint), z);

    public static Vector3 UIToScreenPoint(RectTransform canvasRect, Vector3 UIPoint, float z)
    {
        var size = canvasRect.Size;
        return new((UIPoint.X / size.X + 0.5f) * Screen.Width, (UIPoint.Y / size.Y + 0.5f) * Screen.Height, z);
    }

    public static Vector3 UIToWorldPoit(RectTransform canvasRect, Vector3 UIPoint) =>
        Camera.ScreenToWorld(UIToScreenPoint(canvasRect, UIPoint, 0));

    public static Vector3 FixedScreenPos(Vector3 screenPos) =>
        new(Math.Clamp(screenPos.X, 0, Screen.Width), Math.Clamp(screenPos.Y, 0, Screen.Height), screenPos.Z);

    /// <summary>Where a point of the screen lies in the plane of the child's fish, or in another one.</summary>
    public static Vector3 ScreenToSea(Vector2 screenPoint, float z = PlayerPlane) =>
        PositionChangeZInCamera(Camera.ScreenToWorld(new(screenPoint, 0)), z);

    /// <summary>Whether it would be seen on a screen of this shape and the same height.</summary>
    public static bool IsWorldPointInNewScreen(Vector3 worldPoint, float newWidth, float newHeight)
    {
        var point = Camera.WorldToScreen(worldPoint);
        float wider = (newWidth / newHeight * Screen.Height - Screen.Width) / 2;
        return point.X > -wider && point.X < Screen.Width + wider && point.Y > 0 && point.Y < Screen.Height;
    }

    public static float DoubleBezier(float A, float B, float C, float t) => (1 - t) * (1 - t) * A + 2 * t * (1 - t) * B + t * t * C;
    public static Vector3 DoubleBezier(Vector3 A, Vector3 B, Vector3 C, float t) => (1 - t) * (1 - t) * A + 2 * t * (1 - t) * B + t * t * C;

    // ---- the numbers of fish in the names of their sounds ----

    public static int GetTrueAIIndex(int aiLevel) => aiLevel switch { 0 => 1, 1 => 3, 2 => 2, 3 => 4, 4 => 5, 5 => 6, _ => -1 };

    public static int GetTruePlayerIndex(int playerIndex) =>
        playerIndex switch { 0 => 9, 1 => 3, 2 => 8, 3 => 5, 4 => 4, 5 => 1, 6 => 2, 7 => 6, 8 => 7, _ => -1 };

    /// <summary>Forgets everything that the game has stored. For developers.</summary>
    public static void ClearData()
    {
        foreach (string key in (string[])[FishPrefs.TestMode, FishPrefs.CrownGuide, FishPrefs.DifficultyIndex, FishPrefs.DifficultyGroup,
            FishPrefs.FirstGuide, FishPrefs.Results, FishPrefs.OwnedFish, FishPrefs.Waking]) Prefs.Delete(key);
    }
}
