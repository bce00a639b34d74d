using Lumetto.Framework.Extension;
using Lumetto.Product;
using Zorbly.Runner;

namespace Lumetto.Zorbly;

/// <summary>
/// Shows each kind of swipe once: the game stands still until the child has made it. Who finds out alone is never asked.
/// </summary>
public class TipManager : Singleton<TipManager>
{
    const string rightKey = "右提示", leftKey = "左提示", upKey = "加速提示", propKey = "道具提示";

    public SceneObject? _rightTip, _leftTip, _upTip, _paozhangTip;
    public Transform? _paozhangUI;
    [NotAuthored] public bool isRightFinish, isLeftFinish, isUpFinish, isPaozhangFinish;
    [NotAuthored] public int isPropTipFinish;

    /// <summary>A tip is seen, and time stands still.</summary>
    [NotAuthored] public bool isOpenTip;
    public TipTrigger? currentTrigger;
    public bool beginPropTip;

    SceneObject? overlay;

    public void ShowTip(TipType type)
    {
        if (AsyncLoading.IsLoading) return;
        var (isDone, tip) = type switch
        {
            TipType.右提示 => (isRightFinish, _rightTip),
            TipType.左提示 => (isLeftFinish, _leftTip),
            TipType.上提示 => (isUpFinish, _upTip),
            _ => (true, null),
        };
        if (isDone) return;
        Time.Scale = 0;
        overlay = tip;
        overlay?.Active = true;
        isOpenTip = true;
    }

    /// <summary>Another window lies over the tip, which is neither seen nor heard meanwhile.</summary>
    internal void Cover(bool isCovered)
    {
        if (isOpenTip) overlay?.Active = !isCovered;
    }

    // ---- what the car tells ----

    /// <summary>A swipe to the left lane. False while a tip waits for another one.</summary>
    internal bool LetsLeft()
    {
        if (isLeftFinish) return true;
        if (isOpenTip) return false;
        FinishLanes();
        return true;
    }

    internal void OnRight()
    {
        if (isRightFinish) return;
        if (!isOpenTip) FinishLanes();
        else
        {
            FinishRight();
            Close();
        }
    }

    internal void OnMiddle()
    {
        if (!isOpenTip)
        {
            if (!isRightFinish) FinishLanes();
        }
        else if (!isLeftFinish)
        {
            FinishLeft();
            Close();
        }
    }

    internal void OnSpeedUp()
    {
        if (isUpFinish) return;
        isUpFinish = true;
        Remember(upKey);
        if (isOpenTip) Close();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        isLeftFinish = StreamPrefs.GetBool(leftKey);
        isRightFinish = StreamPrefs.GetBool(rightKey);
        isUpFinish = StreamPrefs.GetBool(upKey);
        isPropTipFinish = StreamPrefs.GetInt32(propKey);
        isPaozhangFinish = true;
    }

    protected override void OnFrame()
    {
        if (DeveloperKeys.WentDown(Key.Digit1)) StreamPrefs.SetInt32(propKey, 0);
    }

    void FinishLanes()
    {
        FinishLeft();
        FinishRight();
    }

    void FinishLeft()
    {
        isLeftFinish = true;
        Remember(leftKey);
    }

    void FinishRight()
    {
        isRightFinish = true;
        Remember(rightKey);
    }

    /// <summary>Stored at once: if the app is closed now, the child has learnt it all the same.</summary>
    static void Remember(string key)
    {
        StreamPrefs.SetBool(key, true);
        StreamPrefs.Save();
    }

    void Close()
    {
        overlay?.Active = false;
        NativePluginEventHandler.StartTime();
        isOpenTip = false;
    }
}
