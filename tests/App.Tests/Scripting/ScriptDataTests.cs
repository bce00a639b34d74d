/*
 * Checks how scene data reach scripts: a field's text becomes a typed value, a component finds its
 * entry in SECSData, and registered objects are looked up by id or path. The registry test is one
 * sequence, in which each lookup depends on the objects made, moved or destroyed before it.
 * Registered builds those objects from JSON.
 */
using Fernhold;
using static Fernhold.SECSDataItemField;

namespace App.Tests.Scripting;

public class ScriptDataTests
{
    /// <summary>
    /// The last column says whether no error is logged. An empty text is a quiet 0, while "1.5" as
    /// an Int gives 0 with an error; "1,,2,3" loses its empty part and its surplus 3.
    /// </summary>
    public static TheoryData<FieldType, string, string, bool> Values => new()
    {
        { FieldType.Int, " 12 ", "12", true }, { FieldType.Int, "1.5", "0", false }, { FieldType.Int, "", "0", true },
        { FieldType.Float, "1.5", "1.5", true }, { FieldType.Bool, "TRUE", "True", true }, { FieldType.Bool, "2", "False", true },
        { FieldType.Vector2, "1,,2,3", "<1, 2>", true }, { FieldType.Vector3, "1,2", "<0, 0, 0>", false },
    };

    [GameTheory]
    [MemberData(nameof(Values))]
    public void TextsBecomeValues(FieldType type, string text, string value, bool isFine)
    {
        using var log = new LogRecorder();
        object? read = ConvertVal(new() { fieldName = "size", type = type, value = text });
        Assert.Equal(value, Convert.ToString(read, System.Globalization.CultureInfo.InvariantCulture));
        Assert.Equal(isFine, !log.Errors.Any());
    }

    [GameFact]
    public void AComponentFindsItsDataByTypeAndName()
    {
        SECSDataItem big = new() { typeName = "Frog", compName = "big" }, exact = new() { typeName = "Pond.Frog" }, small = new() { typeName = "Frog", compName = "small" };
        var data = new SceneObject().Add<SECSData>();
        data.entries = [big, exact, small];
        // The full name wins over the short "Frog" of an entry that stands earlier.
        Assert.Same(exact, data.GetData("Pond.Frog"));
        Assert.Same(small, data.GetData("Pond.Frog", "small"));
        // No entry has this full name, so its last part after the + counts, and the first "Frog"
        // is taken.
        Assert.Same(big, data.GetData("Sea+Frog"));
        Assert.Null(data.GetData("Pond.Fish"));
    }

    [GameFact]
    public void RegisteredObjectsAreFoundByIdAndPathUntilTheyEnd()
    {
        using var log = new LogRecorder();
        var pond = Registered("pond", null);
        var reeds = new SceneObject("reeds", pond.Transform);
        var frog = Registered("frog", reeds.Transform);
        Assert.Same(frog, VrelObjectRegistry.GetByID("frog"));
        Assert.Same(frog, VrelObjectRegistry.GetByName(pond, ["frog"]));
        // Reeds has no RegisterObject and stands between the two; a strict path allows no such
        // gap.
        Assert.Null(VrelObjectRegistry.GetByName(pond, ["frog"], strict: true));
        frog.Transform.SetParent(pond.Transform);
        Assert.Same(frog, VrelObjectRegistry.GetByName(pond, ["frog"], strict: true));

        var other = Registered("frog", null);
        Assert.Single(log.Errors, static error => error.Contains("duplicated id: frog"));
        // The refused double must not take the first frog's entry along when it ends.
        other.DestroyNow();
        Assert.Same(frog, VrelObjectRegistry.GetByID("frog"));
        pond.Add<RegisterObject>(); // one too many
        Play.Frames(2);
        Assert.Same(frog, VrelObjectRegistry.GetByID("frog"));
        frog.DestroyNow();
        Assert.Null(VrelObjectRegistry.GetByID("frog"));
        Assert.Null(VrelObjectRegistry.GetByName(pond, ["frog"]));
    }

    static SceneObject Registered(string name, Transform? parent)
    {
        // The name goes into the JSON unescaped, so it must hold no quotes or backslashes.
        string fields = $$"""[{"name":"{{name}}","components":[{"$type":"Transform"},{"$type":"Fernhold.RegisterObject","_goNameAsId":true,"_goNameAsName":true}]}]""";
        return SceneReader.Read(System.Text.Encoding.UTF8.GetBytes(fields))[0].Copy(parent);
    }
}
