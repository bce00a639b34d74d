using Lumetto.Zorbly;

namespace Gofishing;

/// <summary>Large fish that only pass by, and the seagulls.</summary>
public sealed class Fishdecorate : Singleton<Fishdecorate>
{
    /// <summary>The right seagull and the left one.</summary>
    public SceneObject[] haiou = new SceneObject[2];

    /// <summary>Two corners for each side of the pond.</summary>
    public Transform[] enterAndexitPos = new Transform[4];
    public SceneObject[] decoratefishs = new SceneObject[3];

    /// <summary>The side from which the last one came.</summary>
    [NotAuthored] public int exitnum;

    public void ProduceDecoratefish()
    {
        var fish = decoratefishs[Chance.Range(0, 2)].Copy(EnterPosition());
        fish.Active = true;
        var exit = ExitPosition();
        fish.Transform.LookAt(exit);
        fish.Transform.MoveTo(exit, 35).Ease(Ease.Linear).OnEnd(() => fish.Destroy());
    }

    public Vector3 EnterPosition() => Within(exitnum = Chance.Range(0, 2));
    public Vector3 ExitPosition() => Within(1 - exitnum);
    public void ShowLeftbird() => ShowBird(1);
    public void ShowRightbird() => ShowBird(0);

    /// <summary>One flies off while the finch stretches, and the other has come.</summary>
    internal void SwapBirds()
    {
        if (haiou[0].Active) ShowLeftbird();
        else ShowRightbird();
    }

    protected override void OnStarted() => CallRepeatedly(nameof(ProduceDecoratefish), 8, 10);

    void ShowBird(int bird)
    {
        for (int i = 0; i < haiou.Length; i++) haiou[i].Active = i == bird;
    }

    Vector3 Within(int side)
    {
        Vector3 one = enterAndexitPos[side * 2].Position, other = enterAndexitPos[side * 2 + 1].Position;
        return new(Chance.Range(one.X, other.X), 0, Chance.Range(one.Z, other.Z));
    }
}
