/*
 * Plays the Android host for the app and checks what the app makes of its answers. The constructor
 * installs a handler that answers "openProtocol" requests from a dictionary, which a test fills
 * before it calls the app's code. Preferences that the app stores go back into that dictionary, so
 * later reads see them. One test follows the list of sub-packages, the other the copying of voice
 * files.
 */
using System.Text;
using Lumetto.Product;
using Lumetto.Yiro;
using Lumetto.Yiro.AssetBundleManager;

namespace App.Tests.Content;

/// <summary>What the host holds for the app: the list of sub-packages, and voices from a store.</summary>
public sealed class DeliveredPackageTests : IDisposable
{
    readonly LogRecorder log = new();
    readonly Dictionary<string, string> answers = [];

    public DeliveredPackageTests() => AndroidHost.Handler = (_, method, arguments) =>
    {
        if (method != "openProtocol") return null;
        string[] request = ((string)arguments[0]!)["lumetto://".Length..].Split('?', 2);
        // What is set is filed under the name of the getter, which makes the next read return it.
        if (request[0] == "base/setSharedPreferences") answers["base/getSharedPreferences"] = LmJson.Deserialize(request[1])!.AsDictionary()!["value"]!.AsString()!;
        // The answer is packed twice: Data is itself a JSON text inside the outer JSON. A request
        // without an entry gets null.
        return answers.TryGetValue(request[0], out string? data) ? LmJson.Serialize(new { Status = 1, Data = LmJson.Serialize(data) }) : null;
    };

    public void Dispose() => log.Dispose();

    [GameFact]
    public void TheHostKnowsWhatIsShippedAndWhatIsPlayed()
    {
        Folders.Persistent = TempFolder.Make();
        Package.Add("SuperAppSubPackageData.json", Encoding.UTF8.GetBytes("""[{"name":"A","iconPath":"a.png","subpkgPath":"a"},{"name":"B","iconPath":"b.png","subpkgPath":"b"}]"""));
        // The host remembers B with outdated paths and as still open, and "gone", which the
        // shipped list doesn't have.
        answers["base/getSharedPreferences"] = """[{"id":"7","name":"B","iconPath":"old.png","subpkgPath":"old","timestamp":"12","isOpen":"1"},{"name":"gone"}]""";
        SubPackageHandler.InitlializeStaticly();
        // B comes first with its remembered id and time, but closed; A has no id, hence the two
        // spaces, and -1 for its time. "gone" is dropped.
        Assert.Equal(["B 7 12 0", "A  -1 0"], Known());
        Assert.Equal(PathUtil.Build(Folders.Persistent, "b.png"), SubPackageHandler.GetData()[0].iconPath);
        // "now" stamps the time and opens A, "never" sets B's time to 0, and an unknown name
        // changes nothing.
        SubPackageHandlerQuapi.SetPlayTime("A", "now");
        SubPackageHandlerQuapi.SetPlayTime("B", "never");
        SubPackageHandlerQuapi.SetPlayTime("unknown", "now");
        Assert.Equal(["B 7 0 0", $"A  {SubPackageHandler.GetData()[1].timestamp} 1"], Known());
        Assert.True(long.Parse(SubPackageHandler.GetData()[1].timestamp) > 1_000_000);
        Assert.Throws<ArgumentException>(() => SubPackageHandlerQuapi.SetPlayTime("A", "later"));
        SubPackageHandlerQuapi.EndPlay();
        Assert.All(SubPackageHandler.GetData(), static item => Assert.Equal("0", item.isOpen));

        static IEnumerable<string> Known() => SubPackageHandler.GetData().Select(static item => $"{item.name} {item.id} {item.timestamp} {item.isOpen}");
    }

    [GameFact]
    public void VoicesOfAStoreTakeTheirPlace()
    {
        Folders.Persistent = TempFolder.Make();
        string pack = Path.Combine(TempFolder.Make(), "voices_en");
        // Of three entries one has no file and one leads out of the content folder; the middle one
        // alone may be copied.
        LmFileUtil.WriteAllText(pack + "/config.json", """[{"name":"missing","dest":"en"},{"name":"vo_en","dest":"en"},{"name":"vo_en","dest":"../.."}]""");
        LmFileUtil.WriteAllText(pack + "/vo_en", "hello");
        answers["business/getSoundPath"] = pack;
        GoogleVoiceDownload.GetVoiceAssetBundle();
        Assert.Equal("hello", File.ReadAllText(Common.GetFileFullName("audio_master/en/vo_en")));
        // Searching all folders shows that the other two entries left nothing behind here.
        Assert.Single(Directory.GetFiles(Folders.Persistent, "*", SearchOption.AllDirectories));
    }
}
