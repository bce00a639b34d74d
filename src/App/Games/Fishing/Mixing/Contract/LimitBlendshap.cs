/*
 * Looks at the named shapes every frame and writes back only weights that have left 0 to 100.
 */
namespace Gofishing;

/// <summary>Keeps shapes of a mesh within their range, whatever an animation wants.</summary>
public sealed class LimitBlendshap : Component
{
    public List<string> BlendshapesName = [];
    [NotAuthored] public SkinnedMeshRenderer? skinnedMeshRenderer;

    protected override void OnStarted() => skinnedMeshRenderer = Get<SkinnedMeshRenderer>();

    /// <summary>
    /// A weight of 120 becomes 100 and -5 becomes 0; exactly 0 or 100 is left alone.
    /// </summary>
    protected override void OnLateFrame()
    {
        foreach (string name in BlendshapesName)
        {
            float weight = skinnedMeshRenderer!.GetBlendShape(name);
            if (weight is < 0 or > 100) skinnedMeshRenderer.SetBlendShape(name, Math.Clamp(weight, 0, 100));
        }
    }
}
