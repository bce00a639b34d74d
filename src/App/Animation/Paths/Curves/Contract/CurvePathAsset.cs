namespace Lumetto.PathCreator;

/// <summary>A <see cref="CurvePath"/> as editors keep it outside a scene.</summary>
public class CurvePathAsset : Asset
{
    public int selectedPointIndex, selectedPathIndex;
    public List<Vector3> points = [];
    public List<bool> isBezier = [];
    public List<Vector3> startControlPoints = [], endControlPoints = [];
    public CurvePath.PointMode pointMode;
}
