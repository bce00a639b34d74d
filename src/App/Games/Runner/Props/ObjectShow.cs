namespace Lumetto.Zorbly;

/// <summary>Knows the groups of props on the road.</summary>
public class ObjectShow : Singleton<ObjectShow>
{
    public List<SceneObject> AllObjects = [];
    [NotAuthored] public Transform? fenx;
    public float _distance = 400, rate = 3;
    [NotAuthored] public float timer;

    protected override void OnStarted() => fenx = DriveCar.Instance.Transform;
}
