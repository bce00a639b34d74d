using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Fills outlines of any form, also with holes, with triangles between their own corners.</summary>
static class FlatFilling
{
    /// <param name="points">All corners.</param>
    /// <param name="outline">Its corners in order, the inside on their left.</param>
    /// <param name="holes">Theirs, the hole on their right.</param>
    public static List<int> Fill(Vector2[] points, List<int> outline, IEnumerable<List<int>> holes)
    {
        List<int> ring = [.. outline];
        var open = holes.ToList();
        while (open.Count > 0)
        {
            // From the right, so that no other hole lies in the way to the rim.
            var hole = open.MaxBy(hole => hole.Max(corner => points[corner].X))!;
            open.Remove(hole);
            Join(points, ring, hole);
        }
        return Clip(points, ring);
    }

    /// <summary>Cuts the ring open where it is nearest to a hole, so that both become one outline.</summary>
    static void Join(Vector2[] points, List<int> ring, List<int> hole)
    {
        int start = hole.IndexOf(hole.MaxBy(corner => points[corner].X));
        var from = points[hole[start]];
        int at = Enumerable.Range(0, ring.Count).OrderBy(i => Vector2.DistanceSquared(points[ring[i]], from))
            .Cast<int?>().FirstOrDefault(i => IsFree(points, ring, from, points[ring[i!.Value]])) ?? 0;
        ring.InsertRange(at + 1, [.. hole[start..], .. hole[..(start + 1)], ring[at]]);
    }

    static bool IsFree(Vector2[] points, List<int> ring, Vector2 from, Vector2 to)
    {
        for (int i = 0; i < ring.Count; i++)
        {
            Vector2 a = points[ring[i]], b = points[ring[(i + 1) % ring.Count]];
            if (a != to && b != to && Side(from, to, a) * Side(from, to, b) < 0 && Side(a, b, from) * Side(a, b, to) < 0) return false;
        }
        return true;
    }

    /// <summary>Takes one corner after the other away whose triangle holds no other corner.</summary>
    static List<int> Clip(Vector2[] points, List<int> ring)
    {
        var triangles = new List<int>((ring.Count - 2) * 3);
        while (ring.Count > 3)
        {
            int ear = 0;
            while (ear < ring.Count && !IsEar(points, ring, ear)) ear++;
            if (ear == ring.Count) ear = Thinnest(points, ring); // rounding has left none
            triangles.AddRange([ring[(ear + ring.Count - 1) % ring.Count], ring[ear], ring[(ear + 1) % ring.Count]]);
            ring.RemoveAt(ear);
        }
        if (ring.Count == 3) triangles.AddRange(ring);
        return triangles;
    }

    static bool IsEar(Vector2[] points, List<int> ring, int ear)
    {
        Vector2 a = points[ring[(ear + ring.Count - 1) % ring.Count]], b = points[ring[ear]], c = points[ring[(ear + 1) % ring.Count]];
        if (Side(a, b, c) <= 0) return false;
        foreach (int corner in CollectionsMarshal.AsSpan(ring))
        {
            var point = points[corner];
            if (point != a && point != b && point != c && Side(a, b, point) >= 0 && Side(b, c, point) >= 0 && Side(c, a, point) >= 0) return false;
        }
        return true;
    }

    static int Thinnest(Vector2[] points, List<int> ring) => Enumerable.Range(0, ring.Count).MinBy(i =>
        MathF.Abs(Side(points[ring[(i + ring.Count - 1) % ring.Count]], points[ring[i]], points[ring[(i + 1) % ring.Count]])));

    /// <summary>Above 0 if a point lies on the left of a way; twice the area between them.</summary>
    static float Side(Vector2 from, Vector2 to, Vector2 point) => (to.X - from.X) * (point.Y - from.Y) - (to.Y - from.Y) * (point.X - from.X);
}
