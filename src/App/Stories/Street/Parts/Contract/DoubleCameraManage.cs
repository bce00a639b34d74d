/*
 * Splits one screen between two cameras. Each request for a camera's transform is counted, and the
 * second one switches on both cameras and the canvas and lays their images side by side.
 */
namespace Lumetto.Zorbly.Mellowby;

/// <summary>Two cameras side by side on one screen. It opens by itself when both are taken.</summary>
public class DoubleCameraManage : Singleton<DoubleCameraManage>
{
    public Camera LeftCamera = null!, RightCamera = null!;
    public RawImage LeftRawImage = null!, RightRawImage = null!;
    public RectTransform UiCanvasRectTransform = null!;

    /// <summary>
    /// Counts requests, not cameras, and is never set back, so a third request doesn't open the
    /// view again.
    /// </summary>
    int setNum;

    public Transform GetLeftCameraTrans() => HandOut(LeftCamera);
    public Transform GetRightCameraTrans() => HandOut(RightCamera);

    public void Show()
    {
        Switch(true);
        float width = UiCanvasRectTransform.SizeDelta.X;
        // At a canvas width of 1000, both halves become 500 wide, placed at 250 and 750.
        Put(LeftRawImage.Box, width / 4);
        Put(RightRawImage.Box, width * 3 / 4);

        void Put(RectTransform half, float middle)
        {
            half.SizeDelta = half.SizeDelta with { X = width / 2 };
            half.AnchoredPosition = new(middle, 0);
        }
    }

    public void Hide() => this.InvokeWaitForEndOfFrame(() =>
    {
        // Checked at the end of the frame, not when Hide is called.
        if (UiCanvasRectTransform.Object.Active) Switch(false);
    });

    Transform HandOut(Camera camera)
    {
        if (++setNum == 2) Show();
        return camera.Transform;
    }

    void Switch(bool isOn) => LeftCamera.Object.Active = RightCamera.Object.Active = UiCanvasRectTransform.Object.Active = isOn;
}
