namespace Engine;

/// <summary>A line through points.</summary>
public sealed class LineRenderer : RibbonRenderer
{
    public List<Vector3> Positions = [];

    /// <summary>The points lie in the world; else they move with the object.</summary>
    public bool InWorld = true;

    /// <summary>The end is tied to the start.</summary>
    public bool IsClosed;

    private protected override bool IsRing => IsClosed && Positions.Count > 2;

    private protected override void Collect()
    {
        Points.Clear();
        int count = Positions.Count + (IsRing ? 1 : 0);
        for (int i = 0; i < count; i++)
        {
            var position = Positions[i % Positions.Count];
            Add(InWorld ? position : Transform.ToWorld(position), count > 1 ? i / (count - 1f) : 0);
        }
    }
}
