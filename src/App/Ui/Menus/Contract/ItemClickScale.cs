/// <summary>Everything below it grows while it is pressed.</summary>
public class ItemClickScale : Component, IPointerDown, IPointerUp
{
    const float seconds = 0.5f;

    /// <summary>
    /// The scale itself, not a factor: an item that rests at 0.8 also grows to 1.5.
    /// </summary>
    public Vector3 ScaleVector3 = new(1.5f);

    Vector3 awakeScale;
    bool isDrag;

    public void OnPointerDown(PointerEvent pointer)
    {
        if (!Enabled) return;
        isDrag = true;
        Grow(ScaleVector3);
        Transform.Parent?.Get<ItemRoll>()?.PauseScroll();
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        // Asks isDrag and not Enabled, so an item disabled while pressed still shrinks back.
        if (!isDrag) return;
        isDrag = false;
        Grow(awakeScale);
    }

    protected override void OnCreated()
    {
        awakeScale = Transform.LocalScale;
        foreach (var child in Transform.Children) child.Object.GetOrAdd<ItemClickScale>();
        if (Name is "喂食" or "装扮") Enabled = false;
    }

    /// <summary>The finger may have been lifted while the app was away.</summary>
    protected override void OnPaused(bool paused)
    {
        // Null will do, as OnPointerUp never reads its argument.
        if (!paused) OnPointerUp(null!);
    }

    void Grow(Vector3 scale)
    {
        // A quick release would otherwise leave two tweens pulling at one scale.
        Tweens.Of(Transform).Kill();
        Transform.ScaleTo(scale, seconds);
    }
}
