using Lumetto.Zorbly.X;

namespace Lumetto.Zorbly.X_UV;

/// <summary>Covers the screen between two moments of a game: with a hole in the finch's shape that shrinks, or with white.</summary>
public class UVMask : Singleton<UVMask>
{
    const string texture = "_MainTex";

    /// <summary>How much faster than at its end the hole opens at first.</summary>
    const float rush = 10;

    static readonly Vector2 middle = new(0.5f);         // where the hole closes, in shares of the picture
    static readonly Vector2 heart = new(0.32f, 0.6f);   // the same at the finch's heart

    /// <summary>Seconds.</summary>
    public float AnimaTime = 1, whiteAnimaTime = 1;

    /// <summary>Begins with the white, in this way.</summary>
    public bool isPlayAwake;
    public UVAnimaType type;
    [NotAuthored] public Action? OnComplete;

    /// <summary>Before the camera, with the hole in its picture.</summary>
    public SceneObject overlay = null!;
    public Transform whiteTransfrom = null!;

    bool isPlaying;
    float size1, size2;
    Material? material;

    // ---- white ----

    /// <summary>One that begins while another is under way is seen instead of it, and both report their end.</summary>
    public void StartWhiteAnima(UVAnimaType type, Action? onComplete = null)
    {
        whiteTransfrom.Object.Active = true;
        var white = whiteTransfrom.Get<MeshRenderer>()!.Material;
        float end = type == UVAnimaType.In ? 1 : 0;
        white.Color = Color.White.WithAlpha(1 - end); // the tween begins in the next frame
        Tweens.Change(1 - end, end, whiteAnimaTime, alpha => white.Color = Color.White.WithAlpha(alpha)).OwnedBy(this).OnEnd(onComplete);
    }

    /// <summary>Turns white, lets the game change what is behind, and clears again.</summary>
    public void LoadWhiteAnima(Action? first, Action? two)
    {
        if (first is null || two is null) Log.Error("请传事件");
        StartWhiteAnima(UVAnimaType.In, () =>
        {
            first.Tell();
            StartWhiteAnima(UVAnimaType.Out, two);
        });
    }

    // ---- the finch's shape ----

    /// <summary>Closes, lets the game change what is behind, and opens again.</summary>
    public void LeadFenfenAnima(Action? from, Action? to, float size1, float size2)
    {
        if (from is null || to is null) Log.Error("请传事件");
        this.size1 = size1;
        this.size2 = size2;
        whiteTransfrom.Object.Active = false;
        StartFenfenAnima(UVAnimaType.In, () =>
        {
            from.Tell();
            StartFenfenAnima(UVAnimaType.Out, to);
        });
    }

    /// <summary>Closes or opens in the middle, with a sound, between the sizes that were used last.</summary>
    public void StartFenfenAnima(UVAnimaType type, Action? complete)
    {
        OnComplete = complete;
        XSoundControl.Instance?.PlaySound(type == UVAnimaType.In ? "010007过场收起" : "010008过场展开");
        StartRoutine(Zoom(type, size1, size2, middle));
    }

    /// <summary>The same where the finch's heart is, without a sound, unless one is under way.</summary>
    public void StartFenfenAnima(UVAnimaType type, float size1, float size2, Action? complete)
    {
        if (isPlaying) return;
        OnComplete = complete;
        StartRoutine(Zoom(type, size1, size2, heart));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        material = overlay.Get<MeshRenderer>()!.Material;
        overlay.Active = false;
        if (isPlayAwake) StartWhiteAnima(type);
    }

    IEnumerator Zoom(UVAnimaType type, float closing, float closed, Vector2 around)
    {
        isPlaying = true;
        overlay.Active = true;
        bool isOpening = type == UVAnimaType.Out;
        var (from, to) = isOpening ? (closed, closing) : (closing, closed);
        float progress = 0, speed = isOpening ? rush : 1;
        while (true)
        {
            if (isOpening) speed = float.Lerp(speed, 1, progress);
            progress += Time.Delta / AnimaTime * speed;
            float size = float.Lerp(from, to, MathF.Min(1, progress));
            material!.SetTextureScale(texture, new(size));
            material.SetTextureOffset(texture, (1 - size) * around);
            if (progress > 1) break;
            yield return null;
        }
        isPlaying = false;
        if (isOpening) overlay.Active = false;
        OnComplete?.Invoke();
    }
}
