/// <summary>Lets testers set and start the clock.</summary>
public class TestScript : Component
{
    protected override void OnGui()
    {
        if (!CommonUtility.IsCanShowTestBtn) return;
        // Asks for a clock that counts up from 10 to 20, ten seconds in all; without a handler
        // nothing happens.
        if (Gui.Button(new(0, 0, 100, 20), "点击设置时钟")) KiteActionManager.SetClock?.Invoke(10, 20, true, ClockFor.NormalClock);
        if (Gui.Button(new(0, 20, 100, 20), "点击开启时钟")) KiteActionManager.StartClock?.Invoke();
    }
}
