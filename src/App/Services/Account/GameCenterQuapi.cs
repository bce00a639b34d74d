/*
 * Passes calls from scripts on to the account, cloud data and parent gate classes and keeps no
 * state of its own. IsLogin asks the host afresh, whereas uploads and fetches go by the ident that
 * PluginGameCenterExt remembers.
 */
using Lumetto.Yiro.Quapi.DataConvert;

namespace Lumetto.Product;

/// <summary>Account, cloud data and parent gate as scripts reach them, by name.</summary>
public static class GameCenterQuapi
{
    public static bool IsLogin() => PluginGameCenter.IsLogin();
    public static void FefreshLoginStat() => PluginGameCenterExt.ReadLoginStat();

    public static void UploadGameData<T>(T data, Action? onSuccess, Action<string?>? onFailed) => PluginGameCenterExt.UploadGameData(data, onSuccess, onFailed);
    public static void UploadGameDataBinary(byte[] data, Action? onSuccess, Action<string?>? onFailed) => PluginGameCenterExt.UploadGameDataBinary(data, onSuccess, onFailed);
    public static void FetchGameData<T>(Action<T?> onData, Action<string?>? onFailed) => PluginGameCenterExt.FetchGameData(onData, onFailed);
    public static void FetchGameDataBinary(Action<byte[]?> onData, Action<string?>? onFailed) => PluginGameCenterExt.FetchGameDataBinary(onData, onFailed);

    /// <summary>
    /// If a gate is already open, onCancel is called at once and the open gate keeps its own
    /// callbacks.
    /// </summary>
    public static void VerifyShow(Action? onComplete, Action? onCancel) => ParentVerification.Ins.Show(onComplete, onCancel);
    /// <summary>
    /// Cast by number, so both enums have to keep equal values for the same kind of gate.
    /// </summary>
    public static void VerifyShow(ParentCenterVerifyType type, Action? onComplete, Action? onCancel) => ParentVerification.Ins.Show((VerifyType)type, onComplete, onCancel);
    public static bool VerifyIsShown() => ParentVerification.Ins.IsVerifyShow;
}
