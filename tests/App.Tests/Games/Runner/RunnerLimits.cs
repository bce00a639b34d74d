/*
 * Compares each frame of a round with the one before and fails on frozen time, a car that stands
 * too long, a meter that rises or rockets that vanish. Check must be called once after each frame,
 * as its fields hold the last frame's values.
 */
using Lumetto.Zorbly;

namespace App.Tests.Games.Runner;

/// <summary>What holds in every frame of a run, whoever plays it.</summary>
sealed class RunnerLimits
{
    /// <summary>Seconds that a driving car may stand, and that a charge prop holds it.</summary>
    const float stop = 1, charge = 2;

    Vector3 place;
    float stood, power;
    int score;
    bool drove;

    public void Check()
    {
        // Outside the runner, or while its scene is being loaded, there is nothing to compare.
        if (DriveCar.Instance is not { } car || DataManager.isNullOfInstance || TipManager.isNullOfInstance || PowerManager.isNullOfInstance) return;
        var (manager, meter) = (DataManager.Instance, PowerManager.Instance);
        if (!meter.isMoving)
        {
            stood = 0;
            // A full meter as the last value means that the next run's first reading can't look
            // like a rise.
            power = 1;
            score = 0;
            return;
        }
        bool waits = TipManager.Instance.isOpenTip || manager.isOpenPauseUI || meter._resurrectionAnim.Active;
        bool isOver = manager._endingAnimation!.Active || TestUpAndDown.Instance.cameraMove.Active;
        Assert.True(Time.Scale == 1 || car.stopAllControl || waits, $"Time runs at {Time.Scale}");

        bool drives = car.useAutoMove || car.isInBolang;
        // The clock starts again when the car moves by more than 0.01, changes between driving and
        // not driving, waits for the player or has finished. It adds real time, so it also runs
        // while game time stands.
        stood = waits || isOver || drives != drove || Vector3.Distance(car.Transform.Position, place) > 0.01f ? 0 : stood + Time.RealDelta;
        (place, drove) = (car.Transform.Position, drives);
        Assert.True(stood < (drives ? stop : charge), $"The car stands at {place}");

        float now = meter.power.Value;
        // While the car drives, the meter may only fall or jump to full: 0.4 to 1 passes, 0.4 to
        // 0.6 doesn't.
        Assert.True(now <= power || now > 0.99f || !drives, $"The meter rises from {power} to {now}");
        power = now;

        int rockets = ScoreManager.Instance.Score;
        // Only an ended run may lower the score.
        Assert.True(rockets >= score || isOver, $"{score - rockets} rockets are lost");
        score = rockets;
    }
}
