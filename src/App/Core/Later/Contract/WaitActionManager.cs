/*
 * Lets an action wait until its own number of seconds has passed since its StartTime.
 */
namespace Lumetto.CodingTools;

/// <summary>Runs actions of this scene once, after some game seconds.</summary>
public class WaitActionManager : DescribedActionManager<WaitActionManager>
{
    sealed class WaitActionParameter(string desc, float waitTime, Action? action) : DescribedAction(desc, action)
    {
        public readonly float WaitTime = waitTime;
    }

    public static bool HasInstance => made != null;

    public void Add(string desc, float waitTime, Action? action) => TryAdd(new WaitActionParameter(desc, waitTime, action));

    private protected override (bool Runs, bool IsLast) Check(DescribedAction action)
    {
        bool isDue = Time.Now - action.StartTime >= ((WaitActionParameter)action).WaitTime;
        // The check that runs an action is also its last: a wait of 2 begun at 10 gives false at
        // 11.9 and true at 12.
        return (isDue, isDue);
    }
}
