/*
 * Turns a road's mesh into point objects that other steps can order and show. CreatePoint goes
 * through the vertices, keeps those whose texture coordinates pass Scope and whose place is still
 * free, and fills _pointList. Sort then works on that list, so it has to come after CreatePoint
 * and needs a start point.
 */
using System.Globalization;
using Zorbly.Runner;

namespace Lumetto.AgriculturalVehicle;

/// <summary>Makes the points of a path from a road's mesh: one for each vertex that its texture coordinates choose.</summary>
public class MeshToPoint : Component
{
    const float samePlace = 0.01f;

    public PointType _pointType;
    public float _scale = 1;

    /// <summary>This object itself if not given.</summary>
    public Transform? _road;

    /// <summary>Takes every vertex that no area chooses.</summary>
    public bool _noScopeLimit;
    public List<Rect> _scope = [];
    public Transform? _startPoint;
    public List<Transform> _pointList = [];
    public bool _isShow = true;

    public void CreatePoint()
    {
        foreach (var point in _pointList)
            if (point != null) point.Object.DestroyNow();
        _pointList.Clear();
        if (_road == null) _road = Transform;
        // The old points are gone by now, so a road without a mesh leaves the list empty.
        if (_road.Get<MeshRenderer>()?.Mesh is not { } road) return;
        for (int i = 0; i < road.Positions.Length && i < road.Uvs.Length; i++)
        {
            var uv = road.Uvs[i];
            var place = Transform.ToWorld(road.Positions[i]);
            // Meshes often hold several vertices at one place, for different normals or texture
            // coordinates. The first one that passes Scope gets the point, and later ones closer
            // than samePlace are left out.
            if (!Scope(uv) || HasPosition(place)) continue;
            var point = CreateObj(_pointType).Transform;
            point.LocalScale *= _scale;
            point.Position = place;
            point.Rotation = PointRow.Upright(Transform.DirectionToWorld(road.Normals[i]));
            point.SetParent(Transform);
            point.Object.Active = _isShow;
            point.Object.Name = string.Create(CultureInfo.InvariantCulture, $"{i}-UVx-{uv.X}-UVy-{uv.Y}");
            _pointList.Add(point);
        }
    }

    /// <summary>From the start point on, the nearest first.</summary>
    public void Sort()
    {
        if (!PointRow.HasStart(_startPoint)) return;
        // Measured straight from the start, not along the road: points at 5, 2 and 9 units become
        // 2, 5, 9. Order then renames them 0, 1, 2, which replaces the vertex names from
        // CreatePoint.
        _pointList = [.. _pointList.OrderBy(point => Vector3.Distance(point.Position, _startPoint!.Position))];
        PointRow.Order(_pointList);
    }

    public void ShowPoint(bool show) => PointRow.Show(_pointList, _isShow = show);

    /// <summary>
    /// Edges count as inside: an area with X 0.25 and Width 0.5 takes 0.25 to 0.75. With no areas
    /// and no _noScopeLimit, nothing is chosen.
    /// </summary>
    public bool Scope(Vector2 uv) =>
        _noScopeLimit || _scope.Exists(area => uv.X >= area.X && uv.X <= area.X + area.Width && uv.Y >= area.Y && uv.Y <= area.Y + area.Height);

    public bool HasPosition(Vector3 position) => _pointList.Exists(point => Vector3.Distance(point.Position, position) < samePlace);

    /// <summary>Whether the first is farther from the start than the second.</summary>
    public bool Compare(Transform a, Transform b) =>
        Vector3.Distance(a.Position, _startPoint!.Position) > Vector3.Distance(b.Position, _startPoint.Position);

    public static SceneObject CreateObj(PointType type)
    {
        var point = new SceneObject(type == PointType.Null ? "New Game Object" : type.ToString());
        if (type != PointType.Null) point.Add<MeshRenderer>().Mesh = type == PointType.Cube ? MeshShapes.Box(Vector3.One) : MeshShapes.Ball(0.5f);
        if (type == PointType.Cube) point.Add<BoxCollider>();
        if (type == PointType.Sphere) point.Add<SphereCollider>();
        return point;
    }
}
