/// <summary>Turns its object toward another one.</summary>
public class LookAtTool : Component
{
    public SceneObject? Target;

    protected override void OnFrame()
    {
        if (Target != null) Transform.LookAt(Target.Transform.Position);
    }
}
