namespace Lumetto.Zorbly.Mellowby;

/// <summary>Shows an effect from one state of a character's animation until another. The scene gives the animators and tells of their states.</summary>
public class AnimatorEffect : Component
{
    public SceneObject? EffectSceneObject;
    public NpcAni StartNpcAni, EndNpcAni;

    /// <summary>Played when the effect shows; empty for none.</summary>
    public string SoundName = "";
    [NotAuthored] public Animator? startAnimator, endAnimator;

    public void EnterStateCallback(Animator animator, int stateHash) => ShowOrHide(animator, stateHash, isEnter: true);
    public void ExitStateCallback(Animator animator, int stateHash) => ShowOrHide(animator, stateHash, isEnter: false);
    public Animator? InitStaeMachine(NpcAni npcAni) => null;

    protected override void OnStarted() => startAnimator = endAnimator = null;

    void ShowOrHide(Animator animator, int stateHash, bool isEnter)
    {
        if (IsMet(StartNpcAni, startAnimator))
        {
            EffectSceneObject?.Active = true;
            if (!string.IsNullOrEmpty(SoundName)) SoundManager.Main.PlayFromTemplate(SoundType.音效, SoundName);
        }
        if (IsMet(EndNpcAni, endAnimator)) EffectSceneObject?.Active = false;

        bool IsMet(NpcAni wanted, Animator? who) =>
            wanted.IsEnter == isEnter && who != null && animator == who && stateHash == new NameId("Base Layer." + wanted.AniName).Number;
    }
}
