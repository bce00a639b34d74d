using Lumetto.zorblyV2;

// Particles, hitches of time, and things that show for a moment.
public partial class CommonUtility
{
    public static void PlayTransformAllParticle(Transform tran)
    {
        foreach (var system in ParticlesOf(tran))
        {
            system.Stop(withChildren: false);
            system.Play(withChildren: false);
        }
    }

    /// <summary>No more are born; those in the air fly on.</summary>
    public static void StopTransformAllParticle(Transform tran)
    {
        foreach (var system in ParticlesOf(tran)) system.Stop(withChildren: false);
    }

    /// <summary>Lets effects go on while game time is slow or frozen.</summary>
    public static void SetTransformAllParticleIsUnscathed(Transform tran, bool isUnscathed)
    {
        foreach (var system in ParticlesOf(tran)) system.InRealTime = isUnscathed;
    }

    /// <summary>Slows the game down for a moment.</summary>
    /// <param name="catonTime">Seconds at the slowest.</param>
    /// <param name="transitionTime">Seconds to get there, and back.</param>
    /// <param name="scaleMin">The slowest; above 0 unless in real time.</param>
    /// <param name="isUnTimeScale">Counts all of it in real time, not in the time that it slows.</param>
    public static void TimeScaleTweenCaton(float catonTime, float transitionTime, float scaleMin, bool isUnTimeScale)
    {
        float scale = 1;
        var down = Tweens.Change(1, scaleMin, transitionTime, Set).Ease(Ease.OutQuad);
        var up = Tweens.Change(() => scale, 1, transitionTime, Set).Ease(Ease.OutQuad).After(catonTime + transitionTime).OnEnd(static () => Time.Scale = 1);
        if (!isUnTimeScale) return;
        down.InRealTime();
        up.InRealTime();

        void Set(float value) => Time.Scale = scale = value;
    }

    /// <summary>Shows a copy of an effect at a target for some seconds.</summary>
    /// <param name="showTime">Seconds until the copy is gone.</param>
    /// <param name="delayTime">Seconds before it shows.</param>
    /// <param name="stopTime">Seconds until its particles run out, if above 0.</param>
    public static SceneObject PlayEffect(Transform target, SceneObject effectPreset, float showTime, float delayTime = 0, float stopTime = 0)
    {
        var effect = effectPreset.Copy();
        effect.Active = false;
        if (delayTime > 0) Tweens.DelayedCall(delayTime, Show, effect).InGameTime();
        else Show();
        return effect;

        void Show()
        {
            effect.Active = true;
            effect.Transform.SetParent(target, keepWorldPlace: false);
            if (stopTime > 0) Tweens.DelayedCall(stopTime, () => StopTransformAllParticle(effect.Transform), effect).InGameTime();
            effect.Destroy(showTime);
        }
    }

    /// <summary>Fades an effect in by its colour.</summary>
    public static void EffectGraduallyShow(SceneObject effect, float time)
    {
        if (effect.Get<Renderer>() is not { } renderer) return;
        var material = renderer.Material;
        string property = material.Has("_TintColor") ? "_TintColor" : "_Color";
        var fade = new Repeated(nameof(EffectGraduallyShow), material);
        Tweens.WithId(fade).Complete(silently: true);
        var color = material.GetColor(property);
        material.SetColor(property, color.WithAlpha(0));
        DebugHelper.Log("-----------EffectGraduallyShow-----------" + color.a);
        material.FadeTo(color.a, time, property).WithId(fade);
    }

    /// <summary>Writes a line over everything else.</summary>
    /// <param name="rect">Where, from the top left of the screen.</param>
    /// <param name="showTime">Seconds at its clearest.</param>
    public static void FadeShowLogInWindow(string logInfo, Rect rect, float showTime) => FadingLine.Show(logInfo, rect, showTime);

    static List<ParticleSystem> ParticlesOf(Transform tran) => tran.Object.GetAllInChildren<ParticleSystem>(includeInactive: true);
}
