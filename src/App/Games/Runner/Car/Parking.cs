using Lumetto.Zorbly;

namespace Zorbly.Runner;

/// <summary>Rolls the car to its place of honour, with its face to the child. The view beside it follows.</summary>
public sealed class Parking : Component
{
    public Vector3 Place;

    /// <summary>Where the view comes to rest.</summary>
    public Vector3 View;
    public float Turn, Seconds = 2.4f;

    protected override void OnEnabled()
    {
        var car = DriveCar.Instance;
        car.SetBoth("speedUp", false);
        Transform.MoveTo(View, Seconds).Ease(Ease.OutCubic);
        car.Transform.MoveTo(Place, Seconds).Ease(Ease.OutCubic);
        car.Transform.RotateTo(new Vector3(0, Turn, 0), Seconds).Ease(Ease.InOutCubic).OnEnd(() =>
        {
            car.SetBoth("driving", false);
            car.fenfenAnim.Play("加速"); // both wings up
        });
    }
}
