/*
 * Converts each track of a motion into a clip track that finds its joint by path, with the key's
 * one slope used on both sides.
 */
namespace Studio;

/// <summary>Turns a model's motion into a clip for the animator on the object above the model's root joint.</summary>
public static class MotionClip
{
    public static AnimationClip ToClip(this Motion motion, ModelDesign model) => new()
    {
        Name = motion.Name,
        Length = motion.Length,
        IsLooping = motion.Loops,
        Tracks = [.. motion.Tracks.Select(track => new ClipTrack
        {
            Path = PathOf(model, track.Joint),
            Property = track.Channel switch
            {
                Channel.Position => ClipTrack.Position,
                Channel.Rotation => ClipTrack.Rotation,
                _ => ClipTrack.Scale,
            },
            Keys = [.. track.Keys.Select(static key => new ClipKey(key.Time, key.Value.AsVector4(), key.Slope.AsVector4(), key.Slope.AsVector4()))],
        })],
    };

    /// <summary>
    /// Climbs to the joint without a parent and joins names on the way back, as in
    /// Root/Stem0/Stem1. The root's own name is included, and an unknown joint throws.
    /// </summary>
    static string PathOf(ModelDesign model, string joint) =>
        model.Joints.First(each => each.Name == joint).Parent is { } parent ? $"{PathOf(model, parent)}/{joint}" : joint;
}
