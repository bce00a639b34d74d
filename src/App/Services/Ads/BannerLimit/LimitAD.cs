using Lumetto.Product;
using Lumetto.Yiro;
using Lumetto.Yiro.Internal;

namespace Lumetto.GoogleBannerLimit;

/// <summary>
/// Keeps things of a scene clear of the host's banner at the top centre of the screen. Only one edition has such a
/// banner; in others every position stays as it is.
/// </summary>
public class LimitAD : BehaviourSingleton<LimitAD>
{
    /// <summary>The user interface is laid out for screens of this height.</summary>
    const float ReferenceHeight = 768;

    /// <summary>Real seconds between two looks at whether the banner is there.</summary>
    const float CheckEvery = 2;

    /// <summary>The banner's width and height in units of 1/160 inch.</summary>
    public float LRDp = 320, UDDp = 50;

    /// <summary>Shows a placeholder where the banner will be.</summary>
    public bool IsShow;

    /// <summary>Limits in every edition. In development builds the placeholder then comes and goes with the banner.</summary>
    public bool IsTest;

    /// <summary>Asks for the banner at the start.</summary>
    [Authored] bool _isTestShowAd;

    Canvas? _canvas;
    Camera? _camera;
    Image? _image;
    Vector2 _screenLeftDown, _screenRightDown;
    float _checkTime;

    static float UnitsPerInch => LumoAndroid.GetScreenSizeOfDevice() is > 0 and var inches ? new Vector2(Screen.Width, Screen.Height).Length() / inches : 160;

    bool IsLimiting => IsTest || BasicEntryInternalExt.Channel() == LumoChannel.A005;

    /// <summary>How high something may be on the screen: as it is, or with its top at the banner's lower edge.</summary>
    /// <param name="pos">Its middle.</param>
    /// <param name="screenY">Half its height.</param>
    /// <param name="screenX">Half its width. At 0 it counts as below the banner wherever it is.</param>
    public float CalculatOffsetY(Vector3 pos, float screenY, float screenX)
    {
        if (!IsLimiting || pos.Y + screenY <= _screenRightDown.Y) return pos.Y;
        bool isBelow = MathF.Abs(screenX) < 0.01f || pos.X + screenX > _screenLeftDown.X && pos.X - screenX < _screenRightDown.X;
        return isBelow ? _screenRightDown.Y - screenY : pos.Y;
    }

    /// <summary>The same for a part of the user interface. Without a camera it lies on the screen itself.</summary>
    public Vector3 Calculat2DPos(Vector3 worldPos, RectTransform rectTra, Camera? camera)
    {
        var half = ToScreen(rectTra.Size / 2) * new Vector2(rectTra.LocalScale.X, rectTra.LocalScale.Y);
        return camera == null
            ? worldPos with { Y = CalculatOffsetY(worldPos, half.Y, half.X) }
            : Lower(worldPos, camera, half.Y, half.X);
    }

    /// <param name="worldPos">Its middle.</param>
    /// <param name="upPos">Its top.</param>
    /// <param name="camera">Null for the main one.</param>
    /// <param name="screenX">Half its width in screen units.</param>
    public Vector3 CalculatPos(Vector3 worldPos, Vector3 upPos, Camera? camera, float screenX) => (camera != null ? camera : Camera.Main) is { } viewer
        ? Lower(worldPos, viewer, MathF.Abs(viewer.WorldToScreen(upPos).Y - viewer.WorldToScreen(worldPos).Y), screenX)
        : worldPos;

    /// <param name="worldPos">Its middle.</param>
    /// <param name="camera">Null for the main one.</param>
    /// <param name="screenX">Half its width in units of the layout.</param>
    /// <param name="screenY">Half its height in the same.</param>
    public Vector3 CalculatPos(Vector3 worldPos, Camera? camera, float screenX, float screenY)
    {
        var half = ToScreen(new(screenX, screenY));
        return (camera != null ? camera : Camera.Main) is { } viewer ? Lower(worldPos, viewer, half.Y, half.X) : worldPos;
    }

    protected override void OnAwake()
    {
        _canvas = Object.GetInParents<Canvas>();
        _camera = _canvas?.Root.Camera;
        _image = Object.Get<Image>();
    }

    protected override void OnStarted()
    {
        if (_isTestShowAd) AdsQuapi.BannerADShow();
        Log.Error(FormattableString.Invariant($"{Screen.Width}   {Screen.Height}   {UnitsPerInch}"));
        var size = new Vector2(LRDp, UDDp) * UnitsPerInch / 160;
        _screenLeftDown = new(Screen.Width / 2 - size.X / 2, Screen.Height - size.Y);
        _screenRightDown = new(Screen.Width / 2 + size.X / 2, Screen.Height - size.Y);
        if (Transform is RectTransform placeholder)
        {
            var middle = placeholder.FromScreen(new(Screen.Width / 2, Screen.Height - size.Y / 2), _canvas?.Viewer);
            placeholder.Position = placeholder.ToWorld(new(middle, 0));
            placeholder.Size = size * ReferenceHeight / Screen.Height;
        }
        ShowPlaceholder(IsShow);
    }

    protected override void OnFrame()
    {
        if (!IsTest || !Yiro.Device.IsDevelopment || Time.RealNow - _checkTime <= CheckEvery) return;
        _checkTime = Time.RealNow;
        ShowPlaceholder(AdsQuapi.BannerADIsShown());
    }

    static Vector2 ToScreen(Vector2 layout) => layout * Screen.Height / ReferenceHeight;

    Vector3 Lower(Vector3 worldPos, Camera viewer, float halfHeight, float halfWidth)
    {
        if (!IsLimiting) return worldPos; // not even rounded
        var point = viewer.WorldToScreen(worldPos);
        return viewer.ScreenToWorld(point with { Y = CalculatOffsetY(point, halfHeight, halfWidth) });
    }

    void ShowPlaceholder(bool isShown)
    {
        if (_image != null) _image.Enabled = isShown;
        if (Transform.Children.Count > 0) Transform.Children[0].Object.Active = isShown;
        if (_camera != null) _camera.Enabled = isShown;
    }
}
