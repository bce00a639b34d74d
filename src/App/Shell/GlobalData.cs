namespace Lumetto.zorblyV2;

/// <summary>Which games there are, and settings of the engine that they change.</summary>
public static class GlobalData
{
    const string games = "配置/游戏";

    /// <summary>Whether the packed list of games names it.</summary>
    public static bool HasGame(string name) =>
        Resources.Store.Peek(typeof(TextAsset), games) is TextAsset list && list.Text.Contains($"\"{name}\"", StringComparison.Ordinal);

    public static void GravitySetToDefault() => Physics.Gravity = new(0, -9.81f, 0);
}
