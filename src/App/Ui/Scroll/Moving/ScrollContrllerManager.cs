namespace Lumetto.Yiro.Lib;

/// <summary>Decides which controllers may move a list now. A controller that lost its turn isn't told: it asks before each step.</summary>
public class ScrollContrllerManager
{
    readonly List<IScrollController> _curControllers = [];

    public List<CompatibleRule> CompatibleRules { get; } = [];
    public int CurrentControllerCount => _curControllers.Count;

    public bool IsInCharge(IScrollController controller) => _curControllers.Contains(controller);

    /// <summary>Gives it the turn, unless a stronger one has it.</summary>
    public bool TryTakeControll(IScrollController controller)
    {
        if (IsInCharge(controller)) return true;
        if (!IsCompatibleWithCurrent(controller))
        {
            foreach (var current in _curControllers)
                if (current.Priority < controller.Priority) return false;
            _curControllers.Clear();
        }
        YLog.Info("start", controller.GetType().Name);
        _curControllers.Add(controller);
        return true;
    }

    public void EndControll(IScrollController controller)
    {
        if (_curControllers.Remove(controller)) YLog.Info("end", controller.GetType().Name);
    }

    public bool IsCompatibleWithCurrent(IScrollController controller)
    {
        foreach (var current in _curControllers)
        {
            bool isAllowed = false;
            foreach (var rule in CompatibleRules) isAllowed |= rule.Allows(controller.GetType(), current.GetType());
            if (!isAllowed) return false;
        }
        return true;
    }
}
