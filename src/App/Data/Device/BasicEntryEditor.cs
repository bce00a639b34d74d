namespace Lumetto.Yiro;

/// <summary>What only an editor knows. The app runs without one, so every answer is empty.</summary>
public class BasicEntryEditor : LazyEasyAccess<BasicEntryEditor>
{
    public bool IsOrientationPortrait => false;
    public string? ProjectRoot => null;
    public string? YiroRootDir => null;
    public string? YiroSecretDir => null;
    public bool IsInBatchMode => false;

    public string? AssetDatabaseRelativePath(string absPath) => null;
}
