namespace X_TOOLS;

/// <summary>On the part of a list that is dragged: tells the list that runs by itself.</summary>
public class Slider_Check : Component, IPointerDown, IPointerUp, IBeginDrag, IDrag, IEndDrag
{
    public Slider_Slider_Auto? SliderAuto;

    public void OnPointerDown(PointerEvent pointer) => SliderAuto?.OnSliderPointDown();
    public void OnPointerUp(PointerEvent pointer) => SliderAuto?.OnSliderPointUp();
    public void OnBeginDrag(PointerEvent pointer) => SliderAuto?.OnSliderDragBegin();

    /// <summary>Only things that take this are dragged at all.</summary>
    public void OnDrag(PointerEvent pointer) { }
    public void OnEndDrag(PointerEvent pointer) => SliderAuto?.OnSliderDragEnd();
}
