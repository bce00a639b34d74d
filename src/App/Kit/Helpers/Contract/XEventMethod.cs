/// <summary>The moments of a game whose player grows.</summary>
public class XEventMethod : GameMoments
{
    public static int i;

    public virtual void EnemyMove() { }
    public virtual void PlayerFirstMeeEnemyt() { }
    public virtual void PlayerUpdate() { }
    public virtual void PlayerFail() { }
    public virtual void SceneUp() { }
}
