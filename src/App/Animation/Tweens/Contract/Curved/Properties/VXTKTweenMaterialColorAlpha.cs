/*
 * Fades a material by running its alpha through the x axis of the tween and writing it back with
 * the remembered red, green and blue.
 */
namespace VXTK.Tween;

/// <summary>Fades a material.</summary>
public class VXTKTweenMaterialColorAlpha : VXTKTweenBase
{
    const string color = "_Color";

    public MeshRenderer? meshRenderer;
    public float alphaFromValue, alphaToValue;
    public Color materialColor;

    protected override void OnCreated()
    {
        base.OnCreated();
        meshRenderer = Get<MeshRenderer>();
        // Read once at creation; later writes reuse these three channels and replace only the
        // alpha.
        if (meshRenderer != null) materialColor = meshRenderer.Material.GetColor(color);
    }

    protected override void PreStart()
    {
        // Must happen before the base's Init, which derives the difference from both values.
        fromValue.X = alphaFromValue;
        toValue.X = alphaToValue;
    }

    public override void UpdateTweener()
    {
        if (!HasBegun || meshRenderer == null) return;
        materialColor.a = currentValue.X;
        meshRenderer.Material.SetColor(color, materialColor);
    }
}
