namespace Host;

/// <summary>Lets the app pause while the host has the child's attention: behind a question, or in another window.</summary>
sealed class HostPause(EventSender events)
{
    bool isCovered, isLeft, isStill;

    /// <summary>A question of the host's covers the app.</summary>
    public bool IsCovered { set { isCovered = value; Update(); } }

    /// <summary>The window was left.</summary>
    public bool IsLeft { set { isLeft = value; Update(); } }

    /// <summary>Calls something once the app has heard of its pause.</summary>
    public void Then(Action call) => events.Run(() => MainThread.Post(call));

    void Update()
    {
        bool wanted = isCovered || isLeft;
        if (wanted == isStill) return;
        isStill = wanted;
        events.Send(wanted ? "pause" : "resume");
    }
}
