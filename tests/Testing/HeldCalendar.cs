namespace Testing;

/// <summary>The calendar in a test's hand. It stands still until the test moves it.</summary>
public sealed class HeldCalendar(DateTime now) : TimeProvider
{
    public DateTime Now = now;
    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;
    public override DateTimeOffset GetUtcNow() => new(DateTime.SpecifyKind(Now, DateTimeKind.Unspecified), TimeSpan.Zero);
}
