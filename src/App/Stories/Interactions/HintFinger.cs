namespace Zorbly.Stories;

/// <summary>A hand that shows a gesture over and over: it taps, or rubs to and fro.</summary>
public sealed class HintFinger : Component
{
    /// <summary>How far it goes, in units of the screen.</summary>
    public Vector2 Way = new(0, -60);

    /// <summary>For one way.</summary>
    public float Seconds = 0.45f;

    /// <summary>It begins anew at the end of its way instead of coming back.</summary>
    public bool GoesOneWay;

    Vector2 rest;

    protected override void OnCreated() => rest = Box.AnchoredPosition;

    protected override void OnEnabled()
    {
        Box.AnchoredPosition = rest;
        var way = Box.AnchorTo(rest + Way, Seconds).Ease(Ease.InOutSine);
        if (GoesOneWay) way.Repeat();
        else way.Yoyo();
    }

    protected override void OnDisabled() => Tweens.Of(Box).Kill();

    RectTransform Box => (RectTransform)Transform;
}
