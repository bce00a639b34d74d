using Lumetto.Yiro;

namespace Studio;

/// <summary>The lists of games and other sub-packages, where the app looks for them.</summary>
static class Catalogue
{
    public static void AddCatalogue(this Pack pack, GameDesign[] games)
    {
        pack.AddList("配置/游戏", [.. games.Where(static game => !game.HasCatalogue).Select(static game => new AssetInfo { name = game.Name, category = "", traditional = game.Title, extra = game.Scenes[0].Name })]);
        foreach (string list in (string[])["配置/故事", "配置/博乐岛", "配置/星港城"]) pack.AddList<AssetInfo>(list);
    }

    static void AddList<T>(this Pack pack, string path, params T[] records) =>
        pack.Write(path + ".xml", System.Text.Encoding.UTF8.GetBytes(XmlUtility.SerializeXml(records.ToList())!));
}
