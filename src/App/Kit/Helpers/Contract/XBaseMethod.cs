/// <summary>The moments of a game in which a player meets enemies.</summary>
public class XBaseMethod : GameMoments
{
    public static int i;

    public virtual void EnemyMove(float targetDistance) { }
    public virtual void PlayerTouchEnemy(SceneObject obj) { }
    public virtual void PlayerScore() { }
    public virtual void PlayerCompleteGame() { }
    public virtual void PlayerComplete() { }
    public virtual void PlayerFailed() { }
    public virtual void NoticeModelIfMove(bool ifMove) { }
    public virtual void MakeScene(float targetDistance) { }
    public virtual void GameStop() { }
}
