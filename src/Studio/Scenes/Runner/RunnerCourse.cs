namespace Studio;

/// <summary>What the child meets on the road, written like music: three lanes from left to right, and time runs on to the right.</summary>
static class RunnerCourse
{
    /// <summary>Units of road for each letter.</summary>
    public const float Beat = 6;

    /// <summary>* a rocket, 1 2 3 roadblocks, o a beach ball, > a strip that speeds up.</summary>
    public static readonly (float From, string Left, string Middle, string Right)[] Score =
    [
        // The meadow: first rockets, then a swipe to each side, then speed.
        (54, "", "*****", ""),
        (120, "", "", "*****"),
        (168, "", "*****", ""),
        (222, "", "> *******", ""),
        (288, "*****", "     1", "*****"),
        (330, "2    ****", "  ***", ""),
        (390, "    1", "1  *****", "*****   2"),
        (450, "*****", "    3", "     *****"),
        (570, "", "***", ""),
        // The bridge.
        (594, "", "****      1", "     ******** *"),
        (684, "", "> ***", "     ***"),
        (738, "*** ****", "", ""),
        (786, "", "  ***", ""),
        // In the air.
        (840, "", "*****", ""),
        (882, "", "", "*****"),
        (930, "", "*****", ""),
        (972, "*****", "", ""),
        (1020, "", "*****", ""),
        (1074, "", "", "*****"),
        (1116, "", "******", ""),
        // The coast.
        (1182, "", "***", ""),
        (1230, "**** ", "  o ", " ****"),
        (1284, "   ******", "****     ******", "         "),
        (1374, "", "", "*****"),
        (1422, " o  ****", "****  o", "  o  "),
        (1488, "****     *****", "    ****  ", "  o"),
        (1572, "", "*****", " "),
        (1626, "  o   ", "***** *", "o    "),
        (1698, "", "*", ""),
        // The evening.
        (1704, "*****", "  2", "     *****"),
        (1764, "1   ****", "****   1", "    2"),
        (1836, "", "> *********", ""),
        (1908, "***** 2", "      *****", " 1   3"),
        (1974, "", "", "******"),
        (2016, "******    ", "    1 ", "2"),
        (2070, "*****", "*****", "*****"),
        (2118, "  **", "*****", "  **"),
    ];

    /// <summary>Rows without rockets, which the prop pools place when the run begins: points of the road and codes of the lanes.</summary>
    public static readonly (float At, int Left, int Middle, int Right)[] Rows =
        [(378, -1, 1, -1), (438, 0, -1, -1), (486, -1, -1, 2), (510, 1, -1, -1), (756, 0, -1, 1), (780, -1, 2, -1)];
}
