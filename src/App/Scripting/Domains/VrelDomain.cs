using System.Diagnostics;
using System.Reflection;
using Zorbly.Scripting;

namespace Fernhold;

/// <summary>A library of scripts that is loaded under a code name, and the list of them all. It can be unloaded again.</summary>
public class VrelDomain : IDisposable
{
    const float exitCheck = 5; // seconds

    static readonly Dictionary<string, VrelDomain> _domains = [];
    static readonly List<VrelDomain> inOrder = [];
    static readonly Dictionary<string, IAppDomainInitializer> _initializers = [];

    readonly Stream[] _fileStreams;
    readonly SObjectInternal _domainSO = new();
    readonly ITimeHandler _exitChecks;
    readonly List<(SceneEntranceAttribute Mark, Type Scene)> _sceneEntrances = [];
    readonly List<MethodInfo> _methodsToRunOnRegister = [], _methodsToRunOnUnRegister = [];

    /// <summary>Called by the registration alone.</summary>
    public VrelDomain(string name, ScriptLibrary domain, Stream[] streams)
    {
        Name = name;
        ILDomain = domain;
        Bridge = new(domain);
        _fileStreams = streams;
        LoadEventAttributes();
        foreach (var method in _methodsToRunOnRegister) Run(method);
        _exitChecks = SWorld.RootTime.AddInterval(_domainSO, Bridge.ExitBin.CheckDestroyed, exitCheck);
    }

    public ScriptLibrary ILDomain { get; }

    /// <summary>In lower case.</summary>
    public string Name { get; }
    public Bridging.VrelBridge Bridge { get; }

    public static IReadOnlyList<VrelDomain> Domains => [.. inOrder];

    /// <summary>As they are, in the order of their registration.</summary>
    internal static IReadOnlyList<VrelDomain> FastDomains => inOrder;

    internal static VrelDomain? GetDomain(string name) => _domains.GetValueOrDefault(name);

    // ---- loading ----

    /// <param name="codeName">Of the library.</param>
    /// <param name="loader">The registered one unless given.</param>
    public static VrelDomainLoadInfo? Load(string? codeName, IAppDomainLoader? loader = null)
    {
        if (string.IsNullOrWhiteSpace(codeName))
        {
            Log.Error("codeName不能为空！");
            return null;
        }
        loader ??= VrelInternal.IOC.Resolve<IAppDomainLoader>();
        if (loader is null)
        {
            Log.Error("无法解析Loader，可能Vrel并未初始化完毕！");
            return null;
        }
        if (loader.IsAsyncLoader) return loader.LoadAsync(codeName);
        var info = new VrelDomainLoadInfo();
        info.SetResult(loader.Load(codeName));
        return info;
    }

    public static async Task<VrelDomain?> LoadAsync(string codeName)
    {
        var info = Load(codeName) ?? throw new InvalidOperationException($"{codeName} can't be loaded");
        while (!info.Done) await Task.Delay(10);
        return info.Domain;
    }

    /// <summary>The same for routines.</summary>
    public static WaitUntilVrelDomainLoaded LoadCoroutine(string codeName) => new(Load(codeName));

    // ---- registration ----

    public static VrelDomain RegisterAppDomain(string name, byte[] appDomainBytes) => RegisterAppDomain(name, new MemoryStream(appDomainBytes));
    public static VrelDomain RegisterAppDomain(string name, Stream appDomainStream) => Register(name, appDomainStream, null);
    public static VrelDomain RegisterAppDomain(string name, byte[] appDomainBytes, byte[] symbolBytes, SymbolFormat symbolFormat) =>
        RegisterAppDomain(name, new MemoryStream(appDomainBytes), new MemoryStream(symbolBytes), symbolFormat);
    public static VrelDomain RegisterAppDomain(string name, Stream appDomainStream, Stream symbolStream, SymbolFormat symbolFormat) =>
        Register(name, appDomainStream, symbolFormat == SymbolFormat.PDB ? symbolStream : null);

    public static void UnRegisterAppDomain(string name)
    {
        if (!_domains.Remove(name.ToLowerInvariant(), out var domain)) return;
        inOrder.Remove(domain);
        domain.Dispose();
    }

    public static void UnRegisterAppDomain(VrelDomain appDomain)
    {
        if (inOrder.Contains(appDomain)) UnRegisterAppDomain(appDomain.Name);
    }

    /// <summary>An entry with a mistake is told of and left out.</summary>
    internal static void AddInitializers(IEnumerable<InitializerData>? dataList)
    {
        foreach (var data in dataList ?? [])
        {
            try
            {
                if (data.Make() is { } initializer) _initializers.Add(data.appDomainName, initializer);
            }
            catch (Exception error)
            {
                Log.Exception(error);
            }
        }
    }

    static VrelDomain Register(string name, Stream file, Stream? symbols)
    {
        name = name.ToLowerInvariant();
        if (_domains.ContainsKey(name)) throw new ArgumentException("重复的appDomain key");
        var library = new ScriptLibrary(file, symbols);
        VrelDomain domain;
        try
        {
            bool isKnown = _initializers.TryGetValue(name, out var initializer);
            (initializer ?? new VrelDomainInitializer()).OnAppDomainLoaded(library);
            if (!isKnown) Log.Error($"名为：{name}的AppDomain没有找到对应的AppDomainInitializer！fallback至默认Initializer");
            domain = new(name, library, [file]);
        }
        catch
        {
            library.Leave();
            throw;
        }
        _domains.Add(name, domain);
        inOrder.Add(domain);
        Log.Info($"appDomain:{name} 注册成功.");
        return domain;
    }

    // ---- the domain itself ----

    /// <summary>The class that plays the script scene for an engine scene, if this domain has one.</summary>
    public Type? TryGetSceneEntrance(string path)
    {
        string name = Path.GetFileNameWithoutExtension(path);
        return _sceneEntrances.Find(entrance => entrance.Mark.MatchFullPath && entrance.Mark.SceneName == path || entrance.Mark.SceneName == name).Scene;
    }

    /// <summary>Ends what its scripts still do. An error of theirs doesn't keep the domain.</summary>
    public virtual void Dispose()
    {
        foreach (var method in _methodsToRunOnUnRegister) Guard(() => Run(method));
        _exitChecks.Dispose();
        _domainSO.Dispose();
        Guard(Bridge.ExitBin.Dump);
        ILReflectCache.ClearCache(ILDomain);
        foreach (var stream in _fileStreams) stream.Close();
        DomainWatch.Follow(Name, ILDomain, ILDomain.Leave());
    }

    void LoadEventAttributes()
    {
        long start = Stopwatch.GetTimestamp();
        var sceneClass = ILDomain.Assembly.GetType(VrelUtil.GetClassFullName("SScene"), throwOnError: true)!;
        foreach (var type in ILDomain.Types)
        {
            if (type.Namespace != VrelUtil.Namespace) FindMethodsToRun(type);
            if (!sceneClass.IsAssignableFrom(type)) continue;
            foreach (var mark in type.GetCustomAttributes<SceneEntranceAttribute>(inherit: false)) _sceneEntrances.Add((mark, type));
        }
        Log.Info($"LoadEventAttributes took: {Stopwatch.GetElapsedTime(start).TotalMilliseconds}ms");
    }

    void FindMethodsToRun(Type type)
    {
        foreach (var method in type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
        {
            if (method.ContainsGenericParameters || method.ReturnType != typeof(void) || method.GetParameters().Length > 0) continue;
            if (method.IsDefined(typeof(ExecuteOnRegisterAttribute), inherit: false)) _methodsToRunOnRegister.Add(method);
            if (method.IsDefined(typeof(ExecuteOnUnRegisterAttribute), inherit: false)) _methodsToRunOnUnRegister.Add(method);
        }
    }

    static void Run(MethodInfo method) => method.Invoke(null, BindingFlags.DoNotWrapExceptions, null, null, null);

    static void Guard(Action call)
    {
        try { call(); }
        catch (Exception error) { Log.Exception(error); }
    }
}
