using Lumetto.Product;

namespace UserLogCollection;

/// <summary>A back key that only tells statistics that it was pressed.</summary>
public class UserEscapeAndroid : LumoEscapeModuleBase
{
    /// <summary>Seconds between two presses that are told.</summary>
    const float interval = 0.1f;

    bool _isCanSend = true;

    public override void OnEscapeClick()
    {
        UserLogCollectionSystem.isNeedSave = true;
        UserLogCollectionSystem.Instance?.QuitSaveData();
    }

    protected override void OnFrame()
    {
        if (!_isCanSend || !Input.WentDown(Key.Escape)) return;
        _isCanSend = false;
        Utility.EventActivateView("退屏", null);
        this.InvokeWaitForSeconds(() => _isCanSend = true, interval);
    }
}
