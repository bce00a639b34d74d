/*
 * Adds opening and closing tweens to a window and keeps the window system's stack in step with
 * them. OpenOnTop is the way in.
 */
using Lumetto.Yiro;

namespace Gallery;

/// <summary>A window that swells up and shrinks away, and is on the stack meanwhile.</summary>
sealed class PlayWindow : YiroWindow
{
    public void OpenOnTop()
    {
        // The last sibling is drawn over the others.
        Transform.MoveToEnd();
        Open();
        WindowSystem.Ins.AddToStack(this);
    }

    protected override void PlayOpenAnimation(Action onComplete) => Play(0.3f, 1, Ease.OutBack, onComplete);

    protected override void PlayCloseAnimation(Action onComplete)
    {
        // Leaves the stack before the shrinking starts, so a second Escape meanwhile goes to the
        // window below.
        WindowSystem.Ins.RemoveFromStack(this);
        Play(1, 0.01f, Ease.InBack, onComplete);
    }

    void Play(float from, float to, Ease ease, Action onComplete)
    {
        Tweens.Of(Transform).Kill();
        Transform.LocalScale = new(from);
        Transform.ScaleTo(to, 0.25f).Ease(ease).InRealTime().OnEnd(onComplete);
    }

    protected override void OnDestroyed() => WindowSystem.Ins.RemoveFromStack(this);
}
