/*
 * Offers the tweens of user interface elements: place, size, colour, opacity, fill and typed text.
 * All but Type describe a property by getter and setter and let Change build a ValueTween; Type
 * starts a TypingTween of its own. The extension block a verb stands in decides which kind of
 * element it can be called on.
 */
namespace Engine;

/// <summary>How the user interface moves, fades and fills.</summary>
public static class UiTweens
{
    extension(ITweenTarget<RectTransform> who)
    {
        public Tween<RectTransform> AnchorTo(Vector2 position, float seconds) =>
            who.Change(static it => it.AnchoredPosition, static (it, value) => it.AnchoredPosition = value, position, seconds);
        // Moves depth as well, through AnchoredPosition3, whereas the Vector2 overload hands over
        // only X and Y.
        public Tween<RectTransform> AnchorTo(Vector3 position, float seconds) =>
            who.Change(static it => it.AnchoredPosition3, static (it, value) => it.AnchoredPosition3 = value, position, seconds);
        // Takes Y anew from the element at each step, so AnchorYTo can run beside it. AnchorTo
        // writes both and would overrule it or be overruled.
        public Tween<RectTransform> AnchorXTo(float x, float seconds) =>
            who.Change(static it => it.AnchoredPosition.X, static (it, x) => it.AnchoredPosition = it.AnchoredPosition with { X = x }, x, seconds);
        public Tween<RectTransform> AnchorYTo(float y, float seconds) =>
            who.Change(static it => it.AnchoredPosition.Y, static (it, y) => it.AnchoredPosition = it.AnchoredPosition with { Y = y }, y, seconds);
        public Tween<RectTransform> SizeTo(Vector2 size, float seconds) =>
            who.Change(static it => it.SizeDelta, static (it, value) => it.SizeDelta = value, size, seconds);
    }

    extension(ITweenTarget<Graphic> who)
    {
        public Tween<Graphic> ColorTo(Color color, float seconds) =>
            who.Change(static it => it.Color, static (it, value) => it.Color = value, color, seconds);

        /// <summary>Changes its opacity alone.</summary>
        public Tween<Graphic> FadeTo(float alpha, float seconds) =>
            who.Change(static it => it.Alpha, static (it, value) => it.Alpha = value, alpha, seconds);
    }

    extension(ITweenTarget<CanvasGroup> who)
    {
        // TweenStep tries this first for a fade, and turns to a Graphic and then a SpriteRenderer
        // only if the object has no CanvasGroup.
        public Tween<CanvasGroup> FadeTo(float alpha, float seconds) =>
            who.Change(static it => it.Alpha, static (it, value) => it.Alpha = value, alpha, seconds);
    }

    extension(ITweenTarget<Image> who)
    {
        // Runs from the current amount: from 0.25 to 1, half the way gives 0.625.
        public Tween<Image> FillTo(float amount, float seconds) =>
            who.Change(static it => it.FillAmount, static (it, value) => it.FillAmount = value, amount, seconds);
    }

    extension(ITweenTarget<RichTextLabel> who)
    {
        /// <summary>Lets a text appear letter by letter, at an even pace.</summary>
        public Tween<RichTextLabel> Type(string text, float seconds) => who.Start(new TypingTween(who.Subject, text, seconds)).Ease(Ease.Linear);
    }
}
