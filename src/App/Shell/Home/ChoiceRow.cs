namespace Zorbly.Home;

/// <summary>Lines up the ways to play in the middle of the screen. Narrow screens bring them closer together, then make them smaller.</summary>
public sealed class ChoiceRow : Component
{
    /// <summary>From the middle of one to the middle of the next, in screen units: as it should be, and at least.</summary>
    const float distance = 415, closest = 345;

    /// <summary>The way into the street, shown only if there is one.</summary>
    public SceneObject? Street;

    public void Arrange()
    {
        Street?.Active = MainScene.HasStreet;
        var shown = Transform.Children.Where(static choice => choice.Object.Active).Cast<RectTransform>().ToList();
        float room = Screen.Width / shown.Count, step = Math.Clamp(room, closest, distance);
        for (int i = 0; i < shown.Count; i++)
            shown[i].AnchoredPosition = shown[i].AnchoredPosition with { X = (i - (shown.Count - 1) / 2f) * step };
        Transform.LocalScale = new(MathF.Min(1, room / step));
    }

    protected override void OnStarted()
    {
        Screen.Changed += Arrange;
        Arrange();
    }

    protected override void OnDestroyed() => Screen.Changed -= Arrange;
}
