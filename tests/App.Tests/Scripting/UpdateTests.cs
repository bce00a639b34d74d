/*
 * Runs the script updater against a local web server and checks which downloaded libraries are
 * kept and which are loaded at a start. Offer puts version, library and signature into served,
 * Update fetches them into the persistent folder, and Starts loads the library as the next start
 * of the app would. Folders and Package are static, so a test sets the folders and the key it
 * needs before it calls these helpers.
 */
using System.Security.Cryptography;
using Fernhold;
using Lumetto.Yiro;
using Zorbly.Scripting;

namespace App.Tests.Scripting;

public class UpdateTests
{
    /// <summary>
    /// Maps a URL path to its content. The server looks here at each request, so a new Offer counts
    /// at once, and an unknown path is a 404.
    /// </summary>
    readonly Dictionary<string, byte[]> served = [];

    [GameFact]
    public void ASignedUpdateIsUsedFromTheNextStartAndAnotherIsRefused()
    {
        using var log = new LogRecorder();
        Folders.Persistent = TempFolder.Make();
        using var publisher = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        Package.Configure($"[app]\nvrel_publisher_key = {Convert.ToBase64String(publisher.ExportSubjectPublicKeyInfo())}");
        using var server = new WebServer(context =>
        {
            byte[]? file = served.GetValueOrDefault(context.Request.Url!.AbsolutePath);
            context.Response.StatusCode = file is null ? 404 : 200;
            context.Response.OutputStream.Write(file ?? []);
        });
        byte[] library = File.ReadAllBytes(typeof(Meadow.MeadowScene).Assembly.Location);

        string signed = Sign(publisher, "meadow", "1.0.0.10", library);
        // The line that starts with # is passed over when the version is read.
        Offer("# made today\n1.0.0.10", library, signed);
        Update(server.Address);
        Assert.True(Starts());

        // Changed without the key; an older one as a newer one; that of another place.
        byte[] changed = [.. library, 0];
        Offer("1.0.0.11", changed, signed);
        Update(server.Address);
        Offer("1.0.0.11", library, signed);
        Update(server.Address);
        Offer("1.0.0.11", library, Sign(publisher, "garden", "1.0.0.11", library));
        Update(server.Address);
        Assert.Equal(3, log.Errors.Count(static error => error.Contains("isn't signed")));
        Assert.True(Starts());

        // Nor does it run when it gets there by another way.
        File.WriteAllBytes(Path.Combine(Folders.Persistent, "Vrel/Assemblies/meadow/Release.dll"), changed);
        // The signature is checked again at loading, and the one that was stored belongs to the
        // unchanged bytes.
        Assert.False(Starts());
    }

    /// <summary>It gives way to the packed library.</summary>
    [GameTheory]
    [InlineData("0.0.0.5", false)]
    [InlineData("9.0.0.0", true)]
    public void AnUpdateThatIsOlderOrDoesntLoadDoesntRun(string version, bool isJunk)
    {
        using var log = new LogRecorder();
        Folders.Content = TempFolder.Make();
        Folders.Persistent = TempFolder.Make();
        using var publisher = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        Package.Configure($"[app]\nvrel_publisher_key = {Convert.ToBase64String(publisher.ExportSubjectPublicKeyInfo())}");
        byte[] packed = File.ReadAllBytes(typeof(Meadow.MeadowScene).Assembly.Location), update = isJunk ? [1, 2, 3] : packed;
        Put(Folders.Streaming, packed);
        // The update is signed correctly even when it is junk, so its age or its failure to load
        // must rule it out, not its signature.
        Assert.True(ScriptFile.Replace(Put(Folders.Persistent, packed), update, Sign(publisher, "meadow", version, update), new(version)));
        Assert.True(Starts());
        // Starts is true for either library; the missing line shows that the downloaded one wasn't
        // used.
        Assert.DoesNotContain(log.Lines, static line => line.Text.StartsWith("dll load successfully", StringComparison.Ordinal));

        static string Put(string root, byte[] library)
        {
            string file = Path.Combine(root, "Vrel/Assemblies/meadow/Release.dll");
            LmFileUtil.WriteAllBytes(file, library);
            return file;
        }
    }

    [GameFact]
    public void AnEndlessAnswerIsGivenUp()
    {
        using var log = new LogRecorder();
        Folders.Persistent = TempFolder.Make();
        Package.Configure("[app]");
        byte[] zeros = new byte[1 << 20];
        // The handler doesn't finish by itself; it ends when a write fails because the connection
        // is gone.
        using var server = new WebServer(context =>
        {
            while (true) context.Response.OutputStream.Write(zeros);
        });
        Update(server.Address);
        log.HasNoErrors();
    }

    /// <summary>The log says which setting is refused. The last one lacks the publisher's key.</summary>
    [GameTheory]
    [InlineData("http://127.0.0.1/", "meadow", "vrel_simple_updater_url")]
    [InlineData("", "meadow", "vrel_simple_updater_url")]
    [InlineData("https://127.0.0.1/", "../meadow", "vrel_simple_updater_codename")]
    [InlineData("https://127.0.0.1/", "meadow", "vrel_publisher_key")]
    public void NothingIsAskedWithSettingsThatCantBeUsed(string address, string name, string refused)
    {
        using var log = new LogRecorder();
        Package.Configure($"[app]\nvrel_simple_updater_enabled = true\nvrel_simple_updater_url = {address}\nvrel_simple_updater_codename = {name}");
        var updater = new SimpleHttpAppDomainUpdater();
        updater.Initialize();
        // Done is set on refusal too, so that nobody waits for an update that was never begun.
        Assert.True(updater.Done);
        Assert.Null(SceneObject.Find(nameof(SimpleHttpAppDomainUpdater)));
        Assert.Contains(refused, Assert.Single(log.Errors));
    }

    static string Sign(ECDsa publisher, string name, string version, byte[] library) => version + " " + Convert.ToBase64String(publisher.SignData(
        [.. System.Text.Encoding.UTF8.GetBytes($"{name} {version}\n"), .. library], HashAlgorithmName.SHA256, DSASignatureFormat.Rfc3279DerSequence));

    void Offer(string version, byte[] library, string signature)
    {
        served["/meadow/version.Release.txt"] = System.Text.Encoding.UTF8.GetBytes(version);
        served["/meadow/Release.dll"] = library;
        served["/meadow/Release.dll.sig"] = System.Text.Encoding.UTF8.GetBytes(signature);
    }

    static void Update(string address)
    {
        var update = new SceneObject().Add<SimpleHttpAppDomainUpdateScript>();
        update.StartUpdate(address, "meadow", "Vrel/Assemblies", "Release");
        Play.Until(() => update.Done, "the update is over", seconds: 1000); // the network works in real time
    }

    static bool Starts()
    {
        bool isThere = new SimpleHttpAppDomainLoader().Load("meadow") is not null;
        // Without this the domain would stay registered, and the next call would not be a fresh
        // start.
        VrelDomain.UnRegisterAppDomain("meadow");
        return isThere;
    }
}
