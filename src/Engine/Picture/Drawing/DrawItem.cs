namespace Engine;

/// <summary>Something a camera sees, with its turn.</summary>
readonly struct DrawItem(ulong group, float distance, int id, object what) : IComparable<DrawItem>
{
    readonly ulong group = group;
    readonly float distance = distance;
    readonly int id = id;

    /// <summary>A <see cref="Renderer"/> or an <see cref="ICanvasDrawer"/>.</summary>
    public readonly object What = what;

    /// <summary>Solid things first and from the near to the far, so that hidden ones cost little; see-through ones by layer, order and from the far.</summary>
    public static DrawItem Of(object what, int id, int queue, int layer, int order, float distance) =>
        queue < Shader.Transparent
            ? new((ulong)queue, distance, id, what)
            : new(1ul << 63 | (ulong)(ushort)(layer + 0x8000) << 40 | (ulong)(ushort)(order + 0x8000) << 24 | (uint)queue, -distance, id, what);

    public int CompareTo(DrawItem other)
    {
        if (group != other.group) return group < other.group ? -1 : 1;
        if (distance != other.distance) return distance < other.distance ? -1 : 1;
        return id.CompareTo(other.id);
    }
}
