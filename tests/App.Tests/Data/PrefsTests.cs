/*
 * Exercises StreamPrefs and KeychainPrefs, two static key-value stores, against real files in a
 * temporary folder. Each test puts files in place with BinaryUtility or through the store, acts
 * through the store's static methods, and then often reads the file directly with Stored, so that
 * it checks what reached the disk and not only what is in memory. The stores load on first use, so
 * files have to be in place before the first get or set.
 */
using System.Globalization;
using Lumetto.Framework.Extension;
using Lumetto.Yiro;

namespace App.Tests.Data;

public sealed class PrefsTests : IDisposable
{
    /// <summary>
    /// The chained assignment also sets the global folder, and as a field initialiser it does so
    /// before any test body touches a store.
    /// </summary>
    readonly string folder = Folders.Persistent = TempFolder.Make();
    readonly LogRecorder log = new();

    public void Dispose() => log.Dispose();

    /// <summary>
    /// Goes past the stores to the file itself. A file that can't be deserialized gives null, which
    /// fails the test at the next access.
    /// </summary>
    static Dictionary<string, object?> Stored(string path) => BinaryUtility.DeserializeBinary<Dictionary<string, object?>>(path)!;

    [GameFact]
    public void TheOlderFileIsReadAndTheCurrentOneWritten()
    {
        string older = folder + "/StreamPrefs";
        BinaryUtility.SerializeBinary(older, new Dictionary<string, object?> { ["stars"] = 3, ["x.assetInfos"] = "junk", ["none"] = null });
        Assert.Equal(3, StreamPrefs.GetInt32("stars"));
        StreamPrefs.SetObject("day", DayOfWeek.Tuesday);
        StreamPrefs.SetString("name", "Tuesday");
        // Set as text and read as an enumeration: the name is parsed, and Sunday would come back
        // only if that failed.
        Assert.Equal(DayOfWeek.Tuesday, StreamPrefs.GetEnum("name", DayOfWeek.Sunday));
        Assert.True(StreamPrefs.Save());
        // Of the older file's entries only stars is carried over, not the key ending in
        // .assetInfos or the null. The day set as an object is left out as well, while the same
        // day set as text is kept.
        Assert.Equal(["stars", "name"], Stored(DataPrefs.PrefPath).Keys);
        // The older file is read but not rewritten, so it still has its three entries.
        Assert.Equal(3, Stored(older).Count);
    }

    [GameFact]
    public void APauseStoresWhatHasChanged()
    {
        StreamPrefs.SetInt32("stars", 3);
        // No Save is called here, so the value can reach the file only through the pause.
        Game.Pause(true);
        Assert.Equal(3, Stored(DataPrefs.PrefPath)["stars"]);
    }

    [GameFact]
    public void DeletingEverythingLasts()
    {
        StreamPrefs.SetInt32("stars", 3);
        StreamPrefs.Save();
        StreamPrefs.DeleteAll();
        Assert.True(StreamPrefs.Save());
        // The reload replaces what is in memory by what is on disk, so an empty result shows that
        // the deletion was written and that the earlier stars = 3 didn't come back.
        StreamPrefs.Load(DataPrefs.PrefPath, reload: true);
        Assert.Empty(StreamPrefs.Keys);
    }

    [GameFact]
    public void ABackupStandsInForADamagedFile()
    {
        StreamPrefs.SetInt32("stars", 3);
        StreamPrefs.Save();
        // Saved twice so that a backup with stars = 3 exists before the main file is broken.
        StreamPrefs.Save();
        File.WriteAllText(DataPrefs.PrefPath, "half a fi");
        StreamPrefs.Load(DataPrefs.PrefPath, reload: true);
        Assert.Equal(3, StreamPrefs.GetInt32("stars"));
    }

    [GameTheory, InlineData(false), InlineData(true)]
    public void AFileThatCannotBeReadForAMomentIsNotLost(bool keychain)
    {
        string path = keychain ? folder + "/keychain-" + BasicEntry.Ins.Identifier : DataPrefs.PrefPath;
        BinaryUtility.SerializeBinary(path, new Dictionary<string, object?> { ["stars"] = 57, ["moons"] = 2 });
        Func<string, int, int> get = keychain ? KeychainPrefs.GetInt32 : StreamPrefs.GetInt32;
        Action<string, int> set = keychain ? KeychainPrefs.SetInt32 : StreamPrefs.SetInt32;
        Func<bool> save = keychain ? KeychainPrefs.Save : StreamPrefs.Save;
        // While this handle is open, FileShare.None makes the store's own attempt to open the file
        // fail.
        using (new FileStream(path, FileMode.Open, FileAccess.ReadWrite, FileShare.None))
        {
            // The failed read gives the default, but the store must not take the file for an empty
            // one: the next set would then lose stars = 57.
            Assert.Equal(0, get("stars", 0));
            set("moons", 3);
        }
        set("stars", get("stars", 0) + 1);
        // Once the lock is gone the file is read after all, with the changes made meanwhile laid
        // over it: stars is 57 + 1 = 58, and moons is 3 instead of the stored 2.
        Assert.True(save());
        Assert.Equal((58, 3), (Stored(path)["stars"], Stored(path)["moons"]));
    }

    [GameFact]
    public void AFileThatStaysUnreadableIsSetAside()
    {
        BinaryUtility.SerializeBinary(DataPrefs.PrefPath, new Dictionary<string, object?> { ["stars"] = 57 });
        using (new FileStream(DataPrefs.PrefPath, FileMode.Open, FileAccess.ReadWrite, FileShare.None))
        {
            StreamPrefs.SetInt32("stars", 1);
            // The lock is still held, so the store saves without having read the old content. That
            // file goes to the .damaged name instead of being overwritten.
            Assert.True(StreamPrefs.Save());
        }
        Assert.Equal((1, 57), (Stored(DataPrefs.PrefPath)["stars"], Stored(DataPrefs.PrefPath + ".damaged")["stars"]));
    }

    [GameFact]
    public void ACounterInTheKeychainGoesOnFromItsStoredValue()
    {
        BinaryUtility.SerializeBinary(folder + "/keychain-" + BasicEntry.Ins.Identifier, new Dictionary<string, object?> { ["starts"] = 57, ["old"] = 1 });
        KeychainPrefs.SetInt32("starts", KeychainPrefs.GetInt32("starts") + 1);
        KeychainPrefs.DeleteKey("old");
        // Nothing has been saved yet, so the load must keep both pending changes: the counter at
        // 57 + 1 = 58 and the removal of old, which is still in the file.
        KeychainPrefs.LoadNew();
        Assert.Equal((58, false), (KeychainPrefs.GetInt32("starts"), KeychainPrefs.HasKey("old")));
    }

    [GameFact]
    public void ClearedDataIsNowhere()
    {
        StreamPrefs.SetString("name", "Mila");
        StreamPrefs.Save();
        // The second save puts the name into the backup too, so that ClearData has more than one
        // file to clear.
        StreamPrefs.Save();
        StreamPrefs.ClearData();
        Assert.DoesNotContain(Directory.GetFiles(folder), file => File.ReadAllText(file).Contains("Mila"));
    }

    [GameFact]
    public void AValueThatCannotBeStoredIsRefusedWhereItIsSet()
    {
        // The refusal comes from the setter, so that the caller at fault gets the exception and a
        // later Save doesn't fail for everyone.
        Assert.Throws<ArgumentException>(() => StreamPrefs.SetObject("list", new List<int> { 1 }));
        Assert.Throws<ArgumentException>(() => KeychainPrefs.SetObject("place", Vector3.One));
        // The check goes into nested maps: the outer dictionary would be storable, the vector
        // inside it is not.
        Assert.Throws<ArgumentException>(() => AppSettings.Current.SetValue("map", new Dictionary<string, object?> { ["inner"] = Vector3.One }));
        StreamPrefs.SetObject("time", TimeSpan.FromMinutes(5));
        Assert.True(StreamPrefs.Save());
        Assert.Equal(TimeSpan.FromMinutes(5), Stored(DataPrefs.PrefPath)["time"]);
    }

    [GameFact]
    public void DatesAndMovedKeys()
    {
        // Day and month are both at most 12, so a text written in one culture's order would parse
        // in the other without an error and only give a wrong date.
        var date = new DateTime(2024, 1, 12, 10, 20, 30);
        CultureInfo.CurrentCulture = new("en-US");
        StreamPrefs.SetDateTime("old", date);
        CultureInfo.CurrentCulture = new("de-DE"); // reads 1/12 as the first of December
        StreamPrefs.ReplaceKey("old", "new", "", isKeepData: true);
        Assert.Equal((date, false), (StreamPrefs.GetDateTime("new"), StreamPrefs.HasKey("old")));
        StreamPrefs.SetString("new", "someday");
        // A text that is no date gives the passed default instead of an exception.
        Assert.Equal(date, StreamPrefs.GetDateTime("new", date));
    }

    /// <summary>Hours at which each copy was saved: 0 for a copy without a time, -1 for none.</summary>
    [GameTheory]
    [InlineData(-1, 5, "mirror")]
    [InlineData(5, -1, "local")]
    [InlineData(6, 5, "local")]
    [InlineData(5, 5, "mirror")]
    [InlineData(0, 5, "mirror")]
    [InlineData(5, 0, "local")]
    public void TheLaterKeychainCopyCounts(int local, int mirror, string expected)
    {
        // The host's answer is JSON whose Data is itself JSON text, hence the path is serialized
        // twice. Other requests get null.
        AndroidHost.Handler = (_, _, arguments) => (string?)arguments[0] == "lumetto://base/getSDCardPath"
            ? LmJson.Serialize(new { Status = 1, Data = LmJson.Serialize(folder + "/shared") })
            : null;
        string name = "keychain-" + BasicEntry.Ins.Identifier, shared = folder + "/shared/com.tavrin.lumetto/" + name;
        Write(folder + "/" + name, "local", local);
        Write(shared, "mirror", mirror);

        KeychainPrefs.SetInt32("early", 7); // before anything is loaded
        KeychainPrefs.LoadNew();
        // A copy without a time loses to one that has it, and at 5 against 5 the mirror wins. The
        // value set before loading survives whichever copy is taken.
        Assert.Equal((expected, 7), (KeychainPrefs.GetString("from"), KeychainPrefs.GetInt32("early")));
        Assert.True(KeychainPrefs.Save());
        Assert.Equal((7, 7), (Stored(folder + "/" + name)["early"], Stored(shared)["early"]));

        KeychainPrefs.ClearData();
        KeychainPrefs.SetInt32("late", 8);
        Assert.True(KeychainPrefs.Save());
        // Clearing has to reach the mirror as well, or from and early would return from it with
        // the next save.
        Assert.Equal(["keychain-lastSaveTime", "late"], Stored(shared).Keys);

        static void Write(string path, string from, int hour)
        {
            if (hour < 0) return;
            var map = new Dictionary<string, object?> { ["from"] = from };
            if (hour > 0) map["keychain-lastSaveTime"] = new DateTime(2024, 1, 1, hour, 0, 0);
            BinaryUtility.SerializeBinary(path, map);
        }
    }
}
