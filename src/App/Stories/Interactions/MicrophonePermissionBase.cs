using Lumetto.Framework.Android;

namespace Lumetto.CodingTools;

/// <summary>Asks for the microphone, and asks again when the child comes back from the settings.</summary>
public abstract class MicrophonePermissionBase : Component
{
    const int RequestCode = 2100;   // any number: the answer isn't read
    const int Denied = -1;          // the device's word for it

    Routine? _checkingMicrophonePermissionCoroutine;
    protected Action? _openPermissionSuccess, _requestPermission;

    /// <summary>The device was asked and hasn't given it yet.</summary>
    [NotAuthored] public bool IsCheckingMicrophonePermission;

    static bool IsGranted => Activity.CheckSelfPermission(Permission.RECORD_AUDIO) != Denied;

    protected abstract void OpenMicrophonePermissionSuccess();

    protected override void OnFocused(bool focus)
    {
        if (!focus || !IsCheckingMicrophonePermission) return;
        _checkingMicrophonePermissionCoroutine?.Stop();
        OpenMicrophonePermissionChecking();
    }

    protected void OpenMicrophonePermissionChecking() =>
        _checkingMicrophonePermissionCoroutine = StartRoutine(CheckMicrophonePermission(OpenMicrophonePermissionSuccess, _requestPermission));

    IEnumerator CheckMicrophonePermission(Action success, Action? request)
    {
        if (!IsGranted)
        {
            Activity.RequestPermission(Permission.RECORD_AUDIO, RequestCode);
            IsCheckingMicrophonePermission = true;
            yield return null;
        }
        if (!IsGranted)
        {
            request?.Invoke();
            yield break;
        }
        IsCheckingMicrophonePermission = false;
        success();
    }
}
