/*
 * Ends the ride over the waves that BolangTrigger began: when the player's collider enters, the
 * car and its pacer go back to automatic moving, and the wave ground is hidden.
 */
namespace Lumetto.Zorbly;

/// <summary>The way from the waves back onto the road.</summary>
public class BolangExit : Component
{
    public SceneObject? meshBuilder;
    public Animator[] anim = [];

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Object.Tag != "Player") return;
        // "null" is the name of an animation state here, not a missing value.
        foreach (var waves in anim.Take(2)) waves.Play("null");
        TestUpAndDown.Instance.conposer.DeadZoneWidth = 0.17f;
        other.Object.Get<GroundAgent>()?.Enabled = false;
        var (car, pacer) = (DriveCar.Instance, PositionHelp.Instance);
        pacer.Transform.SetParent(null);
        car.useAutoMove = pacer.useAutoMove = true;
        car.isInBolang = false;
        meshBuilder?.Active = false;
        car.StopAllRoutines();
        car.Drive(car._speedBase);
        DataManager.Instance.canSpeedCameraMove = true;
    }
}
