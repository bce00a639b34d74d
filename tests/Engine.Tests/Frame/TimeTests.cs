/*
 * Steps three seconds at once and expects a one second move over 10 units to have gone at most
 * 1.1, so one step may count for about 0.11 seconds at most.
 */
namespace Engine.Tests.Frame;

public class TimeTests
{
    [GameFact]
    public void AfterALongHitchTheGameGoesOnWhereItWas()
    {
        var ball = new SceneObject("Ball");
        ball.Transform.MoveTo(new(10, 0, 0), 1).Ease(Ease.Linear);
        Game.Step(3);
        Assert.InRange(ball.Transform.Position.X, 0, 1.1f);
    }
}
