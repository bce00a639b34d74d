namespace Zorbly.Home;

/// <summary>A shy animal behind a bush or a fence: comes up, waves and hides again. It laughs when it is touched.</summary>
public sealed class Neighbour : Component, IPointerDown
{
    /// <summary>How far it comes up from where it hides.</summary>
    public float Height = 1.5f;
    public AudioClip? Giggle;

    float leaves, laughsUntil;
    Animator? animator;

    public void Peep()
    {
        if (Object.Active) return;
        Object.Active = true;
        StartRoutine(Visit());
    }

    public void OnPointerDown(PointerEvent pointer)
    {
        if (animator is null || Time.Now > leaves) return;
        Audio.Play(Giggle, 0.7f);
        leaves = Time.Now + 1.2f;
        if (Time.Now < laughsUntil) return;
        laughsUntil = leaves;
        animator.CrossFade("happy", 0.15f, normalizedTime: 0);
    }

    IEnumerator Visit()
    {
        animator = Get<Animator>()!;
        float hidden = Transform.LocalPosition.Y;
        leaves = Time.Now + 3.5f;
        yield return Transform.LocalMoveYTo(hidden + Height, 0.5f).Ease(Ease.OutBack);
        animator.CrossFade("wave", 0.2f);
        while (Time.Now < leaves) yield return null;
        yield return Transform.LocalMoveYTo(hidden, 0.4f).Ease(Ease.InBack);
        Object.Active = false;
    }
}
