namespace Engine;

/// <summary>A way to another state, open when all its conditions hold.</summary>
[Serializable]
public sealed class AnimatorTransition
{
    public string To = "";
    public AnimatorCondition[] Conditions = [];

    /// <summary>Opens only when so much of the state has played, 1 being once through; below 0 it doesn't matter. Below 1, a looping state opens it in each round.</summary>
    public float ExitTime = -1;

    /// <summary>How long the one fades into the other.</summary>
    public float Seconds = 0.15f;

    /// <summary>Where the other begins, 0 to 1.</summary>
    public float Offset;
}
