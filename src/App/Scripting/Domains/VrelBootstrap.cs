using System.Text;
using Lumetto.Yiro;

namespace Fernhold;

/// <summary>Brings the script layer up: its configuration and main domain before the first scene, script scenes after both are there.</summary>
public static class VrelBootstrap
{
    const float patience = 60; // seconds

    static VrelConfig? _config;
    static SObjectInternal? _tempObj;
    static bool _isloadingAppDomain, _sceneLoaded, _worldInitialized;

    public static void RunBeforeSceneLoad()
    {
        _config = LoadConfig();
        SetupAppDomainLoader(_config);
        VrelDomain.AddInitializers(_config.initializers);
        VrelInternal.InitGameRoot();
        Log.OfScripts = static (error, library) => new VrelException(error.Message, SWorld.CurrentScene ?? library, error);
        if (string.IsNullOrWhiteSpace(_config.mainAssemblyName)) return;
        if (VrelDomain.Load(_config.mainAssemblyName) is not { } info) return;
        _isloadingAppDomain = true;
        _tempObj = new();
        VrelInternal.RootTime.Check(_tempObj, info, static info => ((VrelDomainLoadInfo)info!).Done, OnLoadComplete, () =>
        {
            if (info.Done) return; // in the very last moment
            Log.Error($"The main script domain isn't there after {patience} s: the app goes on without it");
            OnLoadComplete();
        }, patience);
    }

    public static void RunAfterSceneLoad()
    {
        _sceneLoaded = true;
        if (!_isloadingAppDomain) InitializeWorld();
    }

    /// <summary>An empty one if the file is missing or can't be read.</summary>
    public static VrelConfig LoadConfig()
    {
        if (LmFileUtil.ReadFromStreamingAssets("Vrel/config.json") is not { Length: > 0 } file) return new();
        using var reader = new StreamReader(new MemoryStream(file), Encoding.UTF8);
        return Lumetto.Yiro.LmJson.DeserializeOrNull(reader.ReadToEnd())?.To<VrelConfig>() ?? new();
    }

    public static void SetupAppDomainLoader(VrelConfig config)
    {
        VrelInternal.IOC.Unregister<IAppDomainLoader>();
        VrelInternal.IOC.Register(Named(config.appDomainLoader?.release) ?? new BasicAppDomainLoader());

        static IAppDomainLoader? Named(string? name)
        {
            if (string.IsNullOrWhiteSpace(name) || TypeNames.Find(name) is not { } type) return null;
            if (Activator.CreateInstance(type) is IAppDomainLoader loader) return loader;
            Log.Error(name + "并未实现Fernhold.IAppDomainLoader，不可用。");
            return null;
        }
    }

    public static void InitializeWorld()
    {
        if (_worldInitialized) return;
        _worldInitialized = true;
        SWorld.Initialize();
    }

    public static void OnLoadComplete()
    {
        _tempObj?.Dispose();
        _tempObj = null;
        _isloadingAppDomain = false;
        if (_sceneLoaded) InitializeWorld();
    }
}
