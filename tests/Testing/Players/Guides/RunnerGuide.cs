/*
 * Drives the lane runner by swipes and keeps count of rockets, arrivals, failures and stops. Next
 * answers panels, pauses, charging and tips in that order, and only then lets Steer weigh the
 * three lanes ahead. Steer works from a list of props that is renewed on every tenth call and from
 * lanes that LaneOf works out once for each prop. Watch, run by Next, Successes and News, compares
 * the present sight with the stored one to find what has just begun; IsOver and the other counts
 * rest on what it stored.
 */
using Lumetto.Zorbly;
using Zorbly.Runner;

namespace Testing;

/// <summary>What a child understands of the lane runner: answer the waving hand, drive where the rockets are and around what stands in the way, and home after the festival.</summary>
public sealed class RunnerGuide : IGuide
{
    /// <summary>Where a child looks on the road ahead, in units.</summary>
    const float near = 7, far = 46;

    readonly List<Zhangai> props = [];
    /// <summary>
    /// Kept for as long as the guide lives, because finding a lane means a search along the whole
    /// road. This holds only for props that don't change lanes.
    /// </summary>
    readonly Dictionary<Zhangai, int> lanes = [];
    int collected, lastScore, news, looks;
    object? seen;
    bool hasBegun;

    public int Successes { get { Watch(); return collected; } }
    public int News { get { Watch(); return news; } }
    public bool IsOver => hasBegun && Scenes.Active.BuildIndex == 1 && !Scenes.IsChanging;

    /// <summary>How the runs ended, and how often the car stood without power.</summary>
    public int Arrivals { get; private set; }
    public int Failures { get; private set; }
    public int Stops { get; private set; }

    /// <summary>
    /// True while the car moves by itself with no tip or pause in the way. A player that only
    /// watches keeps its finger off during that time.
    /// </summary>
    public bool IsPlaying => Car is { stopControl: false } car && (car.useAutoMove || car.isInBolang) && !TipManager.Instance.isOpenTip && !DataManager.Instance.isOpenPauseUI;

    static DriveCar? Car => DriveCar.Instance;

    public Gesture? Next()
    {
        Watch();
        if (Scenes.Active.BuildIndex == 1) return hasBegun ? null : Gesture.Press("PlayRunner");
        if (Scenes.Active.Name != DataManager.SceneName || DataManager.isNullOfInstance) return null;
        var manager = DataManager.Instance;
        // The same panel closes a failed run and a finished one; the failure camera tells which,
        // and so whether to start again or go home.
        if (manager._finalChoosePenal is { Active: true }) return Gesture.Press(TestUpAndDown.Instance.cameraMove.Active ? "Final/ReFlash" : "Final/Home");
        if (manager._endingAnimation!.Get<Festival>()!.Hand is { Active: true }) return Gesture.Tap(new(Screen.Width * 0.4f, Screen.Height * 0.8f));
        if (manager.isOpenPauseUI) return Gesture.Press("Pause/Play");
        if (SceneObject.Find("Charging/看广告充电") is not null) return Gesture.Press("Charging/看广告充电");
        var tips = TipManager.Instance;
        // With neither the right nor the left tip showing, the swipe goes up.
        if (tips.isOpenTip) return Swipe(tips._rightTip!.Active ? new(1, 0) : tips._leftTip!.Active ? new(-1, 0) : new(0, 1));
        // On the waves isInBolang alone is enough, whatever the stop flags say; elsewhere both
        // must be off.
        return Car is { useAutoMove: true, stopControl: false, stopAllControl: false } or { isInBolang: true } ? Steer() : null;
    }

    public override string ToString() => $"{collected} rockets, {Arrivals} arrivals, {Failures} failures, {Stops} stops";

    /// <summary>Towards the lane that promises more, if any does and nothing stands in the way.</summary>
    Gesture? Steer()
    {
        var car = Car!;
        // Searches the scene on the first call and every tenth after it. Props that are hit or
        // destroyed in between are passed over in the loop below.
        if (looks++ % 10 == 0)
        {
            props.Clear();
            props.AddRange(SceneObject.All<Zhangai>().Where(static prop => !prop.isEnter && prop.Object.ActiveInScene));
        }
        Span<float> worth = stackalloc float[3];
        foreach (var prop in props)
        {
            if (prop.isEnter || prop.IsDestroyed) continue;
            var way = prop.Transform.Position - car.Transform.Position;
            // Distance along the car's heading, so what lies behind is negative and drops out with
            // whatever is nearer than 7 or farther than 46.
            float ahead = Vector3.Dot(way, car.Transform.Forward);
            if (ahead is < near or > far) continue;
            if (!lanes.TryGetValue(prop, out int lane)) lanes.Add(prop, lane = LaneOf(prop.Transform.Position));
            if (lane is < 0 or > 2) continue;
            // One obstacle outweighs several gains: three 炮仗 and a 路障 in a lane make 3 - 8 = -5.
            worth[lane] += prop._prop switch
            {
                Zhangai.propType.炮仗 => 1,
                Zhangai.propType.加速带 => 2,
                Zhangai.propType.路障 or Zhangai.propType.火车 => -8,
                _ => 0,
            };
        }
        // Starting from the present lane and asking for strictly more keeps the car where it is on
        // a tie.
        int now = (int)car._currentPath, best = now;
        for (int lane = 0; lane < worth.Length; lane++)
            if (worth[lane] > worth[best]) best = lane;
        int step = Math.Sign(best - now);
        // Moves one lane at a time, and the neighbour may be worse by 1 at most. From lane 0,
        // worths of 0, -1, 3 allow the step towards lane 2, while 0, -8, 3 don't.
        return step == 0 || worth[now + step] < worth[now] - 1 ? null : Swipe(new(step, 0));
    }

    /// <summary>Told by the middle of the road there: it bends, and the car looks elsewhere.</summary>
    static int LaneOf(Vector3 place)
    {
        var road = PathManager.Instance;
        List<Vector3> middle = [.. PathManager.paths1, .. road.bolangPath.Concat(road.bolangPath2).Select(static point => point.Position)];
        int nearest = 0;
        // Stops before the last point, because the direction of the road is taken from the nearest
        // point to the one after it.
        for (int i = 1; i < middle.Count - 1; i++)
            if (Vector3.DistanceSquared(place, middle[i]) < Vector3.DistanceSquared(place, middle[nearest])) nearest = i;
        var right = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, middle[nearest + 1] - middle[nearest]));
        // With lanes 3 apart, 2.8 to the right rounds to 1 and gives lane 2, and 3.2 to the left
        // gives lane 0. Something 7 to the right gives 3, which Steer ignores.
        return 1 + (int)MathF.Round(Vector3.Dot(place - middle[nearest], right) / Car!.pathOffset);
    }

    /// <summary>
    /// A sideways swipe is centred on the screen, from 150 before the middle to 150 past it; an
    /// upward one goes from height 300 to 600.
    /// </summary>
    static Gesture Swipe(Vector2 way) => Gesture.Swipe(new(Screen.Width / 2 - way.X * 150, 400 - way.Y * 100), way * 300);

    /// <summary>Notes what has changed since the last look.</summary>
    void Watch()
    {
        if (Scenes.Active.Name != DataManager.SceneName || DataManager.isNullOfInstance || Car is not { } car)
        {
            Note(Scenes.Active.Name);
            return;
        }
        hasBegun = true;
        int score = ScoreManager.Instance.score;
        // Only rises are added, so the total outlives a new run: scores of 12, 0 and 5 make 17.
        if (score > lastScore) collected += score - lastScore;
        lastScore = score;
        var manager = DataManager.Instance;
        bool isThere = manager._endingAnimation is { Active: true }, hasFailed = TestUpAndDown.Instance.cameraMove.Active, isEmpty = SceneObject.Find("Charging") is not null;
        var now = new Sight
        {
            Collected = collected, Car = car.CarIndex, IsLed = car.useAutoMove, IsOnWaves = car.isInBolang, HasTip = TipManager.Instance.isOpenTip,
            IsThere = isThere, HasFailed = hasFailed, IsEmpty = isEmpty, CanChoose = manager._finalChoosePenal!.Active,
        };
        // Counts a state when it begins, not while it lasts. After a look outside the run the
        // stored value is a scene name, so a state already present on return isn't counted.
        if (seen is Sight before)
        {
            if (isThere && !before.IsThere) Arrivals++;
            if (hasFailed && !before.HasFailed) Failures++;
            if (isEmpty && !before.IsEmpty) Stops++;
        }
        // Has to follow the comparison, since it replaces the sight compared with.
        Note(now);
    }

    void Note(object now)
    {
        if (now.Equals(seen)) return;
        seen = now;
        news++;
    }

    /// <summary>What a child can tell apart.</summary>
    sealed record Sight
    {
        /// <summary>
        /// Records are equal when all their fields are, so each field here, and any added, makes a
        /// change of its value count as news.
        /// </summary>
        public int Collected, Car;
        public bool IsLed, IsOnWaves, HasTip, IsThere, HasFailed, IsEmpty, CanChoose;
    }
}
