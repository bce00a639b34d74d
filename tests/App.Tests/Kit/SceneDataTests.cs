/*
 * Checks the components that hold a scene's values under text keys. SceneData and SceneDataArray
 * join a label and an id to one key, while the two Kq components use single keys with a kind for
 * each slot. Saved sends a component through the scene writer and reader, so those tests see what
 * survives a file. Many cases concern bad keys and kinds, where some readers log and return a
 * default and others throw.
 */
using System.Text;
using Lumetto.CodingTools;

namespace App.Tests.Kit;

public class SceneDataTests
{
    /// <summary>As a scene file holds it.</summary>
    static T Saved<T>(Action<T> author) where T : Component, new()
    {
        var made = SceneObject.NewTemplate("Data");
        author(made.Add<T>());
        // Written, read and then copied: the test gets a live object whose values come from the
        // file alone.
        return SceneReader.Read(SceneWriter.Write([made]))[0].Copy().Get<T>()!;
    }

    [GameFact]
    public void ScenesReadTheirValuesByLabelAndElement()
    {
        using var log = new LogRecorder();
        var data = Saved<SceneData>(static data =>
        {
            data.LabelData = ["Level1", "Level2"];
            data.IntDatas = [new("Level1Speed", 3), new("Level2Speed", 5)];
            data.AnimationCurveDatas = [new()];
            data.SceneObjectDatas = [new("Level1Self", data.Object)];
        });
        // Label and id are simply joined, so Level2 + Speed and Level + 2Speed find the same 5.
        // Without a label the first one, Level1, is used.
        Assert.Equal((3, 5, 5), (data.GetInt("Speed"), data.GetInt("Level2", "Speed"), data.GetInt("Level", "2Speed")));
        Assert.Same(data.Object, data.GetSceneObject("Self"));
        Assert.Equal(0.5f, data.GetAnimationCurve("", "")!.At(0.5f), 0.001f);
        log.HasNoErrors();

        // Case counts, and each kind has its own list: a speed in small letters or a colour named
        // Speed is missing, which gives the default and an error.
        Assert.Equal((0, default(Color), null), (data.GetInt("speed"), data.GetColor("Speed"), data.GetString("Speed")));
        Assert.Equal("找不到标签:[Level1],ID:[speed]的值!(Int)", log.Errors.First());

        data.AddValueData(SceneDataType.Color, "Level1Sky");
        // The renamed key keeps its value, the white that a new colour starts with.
        data.ChangeValueDataKey(SceneDataType.Color, "Level1Sky", "Level1Sea");
        Assert.Equal(Color.White, data.GetColor("Sea"));
        // Unknown keys and even an unknown kind give -1 and don't throw.
        Assert.Equal((0, -1, -1), (data.GetIndex(SceneDataType.Color, "Level1Sea"), data.GetIndex(SceneDataType.Color, "x"), data.GetIndex((SceneDataType)34, "x")));

        // A second entry under one key isn't noticed when added; the next read throws.
        data.IntDatas.Add(new("Level1Speed", 7));
        Assert.Throws<ArgumentException>(() => data.GetInt("Speed"));
        data.LabelData.Clear();
        Assert.Equal("", data.GetColor("Sea") == default ? "" : "found");
    }

    [GameFact]
    public void RowsAndSheetsAreReadToo()
    {
        var data = new SceneObject().Add<SceneDataArray>();
        data.LabelData = ["A"];
        data.IntDatas = [new("Ab", [1, 2])];
        // The stored array itself comes back, so the 9 written here is found by the next read.
        data.GetInt("b")![0] = 9;
        Assert.Equal([9, 2], data.GetInt("A", "b")!);
        data.AddValueData(SceneDataType.Int, "Ac");
        Assert.Null(data.GetInt("c"));

        TextAsset Text(string text) => new(Encoding.UTF8.GetBytes(text));
        // Cells may be text, numbers or booleans and all are read as strings. The empty asset
        // keeps its place in the result, with no sheets.
        data.TextAssetDatas = [new("At", [Text("""{"SheetDatas":[{"SheetName":"Fish","Datas":[["carp",3,true]]}]}"""), Text("")])];
        var sheets = data.GetExcelData("t")!;
        Assert.Equal(["carp", "3", "True"], sheets[0].SheetDatas[0].Datas[0], StringComparer.OrdinalIgnoreCase);
        Assert.Null(sheets[1].SheetDatas);

        int ends = 0;
        data.InitDestroyAction(() => ends += 10);
        data.InitDestroyAction(() => ends++);
        data.DestroyNow();
        // The second action replaced the first; both together would give 11.
        Assert.Equal(1, ends);
    }

    [GameFact]
    public void KeyedSlotsTakeOnlyTheirOwnKind()
    {
        using var log = new LogRecorder();
        var data = Saved<KqSingleSetBehaviourData>(static data =>
        {
            data.AddValue("speed", KqAutoSetBehaviourDataEnum.Int);
            data.AddValue("home", KqAutoSetBehaviourDataEnum.Transform);
            data.AddListValue("steps", KqAutoSetBehaviourDataEnum.Float);
            // The key is taken, so this changes nothing: speed is still read as an int below.
            data.AddValue("speed", KqAutoSetBehaviourDataEnum.Color);
        });
        Assert.Equal(2, data.LabelAllSceneObjects.Count);
        data.SetValue("speed", 4);
        data.SetValue("home", data.Transform);
        Assert.Equal(4, data.GetValue<int>("speed"));
        // A new list starts with one element, the default of its kind.
        Assert.Equal([0f], data.GetListValue<float>("steps")!);

        // The wrong kind is logged and not stored; the 4 is still there further down.
        data.SetValue("speed", "fast");
        Assert.Contains("speed-设置数据错误-", log.Errors.Last());
        // Reading as another type gives 0 rather than a converted 4, and the error names the right
        // type.
        Assert.Equal(0, data.GetValue<float>("speed"));
        Assert.Equal("错误!数据类型和配置类型不同===Key:speed--正确类型为:Int32", log.Errors.Last());
        Assert.Equal(4, data.Object.GetIntSingleBehaviourData("speed"));
        Assert.Equal(0, data.Object.GetIntSingleBehaviourData("height"));
        Assert.Equal("height：得不到对应的物体", log.Errors.Last());
    }

    [GameFact]
    public void AccessorsReadWhatIsInTheListsOfNames()
    {
        using var log = new LogRecorder();
        var data = new SceneObject().Add<KqAutoSetBehaviourData>();
        Assert.NotNull(SceneObject.NewTemplate("Authored").Add<KqAutoSetBehaviourData>().Get<Fernhold.RegisterObject>()); // where its id is given
        data.AddValue("Door", null);
        data.SetValue("door", data.Object);
        // The slot was added as Door and is found as door.
        Assert.Same(data.Object, data.GetValue("door"));
        // Unlike the keyed slots above, this one throws on a wrong kind.
        Assert.Throws<InvalidCastException>(() => data.SetValue("door", 1));
        data.AddListValue("Fish", new("fishList", KqAutoSetBehaviourDataEnum.Int));
        data.DeleValue("door");
        Assert.Null(data.GetValue("door"));
        // The list is found by the name in its entry, fishList, not by Fish, and outlives the
        // removal of door.
        Assert.Equal([0], data.GetValueList<int>("fishList")!);
        int ends = 0;
        data.DestoryAc = () => ends++;
        data.DestroyNow();
        Assert.Equal(1, ends);
    }
}
