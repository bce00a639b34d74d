/*
 * Tests small helpers for timestamps, clock texts, digits, shuffling, names of enumeration members
 * and the coloured debug log. Most are plain calls compared with fixed values. Tests that depend
 * on surroundings first set shared state, such as the time zone in Time.Calendar or the package's
 * configuration, and then call the helper.
 */
using Lumetto.Framework.ExtensionMethods;
using Lumetto.Yiro;
using Lumetto.zorblyV2;

namespace App.Tests.Core;

public class AppHelperTests
{
    /// <summary>
    /// Zero is not a member, so the default value can stand for "not found". The values are
    /// declared out of order on purpose for the test of sorting.
    /// </summary>
    enum Size { Large = 7, [System.ComponentModel.Description("tiny")] Small = -1 }

    sealed class InChina : TimeProvider
    {
        public override TimeZoneInfo LocalTimeZone { get; } = TimeZoneInfo.CreateCustomTimeZone("east", TimeSpan.FromHours(8), null, null);
    }

    [GameFact]
    public void TimestampsCountLocalSeconds()
    {
        Time.Calendar = new InChina();
        // Eight in the morning at UTC+8 is midnight UTC, the zero of Unix time.
        var start = new DateTime(1970, 1, 1, 8, 0, 0);
        Assert.Equal((0, start.AddMinutes(10)), (CommonFuntion.ConvertDateTime(start), CommonFuntion.GetTime("600")));
        // For the same date the two results lie 57,600,000 apart, sixteen hours in milliseconds,
        // so one method cannot stand in for the other.
        Assert.Equal(16 * 3600_000, CommonFuntion.ConvertDateTimeForMillise(start) - CommonFuntion.ConvertDateTimeToLong(start));
        Assert.Equal((60, 60), (CommonFuntion.GetTimeDifference(100, 40), CommonFuntion.GetTimeDifference(start, start.AddSeconds(60.9))));
        Assert.Throws<FormatException>(() => CommonFuntion.GetTime(""));
    }

    [Theory]
    [InlineData(59, "00:59")]
    [InlineData(307, "05:07")]
    [InlineData(3599, "59:59")]
    [InlineData(3665, "1:01:05")]
    [InlineData(43200, "12:00:00")]
    public void SecondsBecomeClockTexts(int seconds, string expected) => Assert.Equal(expected, CommonFuntion.SecondsToTimeTypeString(seconds));

    /// <summary>
    /// The sign is not counted, a bare fraction still has one digit, and nothing is rounded: -9.9
    /// gives 1, not the 2 of -10.
    /// </summary>
    [Theory]
    [InlineData(0.5f, 1)]
    [InlineData(-9.9f, 1)]
    [InlineData(12.7f, 2)]
    [InlineData(-123, 3)]
    public void DigitsBeforeThePoint(float value, int expected) => Assert.Equal(expected, value.Digits());

    [GameFact]
    public void AShuffleMovesEverything()
    {
        // The order is random, so one run could pass by luck. Each number equals its starting
        // index, which makes one that stayed in place easy to find.
        for (int i = 0; i < 50; i++)
        {
            int[] numbers = [0, 1, 2, 3, 4];
            numbers.OutOfOrder();
            Assert.Equal([0, 1, 2, 3, 4], numbers.Order());
            Assert.DoesNotContain(numbers.Index(), static place => place.Index == place.Item);
        }
    }

    [Fact]
    public void EnumerationsAndMembersHaveNames()
    {
        EnumUtil.GetValuesAndFieldNames<Size>(out int[] ids, out string[] names);
        Assert.Equal([-1, 7], ids);
        Assert.Equal(["Small", "Large"], names);
        // A description takes the place of the member's name: "tiny" finds Small, while "Small"
        // itself finds nothing and gives the default.
        Assert.Equal([Size.Small, Size.Large, default], new[] { "tiny", "Large", "Small" }.Select(EnumEx.GetEnumName<Size>));
        Assert.Equal("Length", MemberInfoGetting.GetMemberName<string>(static text => text.Length));
        Assert.Throws<InvalidCastException>(() => MemberInfoGetting.GetMemberName<string>(static text => text.Trim()));
    }

    [GameTheory]
    [InlineData(true, "true", 1)]
    [InlineData(true, "false", 0)]
    [InlineData(false, "true", 0)]
    public void TheAppsLogNeedsTheKeyAndADevelopmentBuild(bool isDevelopment, string key, int lines)
    {
        using var log = new LogRecorder();
        Package.Configure("[app]\nis_show_debug=" + key);
        Device.IsDevelopment = isDevelopment;
        DebugHelper.LogError("abc");
        // The app's error arrives at level Info, marked by colour and prefix alone, so a search
        // among the errors would miss it.
        Assert.Equal(lines, log.Lines.Count(static line => line is (LogLevel.Info, "<color=#FF0000FF>Error: abc</color>", _)));
    }
}
