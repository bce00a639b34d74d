/*
 * Gives each distinct pair of path and property one slot, so that a pose is a plain array of
 * Vector4 indexed by slot. The constructor finds the targets and reads their rest values, so the
 * hierarchy must be at rest when it runs. Afterwards a caller fills a pose with Rest, lays clips
 * over it with Sample, blends poses with Mix and hands the result to the hierarchy with Write.
 * Nothing moves before Write.
 */
namespace Engine;

/// <summary>Ties clips to a hierarchy: each value that any of them moves gets a slot, whose rest is what the value was before.</summary>
sealed class ClipBinding
{
    /// <summary>
    /// The numbers are slots, -1 for a part that no clip moves.
    /// </summary>
    sealed record Joint(Transform Transform, int Position, int Rotation, int Scale);

    readonly Transform root;
    /// <summary>
    /// Runs parallel to each clip's Tracks, with -1 for a track that has no keys or no target.
    /// </summary>
    readonly Dictionary<AnimationClip, int[]> slotsOfTracks = [];
    readonly Vector4[] rest;
    /// <summary>
    /// Marks slots that hold quaternions, which Sample must convert to and Mix must normalize.
    /// </summary>
    readonly bool[] isRotation;
    readonly Joint[] joints;
    readonly (int Slot, AnimatedValue Value)[] others;

    public ClipBinding(Transform root, IEnumerable<AnimationClip> clips)
    {
        this.root = root;
        var slots = new Dictionary<(string Path, string Property), int>();
        var things = new Dictionary<string, Transform?>();
        var values = new List<Target>();
        // Clips share slots: if one moves an arm's position and rotation and the next its rotation
        // and scale, they get 0, 1 and 1, 2, three slots in all.
        foreach (var clip in clips)
            slotsOfTracks[clip] = Array.ConvertAll(clip.Tracks, track => track.Keys.Length == 0 ? -1 : SlotOf(track.Path, track.Property));

        rest = values.Select(static value => ReadRest(value.Thing, value.Property, value.Value)).ToArray();
        isRotation = values.Select(static value => value.Property == ClipTrack.Rotation).ToArray();
        others = values.Index().Where(static entry => entry.Item.Value is not null).Select(static entry => (entry.Index, entry.Item.Value!)).ToArray();
        // Grouped by transform, so that Write sets position, rotation and scale in one call.
        joints = values.Where(static value => value.Value is null).Select(static value => value.Thing).Distinct()
            .Select(thing => new Joint(thing, Place(thing, ClipTrack.Position), Place(thing, ClipTrack.Rotation), Place(thing, ClipTrack.Scale))).ToArray();

        int Place(Transform thing, string property) => values.FindIndex(value => ReferenceEquals(value.Thing, thing) && value.Property == property);

        // What the hierarchy doesn't have gets -1: models share clips without having all the same parts.
        int SlotOf(string path, string property)
        {
            // Misses are stored too, so a part that isn't there is searched only once.
            if (slots.TryGetValue((path, property), out int known)) return known;
            if (!things.TryGetValue(path, out var thing)) things[path] = thing = path == "" ? root : root.Find(path);
            if (thing is null) return slots[(path, property)] = -1;
            bool isPlace = property is ClipTrack.Position or ClipTrack.Rotation or ClipTrack.Scale;
            var value = isPlace ? null : AnimatedValue.Find(thing.Object, property);
            if (!isPlace && value is null) return slots[(path, property)] = -1;
            values.Add(new(thing, property, value));
            return slots[(path, property)] = values.Count - 1;
        }
    }

    public int SlotCount => rest.Length;
    public Transform Root => root;

    public void Rest(Span<Vector4> pose) => rest.CopyTo(pose);

    /// <summary>Lays a moment of a clip over a pose.</summary>
    public void Sample(AnimationClip clip, float time, Span<Vector4> pose)
    {
        // The clip must be one that the constructor was given, otherwise the lookup throws. Slots
        // that it doesn't move keep what the pose already holds.
        var tracks = clip.Tracks;
        var slots = slotsOfTracks[clip];
        for (int i = 0; i < slots.Length; i++)
        {
            int slot = slots[i];
            if (slot < 0) continue;
            var value = tracks[i].At(time);
            // Rotation keys are Euler angles; they are interpolated as angles and only then made a
            // quaternion.
            pose[slot] = isRotation[slot] ? Quaternion.FromEuler(value.AsVector3()).AsVector4() : value;
        }
    }

    /// <summary>Blends a pose towards another.</summary>
    public void Mix(Span<Vector4> pose, ReadOnlySpan<Vector4> other, float share)
    {
        // A share of 0 keeps the pose, 1 gives the other.
        for (int i = 0; i < pose.Length; i++)
        {
            if (pose[i] == other[i]) continue;
            // The short way round, and close enough to an even turn for a fade.
            var end = isRotation[i] && Vector4.Dot(pose[i], other[i]) < 0 ? -other[i] : other[i];
            // A straight blend shortens a quaternion: halfway between turns 90 degrees apart its
            // length is about 0.92, so it is normalized.
            var mixed = Vector4.Lerp(pose[i], end, share);
            pose[i] = isRotation[i] ? Vector4.Normalize(mixed) : mixed;
        }
    }

    public void Write(ReadOnlySpan<Vector4> pose)
    {
        foreach (var (transform, position, rotation, scale) in joints)
        {
            // Objects may be destroyed while the binding lives on; the rest of the hierarchy still
            // gets its pose.
            if (transform.IsDestroyed) continue;
            transform.SetLocal(
                position < 0 ? null : pose[position].AsVector3(),
                rotation < 0 ? null : pose[rotation].AsQuaternion(),
                scale < 0 ? null : pose[scale].AsVector3());
        }
        foreach (var (slot, value) in others) value.Write(pose[slot]);
    }

    /// <summary>
    /// The last case can rely on a value, since SlotOf adds no other property without one.
    /// </summary>
    static Vector4 ReadRest(Transform thing, string property, AnimatedValue? value) => property switch
    {
        ClipTrack.Position => thing.LocalPosition.AsVector4(),
        ClipTrack.Rotation => thing.LocalRotation.AsVector4(),
        ClipTrack.Scale => thing.LocalScale.AsVector4(),
        _ => value!.Read(),
    };

    readonly record struct Target(Transform Thing, string Property, AnimatedValue? Value);
}
