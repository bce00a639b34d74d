namespace Fernhold;

/// <summary>What the script layer shares as long as the app runs.</summary>
public static class VrelInternal
{
    static VrelTime? rootTime;

    /// <summary>Holds the loader of script domains, which can be exchanged at any time.</summary>
    public static ServiceContainer IOC { get; } = new();

    /// <summary>The clock above all clocks of scripts.</summary>
    public static VrelTime RootTime
    {
        get
        {
            if (rootTime is null) InitGameRoot();
            return rootTime!;
        }
    }

    public static SceneObject? RootGO { get; private set; }

    public static void InitGameRoot()
    {
        if (RootGO != null) return;
        RootGO = new("{Vrel Root}");
        RootGO.Keep();
        rootTime = RootGO.Add<VrelTimeInstruct>().Target;
    }

    public static void FinishSetup() { }
}
