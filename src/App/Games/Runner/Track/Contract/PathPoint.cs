using Zorbly.Runner;

namespace Lumetto.AgriculturalVehicle;

/// <summary>Brings the points below it into the order of a way, and fills its gaps.</summary>
public class PathPoint : Component
{
    /// <summary>After sorting, the other end.</summary>
    public Transform? _startPoint;
    public float _dis = 1.5f;

    /// <summary>Of the points that fill gaps.</summary>
    public Color color = Color.Red;
    public List<Transform> _points = [];
    public bool _isShow = true;

    /// <summary>From each point to the nearest that is left.</summary>
    public void Sort()
    {
        if (!PointRow.HasStart(_startPoint)) return;
        var left = Transform.Children.ToList();
        _points = [];
        while (left.Count > 0)
        {
            _startPoint = left.MinBy(point => Vector3.Distance(point.Position, _startPoint!.Position))!;
            _points.Add(_startPoint);
            left.Remove(_startPoint);
        }
        PointRow.Order(_points);
    }

    public void Repair()
    {
        var between = new List<Transform>();
        for (int i = 0; i < _points.Count - 1; i++)
        {
            Transform from = _points[i], to = _points[i + 1];
            int count = (int)MathF.Round(Vector3.Distance(from.Position, to.Position) / _dis);
            for (int j = 1; j < count; j++)
            {
                var point = MeshToPoint.CreateObj(PointType.Sphere).Transform;
                point.SetParent(Transform);
                point.Position = Vector3.Lerp(from.Position, to.Position, j / (float)count);
                point.Rotation = PointRow.Upright(Vector3.Lerp(from.Up, to.Up, j / (float)count));
                point.Get<Renderer>()!.Material.Color = color;
                between.Add(point);
            }
        }
        _points.AddRange(between);
        Sort();
    }

    public void ShowPoint(bool show) => PointRow.Show(_points, _isShow = show);
}
