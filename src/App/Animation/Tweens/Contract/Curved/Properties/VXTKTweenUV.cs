/*
 * Tweens a texture's scale in x and y and derives the offset from it, so that the zoom keeps to
 * the middle.
 */
using Lumetto;

namespace VXTK.Tween;

/// <summary>Zooms a material's texture about its middle.</summary>
public class VXTKTweenUV : VXTKTweenOf<MeshRenderer>
{
    const string texture = "_MainTex";

    static readonly ObjectValue<MeshRenderer, Vector3> scale = new(static renderer => new(renderer.Material.GetTextureScale(texture), 0), static (renderer, value) =>
    {
        renderer.Material.SetTextureScale(texture, value.AsVector2());
        // At scale 2 the offset is (2 - 1) * -0.5 = -0.5, so the middle stays put: 0.5 * 2 - 0.5 =
        // 0.5.
        renderer.Material.SetTextureOffset(texture, (value.AsVector2() - Vector2.One) * -0.5f);
    });

    /// <summary>x counts for both.</summary>
    public bool useSameXValueToWithAndHeight;

    MeshRenderer? subject;

    private protected override MeshRenderer? Subject => subject;
    private protected override ObjectValue<MeshRenderer, Vector3> Value => scale;

    protected override void OnCreated()
    {
        base.OnCreated();
        subject = targetTransform!.Get<MeshRenderer>();
    }

    protected override void PreStart()
    {
        // Cleared before the base reads the start, so both values count as absolute scales.
        useRelativeValueBasedOnStartingValue = false;
        base.PreStart();
    }

    protected override void PostCurrentValueCalculation()
    {
        // Runs after the curves and before the value is written, so the y curve has no effect when
        // this is set.
        if (useSameXValueToWithAndHeight) currentValue.Y = currentValue.X;
    }
}
