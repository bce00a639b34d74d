/// <summary>A step of 300 triggers that move among each other, beside comparing each with each by distance alone.</summary>
static class PhysicsBench
{
    const int Things = 300, Steps = 600;

    public static void Run()
    {
        var transforms = new Transform[Things];
        for (int i = 0; i < Things; i++)
        {
            var thing = new SceneObject($"thing {i}");
            thing.Add<SphereCollider>().IsTrigger = true;
            thing.Add<Body>().IsKinematic = true;
            transforms[i] = thing.Transform;
        }
        Console.Out.WriteLine($"Physics, {Things} moving triggers");
        double ours = Timing.Best(Steps, () => Game.Step(Time.PhysicsStep), round => Move(transforms, round));
        double plain = Timing.Best(Steps, () => Compare(transforms), round => Move(transforms, round));
        Console.Out.WriteLine($"  a step {ours:f3} ms   bare distances {plain:f3} ms   ratio {ours / plain:f2}");
        foreach (var transform in transforms) transform.Object.DestroyNow();
    }

    /// <summary>Each on its own small circle, so that who touches whom changes all the time.</summary>
    static void Move(Transform[] things, int round)
    {
        for (int i = 0; i < Things; i++)
            things[i].LocalPosition = new(i % 25 + MathF.Sin(round * 0.05f + i), i / 25 + MathF.Cos(round * 0.03f + i), 0);
    }

    static int Compare(Transform[] things)
    {
        int touching = 0;
        for (int i = 0; i < Things; i++)
            for (int j = i + 1; j < Things; j++)
                if (Vector3.DistanceSquared(things[i].Position, things[j].Position) < 1) touching++;
        return touching;
    }
}
