namespace Lumetto.Yiro;

/// <summary>Switches its object off when the last particle is gone.</summary>
public class SmartParticleFx : Component
{
    public bool AutoHide;

    ParticleSystem? _par;
    bool _isHiding;

    public void Play()
    {
        Object.Active = true;
        _isHiding = false;
        _par?.Play();
    }

    /// <summary>No more are born; those in the air fly on.</summary>
    public void Hide()
    {
        if (_par is not { IsPlaying: true }) return;
        _par.Stop();
        _isHiding = true;
    }

    protected override void OnCreated() => _par = Get<ParticleSystem>();

    protected override void OnLateFrame()
    {
        if (!_isHiding && !AutoHide || _par == null || IsAlive(Transform)) return;
        _isHiding = false;
        Object.Active = false;
    }

    static bool IsAlive(Transform branch)
    {
        if (branch.Get<ParticleSystem>() is { IsAlive: true }) return true;
        for (int i = 0; i < branch.ChildCount; i++)
            if (IsAlive(branch[i])) return true;
        return false;
    }
}
