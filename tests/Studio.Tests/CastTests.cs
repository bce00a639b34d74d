/*
 * Holds each model and picture listed in Cast to common rules, so that a new entry is checked
 * without a test of its own.
 */
namespace Studio.Tests;

public class CastTests
{
    [Fact]
    public void LoopsEndWhereTheyBeganAndKeysAreInOrder()
    {
        foreach (var model in Cast.Models.Select(create => create()))
            foreach (var motion in model.Motions)
            {
                // A joint has at most one track for each channel.
                Assert.Equal(motion.Tracks.Count, motion.Tracks.DistinctBy(track => (track.Joint, track.Channel)).Count());
                foreach (var track in motion.Tracks)
                {
                    string where = $"{model.Name} {motion.Name} {track.Joint} {track.Channel}";
                    Assert.True(track.Keys.Zip(track.Keys.Skip(1)).All(pair => pair.First.Time < pair.Second.Time), where);
                    Assert.True(track.Keys[^1].Time <= motion.Length + 0.001f, where);
                    var jump = track.Keys[^1].Value - track.Keys[0].Value;
                    // Turns about X and Y count modulo 360: from 0 to 360 is no jump, from 0 to
                    // 350 is one of -10. Z is compared as it stands, so a full turn about it
                    // fails.
                    if (track.Channel == Channel.Rotation) jump = new(MathF.IEEERemainder(jump.X, 360), MathF.IEEERemainder(jump.Y, 360), jump.Z);
                    Assert.True(jump.Length() < 0.001f, $"{where} jumps by {jump}");
                }
            }
    }

    /// <summary>
    /// Models and pictures share one set of names, so a picture may not be called like a model
    /// either.
    /// </summary>
    [Fact]
    public void NamesAreUnique() =>
        Assert.Empty(Cast.Models.Select(create => create().Name).Concat(Cast.Pictures.Select(picture => picture.Name)).GroupBy(name => name).Where(group => group.Count() > 1).Select(group => group.Key));
}
