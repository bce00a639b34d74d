namespace Studio;

/// <summary>
/// What the child meets on the road, written like music: three lanes from left to right, and time runs on to the right.
/// Rows lead from lane to lane, and the middle is thin: a child that steers gets far more. Each run draws a tune for each stretch.
/// </summary>
static class RunnerCourse
{
    /// <summary>* a rocket, 1 2 3 roadblocks, o a beach ball, > a strip that speeds up.</summary>
    public sealed record Tune(string Left, string Middle, string Right);

    /// <param name="From">Where its first letter lies.</param>
    /// <param name="Tunes">The ways to play it.</param>
    public sealed record Stretch(float From, params Tune[] Tunes);

    /// <summary>Units of road for each letter.</summary>
    public const float Beat = 12;

    /// <summary>So many letters without a rocket end a row.</summary>
    public const int Rest = 3;

    public static readonly Stretch[] Score =
    [
        // The meadow. The first tune leads through the lessons: to the right, back, and fast.
        new(48,
            new("              ",
                "**      ***   ",
                "   ****       "),
            new("  ****        ",
                "*       *     ",
                "          *** "),
            new("          *** ",
                "*       *     ",
                "  ****        ")),
        new(216,
            new("****         ",
                "      *  1   ",
                "         *** "),
            new("         *** ",
                " 2    *      ",
                "****         "),
            new(">***         ",
                "  3   *      ",
                "         *** ")),
        new(372,
            new(" ***         ",
                "      *      ",
                "        **   "),
            new("        ***  ",
                "  3    *     ",
                " ****        "),
            new("        ***  ",
                "             ",
                ">****        ")),
        // The bridge. A train comes along on the left.
        new(588,
            new("         ***",
                "       *    ",
                "****        "),
            new("           *",
                "*        *  ",
                "   ****     "),
            new("          **",
                "   1    *   ",
                "*****       ")),
        new(738,
            new("   ** ",
                "*     ",
                "      "),
            new("      ",
                "*     ",
                "   ** ")),
        // In the air, from ring to ring.
        new(828,
            new("             ****           ",
                "  *        *         *      ",
                "     ****              **** "),
            new("***          ****           ",
                "     *     *         *      ",
                "       **              **** "),
            new("            *****           ",
                "          *         *       ",
                "    ****               **** ")),
        // The coast. Behind a gate, the child can steer only after some letters.
        new(1230,
            new("  **",
                "  o ",
                "    "),
            new("    ",
                "  o ",
                "  **")),
        new(1284,
            new("***       ",
                "     *    ",
                "       ***"),
            new("       ***",
                "     *    ",
                "***       ")),
        new(1422,
            new(" o  ",
                "  o ",
                "*** "),
            new("*** ",
                "  o ",
                " o  ")),
        new(1488,
            new("       ***",
                "     *    ",
                "***       "),
            new("***       ",
                "     *    ",
                "       ***")),
        new(1626,
            new(" **",
                "  o",
                "   "),
            new("   ",
                "  o",
                " **")),
        // The evening.
        new(1704,
            new("***           ",
                "     *   2    ",
                "       *****  "),
            new("       *****  ",
                "  1  *        ",
                "***           "),
            new("         **** ",
                "*      *      ",
                "   ***        ")),
        new(1884,
            new("****          ",
                " 1     *      ",
                "         **** "),
            new("       *****  ",
                "     *   3    ",
                "***           "),
            new("         **** ",
                "  2    *      ",
                ">****         ")),
        new(2064,
            new("         **** ",
                "  3    *      ",
                "****          "),
            new("****          ",
                "      *1    * ",
                "        ***   "),
            new(">****         ",
                "       *      ",
                "         **** ")),
        new(2244,
            new("       *****  ",
                "  2  *        ",
                "***           "),
            new("****          ",
                "       *      ",
                "         **** "),
            new("  ****        ",
                "*       *     ",
                "          *** ")),
        // The last stretch leads through all lanes once more.
        new(2424,
            new("***     ",
                "    **  ",
                "       *"),
            new("       *",
                "    **  ",
                "***     ")),
    ];

    /// <summary>Rows without rockets, which the prop pools place when the run begins: points of the road and codes of the lanes.</summary>
    public static readonly PropRow[] Rows =
        [new(378, -1, 1, -1), new(438, 0, -1, -1), new(486, -1, -1, 2), new(510, 1, -1, -1), new(756, 0, -1, 1), new(780, -1, 2, -1)];

    public readonly record struct PropRow(float At, int Left, int Middle, int Right);
}
