/// <summary>Lets a thing or an element be dragged, without any conditions.</summary>
public class Move : Component, IPointerDown, IBeginDrag, IDrag
{
    /// <summary>It is an element of the user interface.</summary>
    public bool isUI;

    public void OnPointerDown(PointerEvent pointer) { }
    public void OnBeginDrag(PointerEvent pointer) => Log.Info("OnBeginDrag---");

    public void OnDrag(PointerEvent pointer)
    {
        if (isUI) Transform.Position = XUtility.ScreenToUi(pointer, (RectTransform)Transform);
        else if (Camera.Main is { } camera) Transform.Position = XUtility.ScreenToWorldPos(pointer.Position, camera, Transform.Position.Z);
    }

    protected override void OnStarted() => Lumetto.Zorbly.X.EventTriggerGet.Get(Object);
}
