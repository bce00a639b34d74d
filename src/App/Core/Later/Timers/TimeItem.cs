public delegate void OnStopTime(string name);

/// <summary>One countdown, in ten ticks of game time. Its name is its object's.</summary>
public class TimeItem : Component
{
    public float waitTime; // seconds
    public float f_time;   // game time of the last tick
    public int time_count = 10;
    public int now_count;
    public int myIndex;
    public bool isStartTime, isFinish;
    public Action? finishTime_action;
    public OnStopTime? stopTime;

    public void Init(int index, float wait, Action? action)
    {
        myIndex = index;
        waitTime = wait;
        finishTime_action = action;
        isStartTime = true;
        f_time = Time.Now;
        now_count = 0;
        isFinish = false;
    }

    /// <param name="isDirectFinish">Does what was to be done at the end.</param>
    public void StopTime(bool isDirectFinish)
    {
        stopTime?.Invoke(Object.Name); // first: the action may stop it once more, or begin another of that name
        if (isDirectFinish) finishTime_action?.Invoke();
    }

    protected override void OnPhysicsStep()
    {
        if (!isStartTime) return;
        if (Time.Now >= f_time + waitTime / time_count)
        {
            f_time = Time.Now;
            now_count++;
        }
        if (now_count < time_count) return;
        isStartTime = false;
        isFinish = true;
        StopTime(true);
    }
}
