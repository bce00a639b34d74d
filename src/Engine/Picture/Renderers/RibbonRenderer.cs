using System.Runtime.InteropServices;

namespace Engine;

/// <summary>What lines and trails have in common: how wide and how coloured they are from their start to their end.</summary>
public abstract class RibbonRenderer : Renderer
{
    static readonly Material[] usual = [new("Sprite")];
    private protected readonly List<RibbonPoint> Points = [];

    public float StartWidth = 0.1f, EndWidth = 0.1f;

    /// <summary>What the width is multiplied by from the start (0) to the end (1). An empty curve changes nothing.</summary>
    public AnimationCurve WidthAlong = new();

    /// <summary>From the start (0) to the end (1).</summary>
    public Gradient Color = new();

    /// <summary>A picture that runs along it once.</summary>
    public Texture? Texture;

    public override Bounds Bounds
    {
        get
        {
            Collect();
            if (Points.Count == 0) return new(Transform.Position, default);
            Vector3 low = Points[0].Position, high = low;
            foreach (ref readonly var point in CollectionsMarshal.AsSpan(Points))
            {
                low = Vector3.Min(low, point.Position);
                high = Vector3.Max(high, point.Position);
            }
            return new((low + high) / 2, high - low + new Vector3(MathF.Max(StartWidth, EndWidth)));
        }
    }

    private protected override Material[] UsualMaterials => usual;

    /// <summary>Puts its present points in their places.</summary>
    private protected abstract void Collect();

    private protected virtual bool IsRing => false;

    private protected void Add(Vector3 position, float share) =>
        Points.Add(new(position, float.Lerp(StartWidth, EndWidth, share) * (WidthAlong.Keys.Length == 0 ? 1 : WidthAlong.At(share)), Color.At(share)));

    internal override void Draw(View view)
    {
        view.Batch.Material = SharedMaterial;
        Ribbon.Draw(view, Texture, CollectionsMarshal.AsSpan(Points), IsRing);
    }
}
