using Lumetto.Product;
using Lumetto.Yiro;

namespace Lumetto.zorblyV2;

/// <summary>In a test scene: logs the names in the server's four lists.</summary>
public class ServerTypeListManageTest : Component
{
    const int lists = 4;

    public string url = "api.php/v4/roll_list";

    protected override void OnStarted()
    {
        for (int type = 1; type <= lists; type++) StartRoutine(Ask(type));
    }

    IEnumerator Ask(int type)
    {
        yield return new LmServerDataExchange(url, LmJson.Serialize(new { roll_type = type }), answer =>
        {
            DebugBuild.LogError("成功！");
            foreach (var item in answer ?? []) DebugBuild.LogError($"type: {type},itemName: {item?.AsDictionary()?.GetValueOrDefault("name")?.AsString()}");
        }, static fail => DebugBuild.LogError("------获取自媒体名单失败-----" + fail.info));
    }
}
