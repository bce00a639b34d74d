/*
 * Gives the app typed static methods for services of the host: adverts, statistics, the parents'
 * account, sharing and speech scoring. Each nested class holds one Backend, built from an assembly
 * name and a type name; its methods hand over their arguments in order, then drop the result or
 * convert it with As. No method name is among the arguments, so only the calling member tells
 * BannerADShow from BannerADHide. Member names, spelling included, therefore matter, and a shared
 * helper would hide them. Later outcomes arrive through callbacks or, for speech, event objects.
 */
using Lumetto.Yiro.Quapi;
using Lumetto.Yiro.Quapi.DataConvert;
using Service = Lumetto.Product.SpeechEvaluation.SpeechEval;

public static partial class QPA
{
    /// <summary>The host's advertisements.</summary>
    public static class Ads
    {
        /// <summary>
        /// The compiler checks neither string, so a wrong assembly or type name still builds. The
        /// field is set once, no later than its first use, and every method of this class shares
        /// it.
        /// </summary>
        static readonly Backend service = new("Assembly-Main", "Lumetto.Product.AdsQuapi");

        public static void BannerADShow() => service.Call();
        public static void BannerADHide() => service.Call();
        public static bool BannerADIsShown() => service.Call().As<bool>();
        public static bool RewardVideoEnabled() => service.Call().As<bool>();
        public static bool RewardVideoLoaded(string sceneID) => service.Call(sceneID).As<bool>();
        /// <summary>
        /// Returns nothing, so the outcome can reach the caller only through the two callbacks.
        /// Either may be null, and the null is still sent in its place, so that closeCallback stays
        /// the third argument.
        /// </summary>
        public static void RewardVideoShow(string sceneID, Action<bool>? rewardCallback, Action? closeCallback) => service.Call(sceneID, rewardCallback, closeCallback);
        /// <summary>
        /// The shorter form sends three arguments and does not fill in these two flags, so leaving
        /// them out is not the same call as passing false twice. Both are bools side by side:
        /// swapped, they still compile.
        /// </summary>
        public static void RewardVideoShow(string sceneID, Action<bool>? rewardCallback, Action? closeCallback, bool openNetworkValidation, bool openTrafficValidation) =>
            service.Call(sceneID, rewardCallback, closeCallback, openNetworkValidation, openTrafficValidation);
        /// <summary>
        /// Sends the same single value as RewardVideoReportReject; the verdict lies only in which
        /// of the two methods is called.
        /// </summary>
        public static void RewardVideoReportAllow(string sceneID) => service.Call(sceneID);
        public static void RewardVideoReportReject(string sceneID) => service.Call(sceneID);
        public static void InsertVideoShow() => service.Call();
        public static void InsertADShow() => service.Call();
    }

    /// <summary>The maker's own statistics.</summary>
    public static class Brisks
    {
        static readonly Backend service = new("Assembly-Main", "Lumetto.Product.BrisksQuapi");

        /// <summary>
        /// Each overload sends just the values it was given and does not pad the rest with null:
        /// Event("a", "b") makes a call with two arguments, not four.
        /// </summary>
        public static void Event(string par0) => service.Call(par0);
        public static void Event(string par0, string par1) => service.Call(par0, par1);
        public static void Event(string par0, string par1, string par2) => service.Call(par0, par1, par2);
        public static void Event(string par0, string par1, string par2, string par3) => service.Call(par0, par1, par2, par3);
        /// <summary>
        /// A begin may carry up to three strings, but EventEnd takes par0 alone. Two spans that
        /// share par0 and differ only in par1 therefore cannot be told apart when they end.
        /// </summary>
        public static void EventBegin(string par0) => service.Call(par0);
        public static void EventBegin(string par0, string par1) => service.Call(par0, par1);
        public static void EventBegin(string par0, string par1, string par2) => service.Call(par0, par1, par2);
        public static void EventEnd(string par0) => service.Call(par0);
        public static void ActivateView(string sceneName) => service.Call(sceneName);
        public static void ActivateView(string sceneName, string elemName) => service.Call(sceneName, elemName);
        public static void Track(string par0, string par1) => service.Call(par0, par1);
        public static void Track(string par0, string par1, string par2) => service.Call(par0, par1, par2);
        /// <summary>
        /// Takes one key and value per call, not a dictionary. TrackMap("a", "k", "v") sends the
        /// same three strings as Track("a", "k", "v"), so choosing the wrong method gives no
        /// compile error.
        /// </summary>
        public static void TrackMap(string par0, string key, string value) => service.Call(par0, key, value);
        public static void TrackMap(string par0, string par1, string key, string value) => service.Call(par0, par1, key, value);
    }

    /// <summary>Statistics of what is played.</summary>
    public static class Umeng
    {
        static readonly Backend service = new("Assembly-Main", "Lumetto.Product.UmengQuapi");

        /// <summary>
        /// The source stands between the two amounts here but comes last in Bonus. An int converts
        /// to float by itself, so Pay(1, 6, 60), with cash and source exchanged, still compiles;
        /// named arguments guard against that.
        /// </summary>
        public static void Pay(float cash, int source, float coin) => service.Call(cash, source, coin);
        public static void Buy(string item, int amount, float price) => service.Call(item, amount, price);
        public static void Use(string item, int amount, float price) => service.Call(item, amount, price);
        /// <summary>
        /// Bonus(100, 2) means 100 coins from source 2. Written the other way round it compiles as
        /// well, because both literals fit either parameter.
        /// </summary>
        public static void Bonus(float coin, int source) => service.Call(coin, source);
        public static void Bonus(string item, int amount, float price, int source) => service.Call(item, amount, price, source);
        public static void StartLevel(string level) => service.Call(level);
        public static void FinishLevel(string level) => service.Call(level);
        public static void FailLevel(string level) => service.Call(level);
        public static void SetUserLevel(int level) => service.Call(level);
        public static void Event(string eventName) => service.Call(eventName);
        public static void Event(string eventName, bool toHash) => service.Call(eventName, toHash);
        /// <summary>
        /// The type of the last argument picks the overload: Event("e", "x", true) sends a label
        /// and toHash, while Event("e", "x", "y") sends a key and its value.
        /// </summary>
        public static void Event(string eventName, string label) => service.Call(eventName, label);
        public static void Event(string eventName, string label, bool toHash) => service.Call(eventName, label, toHash);
        /// <summary>
        /// A bare null as the second argument does not compile, since it fits both the string and
        /// the dictionary overload; cast it to the one that is meant.
        /// </summary>
        public static void Event(string eventName, Dictionary<string, string> attributes) => service.Call(eventName, attributes);
        public static void Event(string eventName, Dictionary<string, string> attributes, bool toHash) => service.Call(eventName, attributes, toHash);
        public static void Event(string eventName, string key, string value) => service.Call(eventName, key, value);
        public static void Event(string eventName, string key, string value, bool toHash) => service.Call(eventName, key, value, toHash);
        public static void Event(string eventName, Dictionary<string, string> attributes, int value) => service.Call(eventName, attributes, value);
        public static void Event(string eventName, Dictionary<string, string> attributes, int value, bool toHash) => service.Call(eventName, attributes, value, toHash);
        /// <summary>
        /// Sends the same arguments as the two-argument Event that takes a dictionary, but as a
        /// call from a different member, so the two are not interchangeable for Backend.
        /// </summary>
        public static void EventWithDict(string eventName, Dictionary<string, string> attributes) => service.Call(eventName, attributes);
        public static void EventBegin(string eventName) => service.Call(eventName);
        public static void EventBegin(string eventName, bool toHash) => service.Call(eventName, toHash);
        public static void EventBegin(string eventName, string label) => service.Call(eventName, label);
        public static void EventBegin(string eventName, string label, bool toHash) => service.Call(eventName, label, toHash);
        public static void EventBegin(string eventName, string label, string value) => service.Call(eventName, label, value);
        public static void EventBgin(string eventName, string label, string value, bool toHash) => service.Call(eventName, label, value, toHash);
        public static void EventEnd(string eventName) => service.Call(eventName);
        public static void EventEnd(string eventName, bool toHash) => service.Call(eventName, toHash);
        public static void EventEnd(string eventName, string label) => service.Call(eventName, label);
        public static void EventEnd(string eventName, string label, bool toHash) => service.Call(eventName, label, toHash);
        public static void EventEnd(string eventName, string key, string value) => service.Call(eventName, key, value);
        public static void EventEnd(string eventName, string key, string value, bool toHash) => service.Call(eventName, key, value, toHash);
        /// <summary>
        /// Needs no begin and end pair: the caller measures the time and reports it in one call,
        /// 1500 for a second and a half. An int of milliseconds ends at 2147483647, a little under
        /// 25 days.
        /// </summary>
        public static void EventDuration(string eventName, int milliseconds) => service.Call(eventName, milliseconds);
        public static void EventDuration(string eventName, int milliseconds, bool toHash) => service.Call(eventName, milliseconds, toHash);
        public static void EventDuration(string eventName, string label, int milliseconds) => service.Call(eventName, label, milliseconds);
        public static void EventDuration(string eventName, string label, int milliseconds, bool toHash) => service.Call(eventName, label, milliseconds, toHash);
        public static void PageBegin(string pageName) => service.Call(pageName);
        public static void PageEnd(string pageName) => service.Call(pageName);
    }

    /// <summary>The parents' account, what it keeps of games, and the task for grown-ups.</summary>
    public static class GameCenter
    {
        static readonly Backend service = new("Assembly-Main", "Lumetto.Product.GameCenterQuapi");

        /// <summary>
        /// Both callbacks have the same type, so the compiler accepts them in either order.
        /// Exchanged, cancelling the task would run the code meant for its completion, which
        /// matters wherever this guards something for grown-ups.
        /// </summary>
        public static void VerifyShow(Action? onComplete, Action? onCancel) => service.Call(onComplete, onCancel);
        public static void VerifyShow(ParentCenterVerifyType type, Action? onComplete, Action? onCancel) => service.Call(type, onComplete, onCancel);
        public static bool VerifyIsShown() => service.Call().As<bool>();
        public static bool IsLogin() => service.Call().As<bool>();
        public static void FefreshLoginStat() => service.Call();
        /// <summary>
        /// T is not one of the arguments, so For&lt;T&gt;() has to carry it to Backend. When T is
        /// inferred it is the declared type of the variable, not the type of the object in it: a
        /// value held in a base class variable goes up as the base class.
        /// </summary>
        public static void UploadGameData<T>(T data, Action? onSuccess, Action<string?>? onFailed) => service.For<T>().Call(data, onSuccess, onFailed);
        public static void UploadGameDataBinary(byte[] data, Action? onSuccess, Action<string?>? onFailed) => service.Call(data, onSuccess, onFailed);
        /// <summary>
        /// T shows only in the callback's type, so an untyped lambda gives the compiler nothing to
        /// infer from; write the type argument out. T has no constraint, so for a value type such
        /// as int, T? is plain int and cannot say "no data" with null.
        /// </summary>
        public static void FetchGameData<T>(Action<T?> onData, Action<string?>? onFailed) => service.For<T>().Call(onData, onFailed);
        /// <summary>
        /// Needs no For, since the type is fixed to byte[]. The array handed to onData may be null,
        /// which is not the same as an empty one. With a null onFailed the caller supplies no way
        /// to hear of a failure.
        /// </summary>
        public static void FetchGameDataBinary(Action<byte[]?> onData, Action<string?>? onFailed) => service.Call(onData, onFailed);
    }

    /// <summary>Shares with friends.</summary>
    public static class Social
    {
        static readonly Backend service = new("Assembly-Main", "Lumetto.Product.SocialQuapi");

        public static void DirectShare(QuapiSocialPlatform platform, string title, string content, string imagePath) => service.Call(platform, title, content, imagePath);
        public static void DirectShare(QuapiSocialPlatform platform, string title, string content, string imagePath, string url) =>
            service.Call(platform, title, content, imagePath, url);
        /// <summary>
        /// The only form with a callback, so a caller who wants to hear the outcome must also
        /// supply a url.
        /// </summary>
        public static void DirectShare(QuapiSocialPlatform platform, string title, string content, string imagePath, string url, Action<QuapiSocialPlatform, int, string>? shareCallback) =>
            service.Call(platform, title, content, imagePath, url, shareCallback);
    }

    /// <summary>How well a child speaks.</summary>
    public static class SpeechEval
    {
        static readonly Backend service = new("Assembly-Main", "Lumetto.Product.SpeechEvaluation.SpeechEvalQuapi");

        public static bool IsAvaliable() => service.Call().As<bool>();
        public static bool IsEvaluating() => service.Call().As<bool>();
        public static void Initialize() => service.Call();
        /// <summary>
        /// The fourteen values travel as one list, and its order must match the parameters. The
        /// compiler does not check that order: with serverTimeout and connectTimeout exchanged in
        /// the list, the code still builds. A new setting has to be added in both places.
        /// </summary>
        public static void Initialize(bool isLogEnable, bool isOutputLog, int logLevel, string? userId, bool isOpenVAD, int frontVADTime, int backVADTime, bool isOpenVolume, bool isOpenRealTimeMode, int serverTimeout, int connectTimeout, int sampleRate, int sampleBytes, int channel) =>
            service.CallWith([isLogEnable, isOutputLog, logLevel, userId, isOpenVAD, frontVADTime, backVADTime, isOpenVolume, isOpenRealTimeMode, serverTimeout, connectTimeout, sampleRate, sampleBytes, channel]);
        public static void Start(int evalType, string refText) => service.Call(evalType, refText);
        /// <summary>
        /// As in the long Initialize, position is the only thing that identifies a value. A null
        /// phones must stay in the list as the twelfth of fifteen, or outputPhones and the rest
        /// would move up one place. enableCompareAudio is an int, so true is not accepted for it.
        /// </summary>
        public static void Start(int evalType, string refText, int rank, bool symbol, float precision, float rateScale, int typeThreshold, bool phdet, bool feedback, bool syllable, bool syldet, string? phones, bool outputPhones, int enableCompareAudio, string? stdAudioUrl) =>
            service.CallWith([evalType, refText, rank, symbol, precision, rateScale, typeThreshold, phdet, feedback, syllable, syldet, phones, outputPhones, enableCompareAudio, stdAudioUrl]);
        /// <summary>
        /// The answer comes as the bool given to onResult, not as a return value, so code that
        /// needs the permission belongs inside the callback.
        /// </summary>
        public static void RequestRecordPermission(Action<bool>? onResult) => service.Call(onResult);
        public static void Stop() => service.Call();
        public static void Cancel() => service.Call();
        public static string? GetSoundPath() => service.Call().As<string>();
        public static void PlaybackSpeech(Action? onComplete) => service.Call(onComplete);
        public static void StopPlaybackSpeech() => service.Call();
        public static void Destroy() => service.Call();
        /// <summary>
        /// Service is the alias for the host's SpeechEval type; inside QPA the plain name
        /// SpeechEval means this nested class instead. Each getter asks Backend anew, keeps nothing
        /// and may return null, so check the event before adding a listener.
        /// </summary>
        public static Service.EngineEvent? GetReadyEvent() => service.Call().As<Service.EngineEvent>();
        public static Service.EngineEvent? GetBeginEvent() => service.Call().As<Service.EngineEvent>();
        public static Service.EngineEvent? GetStopEvent() => service.Call().As<Service.EngineEvent>();
        public static Service.EngineEvent? GetPlaybackCompleteEvent() => service.Call().As<Service.EngineEvent>();
        public static Service.EngineEvent? GetFrontVADTimeoutEvent() => service.Call().As<Service.EngineEvent>();
        public static Service.EngineEvent? GetBackVADTimeoutEvent() => service.Call().As<Service.EngineEvent>();
        public static Service.EngineEvent? GetRecordTimeoutEvent() => service.Call().As<Service.EngineEvent>();
        /// <summary>
        /// These events carry a string, unlike the plain ones above. The type given to As must be
        /// the one the host's event really has, and the compiler cannot confirm it.
        /// </summary>
        public static Service.StringEngineEvent? GetErrorEvent() => service.Call().As<Service.StringEngineEvent>();
        public static Service.StringEngineEvent? GetRealtimeEvalEvent() => service.Call().As<Service.StringEngineEvent>();
        public static Service.StringEngineEvent? GetVolumeUpdateEvent() => service.Call().As<Service.StringEngineEvent>();
        public static Service.StringEngineEvent? GetResultEvent() => service.Call().As<Service.StringEngineEvent>();
        public static Service.StringEngineEvent? GetResultFileNameEvent() => service.Call().As<Service.StringEngineEvent>();
        public static Service.IntStringEngineEvent? GetEndEvent() => service.Call().As<Service.IntStringEngineEvent>();
    }
}
