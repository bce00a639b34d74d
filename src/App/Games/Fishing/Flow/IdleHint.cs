namespace Gofishing;

/// <summary>In the shop: a child that has done nothing for a while sees a hand do what comes next.</summary>
public sealed class IdleHint : Component
{
    const float patience = 5;

    /// <summary>Where the hand takes food, what was cut, and what belongs into the mixer.</summary>
    public Transform? choosing, filling, pouring;

    /// <summary>From there, so far.</summary>
    public Vector3 toBoard, toBowl, toMixer, toCustomer;

    (FishGameState, MakefoodSection, MixStoshSection) task;
    float since;
    bool shows;

    protected override void OnFrame()
    {
        var now = (FishGameControl.currentGamestate, MakeFoodcontrol.Instance._makefoodSection, MixingStoshControl.Instance.mixstoshSection);
        if (Input.IsDown() || now != task)
        {
            (task, since) = (now, Time.Now);
            if (!shows) return;
            shows = false;
            Fishtip.Instance.Exit();
            Fishtip.Instance.clickExit();
        }
        else if (!shows && Time.Now - since > patience) shows = Show();
    }

    bool Show()
    {
        var (state, kitchen, mixer) = task;
        switch (state)
        {
            case FishGameState.做菜 when kitchen == MakefoodSection.选食材: return Drag(choosing!, toBoard);
            case FishGameState.做菜 when kitchen == MakefoodSection.切食材: return Drag(MakeFoodcontrol.Instance.cuttingfoodTip!, new(0.11f, 0, -0.152f));
            case FishGameState.做菜 when kitchen == MakefoodSection.装食材: return Drag(filling!, toBowl);
            case FishGameState.搅拌 when mixer is MixStoshSection.倒食物 or MixStoshSection.倒面粉 or MixStoshSection.倒水: return Drag(pouring!, toMixer);
            case FishGameState.搅拌 when mixer == MixStoshSection.完成 && MixMachine.Instance is { isClick: true, canAddtime: false } machine:
                Fishtip.Instance.clickEnter(machine.machineBtntippos!);
                return true;
            case FishGameState.售卖 when FishNpcControl.customer is { IsDestroyed: false } customer && customer.Get<FishNpcexit>() is { yutong: not null, isComplect: false }:
                return Drag(FishSellControl.Instance.DragbarrelTip!, toCustomer);
            default: return false;
        }
    }

    static bool Drag(Transform from, Vector3 way)
    {
        Fishtip.Instance.Enter(from, way, 1);
        return true;
    }
}
