namespace Engine.Tests;

public class OwnProcessTests
{
    static int visits;

    /// <summary>Each case would see the others' visits if static fields were shared.</summary>
    [GameTheory, InlineData(1), InlineData(2)]
    public void EachGameTestStartsWithFreshStatics(int _)
    {
        visits++;
        Log.ToConsole = false;
        Assert.Equal(1, visits);
    }
}
