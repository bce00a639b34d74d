using Lumetto.Zorbly;

namespace Zorbly.Runner;

/// <summary>Lays rockets, roadblocks and strips onto the road: each stretch gets one of its tunes, drawn anew for each run.</summary>
public sealed class Course : Component
{
    public SceneObject[] Props = [];
    public CourseStretch[] Stretches = [];

    /// <summary>One of them bursts ahead of the car when a whole row was caught, in turn.</summary>
    public SceneObject[] Rewards = [];

    readonly Dictionary<int, RocketRow> rows = [];

    /// <summary>How often a whole row was caught in this run.</summary>
    public int FullRows { get; private set; }

    protected override void OnStarted() => StartRoutine(LayRoad());

    /// <summary>One stretch in a frame: a whole road at once would be felt as a stop.</summary>
    IEnumerator LayRoad()
    {
        bool isLesson = !TipManager.Instance.isRightFinish;
        foreach (var stretch in Stretches)
        {
            rows.Clear();
            foreach (var note in stretch.Tunes[isLesson ? 0 : Chance.Range(0, stretch.Tunes.Length)].Notes) Lay(note);
            isLesson = false;
            yield return null;
        }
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
    }
}
