/*
 * Compares calling one delegate 10,000 times in a bare loop with hanging it on clocks through
 * AddFrameLoop, all under one owner.
 */
using Fernhold;

/// <summary>What the clocks of scripts cost beside calling the same directly.</summary>
static class ScriptBench
{
    public static void Run()
    {
        Frames.Title("Scripts");
        float time = 0;
        Action<float> call = delta => time += delta;
        var calls = Enumerable.Repeat(call, 10_000).ToArray();
        double loop = Frames.Best(() => { foreach (var each in calls) each(1 / 60f); });
        var owner = new SObjectInternal();
        Frames.Compare("10,000 loops on 100 clocks", "plain calls", loop, () =>
        {
            var root = new SceneObject().Add<VrelTimeInstruct>().Target;
            // 100 clocks with 100 loops each match the length of `calls`; change them together, or
            // the ratio compares unequal work.
            for (int i = 0; i < 100; i++)
            {
                var clock = root.GetTime(owner);
                for (int k = 0; k < 100; k++) clock.AddFrameLoop(owner, call);
            }
        });
    }
}
