/*
 * Gives the app typed static methods for the platform's helpers and for the host's own functions:
 * pointer rays, threads, time stamps, files, the splash screen, play records and recommended apps.
 * Each nested class forwards through its one Backend and keeps no other state. As sets the type of
 * the result; reference types may come back null, while bool, int and DateTime have no such way to
 * show that nothing was found. Overloads send only the arguments they were given, so any default
 * for a missing distance or layer mask is decided behind Backend.
 */
using Lumetto.Yiro;
using Lumetto.Yiro.Quapi;
using Lumetto.Yiro.Quapi.DataConvert;

public static partial class QPA
{
    /// <summary>Paths, rays from the pointer, threads and time stamps.</summary>
    public static class Util
    {
        /// <summary>
        /// Util is reached in a different assembly from the other classes here, which name
        /// "Assembly-Main".
        /// </summary>
        static readonly Backend service = new("lm-yiro", "Lumetto.Yiro.UtilQuapi");

        /// <summary>
        /// The params array is passed on whole, not spread out: BuildPath("a", "b", "c") makes a
        /// call with two arguments, "a" and an array of "b" and "c". With "a" alone the second
        /// argument is an empty array, so the count stays at two.
        /// </summary>
        public static string? BuildPath(string path0, params string[] paths) => service.Call(path0, paths).As<string>();
        public static List<PointerHit>? RayCast() => service.Call().As<List<PointerHit>>();
        public static List<PointerHit>? RayCast(int layerMask) => service.Call(layerMask).As<List<PointerHit>>();
        public static bool RayCastIsOnTop(SceneObject target) => service.Call(target).As<bool>();
        /// <summary>
        /// Here a second int is the layer mask. In the RayHitByMouse family it is not:
        /// RayHitByMouse(target, 8) turns 8 into a float maxDistance and compiles without a
        /// warning.
        /// </summary>
        public static bool RayCastIsOnTop(SceneObject target, int layerMask) => service.Call(target, layerMask).As<bool>();
        public static bool RayHitByMouse(SceneObject target) => service.Call(target).As<bool>();
        public static bool RayHitByMouse(SceneObject target, float maxDistance) => service.Call(target, maxDistance).As<bool>();
        /// <summary>
        /// A layer mask can be given only together with a distance, so a caller who wants to limit
        /// the layers alone must still choose a maxDistance.
        /// </summary>
        public static bool RayHitByMouse(SceneObject target, float maxDistance, int layerMask) => service.Call(target, maxDistance, layerMask).As<bool>();
        public static bool RayHitByMouse(Collider target) => service.Call(target).As<bool>();
        public static bool RayHitByMouse(Collider target, float maxDistance) => service.Call(target, maxDistance).As<bool>();
        public static bool RayHitByMouse(Collider target, float maxDistance, int layerMask) => service.Call(target, maxDistance, layerMask).As<bool>();
        /// <summary>
        /// Tuple is a class, so the whole result may be null, apart from the bool inside it. Check
        /// the result first, then Item1, and only then use the RayHit in Item2.
        /// </summary>
        public static Tuple<bool, RayHit>? RayHitByMouseDetail(SceneObject target) => service.Call(target).As<Tuple<bool, RayHit>>();
        public static Tuple<bool, RayHit>? RayHitByMouseDetail(SceneObject target, float maxDistance) => service.Call(target, maxDistance).As<Tuple<bool, RayHit>>();
        public static Tuple<bool, RayHit>? RayHitByMouseDetail(SceneObject target, float maxDistance, int layerMask) =>
            service.Call(target, maxDistance, layerMask).As<Tuple<bool, RayHit>>();
        public static Tuple<bool, RayHit>? RayHitByMouseDetail(Collider target) => service.Call(target).As<Tuple<bool, RayHit>>();
        public static Tuple<bool, RayHit>? RayHitByMouseDetail(Collider target, float maxDistance) => service.Call(target, maxDistance).As<Tuple<bool, RayHit>>();
        public static Tuple<bool, RayHit>? RayHitByMouseDetail(Collider target, float maxDistance, int layerMask) =>
            service.Call(target, maxDistance, layerMask).As<Tuple<bool, RayHit>>();
        public static bool RayHitByMouseAll(SceneObject target) => service.Call(target).As<bool>();
        public static bool RayHitByMouseAll(SceneObject target, float maxDistance) => service.Call(target, maxDistance).As<bool>();
        public static bool RayHitByMouseAll(SceneObject target, float maxDistance, int layerMask) => service.Call(target, maxDistance, layerMask).As<bool>();
        public static bool RayHitByMouseAll(Collider target) => service.Call(target).As<bool>();
        public static bool RayHitByMouseAll(Collider target, float maxDistance) => service.Call(target, maxDistance).As<bool>();
        public static bool RayHitByMouseAll(Collider target, float maxDistance, int layerMask) => service.Call(target, maxDistance, layerMask).As<bool>();
        /// <summary>
        /// Differs from RayHitByMouseDetail in its second item, an array of hits instead of one.
        /// The type given to As must change along with the return type.
        /// </summary>
        public static Tuple<bool, RayHit[]>? RayHitByMouseDetailAll(SceneObject target) => service.Call(target).As<Tuple<bool, RayHit[]>>();
        public static Tuple<bool, RayHit[]>? RayHitByMouseDetailAll(SceneObject target, float maxDistance) => service.Call(target, maxDistance).As<Tuple<bool, RayHit[]>>();
        public static Tuple<bool, RayHit[]>? RayHitByMouseDetailAll(SceneObject target, float maxDistance, int layerMask) =>
            service.Call(target, maxDistance, layerMask).As<Tuple<bool, RayHit[]>>();
        public static Tuple<bool, RayHit[]>? RayHitByMouseDetailAll(Collider target) => service.Call(target).As<Tuple<bool, RayHit[]>>();
        public static Tuple<bool, RayHit[]>? RayHitByMouseDetailAll(Collider target, float maxDistance) => service.Call(target, maxDistance).As<Tuple<bool, RayHit[]>>();
        public static Tuple<bool, RayHit[]>? RayHitByMouseDetailAll(Collider target, float maxDistance, int layerMask) =>
            service.Call(target, maxDistance, layerMask).As<Tuple<bool, RayHit[]>>();
        /// <summary>
        /// threadState is handed over beside the job, since a WaitCallback takes one object as its
        /// parameter. Nothing is returned to wait on, so the job itself must announce its end, for
        /// instance through RunInMainThread.
        /// </summary>
        public static void RunInNewThread(WaitCallback? job, object? threadState) => service.Call(job, threadState);
        /// <summary>
        /// An Action takes no state, so whatever the job needs has to be captured by the lambda.
        /// </summary>
        public static void RunInMainThread(Action? job) => service.Call(job);
        /// <summary>
        /// The overloads differ only in the argument's type. An int variable does not convert to
        /// uint by itself and needs a cast, though a constant that is not negative does.
        /// </summary>
        public static DateTime DateTimeFromTimestamp(string timestamp) => service.Call(timestamp).As<DateTime>();
        public static DateTime DateTimeFromTimestamp(uint timestamp) => service.Call(timestamp).As<DateTime>();
        public static DateTime DateTimeFromTimestampMS(string timestampMs) => service.Call(timestampMs).As<DateTime>();
        /// <summary>
        /// Takes a long because milliseconds outgrow a uint, which ends at 4294967295: a count such
        /// as 1700000000000 would not fit the overload without MS.
        /// </summary>
        public static DateTime DateTimeFromTimestampMS(long timestampMs) => service.Call(timestampMs).As<DateTime>();
        /// <summary>
        /// Returns text, not a number, and possibly null. The string overload of
        /// DateTimeFromTimestamp takes such text without parsing, but not the MS form, which has
        /// its own pair.
        /// </summary>
        public static string? DateTimeToTimeStamp(DateTime datetime) => service.Call(datetime).As<string>();
        public static string? DateTimeToTimeStampMS(DateTime datetime) => service.Call(datetime).As<string>();
    }

    /// <summary>What the host does for the app.</summary>
    public static class Native
    {
        static readonly Backend service = new("Assembly-Main", "Lumetto.Product.NativeQuapi");

        public static LmJsonObject? OpenProtocolForData(string url, object? keyValueObject) => service.Call(url, keyValueObject).As<LmJsonObject>();
        /// <summary>
        /// Sends the same arguments as OpenProtocolForData but asks for a bool. Use the other
        /// method when the reply's content is needed, as it is not available from here.
        /// </summary>
        public static bool OpenProtocolForSuccess(string url, object? keyValueObject) => service.Call(url, keyValueObject).As<bool>();
        public static void ShowAppStore(string appKey) => service.Call(appKey);
        /// <summary>
        /// The id comes first here, while the form with one argument takes an appKey. Adding an
        /// argument to an existing call therefore means putting the id in front, not behind.
        /// </summary>
        public static void ShowAppStore(string id, string appkey) => service.Call(id, appkey);
        public static bool IsInstalled(string appkey) => service.Call(appkey).As<bool>();
        public static void ShowToast(string message) => service.Call(message);
        public static int GetFreeDiskSpaceInMB() => service.Call().As<int>();
        public static int GetTotoalDiskSpaceInMB() => service.Call().As<int>();
        public static void JoinQQGroup() => service.Call();
        public static string? GetBasicConfig(string key) => service.Call(key).As<string>();
        public static void PlayMv() => service.Call();
        public static bool HasSDCardPermission() => service.Call().As<bool>();
        public static string? GetLumettoFolderPath() => service.Call().As<string>();
        public static string? GetSDCardPath() => service.Call().As<string>();
        public static byte[]? ReadFromAssets(string path) => service.Call(path).As<byte[]>();
        public static bool IsFileExistsInAppDir(string path) => service.Call(path).As<bool>();
        /// <summary>
        /// A null result and an empty array are different answers. Test for null even after
        /// IsFileExistsInAppDir, because the file can disappear between the two calls.
        /// </summary>
        public static byte[]? ReadFileFromAppDir(string path) => service.Call(path).As<byte[]>();
        /// <summary>
        /// Returns no sign of success, so a caller who depends on the file has to read it back.
        /// </summary>
        public static void WriteFileToAppDir(string path, byte[] bytes) => service.Call(path, bytes);
        public static void OpenSettings() => service.Call();
    }

    /// <summary>Tells the host that the child arrives at the home scene or leaves it.</summary>
    public static class Welcome
    {
        static readonly Backend service = new("Assembly-Main", "Lumetto.Product.WelcomeSceneQuapi");

        public static void Enter() => service.Call();
        public static void Leave() => service.Call();
        public static void CloseSplashScreen() => service.Call();
        public static void StartSplashScreen() => service.Call();
        public static void Skip() => service.Call();
    }

    /// <summary>What the host knows of the games that are played.</summary>
    public static class SubPkgManager
    {
        static readonly Backend service = new("Assembly-Main", "Lumetto.Product.SubPackageHandlerQuapi");

        public static void SetPlayTime(string name, string? settings) => service.Call(name, settings);
        /// <summary>
        /// Sends no name, so it cannot say which game has ended; the name is given only in
        /// SetPlayTime.
        /// </summary>
        public static void EndPlay() => service.Call();
    }

    /// <summary>The child, as the parents have described it.</summary>
    public static class ParentCenterData
    {
        static readonly Backend service = new("Assembly-Main", "Lumetto.Product.ParentCenter.ParentCenterDataQuapi");

        /// <summary>
        /// An int cannot be null, so an unknown age is not distinguishable by type, as a missing
        /// Name is.
        /// </summary>
        public static int BabyAge() => service.Call().As<int>();
        public static string? BabyAgeForAnalytics() => service.Call().As<string>();
        public static string? Name() => service.Call().As<string>();
    }

    /// <summary>Recommends other apps of the maker.</summary>
    public static class SelfAD
    {
        static readonly Backend service = new("Assembly-Main", "Lumetto.Product.SuperApp.SelfADQuapi");

        public static bool IsAvaliable() => service.Call().As<bool>();
        public static SelfADLaunchData? GetLaunchData() => service.Call().As<SelfADLaunchData>();
        public static SelfADOutputData? ShowSelfAD() => service.Call().As<SelfADOutputData>();
        /// <summary>
        /// Neither AcceptAD nor RejectAD says which advert is meant, so the answer has no link here
        /// to the data that ShowSelfAD returned.
        /// </summary>
        public static void AcceptAD() => service.Call();
        public static void RejectAD() => service.Call();
        public static void AddModule(string name) => service.Call(name);
        public static void RemoveModule(string name) => service.Call(name);
        public static void RecordPlayTime() => service.Call();
    }
}
