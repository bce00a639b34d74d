namespace Fernhold.Bridging;

/// <summary>What the app and the scripts of one domain know of each other.</summary>
public class VrelBridge(ScriptLibrary appDomain)
{
    public VrelExitBin ExitBin { get; } = new(appDomain);

    /// <summary>The script scene that plays, from whichever domain.</summary>
    public object? CurrentScene => SWorld.CurrentScene;

    /// <summary>Scripts read them as <c>LaunchOptions.Value</c>.</summary>
    public void SetLaunchOptions(object? options)
    {
        if (appDomain.Assembly.GetType(VrelUtil.GetClassFullName("LaunchOptions")) is not { } type) Log.Error("当前程序集版本可能太低不支持设置启动参数");
        else if (type.GetProperty("Value") is not { CanWrite: true } value) Log.Error("无法找到启动参数类的Value属性！");
        else value.SetValue(null, options);
    }
}
