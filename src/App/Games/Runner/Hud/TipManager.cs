using Lumetto.Framework.Extension;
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

    /// <summary>Seconds until an open tip has shown its swipe twice.</summary>
    const float seen = 2.5f;

    /// <summary>Seconds after which the car shows by itself what the tip asks for, while the line is heard again.</summary>
    float patience = 9;

    float waited;

    /// <summary>The car does it alone, so the child hasn't learnt it: the next run asks again.</summary>
    bool isDemonstrating;

    SceneObject? overlay;

    /// <summary>What the open tip waits for.</summary>
    public TipType? Asked { get; private set; }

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
        waited = 0;
        isOpenTip = true;
        Asked = type;
    }

    internal bool WasSeen => isOpenTip && waited > seen;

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

    /// <summary>Lets the game go on if a tip still asks for what can't be done here, such as a lane further to the left of the left one.</summary>
    internal void GiveIn()
    {
        if (!isOpenTip) return;
        if (Asked == TipType.上提示) isUpFinish = true;
        else FinishLanes();
        Close();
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
        if (Asked is { } asked && overlay is { Active: true } && (waited += Time.RealDelta) >= patience) Demonstrate(asked);
    }

    void Demonstrate(TipType asked)
    {
        patience = 7;
        isDemonstrating = true;
        DriveCar.Instance.Obey(asked);
        isDemonstrating = false;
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
    void Remember(string key)
    {
        if (isDemonstrating) return;
        StreamPrefs.SetBool(key, true);
        StreamPrefs.Save();
    }

    void Close()
    {
        overlay?.Active = false;
        Time.Scale = 1;
        isOpenTip = false;
        Asked = null;
    }
}
