namespace Engine;

/// <summary>Puts children in cells of one size, row by row, usually from the upper left.</summary>
public sealed class GridLayout : LayoutGroup
{
    public Vector2 CellSize = new(100), Spacing;

    /// <summary>0 takes as many as fit.</summary>
    public int Columns;

    /// <summary>Where the first cell is, instead of the upper left.</summary>
    public bool FromRight, FromBottom;

    private protected override float Length(int axis)
    {
        int columns = Columns > 0 ? Math.Min(Columns, Items.Count) : axis == 0 ? (int)MathF.Ceiling(MathF.Sqrt(Items.Count)) : Fitting();
        return Span(axis, axis == 0 ? columns : Rows(columns));
    }

    private protected override void Place(int axis, float room)
    {
        int columns = Math.Min(Columns > 0 ? Columns : Fitting(), Items.Count);
        int cells = axis == 0 ? columns : Rows(columns);
        float start = (room - Span(axis, cells)) * Lead(axis);
        for (int i = 0; i < Items.Count; i++)
        {
            int cell = axis == 0 ? i % columns : i / columns;
            if (axis == 0 ? FromRight : FromBottom) cell = cells - 1 - cell;
            Put(Items[i], axis, start + cell * (CellSize[axis] + Spacing[axis]), CellSize[axis]);
        }
    }

    int Fitting() => Math.Max(1, (int)((((RectTransform)Transform).Size.X - Padding.X - Padding.Z + Spacing.X + 0.01f) / (CellSize.X + Spacing.X)));
    int Rows(int columns) => columns == 0 ? 0 : (Items.Count + columns - 1) / columns;
    float Span(int axis, int cells) => cells == 0 ? 0 : cells * (CellSize[axis] + Spacing[axis]) - Spacing[axis];
}
