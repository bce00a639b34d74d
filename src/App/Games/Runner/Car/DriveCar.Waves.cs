namespace Lumetto.Zorbly;

// On the waves it finds its way itself, from lane to lane.
public partial class DriveCar
{
    const float waveCruising = 31, waveFast = 40;

    /// <summary>How far beside the way it steers at first when it goes to an outer lane.</summary>
    const float swing = 3;

    [NotAuthored] public bool isInBolang;
    [NotAuthored] public GroundAgent nav = null!;

    /// <summary>The lanes' ends, left to right.</summary>
    [NotAuthored] public Transform[] targetPos = [];
    [NotAuthored] public float bolangSpeed;
    Routine? turn;

    /// <summary>Heads for a place by way of one that lies a little ahead and to the side.</summary>
    public void TurnCoroutine(Vector3 pos, float offset)
    {
        turn?.Stop();
        turn = StartRoutine(Turn(pos, PathManager.Instance.GetPosition(Transform.Position) + new Vector3(0, 0, offset)));
    }

    internal void HeadForLane() => TurnCoroutine(targetPos[(int)_currentPath].Position, (1 - (int)_currentPath) * swing);

    void ChangeWaveLane(Path to)
    {
        _currentPath = to;
        _playerOffset = OffsetOf(to);
        HeadForLane();
    }

    IEnumerator Turn(Vector3 end, Vector3 first)
    {
        nav.Destination = first;
        do yield return Wait.EndOfFrame;
        while (nav.RemainingDistance > 1);
        nav.Destination = end;
    }
}
