namespace Studio;

/// <summary>What faces do, the same for all characters.</summary>
static class Expressions
{
    /// <summary>Eyes shut for a moment.</summary>
    public static Motion Blink(this Motion motion, params float[] moments) =>
        motion.Shut([.. moments.Select(moment => (moment - 0.05f, moment + 0.07f))]);

    /// <summary>Eyes close to two happy arcs while the mouth opens wide.</summary>
    public static Motion Laugh(this Motion motion, float from = 0.25f, float to = 0.98f) =>
        motion.Shut((from, to)).Open((0, 1), (from, 1.35f), (to, 1.3f), (motion.Length, 1));

    /// <summary>Heavy lids, and the laughing mouth upside down.</summary>
    public static Motion Pout(this Motion motion, bool turnMouth = true)
    {
        motion.Reveal("Lid", 1.02f, (0, 1), (motion.Length, 1));
        return turnMouth && motion.Has("Mouth")
            ? motion.Turn("Mouth", (0, 0, 0, 180))
                .Scale("Mouth", (0, 0.7f, 0.45f, 1), (motion.Length / 2, 0.75f, 0.38f, 1), (motion.Length, 0.7f, 0.45f, 1))
            : motion.Open((0, 0.3f), (motion.Length, 0.3f));
    }

    public static Motion Chatter(this Motion motion) =>
        motion.Open((0, 0.4f), (0.14f, 1.25f), (0.28f, 0.35f), (0.45f, 1.15f), (0.6f, 0.6f), (0.75f, 0.25f), (0.95f, 1.3f), (1.1f, 0.4f),
            (1.25f, 1.1f), (1.45f, 0.3f), (1.65f, 1), (2, 0.4f));

    /// <summary>Opens a mouth by its height, or a beak by its jaw: 0 is shut, 1 a friendly rest.</summary>
    public static Motion Open(this Motion motion, params (float Time, float Width)[] keys) => motion.Has("Jaw")
        ? motion.Turn("Jaw", [.. keys.Select(key => new KeyPose(key.Time, 30 * key.Width - 8, 0, 0))])
        : motion.Scale("Mouth", [.. keys.Select(key => new KeyPose(key.Time, 1.15f - 0.15f * key.Width, key.Width, 1))]);

    /// <summary>While shut, an eye flattens into the head and its arc comes out.</summary>
    public static Motion Shut(this Motion motion, params (float From, float To)[] times)
    {
        var eyes = new List<KeyPose> { (0, 1, 1, 1) };
        var arcs = new List<(float, float)> { (0, 0) };
        foreach (var (from, to) in times)
        {
            eyes.AddRange([(from - 0.05f, 1, 1, 1), (from, 0.85f, 0.1f, 0.85f), (from + 0.02f, 0, 0, 0)]);
            eyes.AddRange([(to - 0.02f, 0, 0, 0), (to, 0.85f, 0.1f, 0.85f), (to + 0.08f, 1, 1, 1)]);
            arcs.AddRange([(from - 0.05f, 0), (from, 1), (to, 1), (to + 0.05f, 0)]);
        }
        eyes.Add((motion.Length, 1, 1, 1));
        arcs.Add((motion.Length, 0));
        return motion.ScaleBoth("Eye", [.. eyes]).Reveal("Laugh", 1, [.. arcs]);
    }

    /// <summary>Brings what waits behind the eyes before them.</summary>
    static Motion Reveal(this Motion motion, string what, float reach, params (float Time, float Share)[] keys)
    {
        foreach (string side in (string[])["R", "L"])
        {
            var way = (motion.Rest("Eye" + side) - motion.Rest(what + side)) * reach;
            motion.Move(what + side, [.. keys.Select(key => new KeyPose(key.Time, way.X * key.Share, way.Y * key.Share, way.Z * key.Share))]);
        }
        return motion;
    }
}
