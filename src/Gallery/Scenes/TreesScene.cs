/*
 * Lets one big ball circle among twelve little ones that are steered by behaviour trees. Each tree
 * tries its branches in order: freeze when the big one is very close, flee when it is near,
 * otherwise stroll. The conditions and Flee read the big ball's transform, and the tasks change
 * the little one's own transform directly.
 */
namespace Gallery;

sealed class TreesScene : GalleryScene
{
    public override string Title => "Little ones stroll about, flee from the big one, and freeze for a moment when they are caught";
    public override float PictureAt => 2;

    public override void Build()
    {
        LookFrom(0, 9, -9);
        var big = Lump(new(0.9f), 0x7a4fd0, 0xb08af0);
        big.Add<Big>();
        for (int i = 0; i < 12; i++)
        {
            var little = Lump(new(0.3f), 0xff8a2a, 0xffe06a);
            // Four columns and three rows: i = 6 stands at x = 1, z = 0.
            little.Transform.Position = new(i % 4 * 2 - 3, 0, i / 4 * 2 - 2);
            // The order matters: whatever is within 1.3 is also within 3, so Flee placed first
            // would keep Freeze from its turn.
            little.Add<BehaviourTree>().Root = new TreeSelector(
                new TreeSequence(new IsNear { Of = big.Transform, Distance = 1.3f }, new Freeze()),
                new TreeSequence(new IsNear { Of = big.Transform, Distance = 3 }, new Flee { From = big.Transform }) { IsWatchful = true },
                new Stroll()) { IsWatchful = true };
        }
    }

    static SceneObject Lump(Vector3 radii, int low, int high)
    {
        var lump = new SceneObject("Lump").Add(new MeshRenderer { Mesh = Shapes.Ball(radii, low, high) });
        return lump.Object;
    }

    sealed class Big : Component
    {
        /// <summary>
        /// An ellipse 6 wide and 4 deep, with one round in 2π, about 6.3 seconds.
        /// </summary>
        protected override void OnFrame() => Transform.Position = new(MathF.Cos(Time.Now) * 3, 0, MathF.Sin(Time.Now) * 2);
    }

    sealed class IsNear : TreeCondition
    {
        public Transform? Of;
        public float Distance;
        protected override bool IsMet() => Vector3.Distance(Of!.Position, Object.Transform.Position) < Distance;
    }

    sealed class Freeze : TreeTask
    {
        float start;
        /// <summary>
        /// Taken anew at each start, so each freeze gets its full 0.6 seconds.
        /// </summary>
        protected override void OnStarted() => start = Time.Now;
        protected override TreeStatus OnUpdate()
        {
            Object.Transform.LocalScale = new(1 + MathF.Sin(Time.Now * 40) * 0.1f);
            // Failure rather than success lets the selector go on to its next branch, so the
            // little one can flee.
            return Time.Now - start < 0.6f ? TreeStatus.Running : TreeStatus.Failure;
        }
    }

    sealed class Flee : TreeTask
    {
        public Transform? From;
        protected override TreeStatus OnUpdate()
        {
            var place = Object.Transform.Position;
            // Runs at 3 units a second, three times the strolling speed, and is held inside the
            // field.
            Object.Transform.Position = Vector3.Clamp(place + Vector3.Normalize(place - From!.Position) * (Time.Delta * 3), new(-5, 0, -3), new(5, 0, 4));
            // Doesn't end by itself; the tree around it has to break it off.
            return TreeStatus.Running;
        }
    }

    sealed class Stroll : TreeTask
    {
        Vector3 goal;
        /// <summary>
        /// The goals lie inside the field that Flee clamps to, so they can be reached from anywhere
        /// in it.
        /// </summary>
        protected override void OnStarted() => goal = new(Chance.Range(-4f, 4f), 0, Chance.Range(-2.5f, 3.5f));
        protected override TreeStatus OnUpdate()
        {
            var way = goal - Object.Transform.Position;
            // Stopping at 0.1 keeps the direction below from being taken of a zero vector.
            if (way.Length() < 0.1f) return TreeStatus.Success;
            Object.Transform.Position += Vector3.Normalize(way) * Time.Delta;
            return TreeStatus.Running;
        }
    }
}
