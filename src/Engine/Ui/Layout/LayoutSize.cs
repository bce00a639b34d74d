namespace Engine;

/// <summary>How long something wants to be in one direction: at least, best, and its share of what is left over.</summary>
readonly record struct LayoutSize(float Least, float Best, float Share)
{
    /// <param name="box">What is asked.</param>
    /// <param name="axis">0 for the width, 1 for the height.</param>
    public static LayoutSize Of(RectTransform box, int axis)
    {
        float least = 0, best = 0, share = 0;
        LayoutElement? wish = null;
        var components = box.Object.Components;
        for (int i = 0; i < components.Count; i++)
        {
            if (!components[i].Enabled) continue;
            if (components[i] is ISized sized) best = MathF.Max(best, axis == 0 ? sized.PreferredWidth : sized.PreferredHeight);
            else if (components[i] is LayoutElement found) wish = found;
        }
        if (wish is not null)
        {
            if (wish.Best[axis] >= 0) best = wish.Best[axis];
            (least, share) = (wish.Least[axis], wish.Share[axis]);
        }
        return new(least, MathF.Max(least, best), share);
    }
}
