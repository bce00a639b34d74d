/*
 * Tests the settings stores, which share one interface but keep their values in a binary file, a
 * JSON file or Prefs. Both file stores use .appsettings in the temporary folder, with .bak and
 * .damaged beside it, and opening a second store over the same folder plays the part of a restart.
 * Theories with a json flag run the same steps on both file stores through Open. Other tests go
 * through AppSettings and the game's pause.
 */
using Lumetto.Yiro;

namespace App.Tests.Data;

public sealed class StoreTests : IDisposable
{
    readonly string folder = Folders.Persistent = TempFolder.Make();
    readonly LogRecorder log = new();

    public void Dispose() => log.Dispose();

    /// <summary>
    /// This name hides System.IO.File inside the class, so calls to the real one are written out in
    /// full.
    /// </summary>
    string File(string name) => Path.Combine(folder, name);

    static DictionaryBasedDataStorageProvider Open(bool json, AppSettingsPersistantProvider provider) =>
        json ? new JsonDataStorage(provider) : new BinaryDataStorage(provider);

    [GameTheory, InlineData(false), InlineData(true)]
    public void ADamagedFileNeverReplacesTheGoodBackup(bool json)
    {
        var provider = new AppSettingsPersistantProvider();
        var store = Open(json, provider);
        store.SetValue("stars", 1);
        Assert.True(store.Save());
        store.SetValue("stars", 2);
        Assert.True(store.Save());
        // After two saves the main file had stars = 2 and the backup 1, so 1 can only come from
        // the backup.
        System.IO.File.WriteAllText(File(".appsettings"), "half a fi");

        store = Open(json, provider);
        Assert.Equal(1, store.GetInt("stars", 0));
        store.SetValue("stars", 3);
        // This save must not move the damaged file into the backup's place, which would destroy
        // the last good copy.
        Assert.True(store.Save());
        // An empty file counts as damaged too. Reading 1 again, and not 3, shows that the backup
        // was left alone by the save before.
        System.IO.File.WriteAllText(File(".appsettings"), "");
        Assert.Equal(1, Open(json, provider).GetInt("stars", 0));
    }

    /// <summary>The reader makes something of each of these texts.</summary>
    [GameTheory, InlineData("{\"stars\":"), InlineData("{\"stars\":9 \"moons\":"), InlineData("{\"stars\":9}{\"moons\":2}"), InlineData("{\"stars\":nine}")]
    public void BrokenJsonGivesWayToTheBackup(string broken)
    {
        var provider = new AppSettingsPersistantProvider();
        System.IO.File.WriteAllText(File(".appsettings"), broken);
        // The backup is made hard to read on purpose: it starts with a byte order mark and holds
        // the largest ulong, which doesn't fit into a long.
        System.IO.File.WriteAllText(File(".appsettings.bak"), "\ufeff{\"stars\":1,\"large\":18446744073709551615}");
        var store = new JsonDataStorage(provider);
        Assert.Equal((1, ulong.MaxValue), (store.GetInt("stars", 0), store.GetObject("large", 0ul)));
        Assert.True(store.Save());
        // The broken text is kept unchanged under another name when the save replaces it.
        Assert.Equal(broken, System.IO.File.ReadAllText(File(".appsettings.damaged")));
    }

    [GameTheory, InlineData(false), InlineData(true)]
    public void AFileThatCannotBeReadForAMomentIsNotLost(bool json)
    {
        var provider = new AppSettingsPersistantProvider();
        var store = Open(json, provider);
        store.SetValue("stars", 57);
        store.SetValue("moons", 1);
        store.Save();
        using (new FileStream(File(".appsettings"), FileMode.Open, FileAccess.ReadWrite, FileShare.None))
        {
            store = Open(json, provider);
            // Set while the file can't be read. Later the file's content has to be put beneath
            // this change, so stars is 57 from disk and moons is 2 from here, not the stored 1.
            store.SetValue("moons", 2);
        }
        Assert.Equal((57, 2), (store.GetInt("stars", 0), store.GetInt("moons", 0)));
    }

    [GameFact]
    public void ValuesKeepTheirKinds()
    {
        var store = new BinaryDataStorage();
        store.SetValue("text", "1");
        store.SetValue("day", DayOfWeek.Tuesday);
        store.SetValue<string>("none", null);
        // There is no conversion from text: a "1" set as a string isn't readable as a number.
        Assert.Throws<InvalidCastException>(() => store.GetInt("text", 0));
        Assert.Throws<InvalidCastException>(() => store.GetInt("none", 0));
        // A stored null differs from an absent key: it is returned in place of the fallback "x",
        // while absent gives its fallback 7. An enumeration can be read as its number, Tuesday
        // being 2.
        Assert.Equal((2, null, 7), (store.GetInt("day", 0), store.GetString("none", "x"), store.GetInt("absent", 7)));
    }

    public record struct Day(DateTime Date, List<string> Names);

    [GameFact]
    public void TheJsonStoreGivesBackWhatWasSetAtOnceAndFromTheFile()
    {
        var day = new Day(new(2024, 1, 15, 10, 20, 30), ["bear", "finch"]);
        var store = new JsonDataStorage(new AppSettingsPersistantProvider());
        store.SetValue("day", day);
        store.Save();
        // The first store still has the value in memory, the second has only the file, and both
        // must give the same.
        foreach (var each in new[] { store, new JsonDataStorage(new AppSettingsPersistantProvider()) })
        {
            var read = each.GetObject<Day>("day", default);
            // The record's own equality would compare Names by reference, so the two members are
            // compared one by one.
            Assert.Equal(day.Date, read.Date);
            Assert.Equal(day.Names, read.Names);
        }
    }

    [GameFact]
    public void AStoreThatFailsDoesNotKeepTheOthersFromBeingSaved()
    {
        Game.Saving += static () => throw new InvalidOperationException("A store fails.");
        Lumetto.Framework.Extension.StreamPrefs.SetInt32("stars", 3);
        Prefs.Set("name", null);
        // One half of a surrogate pair is no valid text by itself, so it is refused here and can't
        // spoil the save below.
        Assert.Throws<ArgumentException>(() => Lumetto.Framework.Extension.StreamPrefs.SetChar("half", '\ud83d'));
        // The pause runs the throwing handler too, yet both files must exist afterwards.
        Game.Pause(true);
        Assert.True(System.IO.File.Exists(DataPrefs.PrefPath));
        Assert.True(System.IO.File.Exists(File("prefs.json")));
    }

    [GameFact]
    public void SettingsAreWrittenBeforeTheChangeReturns()
    {
        AppSettingsQuapi.Set("name", (object)"bear");
        // A newly opened store knows only what is on disk, so this shows that the change was
        // written by the time Set returned.
        Assert.Equal("bear", new BinaryDataStorage(new()).GetString("name", null));
        AppSettingsQuapi.DeleteKey("name");
        Assert.False(new BinaryDataStorage(new()).HasKey("name"));

        var open = AppSettings.Current;
        AppSettingsQuapi.ChangeProvider(typeof(JsonDataStorage));
        AppSettingsQuapi.ChangePersistantProvider(typeof(string));
        // The open store stays in use after both calls. The only error is about typeof(string), so
        // the change to JsonDataStorage passes without one.
        Assert.Same(open, AppSettings.Current);
        Assert.Equal(["providerType不是有效的AppSettingsPersistantProvider"], log.Errors);
    }

    [GameFact]
    public void AFailedSaveIsToldAndTheValueIsKept()
    {
        // A directory under the file's name makes each write fail until it is removed.
        Directory.CreateDirectory(File(".appsettings"));
        AppSettings.Current.SetValue("stars", 5);
        Assert.NotEmpty(log.Errors);
        Assert.Empty(Directory.GetFiles(folder)); // half-written files would fill a disk that is full already
        Directory.Delete(File(".appsettings"));
        // Saving writes the whole map, so this change also brings stars = 5, whose own save
        // failed, onto the disk.
        AppSettings.Current.SetValue("moons", 1);
        Assert.Equal(5, new BinaryDataStorage(new()).GetInt("stars", 0));
    }

    [GameTheory, InlineData(false), InlineData(true)]
    public void ChangesAreAnnouncedUnlessSilenced(bool inPrefs)
    {
        IAppSettingsProvider store = inPrefs ? new PlayerPrefsDataStorage() : new BinaryDataStorage();
        int saves = 0;
        // The handler only counts, so the test fixes how often OnSave is raised over the four
        // calls below, not which of them raise it.
        store.OnSave += (_, _) => saves++;
        store.SetValue("a", true);
        store.DeleteKey("absent");
        store.SetAutoSave(true);
        store.SetValue("a", false);
        Assert.Equal(2, saves);
    }

    [GameFact]
    public void PlayerPrefsHoldFourKinds()
    {
        var store = new PlayerPrefsDataStorage();
        store.SetValue("flag", true);
        store.SetValue("number", 3);
        store.SetValue("real", 1.5f);
        store.SetValue("text", "x");
        Assert.Equal("True", Prefs.GetText("flag"));
        Assert.Equal((true, 3, 1.5f, "x", "y"),
            (store.GetBool("flag", false), store.GetInt("number", 0), store.GetFloat("real", 0), store.GetString("text", null), store.GetString("none", "y")));
        // The type argument decides, not the value: 4 is an int, but as object it is refused, and
        // so is a long.
        Assert.Throws<NotSupportedException>(() => store.SetValue<object>("number", 4));
        Assert.Throws<NotSupportedException>(() => store.GetObject("number", 4L));
    }
}
