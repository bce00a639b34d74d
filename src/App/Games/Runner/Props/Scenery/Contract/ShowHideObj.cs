namespace Lumetto.Zorbly;

/// <summary>Tells the log what touches it.</summary>
public class ShowHideObj : Component
{
    protected override void OnCollisionEnter(Collision collision) => Log.Info("碰撞");
    protected override void OnTriggerEnter(Collider other) => Log.Info("触发");
}
