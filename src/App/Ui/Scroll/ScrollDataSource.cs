using Lumetto.Yiro.Lib;

namespace Lumetto.CodingTools;

/// <summary>A list's content that comes from two callbacks. Until they are given, it is one untouched item.</summary>
public class ScrollDataSource : ScrollDataSourceBase
{
    Func<int>? _dataLengthFunc;
    Action<SceneObject, int>? _setDataAction;

    public override int DataLength => _dataLengthFunc?.Invoke() ?? 1;
    public override void SetData(SceneObject scrollItem, int index) => _setDataAction?.Invoke(scrollItem, index);

    public void SetScrollData(Func<int>? dataLengthFunc, Action<SceneObject, int>? setDataAction) =>
        (_dataLengthFunc, _setDataAction) = (dataLengthFunc, setDataAction);
}
