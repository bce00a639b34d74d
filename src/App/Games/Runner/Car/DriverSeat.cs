using Lumetto.Zorbly;

namespace Zorbly.Runner;

/// <summary>Keeps the driver on the seat of whichever car is driven.</summary>
[ExecutionOrder(100)] // when the car has moved
public sealed class DriverSeat : Component
{
    SceneObject? car;
    Transform? seat;

    protected override void OnLateFrame()
    {
        var now = DriveCar.Instance._currentCarModel;
        if (!ReferenceEquals(now, car)) (car, seat) = (now, FindSeat(now.Transform));
        if (seat is not null)
        {
            Transform.Position = seat.Position;
            Transform.Rotation = seat.Rotation;
        }
    }

    static Transform? FindSeat(Transform from)
    {
        foreach (var child in from.Children)
            if ((child.Name == "Seat" ? child : FindSeat(child)) is { } found) return found;
        return null;
    }
}
