namespace Lumetto.CodingTools;

/// <summary>How an object is turned in the world.</summary>
public class EulerAngles : AbstractInformation<EulerAngles.Information>
{
    public override void Save(int index) => _list[index].eulerAngles = Transform.Euler;
    public override void Switch(int index) => Transform.Euler = _list[index].eulerAngles;

    [Serializable]
    public class Information : InformationBase
    {
        public Vector3 eulerAngles;
    }
}
