/*
 * Offers scripts the account and the child's data by forwarding to GameCenterQuapi and
 * ParentCenterDataQuapi. These are compiled calls, not lookups by name through Backend, so a
 * changed signature shows when building, and an exception from the service reaches the caller.
 */
using Lumetto.Product;
using Lumetto.Product.ParentCenter;

public static partial class QPA
{
    /// <summary>The parents' account, what it keeps of games, and the task for grown-ups.</summary>
    public static class GameCenter
    {
        public static void VerifyShow(Action? onComplete, Action? onCancel) => GameCenterQuapi.VerifyShow(onComplete, onCancel);
        /// <summary>
        /// The cast goes by number, not by name: KidVerify is 4 and becomes the VerifyType with the
        /// value 4. Both enums must therefore keep the same numbers.
        /// </summary>
        public static void VerifyShow(ParentCenterVerifyType type, Action? onComplete, Action? onCancel) => GameCenterQuapi.VerifyShow((VerifyType)type, onComplete, onCancel);
        public static bool VerifyIsShown() => GameCenterQuapi.VerifyIsShown();
        public static bool IsLogin() => GameCenterQuapi.IsLogin();
        public static void FefreshLoginStat() => GameCenterQuapi.FefreshLoginStat();

        public static void UploadGameData<T>(T data, Action? onSuccess, Action<string?>? onFailed) => GameCenterQuapi.UploadGameData(data, onSuccess, onFailed);
        public static void UploadGameDataBinary(byte[] data, Action? onSuccess, Action<string?>? onFailed) => GameCenterQuapi.UploadGameDataBinary(data, onSuccess, onFailed);
        /// <summary>
        /// T is inferred from the callback's parameter. The callback must cope with null, and
        /// unlike onFailed it can't be left out.
        /// </summary>
        public static void FetchGameData<T>(Action<T?> onData, Action<string?>? onFailed) => GameCenterQuapi.FetchGameData(onData, onFailed);
        public static void FetchGameDataBinary(Action<byte[]?> onData, Action<string?>? onFailed) => GameCenterQuapi.FetchGameDataBinary(onData, onFailed);
    }

    /// <summary>The child, as the parents have described it.</summary>
    public static class ParentCenterData
    {
        public static int BabyAge() => ParentCenterDataQuapi.BabyAge();
        public static string BabyAgeForAnalytics() => ParentCenterDataQuapi.BabyAgeForAnalytics();
        public static string? Name() => ParentCenterDataQuapi.Name();
    }
}
