namespace Zorbly.Home;

/// <summary>The finch greets a child, welcomes it back, and invites one that hesitates, less and less often.</summary>
public sealed class HomeTalk : Component
{
    static readonly string[] welcomes = ["home_back", "home_more", "home_choose"];

    /// <summary>Each with the seconds without a touch before it.</summary>
    static readonly (string Line, float Patience)[] invitations = [("home_tap", 14), ("home_choose", 25), ("home_more", 50)];

    static int visits;

    public HomeStage? Stage;

    readonly IdleClock idle = new();
    int invited;

    /// <summary>With the finch's first wave.</summary>
    public void Welcome()
    {
        if (visits++ == 0) StartRoutine(Greet());
        else FinchVoice.Say(welcomes[(visits - 2) % welcomes.Length]);
    }

    protected override void OnFrame()
    {
        idle.Count(Stage!.IsPlaying || Input.Touches.Count > 0);
        if (!idle.Rings(invitations[Math.Min(invited, invitations.Length - 1)].Patience)) return;
        Stage.Finch!.Greet();
        FinchVoice.Say(invitations[invited++ % invitations.Length].Line);
    }

    static IEnumerator Greet()
    {
        yield return Wait.Seconds(FinchVoice.Say("home_hello") + 0.4f);
        FinchVoice.Say("home_choose");
    }
}
