namespace Lumetto.Yiro.Lib;

public partial class SceneTrans
{
    /// <summary>What new options begin with.</summary>
    public static Color defaultMaskColor = new(0, 0, 0, 0);
    public static Texture2D? defaultMaskTex;
    public static object? defaultShrinkEase = Ease.Linear, defaultExpandEase = Ease.InExpo;
    public static float defaultInitialScale = 3;

    /// <summary>How the mask looks and moves. Eases are an <see cref="Ease"/> or an <see cref="AnimationCurve"/>; points are on the screen.</summary>
    public class Options
    {
        /// <summary>A clear one leaves the mask its own.</summary>
        public Color maskColor = defaultMaskColor;

        /// <summary>The shape of the hole, by its opacity.</summary>
        public Texture2D? maskTex = defaultMaskTex;

        /// <summary>The hole's size, in sizes of the mask, at which nothing is covered.</summary>
        public float initialScale = defaultInitialScale;
        public Action? onExpandComplete;
        public object? shrinkEase = defaultShrinkEase, expandEase = defaultExpandEase;
        public Vector2? shrinkScreenPosition, expandScreenPosition;
    }

    /// <summary>What may change when a closed mask opens.</summary>
    public class ExpandOptions
    {
        public Color maskColor = new(0, 0, 0, 0);
        public Texture2D? maskTex = defaultMaskTex;
        public object? expandEase = defaultExpandEase;
        public Vector2? expandScreenPosition;
    }
}
