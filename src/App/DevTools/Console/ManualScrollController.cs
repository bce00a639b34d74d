/// <summary>Moves the console's list by hand. From then on it stays where it is when lines come, until it is built anew.</summary>
public class ManualScrollController : Component
{
    public static bool IsManualMove { get; internal set; }

    public void ManualMoveItem(ItemState direction, float distance) => ManualMoveItem(direction == ItemState.MoveUp ? distance : -distance);

    /// <param name="up">How far the finger has gone.</param>
    public void ManualMoveItem(float up)
    {
        IsManualMove = true;
        Object.Get<AutoScrollController>()?.MoveItem(up);
    }
}
