/*
 * Follows one JSON text through parsing, typed reading, writing and a change made in place, and
 * expects LmJson to give back the same characters.
 */
using Fernhold;

namespace App.Tests.Scripting;

public class ScriptJsonTests
{
    public enum Mood { Sad, Shy, Happy }

    public sealed class Frog
    {
        public Mood mood;
        public List<Frog> young = [];
        public LmJsonObject? rest;
        [LmJsonIgnore] public int secret = 3;
    }

    [GameFact]
    public void ScriptsReadRecordsAndWriteThem()
    {
        const string text = """{"mood":2,"young":[{"mood":1,"young":[],"rest":null}],"rest":{"a":[1,"b"]}}""";
        var read = LmJson.Deserialize(text)!;
        Assert.Equal(text, read.ToString());
        Assert.Equal("\"b\"", read.AsDictionary()!["rest"]!.AsDictionary()!["a"]!.AsList()![1]!.ToString());
        var frog = read.To<Frog>()!;
        // Enums travel as their numbers: 2 is read as Happy, 1 as Shy.
        Assert.Equal((Mood.Happy, Mood.Shy), (frog.mood, frog.young[0].mood));
        Assert.Equal("""{"a":[1,"b"]}""", frog.rest!.ToString());
        Assert.DoesNotContain("secret", LmJson.Serialize(frog));

        // What a script changes stays changed, also for the app.
        read.AsDictionary()!["rest"]!.AsDictionary()!["a"]!.AsList()!.Clear();
        // Both conversions must see the list that was cleared through read, so the first finds
        // {"a":[]} and the other counts 0.
        Assert.Equal(("""{"a":[]}""", 0), (read.To<Frog>()!.rest!.ToString(), read.To<Lumetto.Yiro.LmJsonObject>()!.AsDictionary()!["rest"]!.AsDictionary()!["a"]!.AsList()!.Count));
    }
}
