/*
 * Tests a stream that holds a 500-byte file as pieces on disk, named by the target's path, a plus
 * sign and the piece's start. A caller asks GenerateRequestRange which bytes to fetch, writes them
 * where a piece ends, and at last merges the pieces into the target. A reopened stream finds the
 * earlier pieces by their files.
 */
using Lumetto.Yiro.Downloading;

namespace App.Tests.Content;

public class SectionedFileTests
{
    readonly string file = Path.Combine(TempFolder.Make(), "film.bin");

    SectionedFileStream Open(long length = 500) => new(file, length) { SmallestSectionGap = 100 };

    /// <summary>
    /// Bytes 0 to 9 are held and the gap is 100. Position 105 lies 95 past the first piece's end,
    /// so the range starts at 10; position 200 lies 190 past it and opens a third piece.
    /// </summary>
    [GameTheory]
    [InlineData(50, 10, 299, 2)]
    [InlineData(105, 10, 299, 2)]
    [InlineData(200, 200, 299, 3)]
    [InlineData(305, 300, 499, 2)]
    public void AWantedPositionContinuesWhatIsNear(long position, long first, long last, int sections)
    {
        File.WriteAllBytes(file + "+0", new byte[10]);
        File.WriteAllBytes(file + "+300", []);
        using var stream = Open();
        Assert.Equal((first, last), stream.GenerateRequestRange(position));
        Assert.Equal(sections, stream.GetDebugInfo().Count);
    }

    [GameFact]
    public void PiecesInAnyOrderMakeTheFileAlsoAfterARestart()
    {
        byte[] whole = [.. Enumerable.Range(0, 500).Select(static i => (byte)i)], read = new byte[500];
        File.WriteAllText(file + "+x", "stray");
        File.WriteAllText(file, "old");
        using (var log = new LogRecorder())
        using (var stream = Open())
        {
            Assert.Throws<IOException>(() => stream.Write(0, whole, 0, -1));
            Assert.Equal((250, 499), stream.GenerateRequestRange(250));
            stream.Write(250, whole, 250, 250);
            Assert.Equal((0, 249), stream.GenerateRequestRange(0));
            stream.Write(0, whole, 0, 100);
            // The read ends at the hole after byte 99, though the piece from 250 is already there.
            Assert.Equal(100, stream.Read(0, read, 0, 500));
            // The pieces now end at 100 and 500, so nothing can be continued at 150.
            Assert.Throws<IOException>(() => stream.Write(150, whole, 150, 10));
        }
        using (var stream = Open())
        {
            Assert.Equal((true, false), (stream.HasData(99), stream.HasData(100)));
            stream.Write(100, whole, 100, 200); // runs on into the next piece
            Assert.Equal(500, stream.Read(read, 0, 500));
            Assert.Equal(whole, read);
            Assert.Throws<IOException>(() => stream.MergeToDisk(true, overwrite: false, -1));
            Assert.Equal("old", File.ReadAllText(file));
            stream.MergeToDisk(true, overwrite: true, 0);
        }
        Assert.Equal(whole, File.ReadAllBytes(file));
        Assert.Single(Directory.GetFiles(Path.GetDirectoryName(file)!));
    }
}
