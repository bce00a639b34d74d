/*
 * Reads JSON into a list of Child and compares the joined names: a lone object counts as a list of
 * one, while an empty list or unreadable text gives null.
 */
using Lumetto.Product;

namespace App.Tests.Services;

public class AccountTests
{
    public class Child { public string name = ""; }

    [GameTheory]
    [InlineData("""[{"name":"a"},{"name":"b"}]""", "ab")]
    [InlineData("""{"name":"a"}""", "a")]
    [InlineData("[]", null)]
    [InlineData("no list", null)]
    public void AListMayComeWithoutItsBrackets(string json, string? names)
    {
        using var log = new LogRecorder();
        var read = GCJsonHelper.FromJson<Child>(json);
        Assert.Equal(names, read is null ? null : string.Concat(read.Select(static child => child.name)));
    }
}
