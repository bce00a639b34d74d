namespace Lumetto.Zorbly.X;

/// <summary>Tells authors how far two things are from each other.</summary>
public class XUtils : Component
{
    public SceneObject? A, B;

    protected override void OnStarted()
    {
        if (A != null && B != null) Log.Info($"Hello{Vector3.Distance(A.Transform.Position, B.Transform.Position)}sss");
    }
}
