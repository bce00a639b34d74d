namespace Lumetto.zorblyV2;

/// <summary>Runs one of its states. A change is asked for: the current state decides, finishes, and then hands over.</summary>
public class SimpleStateSystem : Component
{
    readonly List<SimpleStateBase> _simpleStates = [];
    SimpleStateBase? _currentSimpleState;
    bool _stateFinishInit = true, _isChangingState;

    public string CurrentState => _currentSimpleState?.StateID ?? NullState.ID;

    public void AddState(SimpleStateBase state)
    {
        state.holder = this;
        _simpleStates.Add(state);
        state.DoWhileInit();
    }

    /// <summary>Enters that state at once; the current one isn't finished.</summary>
    public void SetSimpleState(string stateID, params object?[] args)
    {
        int index = _simpleStates.FindIndex(state => state.StateID == stateID);
        DebugBuild.LogError("stateIndex:" + index);
        if (index < 0)
        {
            DebugHelper.LogError("设置失败：寻找没有找到状态ID：" + stateID);
            return;
        }
        DebugHelper.LogError("进入状态" + stateID);
        string lastState = CurrentState;
        _stateFinishInit = false;
        _currentSimpleState = _simpleStates[index];
        try
        {
            _currentSimpleState.DoWhileEnter(lastState, args);
        }
        finally
        {
            _stateFinishInit = true;
        }
    }

    /// <summary>Dropped while another change is under way, or when the current state doesn't want to be left now.</summary>
    public void TryChangeSimpleState(string nextStateID, params object?[] args)
    {
        if (_isChangingState) return;
        DebugHelper.LogWarning("正在尝试切换到状态：" + nextStateID);
        DebugBuild.LogError("IsFinishCurrentState(nextStateID):" + IsFinishCurrentState(nextStateID));
        if (!IsFinishCurrentState(nextStateID)) return;
        _isChangingState = true;
        try
        {
            _currentSimpleState!.DoWhileFinish(nextStateID, () =>
            {
                _isChangingState = false;
                SetSimpleState(nextStateID, args);
            });
        }
        catch
        {
            _isChangingState = false; // or the machine could never change again
            throw;
        }
    }

    /// <summary>Lets the current state do its finishing work. It stays the current one.</summary>
    public void TryExitCurrentState()
    {
        if (_isChangingState) return;
        DebugHelper.LogWarning("正常尝试退出状态：" + CurrentState);
        if (IsFinishCurrentState(CurrentState)) _currentSimpleState!.DoWhileFinish(null, static () => { });
    }

    public bool IsFinishCurrentState(string nextState) => _currentSimpleState!.JudgeIsFinish(nextState);

    protected override void OnCreated()
    {
        AddState(new NullState());
        SetSimpleState(NullState.ID);
    }

    protected override void OnFrame()
    {
        if (_stateFinishInit) _currentSimpleState?.DoWhileUpdate(Time.Delta);
    }
}
