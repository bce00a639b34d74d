/*
 * Checks that values held in fields of a base type keep their own type when copied or written to a
 * file. Brain holds a tree of tasks, Aquarium refers to a table asset, and Forgetful has a field
 * that can't be written. The tests build such components, send them through SceneWriter and
 * SceneReader or through Copy, and look at the types, values and references that come back.
 */
namespace Engine.Tests.Authored;

public class KindsTests
{
    /// <summary>
    /// Can't be created itself, so a reader needs the type of the actual value, not that of the
    /// field.
    /// </summary>
    [Serializable]
    public abstract class Task { public string Name = ""; }

    /// <summary>
    /// Speed may be null, which has to come back as null and not as 0.
    /// </summary>
    public class Hunt : Task { public float? Speed; public SceneObject? Prey; }

    public class AllOf : Task { public List<Task> Parts = []; public AllOf? Otherwise; }

    public class Brain : Component
    {
        public Task? Root;
        /// <summary>
        /// Has to keep its value even though the file must also say what type each component is.
        /// </summary>
        public string type = "clever";
        [Authored] AnimationClip? pop;
        public AnimationClip? Pop => pop;
    }

    public class FishTable : Asset { public List<Task> Rows = []; }

    public class Aquarium : Component { public FishTable? Table; }

    public class Forgetful : Component { public Dictionary<string, int> Prices = []; [NotAuthored] public Action? Changed; }

    [GameTheory, InlineData(false), InlineData(true)]
    public void ValuesKeepTheirOwnKind(bool throughAFile)
    {
        var fish = new SceneObject("fish");
        var hunt = new Hunt { Name = "hunt", Speed = 2.5f, Prey = fish };
        fish.Add<Brain>().Root = new AllOf { Parts = [hunt, new AllOf { Parts = [new Hunt()] }] };

        var copy = (throughAFile ? SceneReader.Read(SceneWriter.Write(fish))[0] : fish).Copy();
        var brain = copy.Get<Brain>()!;
        var root = Assert.IsType<AllOf>(brain.Root);
        var again = Assert.IsType<Hunt>(root.Parts[0]);
        // Prey referred to the object that holds the brain, so in the copy it must refer to the
        // copy.
        Assert.Equal(("hunt", 2.5f, copy), (again.Name, again.Speed, again.Prey));
        Assert.NotSame(hunt, again);
        Assert.Null(Assert.IsType<Hunt>(Assert.IsType<AllOf>(root.Parts[1]).Parts[0]).Speed);
        Assert.Null(root.Otherwise);
        Assert.Equal("clever", brain.type);
    }

    [GameFact]
    public void WhatAFileWouldLoseFailsInTheStudio()
    {
        var shop = new SceneObject("shop").Add<Forgetful>();
        shop.Changed = static () => { };
        // With an empty dictionary writing succeeds, and the delegate is skipped because it isn't
        // authored. One entry is enough to make the next call throw, with the field's name in the
        // message.
        SceneWriter.Write(shop.Object);
        shop.Prices["apple"] = 3;
        Assert.Contains("Forgetful.Prices", Assert.Throws<InvalidOperationException>(() => SceneWriter.Write(shop.Object)).Message);
    }

    [GameFact]
    public void AScenesTableIsFoundThoughNothingUsedItsTypeBefore()
    {
        Folders.Content = TempFolder.Make();
        string file = Path.Combine(Folders.Resources, "tables", "fish.data");
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllBytes(file, SceneWriter.WriteAsset(new FishTable { Rows = [new Hunt { Name = "shark" }] }));
        var pond = new SceneObject("pond");
        // Only the source is given here. The rows can't come from this object, so finding the
        // shark proves that the file was read.
        pond.Add<Aquarium>().Table = new() { Source = "tables/fish.data" };

        var table = SceneReader.Read(SceneWriter.Write(pond))[0].Get<Aquarium>()!.Table;
        Assert.Equal("shark", Assert.IsType<Hunt>(table!.Rows[0]).Name);
        // The name without its ending leads to the same instance that the scene got, so the table
        // is loaded once and shared.
        Assert.Same(table, Resources.Load<FishTable>("tables/fish"));
        // The type is a part of the key: under the same name no texture may be stored.
        Assert.Null(Resources.Store.Peek(typeof(Texture2D), "tables/fish"));
    }
}
