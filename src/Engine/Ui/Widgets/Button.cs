/*
 * Raises Clicked for a pointer's click and for a submit by key alike, provided Reacts holds at
 * that moment.
 */
namespace Engine;

/// <summary>Something to press.</summary>
public class Button : Control, IPointerClick, ISubmit
{
    public AuthoredEvent Clicked = new();

    public virtual void OnPointerClick(PointerEvent pointer) => Press();
    public virtual void OnSubmit(UiEvent data) => Press();

    void Press()
    {
        if (Reacts) Clicked.Raise();
    }
}
