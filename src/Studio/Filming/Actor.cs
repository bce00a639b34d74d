using System.Collections;

namespace Studio;

/// <summary>One of the cast in a film: plays its motions, and looks and leans beside them.</summary>
[ExecutionOrder(100)]
public sealed class Actor : Component, ITweenTarget<Actor>
{
    readonly Dictionary<string, Bend> bends = [];
    Animator? animator;

    protected override void OnCreated() => animator = Get<Animator>();

    /// <summary>Changes over to another motion.</summary>
    public void Do(string motion, float fade = 0.25f, float from = 0) => animator?.CrossFade(motion, fade, normalizedTime: from);

    public float Speed { set => animator?.Speed = value; }

    /// <summary>Walks there, looking where it goes, and stands.</summary>
    public IEnumerator WalkTo(Vector3 place, float speed = 1.6f, string how = "walk")
    {
        var way = place - Transform.LocalPosition;
        float seconds = way.Length() / speed;
        Transform.LocalRotateTo(Quaternion.Looking(way with { Y = 0 }, Vector3.UnitY), 0.25f);
        Do(how);
        yield return Transform.LocalMoveTo(place, seconds).Ease(Ease.Linear);
        Do("idle");
    }

    /// <summary>Turns around its own axis: 180 looks at a camera that looks along z.</summary>
    public Tween TurnTo(float degrees, float seconds = 0.4f) => Transform.LocalRotateTo(new Vector3(0, degrees, 0), seconds).Ease(Ease.InOutSine);

    /// <summary>Bends a joint on top of what its motion does, until it is bent back.</summary>
    public Tween Lean(string joint, float x, float y, float z, float seconds = 0.3f, Ease ease = Ease.InOutSine)
    {
        if (!bends.TryGetValue(joint, out var bend))
            bends[joint] = bend = new(Find(Transform, joint) ?? throw new ArgumentException($"{Name} has no {joint}"));
        return this.Change(_ => bend.Angles, (_, value) => bend.Angles = value, new Vector3(x, y, z), MathF.Max(seconds, 0.001f)).Ease(ease);
    }

    protected override void OnLateFrame()
    {
        foreach (var bend in bends.Values) bend.Apply();
    }

    static Transform? Find(Transform parent, string name)
    {
        foreach (var child in parent.Children)
            if (child.Object.Name == name) return child;
            else if (Find(child, name) is { } found) return found;
        return null;
    }

    sealed class Bend(Transform joint)
    {
        Quaternion before, after;

        public Vector3 Angles;

        public void Apply()
        {
            // The motion may not touch this joint: then what was added to it stays there.
            if (joint.LocalRotation != after) before = joint.LocalRotation;
            joint.LocalRotation = after = before * Quaternion.FromEuler(Angles);
        }
    }
}
