namespace Engine;

// What a component implements to hear of the pointer, wherever it stands: in the user interface or on a collider.
// Each event climbs from the object under the pointer to the nearest one with a handler of its kind; all of its handlers
// are called. Entering and leaving is reported to everything above the object, too.

public interface IPointerEnter { void OnPointerEnter(PointerEvent pointer); }
public interface IPointerExit { void OnPointerExit(PointerEvent pointer); }
public interface IPointerDown { void OnPointerDown(PointerEvent pointer); }

/// <summary>Goes to what was pressed, wherever the pointer is by then.</summary>
public interface IPointerUp { void OnPointerUp(PointerEvent pointer); }

/// <summary>Pressed and released above the same object.</summary>
public interface IPointerClick { void OnPointerClick(PointerEvent pointer); }

/// <summary>Something that can be dragged was pressed. It may still switch off <see cref="PointerEvent.HasThreshold"/>.</summary>
public interface IPotentialDrag { void OnPotentialDrag(PointerEvent pointer); }
public interface IBeginDrag { void OnBeginDrag(PointerEvent pointer); }

/// <summary>Without this one, an object isn't dragged at all.</summary>
public interface IDrag { void OnDrag(PointerEvent pointer); }
public interface IEndDrag { void OnEndDrag(PointerEvent pointer); }

/// <summary>Something was dragged here and let go.</summary>
public interface IDrop { void OnDrop(PointerEvent pointer); }
public interface IScroll { void OnScroll(PointerEvent pointer); }

/// <summary>Called in each frame while it is selected.</summary>
public interface IUpdateSelected { void OnUpdateSelected(UiEvent data); }
public interface ISelect { void OnSelect(UiEvent data); }
public interface IDeselect { void OnDeselect(UiEvent data); }

/// <summary>A direction key while it is selected.</summary>
public interface IMove { void OnMove(AxisEvent move); }
public interface ISubmit { void OnSubmit(UiEvent data); }
public interface ICancel { void OnCancel(UiEvent data); }
