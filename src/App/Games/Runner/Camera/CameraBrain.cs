namespace Zorbly.Runner;

/// <summary>Lets the camera beside it see what the present <see cref="FollowCamera"/> wants to be seen.</summary>
[ExecutionOrder(1000)] // after all objects have moved
public sealed class CameraBrain : Component
{
    protected override void OnLateFrame()
    {
        if (FollowCamera.Current is not { } view || Get<Camera>() is not { } camera) return;
        view.Place(camera.Shape);
        Transform.Position = view.Transform.Position;
        Transform.Rotation = view.Transform.Rotation;
        camera.FieldOfView = view.Lens(camera.Shape);
        camera.Far = view.Far;
    }
}
