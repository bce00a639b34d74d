namespace Host;

/// <summary>Lets the app pause while the host has the child's attention: behind a question, or in another window.</summary>
sealed class HostPause(EventSender events)
{
    bool isCovered, isLeft, isStill, isResuming;

    /// <summary>A question of the host's covers the app.</summary>
    public bool IsCovered { set { isCovered = value; Update(); } }

    /// <summary>The window was left.</summary>
    public bool IsLeft { set { isLeft = value; Update(); } }

    void Update()
    {
        bool wanted = isCovered || isLeft;
        // A game that has stopped its clock itself would be started by our end of the pause.
        if (wanted == isStill || wanted && Time.Scale == 0 && !isResuming) return;
        isStill = wanted;
        events.Send(wanted ? "pause" : "resume");
        if (wanted) return;
        isResuming = true; // until the app has heard of it
        events.Run(() => MainThread.Post(() => isResuming = false));
    }
}
