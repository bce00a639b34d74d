/*
 * Tries the repairs of materials, cameras, layers and tags on small scenes that are built by hand.
 * Each test sets up objects with bare materials, calls the static helpers, and then reads back the
 * draw queue, the shader, the material slots or the layer. Two of them also let frames or seconds
 * pass, because their effect comes with a change of scene or ends by itself. Shaders are written
 * into the package by AddShader before anything looks for them.
 */
using IOSPacker;
using Lumetto;

namespace App.Tests.Shell;

public class RepairTests
{
    /// <summary>Those that are drawn at a place of their own stay there, the others follow the shader.</summary>
    [GameFact]
    public void AChangeOfScenesBringsTheReplacementsThatTheAppKeeps()
    {
        AddShader("shaders/Custom/GlacineMask", 2000);
        AddShader("shaders/Old/Custom/GlacineMask", 2600);
        Scenes.Build.Add(SceneSource.InCode("Kitchen", static () => { }));
        var sheet = new SceneObject("Sheet");
        // The sheet has to outlast the load of Kitchen, since its parts are what the change of
        // scene is to repair.
        sheet.Keep();
        // The first names no queue, and the third names 2000, which is the same as its shader's:
        // both follow the replacement to 2600. The second stands at 2100, unlike its shader, so it
        // stays there.
        Material[] materials = [new("Custom/GlacineMask"), new("Custom/GlacineMask") { Queue = 2100 }, new("Custom/GlacineMask") { Queue = 2000 }];
        foreach (var material in materials) new SceneObject("Part", sheet.Transform).Add<MeshRenderer>().SharedMaterial = material;
        // Comes before the load, so that the change of scene finds the repair set up.
        RepairShader.InitRepairBtn();
        Scenes.Load("Kitchen");
        Play.Frames(2);
        Assert.Equal([2600, 2100, 2600], materials.Select(static material => material.Queue));

        // Called directly, this repair makes no difference between the parts: the one at 2100 ends
        // at 3000 too.
        RepairShader.RepairGlacine(sheet.Transform);
        Assert.All(sheet.Transform.Children, static part => Assert.Equal(3000, part.Get<MeshRenderer>()!.Material.Queue));
    }

    [GameFact]
    public void WhatIsAbsentIsSkipped()
    {
        // These calls are checked only by not throwing. The cast further down picks the overload
        // that takes a single particle system.
        RepairShader.RepairCamera(null);
        RepairShader.RepairBurnt(null);
        RepairShader.ChangeShaderAll(null);
        RepairShader.ResetParticlesShaderOne((ParticleSystem?)null);
        Material last = new("Clay");
        var renderer = new SceneObject("Puzzle").Add<MeshRenderer>();
        // The empty slot at the end is to be filled from its neighbour at index 1.
        renderer.SharedMaterials = [null!, last, null!];
        RepairShader.RepairPuzzleMaterialNull(renderer.Object);
        Assert.Equal(last, renderer.SharedMaterials[2]);
        // An empty slot is passed over here and not filled, so the second one is still null
        // afterwards.
        renderer.SharedMaterials = [last, null!];
        RepairShader.ChangeShaderAll(renderer.Transform);
        Assert.Equal([false, true], renderer.Materials.Select(static material => material is null));
    }

    [GameFact]
    public void TheScreenIsBlackForASecondWhileNothingElseFillsIt()
    {
        // The second round shows that the black screen can come again after it has gone.
        foreach (int _ in (int[])[1, 2])
        {
            Lumetto.zorblyV2.RepairCamera.TryRepairCamera();
            // Asked twice in a row, it must still make one camera, which Assert.Single checks.
            Lumetto.zorblyV2.RepairCamera.TryRepairCamera();
            var (seen, background) = Assert.Single(SceneObject.All<Camera>().Select(static camera => (camera.CullingMask, camera.Background)));
            // A culling mask of 0 draws no layer, so only the black background is seen.
            Assert.Equal((0, Color.Black), (seen, background));
            Play.Seconds(1.1f);
            Assert.Empty(SceneObject.All<Camera>());
        }
    }

    /// <summary>Names that the app has itself, then those of the game that the others came from, then a game's own.</summary>
    [GameFact]
    public void LayersOfPackedGamesFindTheirPlace()
    {
        var loader = new SceneObject("IOS合包Assetbundle加载器");
        loader.Add<PackerAssetBundleLoader>();
        loader.Add(new TagAndLayerController
        {
            TagAndLayerObject = new()
            {
                DefaulTagAndLayer = new() { TagList = ["Player"], LayerList = ["Default", "Ground"] },
                BaseGameTagAndLayer = new() { TagList = ["Coin", "Tree"], LayerList = ["", "", "Sky"] },
                TagAndLayers = [new() { GameType = GameType.Runner, TagList = ["Money", "Oak", "Cloud"], LayerList = ["Cars", "Ground"] }],
            },
        });
        // This second controller must not replace the first, which the lookups below still need,
        // and it is gone within two frames.
        var (bystander, thing) = (new SceneObject("A game's own").Add<TagAndLayerController>(), new SceneObject("Thing"));
        var found = new List<int>();
        // Ground is at 1 in the default list and Sky at 2 in the base game's. Cars is known to the
        // runner alone and ends at 8. The thing is at 8 already when "nowhere" and "NGUI" are
        // asked for, and must still be there after both.
        foreach (string layer in (string[])["Ground", "Sky", "Cars", "nowhere"])
        {
            CommonUtility.SetAllChildLayer(thing.Transform, layer, GameType.Runner);
            found.Add(thing.Layer);
        }
        XUtility.ChangeLayer(thing, "NGUI");
        Assert.Equal([1, 2, 8, 8, 8], [.. found, thing.Layer]);
        // Oak is at index 1 of the runner's tags and becomes Tree, at index 1 of the base game's.
        // Cloud, at index 2, has no partner there and keeps its name, as does Player from the
        // default list.
        Assert.Equal(["Player", "Tree", "Cloud"], ((string[])["Player", "Oak", "Cloud"]).Select(static tag => TagAndLayerController.Instance.GetTagString(GameType.Runner, tag)));
        Play.Frames(2);
        Assert.True(bystander.IsDestroyed);
    }

    [GameFact]
    public void OnlyNamedThingsGetAnotherShaderAndTheyKeepTheirPlaceInTheOrder()
    {
        AddShader("NewShaders/Flat", 3000);
        var root = new SceneObject("Root");
        var (plane, other) = (Show("Plane"), Show("Other"));
        // Switched off, the plane must be found all the same.
        plane.Object.Active = false;
        plane.Material.Queue = 2100;
        // The plane gets the new shader but keeps its 2100, not the 3000 of that shader. No shader
        // is added for the other's path, so that one stays with Clay.
        RepairShader.ChangeShaderDic(root, new() { ["Plane"] = "NewShaders/Flat", ["Other"] = "NewShaders/Missing" }, null, keepQueue: true);
        Assert.NotEqual("Clay", plane.Material.Shader.Name);
        Assert.Equal(2100, plane.Material.Queue);
        Assert.Equal("Clay", other.Material.Shader.Name);

        // Without keepQueue the 2100 gives way to the queue of the new shader.
        RepairShader.ChangeShaderDic(root, new() { ["Plane"] = "NewShaders/Flat" }, null, keepQueue: false);
        Assert.Equal(plane.Material.Shader.Queue, plane.Material.Queue);

        MeshRenderer Show(string name)
        {
            var renderer = new SceneObject(name, root.Transform).Add<MeshRenderer>();
            renderer.SharedMaterial = new("Clay");
            return renderer;
        }
    }

    [GameFact]
    public void AMissingMaterialBecomesTheOneBeforeIt()
    {
        Material first = new("Clay"), last = new("Clay");
        // The first slot has nothing before it and stays null. The gap of two is filled from the
        // same material, and the last one is left as it is.
        Assert.Equal([null!, first, first, first, last], RepairShader.RepairPuzzleMaterialNull([null!, first, null!, null!, last]));
    }

    /// <summary>
    /// Writes the least that makes a shader: its queue and an empty main for each stage. The
    /// doubled braces come out single, because the string is interpolated.
    /// </summary>
    static void AddShader(string path, int queue) =>
        Package.Add(path + ".shader", System.Text.Encoding.UTF8.GetBytes($"@queue {queue}\n@vertex\nvoid main() {{}}\n@fragment\nvoid main() {{}}"));
}
