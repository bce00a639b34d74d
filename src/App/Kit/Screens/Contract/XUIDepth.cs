/// <summary>Sets in which order an object is drawn among others.</summary>
public class XUIDepth : Component
{
    public int Order;

    /// <summary>An element of the user interface, which gets a canvas of its own. Off: everything that is drawn below it.</summary>
    public bool isUI = true;

    /// <summary>For an element that moves. Every canvas here also takes fingers, so nothing has to be added.</summary>
    public bool isMove;

    protected override void OnStarted()
    {
        if (!isUI)
        {
            foreach (var renderer in Object.GetAllInChildren<Renderer>(includeInactive: true)) renderer.SortingOrder = Order;
            return;
        }
        var canvas = Object.GetOrAdd<Canvas>();
        canvas.OverridesSorting = true;
        canvas.SortingOrder = Order;
    }
}
