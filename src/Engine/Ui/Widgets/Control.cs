namespace Engine;

/// <summary>What buttons and other things to touch have in common: they can be off, and they show that they are pressed.</summary>
public abstract class Control : Component, IPointerDown, IPointerUp, IPointerEnter, IPointerExit
{
    [Authored] bool isInteractable = true;
    bool isHeld, isOver;

    /// <summary>What changes its colour; the object's own graphic unless given.</summary>
    public Graphic? Face;
    public Color PressedTint = new(0.8f, 0.8f, 0.8f), OffTint = new(0.8f, 0.8f, 0.8f, 0.5f);

    /// <summary>Its own switch. It reacts only if the groups around it let it, too.</summary>
    public bool IsInteractable { get => isInteractable; set { isInteractable = value; ShowState(); } }
    public bool Reacts => isInteractable && IsActiveAndEnabled && (Transform.Nearest<CanvasGroup>(Transform) is not { } group || group.Reacts);

    /// <summary>A pointer holds it and is still above it.</summary>
    public bool IsPressed => isHeld && isOver && Reacts;

    public virtual void OnPointerDown(PointerEvent pointer) { isHeld = isOver = true; ShowState(); }
    public virtual void OnPointerUp(PointerEvent pointer) { isHeld = false; ShowState(); }
    void IPointerEnter.OnPointerEnter(PointerEvent pointer) { isOver = true; ShowState(); }
    void IPointerExit.OnPointerExit(PointerEvent pointer) { isOver = false; ShowState(); }

    protected override void OnEnabled() => ShowState();
    protected override void OnStarted() => ShowState();
    protected override void OnDisabled() => isHeld = isOver = false;

    void ShowState()
    {
        if (Face == null) Face = Object.Get<Graphic>();
        if (Face != null) Face.Tint = !isInteractable ? OffTint : IsPressed ? PressedTint : Color.White;
    }
}
