/*
 * Tests how BinDataDispose stores whole object graphs in a file and how StoredTypeName finds the
 * types named there. The nested classes are samples, each with a trait that is easily lost: equal
 * field names in base and derived class, references to itself, a constructor that adds entries, or
 * a comparer of its own. Most tests write such an object to one file and read it back, and one
 * builds a file in an older layout by hand.
 */
using System.Runtime.Serialization;
using Lumetto.CodingTools;
using Lumetto.Framework.Extension;
using Lumetto.Yiro;

namespace App.Tests.Data;

public class StoredObjectTests
{
    [Serializable]
    public class Fish
    {
        int size = 1;
        public int Size { get => size; set => size = value; }
    }

    [Serializable]
    public class Tuna : Fish
    {
        /// <summary>
        /// Has the same name as the private field in Fish. The two must be stored apart, or Size
        /// and Fins would overwrite each other.
        /// </summary>
        int size = 2;
        public int Fins { get => size; set => size = value; }
        public Tuna? Friend;
        /// <summary>
        /// Declared as Fish but filled with a Tuna below, so the stored type has to be that of the
        /// object and not of the field.
        /// </summary>
        public Fish? Prey;
        public List<Tuna> Young = [];
        public Dictionary<string, int[]> Seen = [];
        public HashSet<string> Names = [];
        public DayOfWeek? Born;
        public Vector3 Place;
        [NonSerialized] public int Forgotten;
    }

    [Serializable]
    public class Catch : List<string>;

    [Serializable]
    public class Scores : Dictionary<string, int>
    {
        public int Best;
        /// <summary>
        /// This entry is in the stored data too, and adding first a second time would throw, so
        /// reading has to cope with what the constructor has put in.
        /// </summary>
        public Scores() => Add("first", 1);
    }

    [Serializable]
    public class Ranks : SortedList<int, int>, ICollection<KeyValuePair<int, int>>
    {
        public int Added;

        /// <summary>
        /// Counts what is added through the interface, while Add on the class doesn't count. An
        /// entry that came this way after Added had been restored would turn the stored 1 into 2.
        /// </summary>
        void ICollection<KeyValuePair<int, int>>.Add(KeyValuePair<int, int> one)
        {
            Added++;
            Add(one.Key, one.Value);
        }
    }

    [Serializable]
    public class Downwards : IComparer<int>
    {
        /// <summary>
        /// The swapped operands reverse the order: Compare(3, 7) is positive, so 7 comes before 3.
        /// </summary>
        public int Compare(int one, int other) => other.CompareTo(one);
    }

    [Serializable]
    public class BestFirst : SortedList<int, string>
    {
        /// <summary>
        /// The comparer comes from the constructor and isn't visible in the entries. If it were
        /// lost, the keys would read back as 3, 7.
        /// </summary>
        public BestFirst() : base(new Downwards()) { }
    }

    readonly string file = Path.Combine(TempFolder.Make(), "fish");
    readonly BinDataDispose store = new();

    [GameFact]
    public void AnySerializableObjectReadsBackWithWhatItShares()
    {
        var tuna = new Tuna
        {
            Size = 8, Fins = 7, Prey = new Tuna { Fins = 3 }, Young = [new()], Seen = { ["reef"] = [1, 2] }, Names = ["Tilly"],
            Born = DayOfWeek.Friday, Place = new(1, 2, 3), Forgotten = 9,
        };
        // Makes a cycle, which would never end if the writer followed each reference anew.
        tuna.Friend = tuna;
        store.Write(file, tuna);
        var read = store.Read<Tuna>(file)!;
        Assert.Same(read, read.Friend);
        // Size 8 and Fins 7 come from the two fields called size. Forgotten was 9 but isn't
        // serialized, so it reads as 0.
        Assert.Equal((8, 7, DayOfWeek.Friday, new Vector3(1, 2, 3), 0), (read.Size, read.Fins, read.Born, read.Place, read.Forgotten));
        Assert.Equal((3, 2), (((Tuna)read.Prey!).Fins, read.Young[0].Fins));
        Assert.Equal([1, 2], read.Seen["reef"]);
        Assert.Contains("Tilly", read.Names);
    }

    /// <summary>In a place that may hold anything, each thing comes back as what it was.</summary>
    [GameFact]
    public void WhatNoFieldTellsTheTypeOfIsKeptToo()
    {
        // The comparer has to be stored as well: the lookups below use day and TEXT for keys
        // written as Day and Text.
        var box = new Dictionary<string, object?>(StringComparer.OrdinalIgnoreCase)
        {
            ["Day"] = DayOfWeek.Friday, ["Numbers"] = new List<int> { 4 }, ["Fish"] = new Tuna { Fins = 3 }, ["Grid"] = new[,] { { 1, 2, 3 }, { 4, 5, 6 } },
            ["Shoals"] = new Dictionary<string, List<Fish>[]> { ["reef"] = [[new Tuna()]] }, ["Text"] = "ground",
        };
        store.Write(file, box);
        var read = store.Read<Dictionary<string, object?>>(file)!;
        Assert.Equal((DayOfWeek.Friday, 3, "ground"), (read["day"], ((Tuna)read["fish"]!).Fins, read["TEXT"]));
        Assert.Equal(box["numbers"], read["numbers"]);
        Assert.Equal(box["grid"], read["grid"]);
        Assert.IsType<Tuna>(((Dictionary<string, List<Fish>[]>)read["shoals"]!)["reef"][0][0]);
    }

    /// <summary>Files of before had the libraries' versions in them.</summary>
    [GameFact]
    public void AnUpdateCostsNoSaves()
    {
        string older = typeof(List<Tuna>).FullName!.Replace("Version=1.", "Version=0.", StringComparison.Ordinal);
        // Guards the test itself: if the replacement found nothing to replace, the lines below
        // would prove nothing about older names.
        Assert.NotEqual(typeof(List<Tuna>).FullName, older);
        Assert.Equal(typeof(List<Tuna>), StoredTypeName.Find(older, typeof(List<Tuna>)));
        // The stored name also has to be found where only an interface of the type is asked for.
        Assert.Equal(typeof(List<Tuna>), StoredTypeName.Find(older, typeof(IEnumerable<Tuna>)));
        Assert.Equal(typeof(Dictionary<string, List<Tuna>[]>), StoredTypeName.Find(typeof(Dictionary<string, List<Tuna>[]>).FullName!, typeof(object)));
    }

    [GameFact]
    public void AClassDerivedFromAListOrAMapComesBackAsSuch()
    {
        store.Write(file, new Dictionary<string, object?> { ["catch"] = new Catch { "bream" }, ["scores"] = new Scores { ["reef"] = 3 } });
        var read = store.Read<Dictionary<string, object?>>(file)!;
        Assert.Equal(["bream"], Assert.IsType<Catch>(read["catch"]));
        store.Write(file, new Scores { ["reef"] = 3, Best = 4 });
        var scores = store.Read<Scores>(file)!;
        // Two entries: first from the constructor and reef from the initialiser. Best is a field
        // beside the entries and must not be lost.
        Assert.Equal((2, 3, 4), (scores.Count, scores["reef"], scores.Best));
        store.Write(file, new BestFirst { [3] = "Bo", [7] = "Ota" });
        Assert.Equal([7, 3], store.Read<BestFirst>(file)!.Keys);

        // Older files have what is inside of other collections.
        var ranks = new Dictionary<string, object?> { ["$type"] = StoredTypeName.Of(typeof(Ranks)), ["Ranks.Added"] = 1, ["SortedList`2._size"] = 1 };
        // Both arrays have room for two but _size is 1, so the trailing 0 is spare room and only
        // the pair 7, 7 may come back.
        foreach (string side in (string[])["keys", "values"]) ranks[$"SortedList`2.{side}"] = StoredObject.Write(new[] { 7, 0 });
        ranks["SortedList`2.comparer"] = StoredObject.Write(Comparer<int>.Default);
        SafeFile.Write(file, StoredMapWriter.Write(ranks));
        var old = store.Read<Ranks>(file)!;
        Assert.Equal([new(7, 7)], old);
        Assert.Equal(1, old.Added);

        // They know only the plain list, and stores for all kinds of values refuse what they couldn't give back.
        store.Write(file, new List<string> { "bream" });
        // A file with a plain List of strings is accepted where the derived class is asked for.
        Assert.Equal(["bream"], store.Read<Catch>(file)!);
        Assert.Throws<ArgumentException>(static () => StreamPrefs.SetObject("catch", new Catch()));
    }

    [GameFact]
    public void AnotherTypeThanTheStoredOneIsAnError()
    {
        store.Write(file, 5);
        Assert.Equal(5, store.Read<int>(file));
        Assert.Throws<InvalidCastException>(() => store.Read<Tuna>(file));
        store.Write(file, new Fish());
        // A stored base class object is no Tuna, so the read throws instead of giving null or a
        // half-filled object.
        Assert.Throws<InvalidCastException>(() => store.Read<Tuna>(file));
        // The test class isn't marked as serializable, which is refused when writing.
        Assert.Throws<SerializationException>(() => store.Write(file, this));
    }
}
