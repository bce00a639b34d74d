using Lumetto.Yiro;

namespace Lumetto.Product;

/// <summary>Folders that only an editor has.</summary>
public class LmProductEntryEditor : LazyEasyAccess<LmProductEntryEditor>
{
    public string? RootDir() => null;
    public string? EditorResDir() => null;
}
