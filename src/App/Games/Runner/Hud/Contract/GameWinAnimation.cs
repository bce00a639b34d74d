/*
 * Fills the window from DataManager.DATA: the power whenever it is enabled, the car when ShowAnim
 * is called, so both values must be stored before that.
 */
namespace Lumetto.Zorbly;

/// <summary>Shows the car that was driven, and how much power was left.</summary>
public class GameWinAnimation : Component
{
    public Slider powerSlider = null!;
    public Transform? powerIcon;
    [NotAuthored] public AudioSource? audio;
    public SceneObject[] _cars = [];

    /// <summary>The window's animation calls this.</summary>
    public void ShowAnim()
    {
        // An index outside the array hides every car.
        for (int i = 0; i < _cars.Length; i++) _cars[i].Active = i == DataManager.DATA.lastCarIndex;
    }

    protected override void OnCreated()
    {
        if (Screen.Shape <= 2) return;
        // Both move by the same 70 units, so their distance stays; a missing movePos is skipped.
        foreach (var box in (Transform?[])[powerSlider.Transform, Transform.Find("movePos")])
            if (box is RectTransform shifted) shifted.AnchoredPosition -= new Vector2(70, 0);
    }

    protected override void OnEnabled()
    {
        audio = Get<AudioSource>();
        powerIcon?.LocalScale = default;
        powerSlider.Value = DataManager.DATA.oldPowerValue;
    }
}
