/*
 * Checks small helpers for texts, enumerations and arrays, mostly at their edges.
 */
using System.ComponentModel;
using Lumetto;

namespace App.Tests.Core;

public class TextTests
{
    enum Fruit { Pear, [Description("a red one")] Apple }

    /// <summary>
    /// In "ab,cd" one separator is added between a and b, none next to the existing comma and none
    /// between c and d.
    /// </summary>
    [Theory]
    [InlineData("abc", "a,b,c")]
    [InlineData("ab,cd", "a,b,cd")]
    [InlineData("a", "a")]
    [InlineData("", "")]
    public void SeparatorsGoBetweenCharacters(string text, string expected) => Assert.Equal(expected, text.AddSplit(','));

    [Theory]
    [InlineData(@"C:\a\b", "file://C:/a/b")]
    [InlineData(@"http://a\b", "http://a/b")]
    public void PathsBecomeUrls(string path, string expected) => Assert.Equal(expected, path.ToWWWUrl());

    [Fact]
    public void EnumerationsReadNamesAndDescriptions()
    {
        // Only the exact name is matched: wrong case and the number "1", which is Apple's value,
        // both fall back to Pear, the default.
        Assert.Equal([Fruit.Apple, Fruit.Pear, Fruit.Pear], new[] { "Apple", "apple", "1" }.Select(name => name.ToEnum<Fruit>()));
        // A member without a description gives its name, and a value without a member gives its
        // number.
        Assert.Equal(["Pear", "a red one", "7"], new[] { Fruit.Pear, Fruit.Apple, (Fruit)7 }.Select(fruit => fruit.GetDescription()));
    }

    [Fact]
    public void PartsStayInsideTheArray()
    {
        int[] numbers = [1, 2, 3, 4, 5];
        Assert.Equal([3, 4, 5], numbers.SubArray(2));
        // Only one element is left from index 4, so the length of 3 is cut to 1. A start past the
        // end or a negative length gives an empty array.
        Assert.Equal([5], numbers.SubArray(4, 3));
        Assert.Empty(numbers.SubArray(9));
        Assert.Empty(numbers.SubArray(0, -2));
    }
}
