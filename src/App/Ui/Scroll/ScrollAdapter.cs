using Lumetto.Yiro.Lib;

namespace Lumetto.CodingTools;

/// <summary>Stands beside a list and lets code fill it. Lists with the same content asset are filled alike.</summary>
public class ScrollAdapter : Component
{
    public void SetScrollData(Func<int>? dataLengthFunc, Action<SceneObject, int>? setDataAction)
    {
        if (Get<ScrollPanel>() is not { } panel) Log.Error("ERROR! ScrollAdapter对应游戏物体上没有ScrollPanel组件！！" + Name);
        else if (panel.scrollDataSourceObject is ScrollDataSource source) source.SetScrollData(dataLengthFunc, setDataAction);
        else Log.Error($"The list {Name} has a content of its own, which no callbacks can fill");
    }
}
