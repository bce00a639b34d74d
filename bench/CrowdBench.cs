/*
 * Times the frames of one crowded scene in a hidden window and prints a line of wall time,
 * processor time and garbage. Build replaces whatever the scene holds with a camera, characters
 * and scenery, and 120 frames pass unmeasured before 300 are timed. Strolling moves the characters
 * from within Game.Step. The benchmark's own Step also swaps the screen buffer, so showing the
 * picture belongs to each time.
 */
using System.Diagnostics;
using Raylib_cs;
using Camera = Engine.Camera;
using Color = Engine.Color;
using Mesh = Engine.Mesh;
using Transform = Engine.Transform;
using Window = Engine.Window;

/// <summary>
/// The fullest picture that a game may show: 16 characters in motion among 100,000 triangles, at 1280 x 720. It has to
/// run 30 times a second on eight cores without a graphics card. Needs the app's content.
/// </summary>
static class CrowdBench
{
    const int characters = 16, wanted = 100_000, frames = 300;

    static readonly string[] cast = ["Finch", "Rabbit", "Hedgehog", "Hippo"], things = ["Tree", "Pine", "Bush", "House", "Mushroom", "Fence"];

    public static void Run()
    {
        Window.Open("Bench", hidden: true);
        Log.ToConsole = false;
        int triangles = Build();
        for (int i = 0; i < 120; i++) Step();
        var times = new double[frames];
        var work = Process.GetCurrentProcess().TotalProcessorTime;
        // Read after the array and the process object are made, so neither counts as garbage. It
        // covers this thread alone, while the processor time covers the whole process.
        long garbage = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < frames; i++)
        {
            long start = Stopwatch.GetTimestamp();
            Step();
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        garbage = GC.GetAllocatedBytesForCurrentThread() - garbage;
        work = Process.GetCurrentProcess().TotalProcessorTime - work;
        Array.Sort(times);
        Console.Out.WriteLine($"Crowd, {characters} characters, {triangles} triangles: best {times[0]:f1} ms, half below {times[frames / 2]:f1} ms, {work.TotalMilliseconds / frames:f1} ms of all processors, {garbage / frames} bytes of garbage a frame");
    }

    static int Build()
    {
        // Walks over a copy, because destroying objects changes what is being listed.
        foreach (var thing in SceneObject.Everything().ToArray()) thing.DestroyNow();
        var camera = new SceneObject("Camera") { Tag = Camera.MainTag }.Add<Camera>();
        camera.FieldOfView = 40;
        camera.Transform.Position = new(0, 9, -16);
        camera.Transform.LookAt(new(0, 0, 2));
        int triangles = 0;
        for (int i = 0; i < characters; i++)
        {
            // Two rows of eight: number 9 stands at x = 1.9 - 6.6 = -4.7 and z = 2.5 - 4 = -1.5.
            var who = Put(cast[i % cast.Length], new(i % 8 * 1.9f - 6.6f, 0, i / 8 * 2.5f - 4));
            // Each starts a sixteenth further into the clip, so they aren't all in the same pose.
            who.Get<Animator>()!.Play("happy", normalizedTime: i / 16f);
            who.Add<Strolling>();
        }
        // The triangle count ends this loop, not the number of things, so the total passes the
        // wanted one by less than one model.
        for (int i = 0; triangles < wanted; i++) Put(things[i % things.Length], new(i % 14 * 1.5f - 10, 0, i / 14 * 1.5f + 1));
        return triangles;

        SceneObject Put(string model, Vector3 place)
        {
            var thing = Resources.Load<SceneObject>("models/" + model)!.Copy();
            thing.Transform.Position = place;
            thing.Transform.LocalEuler = new(0, 180, 0);
            triangles += (thing.Get<SkinnedMeshRenderer>()?.Mesh ?? thing.Get<MeshRenderer>()!.Mesh!).Triangles.Length / 3;
            return thing;
        }
    }

    static void Step()
    {
        Game.Step();
        Raylib.SwapScreenBuffer();
    }

    sealed class Strolling : Component
    {
        /// <summary>
        /// The speed is a cosine, so the way is a sine: each sways within one unit along X and is
        /// back after about 3.1 seconds. Z shifts the phase, so the two rows sway out of step.
        /// </summary>
        protected override void OnFrame() => Transform.Position += Vector3.UnitX * (MathF.Cos(Time.Now * 2 + Transform.Position.Z) * Time.Delta);
    }
}
