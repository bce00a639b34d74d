namespace Lumetto.CodingTools;

/// <summary>States of a camera: where it stands, and what it sees from there.</summary>
public abstract class CameraInformation<TInfo> : ValueInformation<Transform, TInfo> where TInfo : CameraView, new()
{
    private protected CameraInformation(Kept<Transform, TInfo>[] place) : base(place) { }

    public override void Save(int index)
    {
        base.Save(index);
        _list[index].Read(Get<Camera>()!);
    }

    public override void Switch(int index)
    {
        base.Switch(index);
        _list[index].Apply(Get<Camera>()!);
    }
}
