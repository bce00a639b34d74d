using Lumetto.Yiro;

namespace Lumetto.Product;

/// <summary>Lets a grown-up through and a child not: the host shows a small task, one at a time.</summary>
public class ParentVerification : LazyBehaviourSingleton<ParentVerification>
{
    const string Passed = "1";

    public bool IsVerifyShow { get; private set; }
    public Action? OnComplete;
    public Action? OnCancel;

    public void Show(Action? onComplete, Action? onCancel) => Show(VerifyType.ParentVerify, onComplete, onCancel);

    /// <summary>While a gate is open, further ones are refused at once.</summary>
    public void Show(VerifyType type, Action? onComplete, Action? onCancel)
    {
        if (IsVerifyShow)
        {
            onCancel?.Invoke();
            return;
        }
        (OnComplete, OnCancel) = (onComplete, onCancel);
        Show(type, "");
    }

    public void Show(VerifyType type, string place)
    {
        if (IsVerifyShow) return;
        IsVerifyShow = true;
        LmNativeEvent.Ins.VerifyCallback += VerifyCallBack;
        try
        {
            if (Device.HasHost && AndroidHost.Handler is not null) ShowNativeVerify(type, place);
            else VerifyCallBack(""); // without a gate there is no yes
        }
        catch (Exception error)
        {
            Log.Exception(error);
            VerifyCallBack("");
        }
    }

    public void ShowNativeVerify(VerifyType type, string place)
    {
        if (BasicEntry.Ins.IsIOSPlatform) LumoIOS.ShowVerify(type, nameof(NativePluginEventHandler.VERIFY_CALLBACK));
        else LumoAndroid.ShowVerify(type, place);
    }

    public void VerifyCallBack(string message)
    {
        // Closed before the listener is told: the answer may lead to the next gate.
        IsVerifyShow = false;
        LmNativeEvent.Ins.VerifyCallback -= VerifyCallBack;
        var answer = message == Passed ? OnComplete : OnCancel;
        OnComplete = OnCancel = null;
        answer?.Invoke();
    }

    protected override void OnAwake() => Object.Keep();
}
