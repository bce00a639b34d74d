using Lumetto.Zorbly;

namespace Zorbly.Runner;

/// <summary>Lays rockets, roadblocks and strips onto the road: each stretch gets one of its tunes, drawn anew for each run.</summary>
[ExecutionOrder(15)] // a restored run wants its own tunes again
public sealed class Course : Component
{
    /// <summary>What was drawn last, for a run that goes on later.</summary>
    static readonly List<int> drawn = [];

    public SceneObject[] Props = [];
    public CourseStretch[] Stretches = [];

    /// <summary>One of them bursts ahead of the car when a whole row was caught, in turn.</summary>
    public SceneObject[] Rewards = [];

    readonly Dictionary<int, RocketRow> rows = [];

    /// <summary>How often a whole row was caught in this run.</summary>
    public int FullRows { get; private set; }

    protected override void OnCreated()
    {
        if (!DataManager.Instance.IsRestored || drawn.Count != Stretches.Length) Draw();
        StartRoutine(LayRoad());
    }

    /// <summary>One stretch in a frame, from where the car is: a whole road at once would be felt as a stop.</summary>
    IEnumerator LayRoad()
    {
        for (int i = Here(); i < Stretches.Length; i++)
        {
            rows.Clear();
            foreach (var note in Stretches[i].Tunes[drawn[i]].Notes) Lay(note);
            yield return null;
        }
    }

    int Here()
    {
        var car = DriveCar.Instance.Transform.Position;
        var (nearest, least) = (0, float.PositiveInfinity);
        for (int i = 0; i < Stretches.Length; i++)
            foreach (var note in Stretches[i].Tunes[drawn[i]].Notes)
                if (Vector3.DistanceSquared(note.Piece.Position, car) is var away && away < least) (nearest, least) = (i, away);
        return nearest;
    }

    void Draw()
    {
        bool isFirst = !TipManager.Instance.isRightFinish;
        drawn.Clear();
        foreach (var stretch in Stretches) drawn.Add(isFirst && drawn.Count == 0 ? 0 : Chance.Range(0, stretch.Tunes.Length));
    }

    void Lay(in CourseNote note)
    {
        var prop = Props[note.Prop].Copy(note.Piece);
        prop.Transform.LocalPosition = note.Place;
        prop.Transform.LocalEuler = new(0, note.Turn, 0);
        var answer = prop.Get<Zhangai>()!;
        if (answer._prop == Zhangai.propType.炮仗)
        {
            if (!rows.TryGetValue(note.Row, out var row)) rows.Add(note.Row, row = new(Celebrate));
            row.Count++;
            answer.Row = row;
        }
        // A charge prop clears the road around it, but leaves strips and rockets.
        else if (answer._prop == Zhangai.propType.路障)
            ObjectShow.Instance.AllObjects.Add(prop);
    }

    void Celebrate()
    {
        FullRows++;
        var car = DriveCar.Instance;
        var burst = Rewards[FullRows % Rewards.Length].Copy(Transform).Transform;
        burst.Object.Destroy(4);
        burst.Position = car.Transform.Position + 42 * car.Transform.Forward + new Vector3(Chance.Range(-9f, 9f), 15, 0);
        burst.LocalScale = new(140);
        CommonUtility.PlayTransformAllParticle(burst);
        RunnerSound.Play(RoadSounds.Firework);
        PowerManager.Instance.GainForRow();
    }
}
