/*
 * Times four ways of making a frame in a hidden window: labels left alone, all moved, all given
 * new text, and as many texts drawn by Raylib directly. Best returns the lowest time of each way
 * in the order they are passed, and Run picks them out by index, so the two must stay in step.
 * Afterwards Run counts what a resting frame allocates.
 */
using System.Diagnostics;
using Raylib_cs;

/// <summary>Draws 200 labels through the engine, resting and changing, beside the same by Raylib's own calls. Needs a display.</summary>
static class UiBench
{
    const int Frames = 300, Labels = 200;

    public static void Run()
    {
        Engine.Window.Open("Bench", 1280, 720, hidden: true);
        var canvas = new SceneObject("Canvas").Add<Canvas>();
        var labels = Enumerable.Range(0, Labels).Select(i =>
        {
            var label = new SceneObject("Label", canvas.Transform).Add<RichTextLabel>();
            label.Text = Text(i);
            label.FontSize = 30;
            // Eight to a row: label 9 lands at 160 + 220 = 380 and 40 + 42 = 82.
            label.Box.Place(Vector2.Zero, new(160 + i % 8 * 220, 40 + i / 8 * 42), new(210, 40));
            return label;
        }).ToArray();
        int turn = 0;
        var font = Raylib.GetFontDefault();
        var best = Best(
            static () => Game.Step(),
            () =>
            {
                turn++;
                // Odd turns add 1 and even ones take it away, so labels move in each of these
                // frames without drifting off.
                foreach (var label in labels) label.Box.AnchoredPosition += new Vector2(turn % 2 * 2 - 1, 0);
                Game.Step();
            },
            () =>
            {
                turn++;
                // Adding the turn gives each label another text than it had in the last such
                // frame.
                for (int i = 0; i < Labels; i++) labels[i].Text = Text(i + turn);
                Game.Step();
            },
            () =>
            {
                Raylib.BeginDrawing();
                Raylib.ClearBackground(Raylib_cs.Color.Black);
                for (int i = 0; i < Labels; i++)
                    Raylib.DrawTextEx(font, Text(i), new(36 + i % 8 * 147, 680 - i / 8 * 28), 20, 2, Raylib_cs.Color.White);
                // Raylib gathers draw calls in a batch; unless it is sent here, the time could
                // miss the last labels.
                Rlgl.DrawRenderBatchActive();
            });
        var resting = best[0];
        var moving = best[1];
        var changing = best[2];
        var plain = best[3];
        // One step stays outside the count, as the frames timed last were Raylib's own.
        Game.Step();
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 100; i++) Game.Step();
        long garbage = (GC.GetAllocatedBytesForCurrentThread() - before) / 100;
        Console.Out.WriteLine($"{Labels} labels, best of {Frames} frames");
        Console.Out.WriteLine($"  resting  {resting,6:f2} ms   Raylib {plain,6:f2} ms   ratio {resting / plain:f2}   {garbage} bytes of garbage a frame");
        Console.Out.WriteLine($"  moving   {moving,6:f2} ms   ratio {moving / plain:f2}");
        Console.Out.WriteLine($"  changing {changing,6:f2} ms   ratio {changing / plain:f2}");
    }

    static string Text(int i) => $"Label no. {i}";

    /// <summary>All ways in turns, so that whatever else the machine does meets each. Reading a pixel waits until everything is really drawn.</summary>
    static unsafe double[] Best(params Action[] ways)
    {
        var best = Enumerable.Repeat(double.MaxValue, ways.Length).ToArray();
        for (int i = 0; i < Frames * ways.Length; i++)
        {
            // Ten frames in a row for each way: with four ways, frames 0 to 9 are the first's, and
            // so are 40 to 49.
            int way = i / 10 % ways.Length;
            long start = Stopwatch.GetTimestamp();
            ways[way]();
            Raylib.MemFree(Rlgl.ReadScreenPixels(1, 1));
            best[way] = Math.Min(best[way], Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        return best;
    }
}
