/*
 * Checks the helpers for numbers, prices and random picks, among them the Chinese reading of
 * numbers and the sound clips for their digits.
 */
namespace App.Tests.Shell;

public class UtilityTests
{
    /// <summary>
    /// Zeros between digits are read as one 零, however many they are: 10001 is 一万零一. A leading ten
    /// drops its 一, so 10 is 十.
    /// </summary>
    [GameTheory]
    [InlineData(0, "零")]
    [InlineData(10, "十")]
    [InlineData(105, "一百零五")]
    [InlineData(1010, "一千零一十")]
    [InlineData(10001, "一万零一")]
    [InlineData(100010, "十万零十")]
    [InlineData(-3, "负三")]
    [InlineData(100000001, "一亿零一")]
    public void NumbersAreReadInChinese(int number, string text) => Assert.Equal(text, number.ToChinese());

    [GameFact]
    public void EveryNumeralIsSpoken() =>
        Assert.All([.. Utility.ParseNumToAudioPath(-1234567890), .. Utility.ParseNumToAudioPath(101)], static path => Assert.NotNull(Resources.Load<AudioClip>(path)));

    [GameFact]
    public void PricesAreRoundedAndPicksLeaveOutWhatIsExcluded()
    {
        // 17 of 20 is 85 percent, told in tenths as 8.5. The tie 1.25 goes to the even 1.2.
        Assert.Equal((8.5f, 1.2f, 1.4f), (Utility.GetDiscount(17, 20), Utility.GetFloat(1.25f, 1), MathF.Round(Utility.GetFloat(1.35f, 1), 4)));
        // The upper end can be picked, and when all is excluded, as in 3 to 3 without 3, a number
        // still comes back.
        Assert.Equal((2, 3), (Utility.Range(1, 3, [1, 3, 3]), Utility.Range(3, 3, [3])));
        List<int> pair = [1, 2];
        Utility.OutOfOrder(pair);
        // A pair has one other order, so the result is certain.
        Assert.Equal([2, 1], pair);
    }
}
