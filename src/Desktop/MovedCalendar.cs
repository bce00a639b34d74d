/// <summary>Goes on from another moment than now.</summary>
/// <param name="begin">In local time.</param>
sealed class MovedCalendar(DateTime begin) : TimeProvider
{
    readonly TimeSpan moved = new DateTimeOffset(begin) - System.GetUtcNow();

    public override DateTimeOffset GetUtcNow() => base.GetUtcNow() + moved;
}
