namespace Studio;

/// <summary>Distances to a shape on a regular grid. Blocks that are far from the surface are asked only once.</summary>
sealed class Grid
{
    const int block = 4;

    readonly Vector3 low;
    readonly float cell;
    readonly float[] field;

    public int Nx { get; }
    public int Ny { get; }
    public int Nz { get; }

    public Grid(Shape shape, float cell)
    {
        this.cell = cell;
        // An odd start keeps the grid off the mirror planes of models, where distances are exactly even.
        low = shape.Low - new Vector3(1.37f, 1.41f, 1.43f) * cell;
        var size = (shape.High - low) / cell;
        Nx = (int)size.X + 4;
        Ny = (int)size.Y + 4;
        Nz = (int)size.Z + 4;
        field = new float[Nx * Ny * Nz];
        float safe = block * cell * 1.5f;
        Parallel.For(0, (Nz + block - 1) / block, bz =>
        {
            for (int by = 0; by < Ny; by += block)
                for (int bx = 0; bx < Nx; bx += block)
                {
                    float middle = shape.Distance(Point(bx, by, bz * block) + new Vector3((block - 1) * cell / 2));
                    bool far = MathF.Abs(middle) > safe;
                    for (int z = bz * block; z < Math.Min(bz * block + block, Nz); z++)
                        for (int y = by; y < Math.Min(by + block, Ny); y++)
                            for (int x = bx; x < Math.Min(bx + block, Nx); x++)
                                field[At(x, y, z)] = far ? middle : shape.Distance(Point(x, y, z));
                }
        });
        for (int z = 0; z < Nz - 1; z++)
            for (int y = 0; y < Ny - 1; y++)
                for (int x = 0; x < Nx - 1; x++) Join(x, y, z);
    }

    public int At(int x, int y, int z) => (z * Ny + y) * Nx + x;
    public CellPlace Cell(int at) => new(at % Nx, at / Nx % Ny, at / Nx / Ny);
    public bool Inside(int x, int y, int z) => field[At(x, y, z)] < 0;

    Vector3 Point(int x, int y, int z) => low + new Vector3(x, y, z) * cell;

    /// <summary>The middle of all points where the surface crosses a cell's edges.</summary>
    public bool Middle(int x, int y, int z, out Vector3 middle)
    {
        middle = default;
        if (Corners(x, y, z) is 0 or 255) return false;

        int crossings = 0;
        for (int i = 0; i < 8; i++)
            for (int axis = 1; axis < 8; axis <<= 1)
            {
                if ((i & axis) != 0) continue;
                int j = i | axis;
                int ax = x + (i & 1), ay = y + (i >> 1 & 1), az = z + (i >> 2), bx = x + (j & 1), by = y + (j >> 1 & 1), bz = z + (j >> 2);
                float a = field[At(ax, ay, az)], b = field[At(bx, by, bz)];
                if (a < 0 == b < 0) continue;
                middle += Vector3.Lerp(Point(ax, ay, az), Point(bx, by, bz), a / (a - b));
                crossings++;
            }
        middle /= crossings;
        return true;
    }

    /// <summary>
    /// Adds clay where two lumps, or two hollows, meet in a cell only across a diagonal. They would share an edge or a
    /// corner of the surface, which then has no clear inside.
    /// </summary>
    void Join(int x, int y, int z)
    {
        while (Corners(x, y, z) is > 0 and < 255 and var corners && !(IsConnected(corners) && IsConnected(corners ^ 255)))
        {
            int nearest = Enumerable.Range(0, 8).Where(i => (corners >> i & 1) == 0).MinBy(i => field[AtCorner(x, y, z, i)]);
            field[AtCorner(x, y, z, nearest)] = -0.01f * cell;
            // The cells before this one that have the same corner were right until now.
            for (int i = 0; i < 8; i++)
            {
                int nx = x + (nearest & 1) - (i & 1), ny = y + (nearest >> 1 & 1) - (i >> 1 & 1), nz = z + (nearest >> 2) - (i >> 2);
                if (nx >= 0 && ny >= 0 && nz >= 0 && nx < Nx - 1 && ny < Ny - 1 && nz < Nz - 1) Join(nx, ny, nz);
            }
        }
    }

    int AtCorner(int x, int y, int z, int corner) => At(x + (corner & 1), y + (corner >> 1 & 1), z + (corner >> 2));

    /// <summary>A bit for each corner of a cell that lies in the clay.</summary>
    int Corners(int x, int y, int z)
    {
        int corners = 0;
        for (int i = 0; i < 8; i++)
            if (field[AtCorner(x, y, z, i)] < 0) corners |= 1 << i;
        return corners;
    }

    /// <summary>Whether edges of the cell lead from each of these corners to all others.</summary>
    static bool IsConnected(int corners)
    {
        int reached = corners & -corners, before;
        do
        {
            before = reached;
            int alongX = (reached & 0x55) << 1 | reached >> 1 & 0x55;
            int alongY = (reached & 0x33) << 2 | reached >> 2 & 0x33;
            int alongZ = (reached & 0x0f) << 4 | reached >> 4;
            reached |= corners & (alongX | alongY | alongZ);
        }
        while (reached != before);
        return reached == corners;
    }

    public readonly record struct CellPlace(int X, int Y, int Z);
}
