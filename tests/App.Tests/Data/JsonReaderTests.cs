/*
 * Checks which malformed JSON the reader repairs, which it turns into null and which makes it
 * throw. Accepted text is parsed and then written back, so one string shows how it was understood.
 * The last test compares the wrapped tree with the plain dictionaries and lists, which must hold
 * the same values.
 */
using Lumetto.Yiro;

namespace App.Tests.Data;

/// <summary>
/// Stray or missing commas are tolerated, and text after the first value is ignored. A repeated key
/// takes the later value but keeps its first place. Unreadable numbers become 0, or 0.0 when they
/// contain a point.
/// </summary>
public class JsonReaderTests
{
    /// <summary>The tree written back shows what was understood.</summary>
    [Theory]
    [InlineData("{\"a\":1,\"b\":[true,false,null,\"x\"],}", "{\"a\":1,\"b\":[true,false,null,\"x\"]}")]
    [InlineData("[,1,,2,]", "[1,2]")]
    [InlineData("[1 2]", "[1,2]")]
    [InlineData("{\"a\":1 \"b\":2}", "{\"a\":1,\"b\":2}")]
    [InlineData("{\"a\":1,\"b\":0,\"a\":2}", "{\"a\":2,\"b\":0}")]
    [InlineData("[1.5, 2, -3, 1e5, 2E-3]", "[1.5,2,-3,100000.0,0.002]")]
    [InlineData("[99999999999999999999, 1.2.3, 12abc, 1e, -]", "[0,0.0,0,0,0]")]
    [InlineData("\"\\u00e9\\n\\q\\/\"", "\"\\u00e9\\n/\"")]
    [InlineData("\u00a0{} and more", "{}")]
    [InlineData("true false", "true")]
    [InlineData("{\"a\":True,\"b\":1}", "{\"a\":null,\"b\":1}")]
    [InlineData("{1x\":2}", "{\"x\":2}")]
    [InlineData("null", "null")]
    public void ReadsLeniently(string text, string understood) => Assert.Equal(understood, LmJson.Serialize(LmJson.Deserialize(text)));

    /// <summary>
    /// The trailing space matters: "[1,2 " gives null, while "[1,2" without it raises in the next
    /// theory.
    /// </summary>
    [Theory]
    [InlineData(null)]
    [InlineData(" \n")]
    [InlineData("nil")]
    [InlineData("[True]")]
    [InlineData("[:1]")]
    [InlineData("{a:1}")]
    [InlineData("{\"a\" 1}")]
    [InlineData("[1,2 ")]
    public void MalformedTextIsNone(string? text) => Assert.Null(LmJson.Deserialize(text));

    [GameTheory]
    [InlineData("[1,2")]
    [InlineData("{\"a\":\"b")]
    [InlineData("\"\\u12\"")]
    [InlineData("\"\\uzzzz\"")]
    public void TextThatBreaksOffRaises(string text) => Assert.Throws<FormatException>(() => LmJson.Deserialize(text));

    [Fact]
    public void EndlessNestingIsMalformedText()
    {
        // Recursion this deep would overflow the stack and end the whole test process, so a depth
        // limit has to stop it first. That limit must still let 500 levels through.
        Assert.Null(LmJson.Deserialize(new string('[', 1_000_000)));
        Assert.NotNull(LmJson.Deserialize(new string('[', 500) + new string(']', 500)));
    }

    [Fact]
    public void PlainModeAndUnwrapGiveTheSameTree()
    {
        const string text = "{\"a\":[1,{\"b\":null}],\"c\":2.5}";
        var plain = Assert.IsType<Dictionary<string, object?>>(LmJson.DeserializeWithoutWrapper(text));
        var list = Assert.IsType<List<object?>>(plain["a"]);
        // Whole numbers arrive as long, so comparing with an int would fail.
        Assert.Equal(1L, list[0]);
        Assert.Null(Assert.IsType<Dictionary<string, object?>>(list[1])["b"]);
        Assert.Equivalent(plain, LmJson.Deserialize(text)!.Unwrap(), strict: true);
    }
}
