using System.Collections.ObjectModel;
using Lumetto.CodingTools;
using Lumetto.Framework.Extension;
using Lumetto.Yiro;

namespace App.Tests.Scripting;

/// <summary>A script that keeps values of its own types.</summary>
public static class Saver
{
    public enum Level { Easy, Hard }

    public class Toy
    {
        public string Name = "";
    }

    public static string Save()
    {
        KeychainPrefs.SetObject("level", Level.Hard);
        QPA.AppSettings.Set("level", Level.Hard);
        DataSave.Init("story");
        DataSave.SetValue("level", Level.Hard);
        Assert.Equal(Level.Hard, DataSave.GetObject<Level?>("level", null));

        List<Collection<Toy>> boxes = [[new() { Name = "duck" }]];
        return XmlUtility.DeserializeXml<List<Collection<Toy>>>(XmlUtility.SerializeXml(boxes)!)![0][0].Name;
    }
}
