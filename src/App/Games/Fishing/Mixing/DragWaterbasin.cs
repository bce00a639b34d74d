/*
 * Carries the water bowl to the mixer and empties it there over 2.5 seconds. Tilt sets canPour,
 * OnFrame then counts timer up and derives both water levels from it, and putPosition ends the
 * pour. An interrupted pour keeps its timer, so the next one goes on from there; a completed one
 * sends the game on to mixing.
 */
using Zorbly.Fishing;

namespace Gofishing;

/// <summary>The bowl of water.</summary>
public sealed class DragWaterbasin : MixDragbase
{
    /// <summary>Seconds until it is empty.</summary>
    const float full = 2.5f;

    /// <summary>The water in the mixer, and what is still in the bowl.</summary>
    public SceneObject? Targetwater;
    public Transform? Basinwater;
    public SceneObject? waterEffect;
    [NotAuthored] public float timer;

    /// <summary>How high the water stands in the bowl.</summary>
    float lowY = 0.0855f;
    Material targetwaterMaterial = null!;

    protected override void OnStarted()
    {
        origiPos = SceneObject.Find("搅拌物放置点")!.Transform.Position;
        targetwaterMaterial = Targetwater!.Get<Renderer>()!.Material;
    }

    protected override void PointerDownHandle(PointerEvent pointer)
    {
        if (timer >= full || canPour) return;
        AudioManager.PlayVoiceForDescription(Voices.AddWater);
        Transform.LocalScale = new(0.8f);
    }

    protected override void DragBaseHandle(PointerEvent pointer)
    {
        if (Section != MixStoshSection.倒水 || canPour || timer >= full || !IsOverMixer(0.35f, 0.01f)) return;
        Basinwater!.LocalRotateTo(new Vector3(0, 0, -6), 0.1f).Ease(Ease.Linear);
        Tilt(0.25f, Pour);
    }

    protected override void PointerUpHandle(PointerEvent pointer)
    {
        if (!canPour && timer < full) putPosition();
    }

    protected override void OnResumed() => putPosition();

    protected override void OnFrame()
    {
        if (!canPour) return;
        // Tilt sets canPour at once, so the 0.25 seconds of tilting already count.
        timer += Time.Delta;
        float share = Math.Clamp(timer / full, 0, 1);
        Basinwater!.LocalScale = new(1 - share);
        // Rises to 2.5 / 20 = 0.125 while the bowl's own water shrinks to nothing.
        targetwaterMaterial.SetFloat("_high", timer / 20);
        lowY = float.Lerp(0.0855f, 0.03f, share);
        Basinwater.LocalPosition = new(-0.0861f, lowY, 0.0028f);
        // lowY gets down to 0.032 at a share of about 0.96, so the stream stops after some 2.4
        // seconds, just before the bowl is empty.
        if (lowY <= 0.032f) waterEffect!.Active = false;
        if (timer >= full) putPosition();
    }

    public void putPosition()
    {
        if (Section != MixStoshSection.倒水) return;
        Tweens.Of(Transform).Kill();
        Transform.LocalScale = new(0.6f);
        AudioManager.StopSound(Sounds.WaterPours);
        waterEffect!.Active = false;
        canPour = false;
        if (timer < full)
        {
            // Tilt switched the collider off; without it a half-full bowl could not be picked up
            // again.
            Get<BoxCollider>()!.Enabled = true;
            Transform.MoveTo(origiPos, 0.3f);
            Transform.LocalRotateTo(Quaternion.Identity, 0.15f);
            return;
        }
        Transform.LocalRotateTo(Quaternion.Identity, 0.2f);
        // The next section moves the bowl away, so it starts only when the bowl has had its 0.2
        // seconds to turn upright.
        this.InvokeWaitForSeconds(static () => MixingStoshControl.Instance.ChangeMixsetion(MixStoshSection.完成), 0.2f);
    }

    void Pour()
    {
        if (waterEffect!.Active) return;
        DebugBuild.Log("倒水");
        canPour = true;
        waterEffect.Active = true;
        AudioManager.PlaySound(Sounds.WaterPours);
    }
}
