using Jitter2.Collision.Shapes;

namespace Engine;

/// <summary>What touches what, and what a ray meets. Rays and queries see every collider where its object is at that moment, triggers included.</summary>
public static class Physics
{
    static readonly List<Collider> colliders = [];
    static readonly List<Collider> byPlace = [];
    static readonly List<Body> bodies = [];
    static readonly Touches collisions = new(areTriggers: false), triggers = new(areTriggers: true);
    static readonly List<RayHit> hits = [];

    static Physics()
    {
        Game.During(FramePhase.Physics, Step);
        Game.During(FramePhase.Input, Smooth);
        Pointers.Raycasters.Add(new ColliderRaycaster());
    }

    /// <summary>What pulls at all bodies, in units a second, each second.</summary>
    public static Vector3 Gravity { get; set; } = new(0, -9.81f, 0);

    // ---- rays ----

    /// <summary>The nearest collider on a ray. A collider that contains the start of the ray isn't hit.</summary>
    public static bool Raycast(Vector3 origin, Vector3 direction, out RayHit hit, float distance = float.PositiveInfinity, int mask = Layers.RayMask)
    {
        hit = new() { Distance = distance };
        if (direction == default) return false;
        var ray = new Ray(origin, Vector3.Normalize(direction));
        foreach (var collider in colliders)
            if (IsMet(collider, ray, hit.Distance, mask)) collider.Meets(ray, ref hit);
        return hit.Collider is not null;
    }

    public static bool Raycast((Vector3 Origin, Vector3 Direction) ray, out RayHit hit, float distance = float.PositiveInfinity, int mask = Layers.RayMask) =>
        Raycast(ray.Origin, ray.Direction, out hit, distance, mask);

    /// <summary>Every collider on a ray, the nearest first.</summary>
    public static RayHit[] RaycastAll(Vector3 origin, Vector3 direction, float distance = float.PositiveInfinity, int mask = Layers.RayMask)
    {
        if (direction == default) return [];
        var ray = new Ray(origin, Vector3.Normalize(direction));
        hits.Clear();
        foreach (var collider in colliders)
        {
            var hit = new RayHit { Distance = distance };
            if (IsMet(collider, ray, distance, mask) && collider.Meets(ray, ref hit)) hits.Add(hit);
        }
        hits.Sort(static (a, b) => a.Distance.CompareTo(b.Distance));
        RayHit[] found = [.. hits];
        hits.Clear(); // or it would keep what it met, and scripts on it, until the next ray
        return found;
    }

    public static RayHit[] RaycastAll((Vector3 Origin, Vector3 Direction) ray, float distance = float.PositiveInfinity, int mask = Layers.RayMask) =>
        RaycastAll(ray.Origin, ray.Direction, distance, mask);

    // ---- what is in a place ----

    public static Collider[] OverlapSphere(Vector3 center, float radius, int mask = Layers.RayMask) =>
        Overlap(new(new SphereShape(radius), center, Quaternion.Identity), mask);

    /// <param name="size">From side to side.</param>
    public static Collider[] OverlapBox(Vector3 center, Vector3 size, Quaternion? rotation = null, int mask = Layers.RayMask) =>
        Overlap(new(new BoxShape(size.ToJitter()), center, rotation ?? Quaternion.Identity), mask);

    static Collider[] Overlap(PlacedShape shape, int mask) =>
        [.. colliders.Where(collider => Layers.Has(mask, collider.Object.Layer) && IsReady(collider) && collider.Meets(shape))];

    static bool IsMet(Collider collider, in Ray ray, float distance, int mask) =>
        Layers.Has(mask, collider.Object.Layer) && IsReady(collider) && ray.Enter(collider.Placed.Low, collider.Placed.High) < distance;

    static bool IsReady(Collider collider)
    {
        collider.Follow();
        return collider.HasShape;
    }

    // ---- steps ----

    internal static void Join(Collider collider)
    {
        colliders.Add(collider);
        byPlace.Add(collider);
    }

    internal static void Leave(Collider collider)
    {
        colliders.Remove(collider);
        byPlace.Remove(collider);
        Dynamics.Remove(collider);
    }

    internal static void Join(Body body) => bodies.Add(body);

    internal static void Leave(Body body)
    {
        bodies.Remove(body);
        Dynamics.Remove(body);
    }

    static void Step()
    {
        if (bodies.Count > 0)
        {
            foreach (var collider in colliders) collider.Follow();
            Dynamics.Step(bodies, colliders, Time.PhysicsStep, collisions);
            FindTriggers();
        }
        collisions.Tell();
        triggers.Tell();
    }

    /// <summary>Steps and frames don't keep the same time; without this, what a camera follows would tremble.</summary>
    static void Smooth()
    {
        foreach (var body in bodies)
            if (body.IsSmooth) body.Show(Game.StepShare);
    }

    /// <summary>Goes through the colliders from one end of the scene to the other; only neighbours are compared.</summary>
    static void FindTriggers()
    {
        SortByPlace();
        for (int i = 0; i < byPlace.Count; i++)
        {
            var first = byPlace[i];
            for (int j = i + 1; j < byPlace.Count && byPlace[j].From <= first.To; j++)
            {
                var second = byPlace[j];
                if ((first.IsTrigger || second.IsTrigger) && first.Placed.IsNear(second.Placed) && CanMeet(first, second) && Meet(first, second))
                    triggers.Add(first, second);
            }
        }

        static bool CanMeet(Collider a, Collider b) => a.HasShape && b.HasShape && !ReferenceEquals(a.Body, b.Body);
        static bool Meet(Collider a, Collider b) => a.IsTrigger ? b.Meets(a.Placed) : a.Meets(b.Placed);
    }

    static void SortByPlace()
    {
        Vector3 sum = default, squares = default;
        foreach (var collider in byPlace)
        {
            collider.Follow();
            sum += collider.Placed.Low;
            squares += collider.Placed.Low * collider.Placed.Low;
        }
        // Along the axis on which they are spread the most, the fewest are neighbours.
        var spread = squares - sum * sum / byPlace.Count;
        int axis = spread.X >= spread.Y && spread.X >= spread.Z ? 0 : spread.Y >= spread.Z ? 1 : 2;
        foreach (var collider in byPlace)
        {
            collider.From = collider.Placed.Low[axis];
            collider.To = collider.Placed.High[axis];
        }
        // Nearly sorted since the last step, which makes this the fastest way.
        for (int i = 1; i < byPlace.Count; i++)
        {
            var collider = byPlace[i];
            int at = i;
            for (; at > 0 && byPlace[at - 1].From > collider.From; at--) byPlace[at] = byPlace[at - 1];
            byPlace[at] = collider;
        }
    }
}
