/*
 * Clicks and submits flip the state while the control reacts; a change through IsOn updates the
 * mark before Changed is raised.
 */
namespace Engine;

/// <summary>Something that is on or off.</summary>
public sealed class Toggle : Control, IPointerClick, ISubmit
{
    [Authored] bool isOn;

    /// <summary>Seen only while it is on.</summary>
    public Graphic? Mark;
    public AuthoredEvent<bool> Changed = new();

    public bool IsOn
    {
        get => isOn;
        set
        {
            // Setting the same state again raises nothing, so a listener may write it back without
            // starting a loop.
            if (isOn == value) return;
            isOn = value;
            ShowMark();
            Changed.Raise(value);
        }
    }

    public void OnPointerClick(PointerEvent pointer) => Switch();
    public void OnSubmit(UiEvent data) => Switch();

    protected override void OnEnabled()
    {
        base.OnEnabled();
        ShowMark();
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        ShowMark();
    }

    void Switch() { if (Reacts) IsOn = !isOn; }
    void ShowMark() { if (Mark != null) Mark.Enabled = isOn; }
}
