using System.Runtime.InteropServices;

namespace Engine;

/// <summary>The quads of one element in its own space, and the same in the world, kept until something changes.</summary>
sealed class FlatMesh
{
    readonly List<(Texture? Texture, int End)> parts = [];
    QuadVertex[] corners = [], placed = [];
    int count, version = -1;
    Color tint;

    public bool IsEmpty => count == 0;

    /// <summary>Around it in the world, flat. Up to date after <see cref="Place"/>.</summary>
    public Rect Area { get; private set; }

    public void Clear()
    {
        parts.Clear();
        count = 0;
        version = -1;
    }

    /// <summary>Room for one quad: bottom left, top left, top right, bottom right.</summary>
    public Span<QuadVertex> Next(Texture? texture)
    {
        if (count + 4 > corners.Length) Array.Resize(ref corners, Math.Max(8, corners.Length * 2));
        count += 4;
        if (parts.Count > 0 && ReferenceEquals(parts[^1].Texture, texture)) CollectionsMarshal.AsSpan(parts)[^1].End = count;
        else parts.Add((texture, count));
        return corners.AsSpan(count - 4, 4);
    }

    public void Add(Texture? texture, in Rect area, in Rect uv, Color color)
    {
        var quad = Next(texture);
        float right = area.X + area.Width, top = area.Y + area.Height, uvRight = uv.X + uv.Width, uvTop = uv.Y + uv.Height;
        quad[0] = new(new(area.X, area.Y, 0), new(uv.X, uv.Y), color);
        quad[1] = new(new(area.X, top, 0), new(uv.X, uvTop), color);
        quad[2] = new(new(right, top, 0), new(uvRight, uvTop), color);
        quad[3] = new(new(right, area.Y, 0), new(uvRight, uv.Y), color);
    }

    /// <summary>Brings it to its place in the world, if that or the tint has changed.</summary>
    public void Place(Transform transform, Color tint)
    {
        if (version == transform.Version && this.tint == tint) return;
        version = transform.Version;
        this.tint = tint;
        Place(transform.World, tint);
    }

    public void Place(in Matrix4x4 world, Color tint)
    {
        if (placed.Length < count) placed = new QuadVertex[corners.Length];
        bool isTinted = tint != Color.White;
        Vector2 low = new(float.MaxValue), high = new(float.MinValue);
        for (int i = 0; i < count; i++)
        {
            ref var corner = ref placed[i];
            corner = corners[i];
            corner.Position = Vector3.Transform(corner.Position, world);
            if (isTinted) corner.Color = corner.Color * tint;
            var flat = new Vector2(corner.Position.X, corner.Position.Y);
            low = Vector2.Min(low, flat);
            high = Vector2.Max(high, flat);
        }
        Area = Rect.Between(low, high);
    }

    public void Draw(QuadBatch batch)
    {
        int start = 0;
        foreach (var (texture, end) in parts)
        {
            // A long text may hold more than the batch takes at once.
            while (start < end)
            {
                int quads = Math.Min((end - start) / 4, 4096);
                placed.AsSpan(start, quads * 4).CopyTo(batch.Next(texture, quads));
                start += quads * 4;
            }
        }
    }
}
