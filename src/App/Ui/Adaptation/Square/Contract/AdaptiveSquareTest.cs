/*
 * Places two marks where the sides of a centred picture of full height and the squarest shape
 * would lie. OnCreated starts a check that repeats every second, and SetUITest moves the marks
 * only after the screen's size has changed.
 */
namespace Lumetto.Zorbly;

/// <summary>Shows testers, on any screen, what the squarest one in use would leave of it.</summary>
public class AdaptiveSquareTest : Component
{
    const float squarest = 2480f / 2200;

    public Canvas? _canvas;

    /// <summary>The marks at its edges.</summary>
    public RectTransform? _leftObj, _rightObj;

    float _oldWidth, _oldHeight;

    public void SetUITest()
    {
        if (Screen.Shape <= squarest || Screen.Width == _oldWidth && Screen.Height == _oldHeight || _canvas == null || _leftObj == null || _rightObj == null) return;
        (_oldWidth, _oldHeight) = (Screen.Width, Screen.Height);
        _leftObj.Object.Active = _rightObj.Object.Active = true;
        // The left edge: 1920 x 1080 leaves a picture about 1217 wide, so x is (1920 - 1217) / 2,
        // about 351.
        var edge = new Vector2((Screen.Width - Screen.Height * squarest) / 2, Screen.Height / 2);
        var place = ((RectTransform)_canvas.Transform).FromScreen(edge, _canvas.Viewer);
        DebugBuild.LogError($"{Screen.Width}----AdaptiveSquareTest---{Screen.Height}---- {place.X}---- {place.Y}");
        _leftObj.SetAnchoredX(1 - place.X);
        // The exact negative of the left mark's value, so one edge is enough to compute.
        _rightObj.SetAnchoredX(place.X - 1);
    }

    protected override void OnCreated()
    {
        // Hidden first, so that they stay hidden where tests aren't allowed.
        _leftObj?.Object.Active = false;
        _rightObj?.Object.Active = false;
        if (!CommonUtility.IsCanShowTestBtn) return;
        SetUITest();
        this.InvokeRepeatingWaitForSeconds(SetUITest, 1);
    }
}
