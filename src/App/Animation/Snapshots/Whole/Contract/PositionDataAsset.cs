namespace JypTools;

/// <summary>Places that several scenes share.</summary>
public class PositionDataAsset : Asset
{
    public List<SceneObjectInformation> _positionList = [];
}
