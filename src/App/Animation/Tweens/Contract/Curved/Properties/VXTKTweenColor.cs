namespace VXTK.Tween;

/// <summary>Changes the colour of an element or of a renderer's material: red, green and blue as x, y and z, and alpha by a curve of its own.</summary>
public class VXTKTweenColor : VXTKTweenBase
{
    /// <summary>Those of its own object unless others are set.</summary>
    public Graphic? uiImageTarget;
    public Renderer? rendererTarget;

    /// <summary>Which of the two; without a choice, the element if there is one.</summary>
    public bool useUIImage, useRenderer;
    public float alphaFromValue, alphaToValue;
    public AnimationCurve animationAlphaCurve = Ramp();

    float alphaCurrentValue;
    Vector4 currentColorVector;

    Component? Target => useUIImage ? uiImageTarget : rendererTarget;

    Color Shown
    {
        get => useUIImage ? uiImageTarget!.Color : rendererTarget!.Material.Color;
        set
        {
            if (useUIImage) uiImageTarget!.Color = value;
            else rendererTarget!.Material.Color = value;
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        if (uiImageTarget == null) uiImageTarget = Get<Image>() ?? (Graphic?)Get<RawImage>();
        if (rendererTarget == null && (useRenderer || uiImageTarget == null)) rendererTarget = Get<Renderer>();
        useUIImage = uiImageTarget != null && (useUIImage || !useRenderer || rendererTarget == null);
        if (Target == null) autoPlay = isTweenerPlaying = false;
        else useRenderer |= !useUIImage;
    }

    protected override void PreStart()
    {
        if (!useCurrentValueAsStartingValue || Target == null) return;
        var color = Shown;
        fromValue = new(color.r, color.g, color.b);
        alphaFromValue = color.a;
    }

    protected override void PostCurrentValueCalculation() =>
        alphaCurrentValue = GetValueBasedOnAnimationCurve(animationAlphaCurve, alphaToValue - alphaFromValue, alphaFromValue);

    public override void UpdateTweener()
    {
        if (!HasBegun || Target == null) return;
        currentColorVector = new(currentValue, alphaCurrentValue);
        Shown = currentColorVector;
    }
}
