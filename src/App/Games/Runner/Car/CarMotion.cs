using Lumetto.Zorbly;

namespace Zorbly.Runner;

/// <summary>Lets the car that is seen do what its body's animator does: that one's states carry the motion's name as their tag.</summary>
public sealed class CarMotion : Component
{
    SceneObject? car;
    string motion = "";

    protected override void OnFrame()
    {
        var body = DriveCar.Instance.anim;
        var (nowCar, now) = (DriveCar.Instance._currentCarModel, (body.NextState() ?? body.CurrentState()).Tag);
        if (ReferenceEquals(nowCar, car) && now == motion) return;
        (car, motion) = (nowCar, now);
        if (now != "") car.GetInChildren<Animator>()?.CrossFade(now, 0.12f);
    }
}
