namespace Zorbly.Home;

/// <summary>A few seconds of play on the lawn. Afterwards everything is where it was.</summary>
public abstract class HomeShow : Component
{
    public abstract IEnumerator Play(HomeFinch finch);
}
