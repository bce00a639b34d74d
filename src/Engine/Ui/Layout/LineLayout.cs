/*
 * Places children one after another along Axis and aligns each one by itself across it. Length
 * reports the preferred size without padding, and Place hands the main axis to PlaceAlong. Both
 * read sizes through SizeOf, so what a child wants counts only on an axis whose Sets flag is on.
 */
namespace Engine;

/// <summary>Puts children in a row or a column.</summary>
public abstract class LineLayout : LayoutGroup
{
    public float Spacing;

    /// <summary>Whether children get the sizes they want, or keep their own.</summary>
    public bool SetsWidth, SetsHeight;

    /// <summary>Whether children share the room that is left over, also those that don't ask for it.</summary>
    public bool SpreadsWidth, SpreadsHeight;

    private protected abstract int Axis { get; }

    private protected override float Length(int axis)
    {
        float length = axis == Axis ? Spacing * Math.Max(0, Items.Count - 1) : 0;
        foreach (var child in Items)
            length = axis == Axis ? length + SizeOf(child, axis).Best : MathF.Max(length, SizeOf(child, axis).Best);
        return length;
    }

    private protected override void Place(int axis, float room)
    {
        bool sets = axis == 0 ? SetsWidth : SetsHeight, spreads = axis == 0 ? SpreadsWidth : SpreadsHeight;
        if (axis == Axis) PlaceAlong(axis, room, sets, spreads);
        else
            foreach (var child in Items)
            {
                var size = SizeOf(child, axis);
                // The lower bound is capped at the room because Math.Clamp throws when its minimum
                // exceeds its maximum.
                float length = sets ? spreads || size.Share > 0 ? room : Math.Clamp(size.Best, MathF.Min(size.Least, room), room) : size.Best;
                Put(child, axis, (room - length) * Lead(axis), sets ? length : null);
            }
    }

    void PlaceAlong(int axis, float room, bool sets, bool spreads)
    {
        float best = Spacing * (Items.Count - 1), least = best, shares = 0;
        foreach (var child in Items)
        {
            var size = SizeOf(child, axis);
            best += size.Best;
            least += size.Least;
            shares += ShareOf(size);
        }
        // With room 100 and two children of best 80 and least 40, without spacing, extra is -60
        // and shrink 60 / 80 = 0.75, so each gets 80 - 40 * 0.75 = 50.
        float extra = room - best;
        // Too little room is taken from what each child could do without.
        float shrink = sets && extra < 0 && best > least ? MathF.Min(1, -extra / (best - least)) : 0;
        // Alignment moves the row only if no child takes up the difference; when nothing shrinks,
        // the offset is negative and the overflow follows Align.
        float at = extra > 0 && shares == 0 ? extra * Lead(axis) : extra < 0 && shrink == 0 ? extra * Lead(axis) : 0;
        foreach (var child in Items)
        {
            var size = SizeOf(child, axis);
            float length = size.Best - (size.Best - size.Least) * shrink;
            float slot = length + (extra > 0 && shares > 0 ? extra * ShareOf(size) / shares : 0);
            if (sets) length = slot;
            // Slot and length differ only when sizes aren't set; the child then keeps its size and
            // is aligned within its slot.
            Put(child, axis, at + (slot - length) * Lead(axis), sets ? length : null);
            at += slot + Spacing;
        }

        float ShareOf(in LayoutSize size) => spreads ? MathF.Max(1, size.Share) : sets ? size.Share : 0;
    }

    LayoutSize SizeOf(RectTransform child, int axis) =>
        (axis == 0 ? SetsWidth : SetsHeight) ? LayoutSize.Of(child, axis) : new(0, child.Size[axis], 0);
}
