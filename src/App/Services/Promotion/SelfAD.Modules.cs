using Lumetto.Yiro;

namespace Lumetto.Product.SuperApp;

// What sibling apps may promote of this one, and what they hand over when they open it.
public partial class SelfAD
{
    /// <summary>Null if no sibling has opened this app.</summary>
    public SelfADLaunchData? GetLaunchData()
    {
        if (!IsAvailable) return null;
        return LmJson.DeserializeOrNull(OpenProtocol.InvokeDirectly("super_app/getLaunchAppParams", null)?.AsString())?.To<SelfADLaunchData>();
    }

    public SelfADConfig? GetSelfConfig() => IsAvailable ? DataService.LoadConfig(AppInfo.SelfAppKey) ?? new() : null;

    public void SaveSelfConfig(SelfADConfig config)
    {
        if (IsAvailable) DataService.SaveConfig(AppInfo.SelfAppKey, config);
    }

    /// <summary>At any place but the last, so that a new module doesn't wait for all others.</summary>
    public void AddModule(string name) => Change(modules =>
    {
        if (!modules.Exists(module => module.name == name)) modules.Insert(Chance.Range(0, Math.Max(modules.Count, 1)), new() { name = name });
    });

    public void RemoveModule(string name) => Change(modules =>
    {
        if (modules.Find(module => module.name == name) is { } known) modules.Remove(known);
    });

    void Change(Action<List<SelfADConfigModule>> change)
    {
        if (GetSelfConfig() is not { } config) return;
        change(config.availableModules ??= []);
        SaveSelfConfig(config);
    }
}
