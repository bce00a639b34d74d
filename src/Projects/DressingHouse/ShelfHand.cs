using Lumetto.Yiro.Lib;

namespace DressingHouse;

/// <summary>Takes pieces off the shelf: by a tap, or pulled up and carried to where they are let go.</summary>
public sealed class ShelfHand : ScrollPanelItemSelectorBase, IPointerDown, IPointerUp, IBeginDrag, IDrag, IEndDrag
{
    [NotAuthored] public Shelf Shelf = null!;

    Piece? touched;
    bool isCarrying;

    public void OnPointerDown(PointerEvent pointer)
    {
        if (isCarrying) return;
        touched = ItemUnder(pointer) is { } item ? Shelf.Closet.Pieces[item.DataIndex] : null;
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        if (!isCarrying && !pointer.IsDragging && touched is { } piece) Shelf.LetGo(piece, pointer.Position);
        if (!isCarrying) touched = null;
    }

    public void OnBeginDrag(PointerEvent pointer)
    {
        var way = Vector2.Abs(pointer.Position - pointer.PressPosition);
        isCarrying = touched is not null && way.Y * 2 >= way.X; // the friend and the table lie far to the side of some pieces
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (isCarrying) Shelf.Carry(touched!, pointer.Position);
    }

    public void OnEndDrag(PointerEvent pointer)
    {
        if (isCarrying) Shelf.LetGo(touched!, pointer.Position);
        isCarrying = false;
        touched = null;
    }

    protected override void OnPaused(bool paused)
    {
        if (isCarrying) Shelf.Carried.Object.Active = false;
        isCarrying = false;
        touched = null;
    }
}
