/*
 * Counts the parts of one obstacle that the fish touches, and lets a fleeing fish hide there. The
 * first part entered leads to DoWhileEnterJumpArea, the last one left to DoWhileExitJumpArea.
 * Until then currentObstacle holds that obstacle, and parts of others are ignored.
 */
namespace Lumetto.LittleGame.FishEatFish;

// Corals and weeds, into which a fleeing fish slips.
public partial class AIFish
{
    int obstacleTimer; // how many parts of the obstacle it touches
    Obstacle? currentObstacle;

    /// <summary>It is inside an obstacle, where it neither eats nor is eaten.</summary>
    public bool isJumping { get; private set; }
    /// <summary>
    /// Set together with isJumping on slipping in, but a fish that Init places in an obstacle has
    /// only isJumping.
    /// </summary>
    public bool isInvulnerable { get; private set; }
    public Vector3 obstaclePoint { get; private set; }
    public float startHideTime { get; private set; }

    public void DoWhileEnterSubObstacle(SubObstacle subObstacle)
    {
        if (subObstacle.Obstacle is not { } obstacle || currentObstacle != null && currentObstacle != obstacle) return;
        if (++obstacleTimer == 1) DoWhileEnterJumpArea(obstacle);
    }

    public void DoWhileExitSubObstacle(SubObstacle subObstacle)
    {
        if (currentObstacle == null || currentObstacle != subObstacle.Obstacle) return;
        // Compares before it subtracts, so this is true when the count falls from 1 to 0.
        if (obstacleTimer-- == 1) DoWhileExitJumpArea(currentObstacle);
    }

    public void DoWhileEnterJumpArea(Obstacle obstacle)
    {
        // Remembered even if the fish doesn't hide, since the exit is matched against it.
        currentObstacle = obstacle;
        if (isJumping || isEatCall || currentState != State.Escape || Chance.Value > jumpProbability) return;
        isJumping = isInvulnerable = true;
        obstaclePoint = obstacle.originPosition;
        ChangeZAxis(obstaclePoint.Z);
        startHideTime = Time.Now;
    }

    public void DoWhileExitJumpArea(Obstacle obstacle)
    {
        if (isEatCall || currentObstacle == null) return;
        if (isJumping)
        {
            if (currentObstacle != obstacle) return;
            isJumping = isInvulnerable = false;
            ChangeZAxis(TrackDepth);
        }
        currentObstacle = null;
    }
}
