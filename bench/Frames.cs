/// <summary>What something adds to a frame, beside the plainest way to do the same, and whether it leaves garbage.</summary>
static class Frames
{
    const int Count = 300, Rounds = 12;

    public static void Title(string what) => Console.Out.WriteLine($"{what}, microseconds a frame, best of {Rounds} rounds of {Count} frames");

    /// <param name="plain">What <see cref="Best"/> said of the plain way.</param>
    /// <param name="build">Makes the objects, which are gone again afterwards.</param>
    public static void Compare(string name, string plainName, double plain, Action build)
    {
        build();
        double ours = Best(static () => Game.Step());
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < Count; i++) Game.Step();
        long garbage = GC.GetAllocatedBytesForCurrentThread() - before;
        Clear();
        double empty = Best(static () => Game.Step());
        Console.Out.WriteLine($"  {name,-25} {ours - empty,7:f1}   {plainName,-20} {plain,7:f1}   ratio {(ours - empty) / plain:f2}   {garbage} bytes in {Count} frames");
    }

    /// <summary>Microseconds a frame.</summary>
    public static double Best(Action frame) => Timing.Best(Rounds, () =>
    {
        for (int i = 0; i < Count; i++) frame();
    }) * 1000 / Count;

    public static void Clear()
    {
        Tweens.All.Kill();
        foreach (var root in Scenes.Active.Roots.ToArray()) root.Destroy();
        Game.Step();
    }
}
