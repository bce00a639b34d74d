namespace Engine;

/// <summary>Lets an <see cref="Animator"/> go to one of its states. It stays there until another one comes.</summary>
public sealed class StateCue : TimelineCue
{
    public string State = "";

    /// <summary>Seconds in which it takes over.</summary>
    public float Fade = 0.2f;

    protected internal override void Begin(TimelineNode node, EngineObject bound)
    {
        if (bound is not Animator animator) return;
        float length = animator.LengthOf(State);
        animator.CrossFade(State, Fade, normalizedTime: length > 0 ? (float)node.Time / length : 0);
    }
}
