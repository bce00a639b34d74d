using Lumetto.CodingTools;

namespace Gallery;

/// <summary>Lets a friend look at the finger while it moves, and some time later again after the train.</summary>
sealed class Curious : Component
{
    const float patience = 2.5f;

    float moved = float.NegativeInfinity;

    protected override void OnFrame()
    {
        if (Input.MouseDelta != default || Input.IsDown()) moved = Time.Now;
        Object.Get<LookToTarget2>()!.TargetType = Time.Now - moved < patience ? LookToTarget2.TargetMode.Camera : LookToTarget2.TargetMode.Object;
    }
}
