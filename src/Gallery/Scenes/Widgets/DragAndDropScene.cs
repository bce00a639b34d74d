/*
 * Lets fruit be dragged into a basket that counts it. Fruit follows the pointer and goes home at
 * the end of the drag, while Basket takes what is dropped on it, raises its count and destroys the
 * fruit. Hand feeds made-up touches into Pointers, so the demonstration takes the same way as real
 * input.
 */
namespace Gallery;

sealed class DragAndDropScene : GalleryScene
{
    public override string Title => "Drag the fruit into the basket";

    public override void Build()
    {
        var screen = Flat.Screen(0xdff5d8);
        var basket = Flat.Panel(screen, new(0.75f, 0.4f), default, new(420, 300), 0xc08a52, "Basket");
        var count = Flat.Label(basket.Transform, "0", 120, 0xffffff);
        basket.Object.Add<Basket>().Count = count;
        int[] colors = [0xff5a4d, 0xffc33d, 0x9b6bff];
        // The fruits sit at heights 0.75, 0.5 and 0.25; Hand starts at the first two, so change
        // both together.
        for (int i = 0; i < colors.Length; i++)
            Flat.Panel(screen, new(0.25f, 0.75f - i * 0.25f), default, new(150, 150), colors[i], "Fruit").Object.Add<Fruit>();
        screen.Object.Add<Hand>();
    }

    sealed class Fruit : Component, IBeginDrag, IDrag, IEndDrag
    {
        Vector2 home;

        public void OnBeginDrag(PointerEvent pointer)
        {
            home = ((RectTransform)Transform).AnchoredPosition;
            Object.GetOrAdd<CanvasGroup>().TakesPointers = false; // or it would hide the basket from its own pointer
            // Later siblings are drawn on top, so the fruit isn't hidden behind the basket.
            Transform.MoveToEnd();
        }

        public void OnDrag(PointerEvent pointer)
        {
            var parent = (RectTransform)Transform.Parent!;
            // The pointer is in screen pixels, but the position counts from the parent, so it is
            // converted first.
            Transform.LocalPosition = new(parent.FromScreen(pointer.Position, pointer.Camera), 0);
        }

        public void OnEndDrag(PointerEvent pointer)
        {
            ((RectTransform)Transform).AnchoredPosition = home;
            // The group is there because OnBeginDrag added it; without this line the fruit
            // couldn't be picked up again.
            Object.Get<CanvasGroup>()!.TakesPointers = true;
        }
    }

    sealed class Basket : Component, IDrop
    {
        public RichTextLabel? Count;
        int fruits;

        public void OnDrop(PointerEvent pointer)
        {
            Count!.Text = $"{++fruits}";
            pointer.Dragged!.Destroy();
        }
    }

    /// <summary>Shows the player how it goes: one fruit into the basket, another one half the way.</summary>
    sealed class Hand : Component
    {
        /// <summary>Starts at a height on the left, and ends at a place of the screen.</summary>
        readonly record struct Drag(float From, Vector2 To, PointerPhase End);

        protected override void OnStarted() => StartRoutine(Play());

        IEnumerator Play()
        {
            // Places are shares of the screen. The first drag lets go at the basket's anchor; the
            // second ends as Held, so its fruit hangs halfway.
            foreach (var (from, to, end) in (Drag[])[new(0.75f, new(0.75f, 0.4f), PointerPhase.Up), new(0.5f, new(0.5f, 0.6f), PointerPhase.Held)])
            {
                Touch(PointerPhase.Down, new(0.25f, from));
                // Each phase gets a frame of its own, so that press, move and end arrive one after
                // the other.
                yield return null;
                Touch(PointerPhase.Held, to);
                yield return null;
                Touch(end, to);
                yield return null;
            }
            yield return Wait.Seconds(1);
            // Ends the touch that the second drag left held, at the same place.
            Touch(PointerPhase.Cancel, new(0.5f, 0.6f));
        }

        /// <summary>
        /// Uses one finger number throughout, so the phases belong to one touch. On a screen of
        /// 1600 by 900 the share (0.25, 0.75) becomes (400, 675).
        /// </summary>
        static void Touch(PointerPhase phase, Vector2 share) =>
            Pointers.Feed(new(9, phase, share * new Vector2(Screen.Width, Screen.Height)) { IsTouch = true });
    }
}
