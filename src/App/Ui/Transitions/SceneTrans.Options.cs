namespace Lumetto.Yiro.Lib;

public partial class SceneTrans
{
    /// <summary>How the mask looks and moves. Eases are an <see cref="Ease"/> or an <see cref="AnimationCurve"/>; points are on the screen.</summary>
    public class Options
    {
        /// <summary>A clear one leaves the mask its own.</summary>
        public Color maskColor = new(0, 0, 0, 0);

        /// <summary>The shape of the hole, by its opacity.</summary>
        public Texture2D? maskTex;

        /// <summary>The hole's size, in sizes of the mask, at which nothing is covered.</summary>
        public float initialScale = 3;
        public Action? onExpandComplete;
        public object? shrinkEase = Ease.Linear, expandEase = Ease.InExpo;
        public Vector2? shrinkScreenPosition, expandScreenPosition;
    }

    /// <summary>What may change when a closed mask opens.</summary>
    public class ExpandOptions
    {
        public Color maskColor = new(0, 0, 0, 0);
        public Texture2D? maskTex;
        public object? expandEase = Ease.InExpo;
        public Vector2? expandScreenPosition;
    }
}
