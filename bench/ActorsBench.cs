/*
 * Measures what behaviour trees, ground agents and timelines add to a frame, each beside a
 * hand-written loop over bare transforms. The three measurements take the same path: fill the
 * scene through Place, time the loop with Frames.Best, empty the scene, then hand Frames.Compare a
 * delegate that builds the real objects. Compare steps the game with them, clears them and
 * subtracts the time of the empty scene. The nested tasks and the component hold what the engine
 * runs during those steps.
 */
using Lumetto.CodingTools;

/// <summary>What decides, walks and plays by itself in a scene: behaviour trees, ways on the ground, timelines.</summary>
static class ActorsBench
{
    const int deciders = 500, walkers = 40, players = 20, tracks = 10, movers = players * tracks;

    public static void Run()
    {
        Frames.Title("Actors");
        Trees();
        Ways();
        Timelines();
    }

    static void Trees()
    {
        var places = new Transform[deciders];
        for (int i = 0; i < deciders; i++) places[i] = Place(i);
        double plain = Frames.Best(() =>
        {
            foreach (var place in places)
            {
                // Only the first place, at the origin, takes this branch, and doubling zero leaves
                // it there. The others begin at a length of 1 or more and go on along X.
                if (place.Position.Length() < 1) place.Position *= 2;
                else place.Position += new Vector3(Time.Delta, 0, 0);
            }
        });
        // If the plain transforms stayed, they would be in the scene while Compare times the trees
        // but gone when it times the empty scene, so their cost would be charged to the trees.
        Frames.Clear();
        Frames.Compare($"{deciders} behaviour trees", "ifs in a loop", plain, static () =>
        {
            for (int i = 0; i < deciders; i++)
                Place(i).Add<BehaviourTree>().Root = new TreeSelector(new TreeSequence(new IsInMiddle(), new Leave()), new Stroll()) { IsWatchful = true };
        });
    }

    /// <summary>The plain way goes straight on and only measures how far the others are.</summary>
    static void Ways()
    {
        var places = new Transform[walkers];
        for (int i = 0; i < walkers; i++) places[i] = Place(i);
        int touching = 0;
        double plain = Frames.Best(() =>
        {
            foreach (var place in places)
            {
                place.Position += new Vector3(Time.Delta, 0, 0);
                // Each place also meets itself at distance 0, so one frame takes 40 x 40 = 1600
                // distances and adds at least 40 to touching.
                foreach (var other in places)
                    if (Vector3.DistanceSquared(place.Position, other.Position) < 1) touching++;
            }
        });
        Frames.Clear();
        Frames.Compare($"{walkers} on their ways", "straight on", plain, static () =>
        {
            for (int i = 0; i < walkers; i++) Place(i).Add<Wanderer>();
        });
    }

    static void Timelines()
    {
        var places = new Transform[movers];
        for (int i = 0; i < movers; i++) places[i] = Place(i);
        float time = 0;
        double plain = Frames.Best(() =>
        {
            // The game isn't stepped in this loop, so it keeps its own clock; the remainder by 1
            // below starts the way again each second.
            time += 1 / 60f;
            foreach (var place in places) place.Position = Vector3.Lerp(default, Vector3.UnitX, Ease.OutQuad.At(time % 1));
        });
        Frames.Clear();
        Frames.Compare($"{players} timelines, {tracks} tracks", "moved in a loop", plain, static () =>
        {
            for (int one = 0; one < players; one++)
            {
                var player = new SceneObject("Player").Add<TimelinePlayer>();
                player.Wrap = TimelineWrap.Loop;
                player.Timeline = new() { Tracks = [.. Enumerable.Range(0, tracks).Select(static i => new PositionInfoTrack { Name = $"{i}", Clips = [Move()] })] };
                // The binding finds its track by name, so these strings must match the names given
                // to the tracks above, "0" to "9".
                for (int i = 0; i < tracks; i++) player.SetBinding($"{i}", Place(i));
            }
        });
    }

    static TimelineClip Move()
    {
        var clip = new PositionInfoClip { template = new() { Curve = new(Ease.OutQuad) } };
        clip.template.EndValue.position = Vector3.UnitX;
        return new() { Content = clip };
    }

    static Transform Place(int i)
    {
        var place = new SceneObject($"{i}").Transform;
        // Rows of 25, one unit apart: number 30 stands at (5, 0, 1).
        place.Position = new(i % 25, 0, i / 25);
        return place;
    }

    sealed class IsInMiddle : TreeCondition
    {
        protected override bool IsMet() => Object.Transform.Position.Length() < 1;
    }

    sealed class Leave : TreeTask
    {
        protected override TreeStatus OnUpdate()
        {
            // Doubling takes an object at 0.5 to 1, which IsMet no longer counts as the middle,
            // since it asks for less than 1.
            Object.Transform.Position *= 2;
            return TreeStatus.Success;
        }
    }

    sealed class Stroll : TreeTask
    {
        protected override TreeStatus OnUpdate()
        {
            Object.Transform.Position += new Vector3(Time.Delta, 0, 0);
            // Stroll never reports an end, so it goes on until something else in the tree takes
            // over.
            return TreeStatus.Running;
        }
    }

    sealed class Wanderer : Component
    {
        GroundAgent way = null!;

        protected override void OnCreated() => way = Object.Add<GroundAgent>();

        protected override void OnFrame()
        {
            if (way.RemainingDistance < 0.1f) way.Destination = new(Chance.Range(0f, 25f), 0, Chance.Range(0f, 25f));
        }
    }
}
