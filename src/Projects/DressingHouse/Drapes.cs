/*
 * Slides two halves in from the sides to cover the screen, and out again. Close and Open are
 * routines: the caller waits for Close, changes what lies behind, then runs Open.
 */
namespace DressingHouse;

/// <summary>The theatre's curtain before the whole screen, while the house changes behind it.</summary>
public sealed class Drapes : Component
{
    const float seconds = 0.55f;

    public RectTransform Left = null!, Right = null!;

    public IEnumerator Close()
    {
        Left.Object.Active = Right.Object.Active = true;
        Left.AnchorXTo(0, seconds).Ease(Ease.OutCubic);
        // Only the right half is waited for; the left one takes equally long.
        yield return Right.AnchorXTo(0, seconds).Ease(Ease.OutCubic);
        yield return Wait.Seconds(0.15f);
    }

    public IEnumerator Open()
    {
        Left.AnchorXTo(-Screen.Width, seconds * 1.6f).Ease(Ease.InOutCubic);
        yield return Right.AnchorXTo(Screen.Width, seconds * 1.6f).Ease(Ease.InOutCubic);
        Left.Object.Active = Right.Object.Active = false;
    }

    protected override void OnStarted()
    {
        // One screen width outside, where Open also leaves them.
        Left.AnchoredPosition = new(-Screen.Width, 0);
        Right.AnchoredPosition = new(Screen.Width, 0);
        Left.Object.Active = Right.Object.Active = false;
    }
}
