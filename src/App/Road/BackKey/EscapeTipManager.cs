using Lumetto.Yiro;

namespace Lumetto.Product;

/// <summary>Knows in each language that a second press leaves the app.</summary>
public static class EscapeTipManager
{
    static readonly Lazy<PList> plist = new(static () =>
    {
        var tips = new PList();
        if (Resources.Load<TextAsset>("config/back_tip") is { } file) tips.Load(file.Bytes);
        return tips;
    });

    /// <summary>Empty in a language without one.</summary>
    public static string GetTip() => plist.Value.GetValue(BasicEntryInternalExt.GetLanguage(), "")!;
}
