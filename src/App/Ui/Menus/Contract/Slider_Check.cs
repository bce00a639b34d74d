namespace X_TOOLS;

/// <summary>On the part of a list that is dragged: tells the list that runs by itself.</summary>
public class Slider_Check : Component, IPointerDown, IPointerUp, IPotentialDrag, IBeginDrag, IDrag, IEndDrag
{
    public Slider_Slider_Auto? SliderAuto;

    /// <summary>On a list's content it lies nearer to the finger than the list, which gets its drags from here then.</summary>
    ScrollView? List => Get<ScrollView>() == null ? GetInParents<ScrollView>() : null;

    public void OnPointerDown(PointerEvent pointer) => SliderAuto?.OnSliderPointDown();
    public void OnPointerUp(PointerEvent pointer) => SliderAuto?.OnSliderPointUp();
    public void OnPotentialDrag(PointerEvent pointer) => List?.OnPotentialDrag(pointer);

    public void OnBeginDrag(PointerEvent pointer)
    {
        List?.OnBeginDrag(pointer);
        SliderAuto?.OnSliderDragBegin();
    }

    public void OnDrag(PointerEvent pointer) => List?.OnDrag(pointer);

    public void OnEndDrag(PointerEvent pointer)
    {
        List?.OnEndDrag(pointer);
        SliderAuto?.OnSliderDragEnd();
    }
}
