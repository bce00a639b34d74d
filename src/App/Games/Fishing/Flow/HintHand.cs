namespace Zorbly.Fishing;

/// <summary>
/// The picture of a hand, whose finger points at the parent's place. It is drawn close before the camera, so that nothing
/// hides it and it is as large in every scene.
/// </summary>
public sealed class HintHand : Component
{
    const float near = 0.3f;    // units before the camera
    const float size = 0.09f;   // part of the picture's height that one unit of the hand takes

    /// <summary>At once: it may appear after this frame's turn, and would fill the picture.</summary>
    protected override void OnEnabled() => Place();

    protected override void OnLateFrame() => Place();

    void Place()
    {
        if (Camera.Main is not { } camera || Transform.Parent is not { } shown) return;
        var place = camera.WorldToScreen(shown.Position);
        Transform.Position = camera.ScreenToWorld(place with { Z = near });
        Transform.Rotation = camera.Transform.Rotation;
        float height = 2 * near * MathF.Tan(float.DegreesToRadians(camera.FieldOfView / 2));
        Transform.LocalScale = new(size * height / shown.LocalScale.X);
    }
}
