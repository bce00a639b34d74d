/*
 * Plays the garden example into a string and compares the whole story; NewLine is a line feed, so
 * the platform's own line ending doesn't enter the text.
 */
namespace Engine.Tests;

public class ExampleTests
{
    [GameFact]
    public void TheExampleTellsItsStory()
    {
        var story = new StringWriter { NewLine = "\n" };
        Example.Garden.Play(story);
        Assert.Equal("""
            frame 32: the frog sits on the small leaf
            frame 93: the frog sits on the big leaf
            frame 154: the frog sits on the shore
            frame 184: and is gone
            The end, with 3 things left in the pond

            """, story.ToString());
    }
}
