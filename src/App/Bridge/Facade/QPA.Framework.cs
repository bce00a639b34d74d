/*
 * Lets scripts call services that are tied to them only by text: each group holds a Backend with a
 * library and a class name. Call adds the name of the facade method it stands in, and the declared
 * types of the arguments, and looks for a method that matches. As then casts the answer, or gives
 * the type's default for null, unless Or has set another fallback. Names and parameter types here
 * must thus agree with the service's, since the compiler can't compare them.
 */
using Lumetto.Yiro;
using Lumetto.Yiro.Internal;
using Lumetto.Yiro.Quapi;

/// <summary>
/// The app's services as scripts see them, group by group. A call never fails: without its service it gives a default.
/// </summary>
public static partial class QPA
{
    /// <summary>What the app keeps between runs.</summary>
    public static class AppSettings
    {
        /// <summary>
        /// Creating a Backend only stores the two names, so a missing library or class shows at the
        /// first call and not here.
        /// </summary>
        static readonly Backend service = new("lm-yiro", "Lumetto.Yiro.AppSettingsQuapi");

        public static bool HasKey(string key) => service.Call(key).As<bool>();
        public static string? GetString(string key) => service.Call(key).As<string>();
        public static string? GetString(string key, string? defulatValue) => service.Call(key, defulatValue).As<string>();
        public static bool GetBool(string key) => service.Call(key).As<bool>();
        /// <summary>
        /// The default travels as an ordinary argument, for the service to use when the key is
        /// missing. It isn't the fallback for a missing service: that is the type's own default,
        /// here false.
        /// </summary>
        public static bool GetBool(string key, bool defaultValue) => service.Call(key, defaultValue).As<bool>();
        public static int GetInt(string key) => service.Call(key).As<int>();
        public static int GetInt(string key, int defaultValue) => service.Call(key, defaultValue).As<int>();
        /// <summary>
        /// The answer is unboxed by a cast, so the service must return a real float; a boxed int
        /// wouldn't convert.
        /// </summary>
        public static float GetFloat(string key) => service.Call(key).As<float>();
        public static float GetFloat(string key, float defaultValue) => service.Call(key, defaultValue).As<float>();
        public static T? Get<T>(string key) => service.For<T>().Call(key).As<T>();
        /// <summary>
        /// T is sent twice, as the generic argument and as the second parameter's type.
        /// Get&lt;int&gt;("a", 5) asks for Get with the generic argument int and the parameters
        /// string and int.
        /// </summary>
        public static T? Get<T>(string key, T? defaultValue) => service.For<T>().Call(key, defaultValue).As<T>();
        public static object? Get(string key) => service.Call(key).As<object>();
        public static object? Get(string key, object? defaultValue) => service.Call(key, defaultValue).As<object>();
        /// <summary>
        /// Set("a", 5) comes here with T as int. A value declared as object goes to the overload
        /// below, which asks for the method that isn't generic.
        /// </summary>
        public static void Set<T>(string key, T? val) => service.For<T>().Call(key, val);
        public static void Set(string key, object? val) => service.Call(key, val);
        public static void DeleteKey(string key) => service.Call(key);
        /// <summary>
        /// The type sent along is the declared one, Type, and not the runtime class of the object
        /// passed, so the service's parameter must be declared as Type too.
        /// </summary>
        public static void ChangeProvider(Type providerType) => service.Call(providerType);
        public static void ChangePersistantProvider(Type providerType) => service.Call(providerType);
    }

    /// <summary>The app's configuration.</summary>
    public static class Cfg
    {
        static readonly Backend service = new("lm-yiro", "Lumetto.Yiro.YiroCfgQuapi");

        public static Dictionary<string, string>? RawContent() => service.Call().As<Dictionary<string, string>>();
        public static void Reload() => service.Call();

        /// <summary>Its switches.</summary>
        public static class App
        {
            /// <summary>
            /// The switches are spread over several classes, and the last of them is in another
            /// library. Moving a switch to another class means changing the field that its method
            /// uses.
            /// </summary>
            static readonly Backend
                googleBundleExtension = new("lm-yiro", "Lumetto.Yiro.AssetBundleManager.GoogleBundleExtension"),
                yiroCfgAudioMasterExt = new("lm-yiro", "Lumetto.Yiro.YiroCfgAudioMasterExt"),
                yiroCfgAppIntiailzierExt = new("lm-yiro", "Lumetto.Yiro.YiroCfgAppIntiailzierExt"),
                yiroCfgExtYiroSceneLoaderEntry = new("lm-yiro", "Lumetto.Yiro.YiroCfgExtYiroSceneLoaderEntry"),
                yiroCfgAppModuleClass = new("lm-yiro", "Lumetto.Yiro.YiroCfgAppModuleClass"),
                yiroConfExtLumettoEntry = new("lm-yiro-internal", "Lumetto.Yiro.YiroConfExtLumettoEntry");

            public static bool GoogleBundleEnabled() => googleBundleExtension.Call().As<bool>();
            /// <summary>
            /// This and the next two ask the same class; only the name of the calling method tells
            /// them apart.
            /// </summary>
            public static bool AudioMasterResourcesModeEnabled() => yiroCfgAudioMasterExt.Call().As<bool>();
            public static bool DisableAudioMasterV2() => yiroCfgAudioMasterExt.Call().As<bool>();
            public static bool DisplayAudioSubtitles() => yiroCfgAudioMasterExt.Call().As<bool>();
            public static bool ManualInitialize() => yiroCfgAppIntiailzierExt.Call().As<bool>();
            public static string? LoadingSceneName() => yiroCfgExtYiroSceneLoaderEntry.Call().As<string>();
            public static bool Has(string key) => yiroCfgAppModuleClass.Call(key).As<bool>();
            public static bool GetBool(string key) => yiroCfgAppModuleClass.Call(key).As<bool>();
            public static float GetFloat(string key) => yiroCfgAppModuleClass.Call(key).As<float>();
            public static int GetInt(string key) => yiroCfgAppModuleClass.Call(key).As<int>();
            public static string? GetString(string key) => yiroCfgAppModuleClass.Call(key).As<string>();
            /// <summary>
            /// The fallback keeps a missing service from giving null, which the return type rules
            /// out.
            /// </summary>
            public static string CodeName() => yiroConfExtLumettoEntry.Or("").Call().As<string>()!;
            /// <summary>
            /// A missing service counts as a valid code name, whereas the two switches below then
            /// read as false.
            /// </summary>
            public static bool IsCodeNameValid() => yiroConfExtLumettoEntry.Or(true).Call().As<bool>();
            public static bool NoLumettoAtAll() => yiroConfExtLumettoEntry.Call().As<bool>();
            public static bool IsSuperApp() => yiroConfExtLumettoEntry.Call().As<bool>();
        }
    }

    /// <summary>Facts about the app, JSON, and what survives a reinstall.</summary>
    public static class Global
    {
        static readonly Backend
            globalModule = new("lm-yiro", "Lumetto.Yiro.GlobalModule"),
            basicEntryInternalExt = new("lm-yiro-internal", "Lumetto.Yiro.BasicEntryInternalExt"),
            globalQuapi = new("Assembly-Main", "Lumetto.Product.GlobalQuapi"),
            lmAudio = new("Assembly-Main", "Lumetto.Product.LmAudio");

        public static bool IsInMainThread() => globalModule.Call().As<bool>();
        /// <summary>
        /// Declared as object, so the service is asked for ToJson(object) whatever obj really is,
        /// and null can be passed as well.
        /// </summary>
        public static string? ToJson(object? obj) => globalModule.Call(obj).As<string>();
        public static LmJsonObject? FromJson(string jsonStr) => globalModule.Call(jsonStr).As<LmJsonObject>();
        /// <summary>
        /// Differs from the overload above only by the generic argument that For adds; name and
        /// parameter are the same.
        /// </summary>
        public static T? FromJson<T>(string jsonStr) => globalModule.For<T>().Call(jsonStr).As<T>();
        public static string CodeName() => basicEntryInternalExt.Or("").Call().As<string>()!;
        /// <summary>
        /// The fallback has to be a LumoChannel, because As casts it like a real answer.
        /// ChannelString has the same fallback as text, and the two should change together.
        /// </summary>
        public static LumoChannel Channel() => basicEntryInternalExt.Or(LumoChannel.A000).Call().As<LumoChannel>();
        public static string ChannelString() => basicEntryInternalExt.Or("A000").Call().As<string>()!;
        public static bool IsChannelInternational() => basicEntryInternalExt.Call().As<bool>();
        public static bool IsKindofInternational() => basicEntryInternalExt.Call().As<bool>();
        public static bool IsChineseInternational() => basicEntryInternalExt.Call().As<bool>();
        public static bool IsSimplifiedChineseOnly() => basicEntryInternalExt.Call().As<bool>();
        public static bool IsLanguageKindofChinese() => basicEntryInternalExt.Call().As<bool>();
        public static string GetLanguage() => basicEntryInternalExt.Or("zh").Call().As<string>()!;
        /// <summary>
        /// No answer is read, so the caller doesn't learn whether the value was stored. Reading it
        /// back with KeyChainGet would tell.
        /// </summary>
        public static void KeyChainSet(string key, string value) => globalQuapi.Call(key, value);
        public static string? KeyChainGet(string key) => globalQuapi.Call(key).As<string>();
        public static void KeyChainDel(string key) => globalQuapi.Call(key);
        public static void SetMuteAll(bool mute) => lmAudio.Call(mute);
        public static void SetMuteAll(bool mute, bool exceptLmAudio) => lmAudio.Call(mute, exceptLmAudio);
    }

    /// <summary>Changes scenes by way of a loading scene.</summary>
    public static class Loading
    {
        static readonly Backend service = new("lm-yiro", "Lumetto.Yiro.YiroLoadingQuapi");

        public static bool IsLoading() => service.Call().As<bool>();
        /// <summary>
        /// The spelling is part of the link, since this very name is looked up in the service.
        /// Rename it only together with the service's method.
        /// </summary>
        public static string? NexeSceneName() => service.Call().As<string>();
        public static string? LoadingSceneName() => service.Call().As<string>();
        public static void LoadScene(string nextScene) => service.Call(nextScene);
        /// <summary>
        /// The two strings are sent as two parameters, which selects the service's overload with
        /// its own loading scene.
        /// </summary>
        public static void LoadScene(string nextScene, string otherLoadingSceneName) => service.Call(nextScene, otherLoadingSceneName);
    }

    /// <summary>The framework's log.</summary>
    public static class Log
    {
        static readonly Backend service = new("lm-yiro", "Lumetto.Yiro.YLogQuapi");

        /// <summary>
        /// The whole array is sent as one argument of type object[]. Info("a", 1) thus calls the
        /// service's Info with a single array of two elements, not with two arguments.
        /// </summary>
        public static void Info(params object?[] objs) => service.Call(objs);
        public static void Debug(params object?[] objs) => service.Call(objs);
        public static void Warning(params object?[] objs) => service.Call(objs);
        public static void Error(params object?[] objs) => service.Call(objs);
        /// <summary>
        /// Looked up under exactly this spelling, like the other names here.
        /// </summary>
        public static void Excepiton(params object?[] objs) => service.Call(objs);
    }

    /// <summary>The calendar, routines and timers.</summary>
    public static class Tools
    {
        static readonly Backend service = new("lm-yiro", "Lumetto.Yiro.ToolsQuapi");

        public static ChineseLunisolarCalendar? CreateChineseCalendar(DateTime datetime) => service.Call(datetime).As<ChineseLunisolarCalendar>();
        /// <summary>
        /// Gives 0 when no service answers. The number is what CoroutineStop(uint) takes.
        /// </summary>
        public static uint CoroutineStart(IEnumerator coroutine, EngineObject? refObj) => service.Call(coroutine, refObj).As<uint>();
        public static void CoroutineStop(object refObj) => service.Call(refObj);
        /// <summary>
        /// The caller's declared type picks the overload. A number kept in a uint comes here, but
        /// one kept in an int variable is boxed and goes to the overload for objects.
        /// </summary>
        public static void CoroutineStop(uint coroutineID) => service.Call(coroutineID);
        public static bool IsInHoliday(DateTime datetime) => service.Call(datetime).As<bool>();
        public static ChineseHoliday GetHoliday(DateTime datetime) => service.Call(datetime).As<ChineseHoliday>();
        /// <summary>
        /// Null when the service is missing, so check the timer before using it or passing it to
        /// TimerRemove.
        /// </summary>
        public static SimpleTimer? TimerTimeout(float seconds, Action onComplete) => service.Call(seconds, onComplete).As<SimpleTimer>();
        public static SimpleTimer? TimerTimeout(float seconds, Action onComplete, EngineObject? refObj) => service.Call(seconds, onComplete, refObj).As<SimpleTimer>();
        public static SimpleTimer? TimerInterval(float seconds, Action<int> onTrigger) => service.Call(seconds, onTrigger).As<SimpleTimer>();
        /// <summary>
        /// The service is asked for an EngineObject parameter even if refObj is of a derived class
        /// or null, since declared types count.
        /// </summary>
        public static SimpleTimer? TimerInterval(float seconds, Action<int> onTrigger, EngineObject? refObj) =>
            service.Call(seconds, onTrigger, refObj).As<SimpleTimer>();
        public static SimpleTimer? TimerFrameLoop(Action onFrameLoop) => service.Call(onFrameLoop).As<SimpleTimer>();
        public static SimpleTimer? TimerFrameLoop(Action onFrameLoop, EngineObject? refObj) => service.Call(onFrameLoop, refObj).As<SimpleTimer>();
        public static SimpleTimer? TimerFixedFrameLoop(Action onFrameLoop) => service.Call(onFrameLoop).As<SimpleTimer>();
        public static SimpleTimer? TimerFixedFrameLoop(Action onFrameLoop, EngineObject? refObj) => service.Call(onFrameLoop, refObj).As<SimpleTimer>();
        public static void TimerRemove(SimpleTimer timer) => service.Call(timer);
        /// <summary>
        /// A timer held in a variable declared as object ends up here, and not in the overload for
        /// SimpleTimer.
        /// </summary>
        public static void TimerRemove(object refObj) => service.Call(refObj);
    }

    /// <summary>Content from bundles.</summary>
    public static class AssetBundle
    {
        static readonly Backend service = new("lm-yiro", "Lumetto.Yiro.AssetBundleManager.AssetBundleManagerQuapi");

        public static bool IsReady() => service.Call().As<bool>();
        /// <summary>
        /// For passes T on as the generic argument, and As casts the answer to the same T. Without
        /// For, the service would be asked for a method that isn't generic.
        /// </summary>
        public static T? LoadAsset<T>(string asset) where T : EngineObject => service.For<T>().Call(asset).As<T>();
        public static T? LoadAsset<T>(string asset, bool unloadAssetBundle) where T : EngineObject => service.For<T>().Call(asset, unloadAssetBundle).As<T>();
        public static T? LoadAsset<T>(string asset, bool unloadAssetBundle, bool unloadAllLoadedObjects) where T : EngineObject =>
            service.For<T>().Call(asset, unloadAssetBundle, unloadAllLoadedObjects).As<T>();
        /// <summary>
        /// Only T is the generic argument, while the answer is cast to AssetLoad&lt;T&gt;. The
        /// service must return a load of exactly that T.
        /// </summary>
        public static AssetLoad<T>? LoadAssetAsync<T>(string asset) where T : EngineObject => service.For<T>().Call(asset).As<AssetLoad<T>>();
        public static AssetLoad<T>? LoadAssetAsync<T>(string asset, bool unloadAssetBundle) where T : EngineObject =>
            service.For<T>().Call(asset, unloadAssetBundle).As<AssetLoad<T>>();
        public static AssetLoad<T>? LoadAssetAsync<T>(string asset, bool unloadAssetBundle, bool unloadAllLoadedObjects) where T : EngineObject =>
            service.For<T>().Call(asset, unloadAssetBundle, unloadAllLoadedObjects).As<AssetLoad<T>>();
        public static bool CheckBundleExists(string assetBundleName) => service.Call(assetBundleName).As<bool>();
        /// <summary>
        /// Asked for with IEnumerable&lt;string&gt; even when the caller passes an array or a list.
        /// </summary>
        public static bool CheckPackageExists(IEnumerable<string> packageNames) => service.Call(packageNames).As<bool>();
        public static bool CheckPackageExists(string packageName) => service.Call(packageName).As<bool>();
        /// <summary>
        /// False means either that the asset is unknown or that no service answered; the caller
        /// can't tell which.
        /// </summary>
        public static bool IsAssetExists(string asset) => service.Call(asset).As<bool>();
        public static string[]? FindAllAssetNames(string assetBundleName) => service.Call(assetBundleName).As<string[]>();
        public static string[]? FindAllAssetBundleNameByAsset(string asset) => service.Call(asset).As<string[]>();
        public static void UnloadAllAssetBundle(bool unloadAllLoadedObjects) => service.Call(unloadAllLoadedObjects);
        public static void UnloadAssetBundleCache(bool unloadAllLoadedObjects) => service.Call(unloadAllLoadedObjects);
        /// <summary>
        /// As with the two above, nothing comes back, so a missing service goes unnoticed by the
        /// caller.
        /// </summary>
        public static void UnloadAssetBundle(string assetBundleName, bool unloadAllLoadedObjects) => service.Call(assetBundleName, unloadAllLoadedObjects);
    }
}
