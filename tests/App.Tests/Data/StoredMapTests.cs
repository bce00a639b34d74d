/*
 * Checks that BinaryUtility reads maps in the platform's binary formatter layout and writes maps
 * that it can read again. The sample is kept as packed text, which FormatterBytes unpacks and Read
 * deserializes. One test compares it with the expected values before and after a further round
 * trip, and the others cover empty maps, types that aren't kept and files cut short.
 */
using System.IO.Compression;
using Lumetto.Yiro;

namespace App.Tests.Data;

public class StoredMapTests
{
    /// <summary>A map of every kind of value, written by the platform's own binary formatter and packed.</summary>
    const string FromFormatter = """
        H4sIAAAAAAACA+VWTWsTQRjeySab2ZZSixQRUSKKRYxpokljD0GhigUFC5FeSmhnN2Mydj/q7KR0vfgfPOlP8OwfEDyKd0ERlFJEREREFIQ6T5qBnnKyUMmE
        ZGafZ9533695MxaxLGtXD8wYWSw+kmaaKB6WFuIg4L4ScZSUbvKIS+GXros+wGS6dmllZbCxqaSIOsVCmPixDIRXLCxzmehtjWqpjE+xsNALVE/yRsR7SrKg
        WFjqeYHwb/H0brzOo4ZXr7OaX5urzF+u8vKV+VbRKL/j3ddG/Fvlraz2Mz/QQxficINJLukiS7pN8ZBPaMllFvT4EhMysWzLpo+HBWUw33jQY4FQqdG3VjnQ
        CLXozjCj9vvwX+dqpXVEZ8vN6J8pLGwUKp4OY05wivKw0MJRguH29khkKftH95HRcBW1Z6/zNLcJd0jGyaEiFd9SjoNVopgkv3U4EBKHaijHOkxELljy0xDj
        UCMiRWke+A+DT0BHEEcd6v7a3RvkuyEnoe1eEDNFtfyLq+SbYXA2nHasjefU2WvnmWvkq6GPQqsXxwElhHwx6DTQNlOcTljrT54+n363SD4b8hhqOYpVV+dn
        jHwy8HHI+F0mqf3yGdkx8AnsbnNfhCyguWylVCuTbUOehNleqnjinoKzHwxR6DsrEuWeBv7e4Gf6UZOSpe5ZEG8NcQ5RC9mGOwP4jYHP9wPPQt7XM4mX4BRm
        SMbOAnk0pDBv69cfdF+AMc6q0PqT3Gqi/2Po6uaeVp0rSt0LsH/wnYLHKDKnCB+3nIuYUjIz6CoZ0w6h1J2FhBF3ytjDnAomb8zFY37W2ic4Iu2IvDaVUUUl
        iUj7RymCQF4ZZg4MDzdU6tYRv/qIXH7soZcfXVWH87ZjmbLHGP8LBFBVIbwKAAA=
        """;

    /// <summary>
    /// Text to packed bytes to plain bytes. FromBase64String skips white space, so the line breaks
    /// in the constant do no harm.
    /// </summary>
    static byte[] FormatterBytes()
    {
        using var packed = new GZipStream(new MemoryStream(Convert.FromBase64String(FromFormatter)), CompressionMode.Decompress);
        using var bytes = new MemoryStream();
        packed.CopyTo(bytes);
        return bytes.ToArray();
    }

    /// <summary>
    /// Null stands for a failed read, so tests that expect success use the result with an
    /// exclamation mark.
    /// </summary>
    static Dictionary<string, object?>? Read(byte[] bytes) => BinaryUtility.DeserializeBinary<Dictionary<string, object?>>(bytes);

    [Fact]
    public void ReadsWhatTheFormatterWroteAndWritesItAgain()
    {
        var expected = new Dictionary<string, object?>
        {
            ["text"] = "star", ["again"] = "star", ["int"] = 7, ["long"] = -8L, ["float"] = 1.5f, ["double"] = 2.25, ["bool"] = true,
            ["date"] = new DateTime(2024, 1, 15, 10, 20, 30, DateTimeKind.Utc), ["nothing"] = null, ["char"] = 'é', ["decimal"] = 1.50m,
            ["bytes"] = new byte[] { 1, 2, 3 }, ["list"] = new List<string?> { "a", "b", null, "a" }, ["array"] = new[] { "x", "y" },
            ["map"] = new Dictionary<string, object?> { ["inner"] = 1, ["empty"] = new Dictionary<string, object?>() },
            ["same"] = new List<string?> { "a", "b", null, "a" },
        };
        var read = Read(FormatterBytes())!;
        // Written and read once more, so that the writer is held to the same expectations as the
        // reader.
        var again = Read(BinaryUtility.SerializeBinary(read)!)!;
        foreach (var map in new[] { read, again })
        {
            Assert.Equal(expected, map);
            // Equality of DateTime ignores the kind, so a lost Utc would pass the comparison
            // above.
            Assert.Equal(DateTimeKind.Utc, ((DateTime)map["date"]!).Kind);
            // Both keys must lead to one list object, which a comparison by content can't tell
            // from two equal copies.
            Assert.Same(map["list"], map["same"]);
        }
    }

    [Fact]
    public void EmptyMapsReadBack()
    {
        var emptied = new Dictionary<string, object?> { ["a"] = 1 };
        // A cleared map keeps the room it had allocated, so inside it differs from the new one
        // below.
        emptied.Clear();
        Assert.Empty(Read(BinaryUtility.SerializeBinary(emptied)!)!);
        Assert.Empty(Read(BinaryUtility.SerializeBinary(new Dictionary<string, object?>())!)!);
    }

    [Fact]
    public void EnumerationsAreKeptAsNumbersAndOthersRefused()
    {
        // The type of the enumeration is lost: Tuesday comes back as the int 2.
        Assert.Equal(2, Read(BinaryUtility.SerializeBinary(new Dictionary<string, object?> { ["a"] = DayOfWeek.Tuesday })!)!["a"]);
        // One value of an unsupported type makes the whole result null. No exception is thrown and
        // no partial map is written.
        Assert.Null(BinaryUtility.SerializeBinary(new Dictionary<string, object?> { ["a"] = new Version(1, 0) }));
    }

    [Fact]
    public void DamagedFilesGiveNothing()
    {
        byte[] good = FormatterBytes();
        // Cuts the sample at 0, 97, 194 bytes and so on. Each piece must give null, neither an
        // exception nor the entries read so far.
        for (int length = 0; length < good.Length; length += 97) Assert.Null(Read(good[..length]));
    }
}
