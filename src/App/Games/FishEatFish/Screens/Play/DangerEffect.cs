using Lumetto.Yiro;
using Lumetto.Zorbly.Carvelo;

namespace Lumetto.LittleGame.FishEatFish;

/// <summary>The edges of the picture glow and a warning sounds, as long as the child's fish is hunted.</summary>
public sealed class DangerEffect : Component
{
    /// <summary>The game's canvas, and its size for which the effect was made.</summary>
    public RectTransform canvas = null!;
    public float originCanvasWidth = 800, originCanvasHeight = 600;

    List<ParticleSystem> particleSystems = [];
    Vector3 originSize;
    Routine? sound;

    public bool isDangerEffectPlaying { get; private set; }

    public void Show()
    {
        if (isDangerEffectPlaying) return;
        isDangerEffectPlaying = true;
        sound = StartRoutine(PlayDangerEffectSound());
        foreach (var particles in particleSystems)
        {
            particles.Loop = true;
            particles.Play(withChildren: false);
        }
    }

    /// <param name="isInterrupt">At once; otherwise the effect runs out by itself.</param>
    public void Hide(bool isInterrupt)
    {
        if (!isDangerEffectPlaying) return;
        isDangerEffectPlaying = false;
        StopRoutine(sound);
        foreach (var particles in particleSystems)
        {
            if (isInterrupt) particles.Stop(withChildren: false, clear: true);
            particles.Loop = false;
        }
    }

    protected override void OnStarted()
    {
        originSize = Transform.LocalScale;
        ChangeSize();
        particleSystems = Object.GetAllInChildren<ParticleSystem>(includeInactive: true);
        AdapterSquareScreen.AddAdapterAction(AdapterAction, AdapterAction, isDontDestroy: true, isImmediately: false);
    }

    protected override void OnDestroyed() => AdapterSquareScreen.RemoveAdapterAction(AdapterAction, AdapterAction, isDontDestroy: true);

    void AdapterAction() => this.InvokeWaitForEndOfFrame(ChangeSize); // when the canvas has its new size

    void ChangeSize()
    {
        var size = canvas.Size;
        Transform.LocalScale = new(size.X / originCanvasWidth * originSize.X, size.Y / originCanvasHeight * originSize.Y, 1);
    }

    static IEnumerator PlayDangerEffectSound()
    {
        while (true)
        {
            GameAudio.Sfx.Play(Sounds.Danger);
            yield return Wait.Seconds(1);
        }
    }
}
