/*
 * Stores an enum and small classes of its own through several kinds of storage. Save writes them
 * one after another, checks two of them by reading them back, and returns a name that has gone
 * through XML. A failed check throws, so a returned "duck" means that the checks before it held.
 */
using System.Collections.ObjectModel;
using Lumetto.CodingTools;
using Lumetto.Framework.Extension;
using Lumetto.Yiro;

namespace App.Tests.Scripting;

/// <summary>A script that keeps values of its own types.</summary>
public static class Saver
{
    public enum Level { Easy, Hard }

    [Serializable]
    public class Toy
    {
        public string Name = "";
    }

    [Serializable]
    public class Duck : Toy;

    /// <summary>
    /// Holds toys in three ways: as a base type, in a list and as a plain object. Only the stored
    /// data can tell that Best is a Duck or what Hidden is.
    /// </summary>
    [Serializable]
    public class Shelf
    {
        public Toy? Best;
        public List<Toy> Others = [];
        public object? Hidden;
    }

    public static string Save()
    {
        KeychainPrefs.SetObject("level", Level.Hard);
        var levels = new Dictionary<string, object?> { ["reef"] = Level.Hard };
        StreamPrefs.SetObject("levels", levels);
        QPA.AppSettings.Set("level", Level.Hard);
        DataSave.Init("story");
        DataSave.SetValue("level", Level.Hard);
        // A copy, so that the two stores aren't given the same dictionary.
        DataSave.SetValue("levels", new Dictionary<string, object?>(levels));
        // Read as a nullable with null as the default, so a missing value can't pass for Easy,
        // which is 0.
        Assert.Equal(Level.Hard, DataSave.GetObject<Level?>("level", null));

        string file = Path.Combine(Folders.Persistent, "shelf");
        new BinDataDispose().Write(file, new Shelf { Best = new Duck(), Others = [new() { Name = "bear" }], Hidden = new List<Duck> { new() } });
        var shelf = new BinDataDispose().Read<Shelf>(file)!;
        // The real types must come back, not just the declared ones, and Others must hold exactly
        // one toy.
        Assert.True(shelf is { Best: Duck, Others: [{ Name: "bear" }], Hidden: List<Duck> });

        List<Collection<Toy>> boxes = [[new() { Name = "duck" }]];
        return XmlUtility.DeserializeXml<List<Collection<Toy>>>(XmlUtility.SerializeXml(boxes)!)![0][0].Name;
    }
}
