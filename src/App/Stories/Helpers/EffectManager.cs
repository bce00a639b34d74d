namespace Vornadel;

/// <summary>Plays a story scene's particle effects by their number. An unknown number only gives a line in the log.</summary>
public class EffectManager : KingManager
{
    public SceneObject[] Effects = [];

    public static EffectManager? Instance { get; private set; }

    public void PlayEffect(int num) => Find(num)?.Get<ParticleSystem>()?.Play();
    public void StopEffect(int num) => Find(num)?.Get<ParticleSystem>()?.Stop();
    public void PauseEffect(int num) => Find(num)?.Get<ParticleSystem>()?.Pause();

    public void ShowEffect(int num)
    {
        if (Find(num) is { ActiveInScene: false } effect) effect.Active = true;
    }

    public void CloseEffect(int num) => Find(num)?.Active = false;

    protected override void OnCreated() => Instance = this;

    SceneObject? Find(int num)
    {
        if (num >= 0 && num < Effects.Length) return Effects[num];
        Log.Warning($"{Name} has no effect {num}");
        return null;
    }
}
