/*
 * Lets the child drag the flour over the mixer, where Tilt turns the box and then calls Pour for
 * the effect and the sound. While canPour holds, OnFrame counts the time and grows the heap. After
 * 2.5 seconds putPosition clears the box away and moves the game on to the water; a box let go
 * before that returns to its place.
 */
using Zorbly.Fishing;

namespace Gofishing;

/// <summary>The box of flour.</summary>
public sealed class DragFlourbox : MixDragbase
{
    /// <summary>Seconds until it is empty.</summary>
    const float full = 2.5f;

    /// <summary>The heap in the mixer.</summary>
    public Transform? Targetflour;
    public SceneObject? FlourEffect;
    /// <summary>
    /// Seconds poured so far. It is never set back here, so a full count also marks the box as
    /// empty.
    /// </summary>
    [NotAuthored] public float timer;

    protected override void OnStarted() => origiPos = SceneObject.Find("搅拌物放置点")!.Transform.Position;

    protected override void PointerDownHandle(PointerEvent pointer)
    {
        if (timer >= full || canPour) return;
        AudioManager.PlayVoiceForDescription(Voices.AddFlour);
        Transform.LocalScale = new(1.1f);
    }

    protected override void DragBaseHandle(PointerEvent pointer)
    {
        if (Section == MixStoshSection.倒面粉 && !canPour && timer < full && IsOverMixer(0.44f, 0.01f)) Tilt(0.35f, Pour);
    }

    protected override void PointerUpHandle(PointerEvent pointer)
    {
        if (!canPour && timer < full + 1) putPosition();
    }

    /// <summary>After a pause it goes on pouring.</summary>
    protected override void OnResumed() { }

    protected override void OnFrame()
    {
        if (!canPour) return;
        timer += Time.Delta;
        // The heap grows evenly: after 1.25 of 2.5 seconds it has half its size. The clamp keeps
        // the last frame from overshooting.
        Targetflour!.LocalScale = new(Math.Clamp(timer / full, 0, 1));
        if (timer >= full) putPosition();
    }

    public void putPosition()
    {
        if (Section != MixStoshSection.倒面粉) return;
        // Stops a move that is still running, so that it can't pull against the ones started
        // below.
        Tweens.Of(Transform).Kill();
        AudioManager.StopSound(Sounds.FlourPours);
        Transform.LocalScale = Vector3.One;
        FlourEffect!.Active = false;
        canPour = false;
        if (timer < full)
        {
            // Flour is left, so the box must be touchable again for another try.
            Get<BoxCollider>()!.Enabled = true;
            Transform.MoveTo(origiPos, 0.3f);
        }
        else
        {
            Transform.MoveTo(MixingStoshControl.Instance.PackupPos!.Position, 1).OnEnd(() => Object.Active = false);
            // The next step begins after 0.2 seconds, while the box is still on its one-second way
            // out.
            this.InvokeWaitForSeconds(static () => MixingStoshControl.Instance.ChangeMixsetion(MixStoshSection.倒水), 0.2f);
        }
        Transform.LocalRotateTo(Quaternion.Identity, 0.2f);
    }

    void Pour()
    {
        // An active effect means that the looping sound already plays; it must not start twice.
        if (FlourEffect!.Active) return;
        FlourEffect.Active = true;
        AudioManager.PlaySound(Sounds.FlourPours, loop: true);
    }
}
