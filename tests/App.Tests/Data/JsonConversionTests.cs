/*
 * Checks how parsed JSON turns into typed values through To. Read parses the text into an
 * LmJsonObject, and To then builds the requested type from it, going into members, lists and maps.
 * Several tests write with LmJson.Serialize first, so that writer and reader are held to the same
 * format. Failures come in kinds that callers can tell apart: null, a default value or an
 * exception.
 */
using Lumetto.Yiro;

namespace App.Tests.Data;

public class JsonConversionTests
{
    public class Story
    {
        public int Number;
        public string? Title { get; set; }
        public DayOfWeek Day { get; set; }
        public Vector3 place;
        public List<int>? stars;
        public Dictionary<int, string>? names;
        public Story[]? parts;
        public int kept = 7;
    }

    static LmJsonObject Read(string text) => LmJson.Deserialize(text)!;

    [Fact]
    public void FillsRecords()
    {
        var story = Read("""
            {"Number":1,"title":"Bear","Day":"Tuesday","place":{"x":1.5,"y":2,"z":0},"stars":[1,"2",2.5],
             "names":{"1":"one"},"parts":[{"number":9,"Title":"end"}],"stranger":true}
            """).To<Story>()!;
        // "title" fills the property Title despite its case, the unknown "stranger" is ignored,
        // and the absent "kept" retains its initial 7.
        Assert.Equal((1, "Bear", DayOfWeek.Tuesday, new Vector3(1.5f, 2, 0), 7), (story.Number, story.Title, story.Day, story.place, story.kept));
        // The text "2" is parsed, and 2.5 rounds to the even neighbour 2.
        Assert.Equal([1, 2, 2], story.stars!);
        Assert.Equal("one", story.names![1]);
        // Fields are matched by exact case, unlike properties: "number" doesn't fill Number, which
        // stays 0.
        Assert.Equal((0, "end"), (story.parts![0].Number, story.parts[0].Title));
    }

    public class Chest
    {
        public const int Locks = 3;
        public static readonly int Keys = 4;
        /// <summary>
        /// A writer that followed static fields would meet this chest inside itself without end.
        /// </summary>
        public static readonly Chest Empty = new();
        public int? Coins = 5, Pearls;
        public TimeSpan Age = TimeSpan.FromDays(3.5);
        /// <summary>
        /// Differs for each new chest, so equal ids prove that the value was read from the text.
        /// </summary>
        public Guid Id = Guid.NewGuid();
        public HashSet<string> Names = ["gold"];
        /// <summary>
        /// Declared as an interface, so the reader has to choose a concrete map to create.
        /// </summary>
        public IDictionary<string, int> Map = new SortedDictionary<string, int> { ["reef"] = 1 };
    }

    [Fact]
    public void WhatTheAppWritesReadsBack()
    {
        var chest = new Chest { Pearls = null };
        var read = Read(LmJson.Serialize(chest)).To<Chest>()!;
        Assert.Equal((chest.Coins, chest.Pearls, chest.Age, chest.Id), (read.Coins, read.Pearls, read.Age, read.Id));
        Assert.Equal(chest.Names, read.Names);
        Assert.Equal(1, read.Map["reef"]);
    }

    public static TheoryData<object> EngineValues => new()
    {
        new Quaternion(1, 2, 3, 4), new Vector4(1, 2, 3, 4), new Vector2(1, 2), new Vector3Int(1, 2, 3), new Vector2Int(1, 2),
        new Rect(1, 2, 3, 4), new RectInt(1, 2, 3, 4), new Bounds(new(1, 2, 3), Vector3.One), new BoundsInt(new(1, 2, 3), new(4, 5, 6)),
    };

    /// <summary>
    /// The rows hold engine structs, so they are enumerated when the test runs, not at discovery.
    /// The value's own type is the target type.
    /// </summary>
    [Theory]
    [MemberData(nameof(EngineValues), DisableDiscoveryEnumeration = true)]
    public void EngineValuesReadBack(object value) => Assert.Equal(value, Read(LmJson.Serialize(value)).To(value.GetType()));

    /// <summary>
    /// Halves go to the even neighbour: 2.5 gives 2 and 3.5 gives 4. Null becomes the default of
    /// plain value types. A list or object of the wrong shape gives null, as does a map whose keys
    /// "1" and "01" both become 1.
    /// </summary>
    [Theory]
    [InlineData("null", typeof(string), null)]
    [InlineData("null", typeof(int), 0)]
    [InlineData("null", typeof(char), '\0')]
    [InlineData("null", typeof(List<int>), null)]
    [InlineData("true", typeof(string), "True")]
    [InlineData("5", typeof(string), "5")]
    [InlineData("1.0E+20", typeof(string), "1E+20")]
    [InlineData("2.5", typeof(int), 2)]
    [InlineData("3.5", typeof(int), 4)]
    [InlineData("\" 12 \"", typeof(long), 12L)]
    [InlineData("\" TRUE\"", typeof(bool), true)]
    [InlineData("\"2\"", typeof(DayOfWeek), DayOfWeek.Tuesday)]
    [InlineData("2", typeof(DayOfWeek), DayOfWeek.Tuesday)]
    [InlineData("[1]", typeof(Story), null)]
    [InlineData("{}", typeof(List<int>), null)]
    [InlineData("{\"1\":\"a\",\"01\":\"b\"}", typeof(Dictionary<int, string>), null)]
    public void ConvertsTo(string text, Type type, object? expected) => Assert.Equal(expected, Read(text).To(type));

    [Theory]
    [InlineData("5000000000", typeof(int))]
    [InlineData("-1", typeof(uint))]
    [InlineData("\"two\"", typeof(int))]
    [InlineData("[]", typeof(float))]
    [InlineData("null", typeof(DayOfWeek))]
    public void ImpossibleValuesRaise(string text, Type type)
    {
        Assert.ThrowsAny<Exception>(() => Read(text).To(type));
        // 5000000000 is above int's maximum of 2147483647. To(type) raises for it, while the
        // generic To gives the default, 0.
        Assert.Equal(0, Read("5000000000").To<int>());
    }

    [Theory]
    [InlineData(LmJsonOptions.DateTimeFormat.Unix, "1705314030", DateTimeKind.Local)]
    [InlineData(LmJsonOptions.DateTimeFormat.UnixMilliseconds, "1705314030000", DateTimeKind.Local)]
    [InlineData(LmJsonOptions.DateTimeFormat.RFC1123, "\"Mon, 15 Jan 2024 10:20:30 GMT\"", DateTimeKind.Utc)]
    [InlineData(LmJsonOptions.DateTimeFormat.Sortable, "\"2024-01-15T10:20:30\"", DateTimeKind.Unspecified)]
    [InlineData(LmJsonOptions.DateTimeFormat.Universal, "\"2024-01-15 10:20:30Z\"", DateTimeKind.Utc)]
    public void DatesReadBack(LmJsonOptions.DateTimeFormat format, string json, DateTimeKind kind)
    {
        var options = new LmJsonOptions { datetimeFormat = format };
        // The Unix rows start from UTC and convert to local time, so the expected number,
        // 1705314030, holds in any time zone.
        var date = new DateTime(2024, 1, 15, 10, 20, 30, kind == DateTimeKind.Local ? DateTimeKind.Utc : kind);
        if (kind == DateTimeKind.Local) date = date.ToLocalTime();

        Assert.Equal(json, LmJson.Serialize(date, options));
        var read = Fernhold.LmJson.Deserialize(json, options)!.To<DateTime>();
        // DateTime equality ignores Kind, so Kind is compared separately.
        Assert.Equal((date, kind), (read, read.Kind));
    }
}
