/*
 * Changes single axes of a Transform and reads or changes the objects below it, without keeping
 * state of its own. The setters take the whole vector, replace the axes asked for and assign it
 * back. Most child helpers stop at the direct children; EqualsInHierarchy calls itself to go
 * deeper, and SetChildrenLayer and the search by name cover all levels at once. The class of the
 * same name in Lumetto.Framework.ExtensionMethods forwards to nearly all of these, so a changed
 * signature or result shows there too.
 */
namespace Lumetto;

/// <summary>One axis at a time, and what stands below an object.</summary>
public static class TransformExtension
{
    /// <summary>
    /// Position hands out a copy of a struct, so changing its X in place would not reach the
    /// transform; the whole vector has to be assigned again.
    /// </summary>
    public static void SetX(this Transform transform, float value) => transform.Position = transform.Position with { X = value };
    public static void SetY(this Transform transform, float value) => transform.Position = transform.Position with { Y = value };
    public static void SetZ(this Transform transform, float value) => transform.Position = transform.Position with { Z = value };
    /// <summary>
    /// Takes X and Y from the argument and keeps its own Z: at (1, 2, 3), given (7, 8, 9), it ends
    /// at (7, 8, 3).
    /// </summary>
    public static void SetXY(this Transform transform, Vector3 position) => transform.Position = position with { Z = transform.Position.Z };
    /// <summary>
    /// Here the own Y stays: (1, 2, 3) given (7, 8, 9) becomes (7, 2, 9).
    /// </summary>
    public static void SetXZ(this Transform transform, Vector3 position) => transform.Position = position with { Y = transform.Position.Y };

    public static void SetLocalX(this Transform transform, float value) => transform.LocalPosition = transform.LocalPosition with { X = value };
    public static void SetLocalY(this Transform transform, float value) => transform.LocalPosition = transform.LocalPosition with { Y = value };
    public static void SetLocalZ(this Transform transform, float value) => transform.LocalPosition = transform.LocalPosition with { Z = value };

    // In degrees.
    public static void SetLocalAngleX(this Transform transform, float value) => transform.LocalEuler = transform.LocalEuler with { X = value };
    public static void SetLocalAngleY(this Transform transform, float value) => transform.LocalEuler = transform.LocalEuler with { Y = value };
    public static void SetLocalAngleZ(this Transform transform, float value) => transform.LocalEuler = transform.LocalEuler with { Z = value };

    public static void SetLocalScaleX(this Transform transform, float value) => transform.LocalScale = transform.LocalScale with { X = value };
    public static void SetLocalScaleY(this Transform transform, float value) => transform.LocalScale = transform.LocalScale with { Y = value };
    public static void SetLocalScaleZ(this Transform transform, float value) => transform.LocalScale = transform.LocalScale with { Z = value };

    /// <summary>By the children's own switches, whatever their parents' are.</summary>
    public static int GetActiveChildCount(this Transform transform) => transform.Children.Count(static child => child.Object.Active);

    /// <summary>"Street/House/Door".</summary>
    public static string GetPath(this Transform transform) =>
        transform.Parent is { } parent ? $"{parent.GetPath()}/{transform.Name}" : transform.Name;

    /// <summary>-1 without a parent.</summary>
    public static int IndexInParent(this Transform transform) => transform.Parent is null ? -1 : transform.Index;

    /// <summary>
    /// Sets the direct children's own switches; deeper ones keep theirs.
    /// </summary>
    public static void SetActiveInChildren(this Transform transform, bool value)
    {
        // Loops over a copy, so the walk holds even if switching an object adds or removes
        // children.
        foreach (var child in transform.Children.ToArray()) child.Object.Active = value;
    }

    /// <summary>Whether the same names stand below both, in the same order. Their own names don't count.</summary>
    public static bool EqualsInHierarchy(this Transform transform, Transform other)
    {
        // Must come first: it keeps other[i] in range below, and makes surplus children on either
        // side a difference.
        if (transform.ChildCount != other.ChildCount) return false;
        for (int i = 0; i < transform.ChildCount; i++)
            if (transform[i].Name != other[i].Name || !transform[i].EqualsInHierarchy(other[i])) return false;
        // Two objects without children get here at once and are equal, whatever they are called.
        return true;
    }

    /// <summary>They go at the end of the frame.</summary>
    public static void DestroyChildren(this Transform transform)
    {
        // No copy is needed here, because the children stay in the list until the frame ends. Code
        // that counts them right after this call still sees them.
        foreach (var child in transform.Children) child.Object.Destroy();
    }

    /// <summary>For everything below, not for the object itself.</summary>
    public static void SetChildrenLayer(this Transform transform, int layer)
    {
        foreach (var below in transform.Object.WithAllBelow())
            if (below != transform.Object) below.Layer = layer;
    }

    /// <summary>
    /// Puts the children in random order by shuffling a copy and then moving each one to the last
    /// place in turn.
    /// </summary>
    public static void Shuffle(this Transform itemContainer)
    {
        var children = itemContainer.Children.ToArray();
        children.Shuffle();
        // Once all have moved, they stand in the order of the array. With A B C shuffled to C A B,
        // the steps give A B C, then B C A, then C A B. Without children the loop doesn't run, so
        // the index -1 is never set.
        foreach (var child in children) child.Index = children.Length - 1;
    }

    /// <summary>The first on an object of that name, this one and the active ones below.</summary>
    public static T? GetComponentInChildrenWithName<T>(this Transform transform, string name) where T : Component =>
        transform.Object.GetAllInChildren<T>().Find(found => found.Name == name);

    /// <summary>The direct children's own.</summary>
    public static T[] GetComponentsInFirstHierarchyChildren<T>(this Transform transform, bool includeInactive = true) where T : class =>
        [.. transform.Children.Where(child => includeInactive || child.Object.Active).Select(static child => child.Get<T>()).OfType<T>()];
}
