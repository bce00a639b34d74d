/*
 * Pins the exact text LmJson.Serialize produces, since compact ASCII output is part of its
 * contract. A table pairs values with their JSON, and small private classes provide the awkward
 * members and cycles. Extreme numbers are also read back, both by the app's reader and by
 * System.Text.Json, to show that the output is valid for others.
 */
using Lumetto.Yiro;

namespace App.Tests.Data;

public class JsonWriterTests
{
    class Base
    {
        public int a = 1;
        public int shared = 2;
    }

    /// <summary>
    /// The last row of Values shows the order: own fields, then inherited ones, then properties.
    /// The hidden base field "shared" is left out, as are ignored members, a property without a
    /// setter and one whose getter throws.
    /// </summary>
    class Record : Base
    {
        [LmJsonIgnore] public int b = 3;
        public new int shared = 4;
        public const int Limit = 5;
        public string C { get; set; } = "x";
        public int ReadOnly => 6;
        [LmJsonIgnore] public int D { get; set; }
        public int Broken { get => throw new NotSupportedException(); set { } }
    }

    class Ring
    {
        public Ring? next;
    }

    /// <summary>
    /// Whole reals get ".0", also before an exponent, so they don't read back as integers. Floats
    /// are cut to about 7 digits, giving 0.3 for 0.1f + 0.2f, while 1 / 3.0 needs 17 digits to
    /// survive.
    /// </summary>
    public static TheoryData<object?, string> Values => new()
    {
        { null, "null" },
        { new LmJsonObject(new LmJsonObject(null)), "null" },
        { "\"\\\té/\u000b\u007f", "\"\\\"\\\\\\t\\u00e9/\\u000b\\u007f\"" },
        { 3f, "3.0" },
        { 3L, "3" },
        { 0.1, "0.1" },
        { 0.1f + 0.2f, "0.3" },
        { 1 / 3.0, "0.33333333333333331" },
        { 1e15, "1.0E+15" },
        { -1.5e-7f, "-1.5E-07" },
        { decimal.One, "1.0" },
        { double.NaN, "null" },
        { 'é', "\"\\u00e9\"" },
        { DayOfWeek.Tuesday, "2" },
        { new Dictionary<int, object?> { [1] = true, [2] = null }, "{\"1\":true,\"2\":null}" },
        { new HashSet<int> { 1, 2 }, "[1,2]" },
        { new Vector3(1, 2.5f, 0), "{\"x\":1.0,\"y\":2.5,\"z\":0.0}" },
        { new Rect(1, 2, 3, 4), "{\"x\":1.0,\"y\":2.0,\"width\":3.0,\"height\":4.0}" },
        { new BoundsInt(new(1, 2, 3), new(4, 5, 6)), "{\"position\":{\"x\":1,\"y\":2,\"z\":3},\"size\":{\"x\":4,\"y\":5,\"z\":6}}" },
        { new Record(), "{\"shared\":4,\"Limit\":5,\"a\":1,\"C\":\"x\"}" },
    };

    [Theory]
    [MemberData(nameof(Values), DisableDiscoveryEnumeration = true)]
    public void WritesCompactAscii(object? value, string json) => Assert.Equal(json, LmJson.Serialize(value));

    /// <summary>
    /// Negative infinity has to be written as a number beyond double's range, which parses back to
    /// infinity; null, as used for NaN, would fail here.
    /// </summary>
    [Theory]
    [InlineData(double.MaxValue)]
    [InlineData(double.Epsilon)]
    [InlineData(double.NegativeInfinity)]
    [InlineData(-123456789012345678.0)]
    public void ExtremeNumbersReadBack(double number)
    {
        string text = LmJson.Serialize(number);
        Assert.Equal(number, LmJson.Deserialize(text)!.Raw);
        Assert.Equal(number, System.Text.Json.JsonDocument.Parse(text).RootElement.GetDouble());
    }

    [Fact]
    public void OptionsLeaveOutFieldsAndEscapes()
    {
        // The names apply to fields only: "C" is listed, yet the property C is still written.
        var options = new LmJsonOptions { ignoredNames = ["a", "shared", "Limit", "C"], disableUnicodeString = true };
        Assert.Equal("{\"C\":\"é\"}", LmJson.Serialize(new Record { C = "é" }, options));
    }

    [Fact]
    public void ValuesThatContainThemselvesAreRefused()
    {
        var ring = new Ring();
        ring.next = ring;
        // Endless recursion would end the process, so the writer has to notice the cycle and
        // throw.
        Assert.Throws<InvalidOperationException>(() => LmJson.Serialize(ring));
    }
}
