namespace Lumetto.CodingTools;

/// <summary>How an object is turned in its parent's space.</summary>
public class LocalEulerAngles : AbstractInformation<LocalEulerAngles.Information>
{
    public override void Save(int index) => _list[index].localEulerAngles = Transform.LocalEuler;
    public override void Switch(int index) => Transform.LocalEuler = _list[index].localEulerAngles;

    [Serializable]
    public class Information : InformationBase
    {
        public Vector3 localEulerAngles;
    }
}
