/// <summary>The moments that all small games have. Each game answers those that it needs.</summary>
public abstract class GameMoments : Component
{
    /// <summary>
    /// The bodies are empty rather than abstract, so calling a moment that a game doesn't override
    /// does nothing.
    /// </summary>
    public virtual void EnterGame() { }
    public virtual void CourseFirst() { }
    /// <summary>
    /// These three take no pointer event, so they can't serve as the methods of IBeginDrag, IDrag
    /// and IEndDrag.
    /// </summary>
    public virtual void OnBeginDrag() { }
    public virtual void OnDrag() { }
    public virtual void OnEndDrag() { }
    public virtual void CloseTip() { }
    public virtual void OpenTip() { }
    public virtual void Reciprocal() { }
    public virtual void StartHandTipModel() { }
    public virtual void CloseHandTipModel() { }
    public virtual void StartHandTipUI() { }
    public virtual void CloseHandTipUI() { }
    public virtual void ShowMask() { }
    public virtual void CloseMask() { }
    public virtual void EnemyAppear() { }
    public virtual void EnemyDisAppear() { }
    public virtual void EnemyDead() { }
    public virtual void PlayerBanMoveEnemy() { }
}
