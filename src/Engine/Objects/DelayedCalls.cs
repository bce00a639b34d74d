/*
 * Keeps pending calls in one list, which Run works through, handing due ones to their owner's
 * Receive. Ended calls merely lose their owner, and Run drops them after its loop.
 */
namespace Engine;

/// <summary>Calls of methods by name after a while, once or again and again, in game time.</summary>
static class DelayedCalls
{
    static readonly List<Call> calls = [];

    public static void Add(Component owner, string method, float seconds, float every) =>
        calls.Add(new() { Owner = owner, Method = method, At = Time.GameSeconds + seconds, Every = every });

    public static void Cancel(Component owner, string? method)
    {
        // Removing entries here would shift the indexes under Run when a called method cancels.
        foreach (var call in calls)
            if (call.Is(owner, method)) call.Owner = null;
    }

    public static bool IsPending(Component owner, string? method) => calls.Exists(call => call.Is(owner, method));

    public static void Run()
    {
        if (calls.Count == 0) return;
        // The count is taken beforehand, so calls added meanwhile wait for the next Run.
        for (int i = 0, count = calls.Count; i < count; i++)
        {
            var call = calls[i];
            // Catches up on missed turns: due at 1 and every 0.5, at time 2.1 it runs three times
            // and is next due at 2.5.
            while (call.Owner is { IsDestroyed: false } owner && call.At <= Time.GameSeconds)
            {
                // Settled before the call, so that the method may cancel or add itself again.
                if (call.Every > 0) call.At += call.Every;
                else call.Owner = null;
                owner.Receive(call.Method, null, hasArgument: false);
            }
        }
        calls.RemoveAll(static call => call.Owner is null or { IsDestroyed: true });
    }

    sealed class Call
    {
        public Component? Owner; // null once it is over
        public required string Method;
        public double At;
        public float Every;

        public bool Is(Component owner, string? method) => ReferenceEquals(Owner, owner) && (method is null || method == Method);
    }
}
