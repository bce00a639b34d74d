/*
 * Runs a little sorting game on the board it sits on. OnStarted notes each thing's home and makes
 * it draggable; LetGo then either lays it in the next free slot or sends it home. Filled counts
 * the slots taken, and the OK button's press runs Empty, which starts over.
 */
using Lumetto.CodingTools;
using Lumetto.Yiro.Lib;

namespace Gallery;

/// <summary>Three things want to lie on it. One let go elsewhere flies back in an arc; when all are there, the OK button drops in.</summary>
sealed class Shelf : Component
{
    const float room = 170, okPlace = -130;

    public Canvas Canvas = null!;
    public Button Ok = null!;
    public List<RectTransform> Things = [];

    readonly Dictionary<RectTransform, Vector2> homes = [];

    public int Filled { get; private set; }

    protected override void OnStarted()
    {
        foreach (var thing in Things)
        {
            homes[thing] = thing.AnchoredPosition;
            thing.OnDrag2D(Canvas, static drag => drag.Transform.MoveToEnd(), null, _ => LetGo(thing));
        }
        CommonUtility.AddUIButtonListener(Ok, Empty);
    }

    void LetGo(RectTransform thing)
    {
        var way = thing.Position - Transform.Position;
        var size = ((RectTransform)Transform).Size;
        if (MathF.Abs(way.X) > size.X / 2 || MathF.Abs(way.Y) > size.Y)
        {
            FlyHome(thing);
            return;
        }
        // A thing that lies on the shelf can't be dragged until FlyHome has brought it back.
        thing.Get<DragEvent2D>()!.Enabled = false;
        // Slots go by order of arrival: counts 0, 1 and 2 give -170, 0 and 170. The count goes up
        // here, before it is compared below.
        thing.MoveTo(Transform.Position + Transform.Right * ((Filled++ - 1) * room), 0.25f).Ease(Ease.OutBack)
            .OnEnd(() => thing.PlayScale(scale: 1.2f));
        if (Filled == Things.Count) CommonUtility.ShowOkButton(Ok, okPlace);
    }

    void Empty()
    {
        Filled = 0;
        foreach (var thing in Things) FlyHome(thing);
        CommonUtility.HideOkButton(Ok, okPlace);
    }

    void FlyHome(RectTransform thing)
    {
        var drag = thing.Get<DragEvent2D>()!;
        drag.Enabled = false;
        // The way home is measured in anchored coordinates and added to the local position,
        // because the mover works in local space.
        var home = thing.LocalPosition + new Vector3(homes[thing] - thing.AnchoredPosition, 0);
        CurveMover.Move(thing.Object, home, 0.6f, () => drag.Enabled = true, ease: Ease.InOutSine, localSpace: true);
    }
}
