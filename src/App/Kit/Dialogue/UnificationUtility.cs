/// <summary>What all conversations have in common.</summary>
public static class UnificationUtility
{
    public static float AlphaValue = 0.53f;

    /// <summary>Dims what is behind a conversation.</summary>
    public static void SetDialogueMaskAlpha(SceneObject? mask)
    {
        if (mask?.Get<Image>() is { } image) image.Color = Color.Black.WithAlpha(AlphaValue);
    }

    /// <summary>For callers: the finch wears what it was made with.</summary>
    public static void FenfenDressCloths(Transform finch) { }
}
