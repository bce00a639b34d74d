using Lumetto.Yiro.Lib;

namespace DressingHouse;

/// <summary>Takes pieces off the shelf: by a tap, or pulled up and carried to where they are let go.</summary>
public sealed class ShelfHand : ScrollPanelItemSelectorBase, IScrollController, IPointerDown, IPointerUp, IBeginDrag, IDrag, IEndDrag
{
    [NotAuthored] public Shelf Shelf = null!;

    Piece? touched;
    int finger; // that has touched it
    bool isCarrying;

    /// <summary>While a piece is carried, nothing else moves the shelf.</summary>
    public int Priority => -1;

    public void OnPointerDown(PointerEvent pointer)
    {
        if (isCarrying) return;
        touched = ItemUnder(pointer) is { } item ? Shelf.Closet.Pieces[item.DataIndex] : null;
        finger = pointer.Pointer;
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        if (isCarrying || pointer.Pointer != finger) return;
        if (!pointer.IsDragging && touched is { } piece) Shelf.LetGo(piece, pointer.Position);
        touched = null;
    }

    public void OnBeginDrag(PointerEvent pointer)
    {
        if (isCarrying || pointer.Pointer != finger || touched is null) return;
        var way = Vector2.Abs(pointer.Position - pointer.PressPosition);
        if (way.Y * 2 < way.X) return; // the friend and the table lie far to the side of some pieces
        isCarrying = _scrollPanel!.ScrollManager.TryTakeControll(this);
    }

    public void OnDrag(PointerEvent pointer)
    {
        if (isCarrying && pointer.Pointer == finger) Shelf.Carry(touched!, pointer.Position);
    }

    public void OnEndDrag(PointerEvent pointer)
    {
        if (!isCarrying || pointer.Pointer != finger) return;
        var piece = touched!;
        PutDown();
        Shelf.LetGo(piece, pointer.Position);
    }

    protected override void OnPaused(bool paused)
    {
        if (isCarrying) Shelf.Carried.Object.Active = false;
        PutDown();
    }

    void PutDown()
    {
        _scrollPanel?.ScrollManager.EndControll(this);
        isCarrying = false;
        touched = null;
    }
}
