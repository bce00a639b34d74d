namespace App.Tests.Shell;

public class RepairTests
{
    [GameFact]
    public void OnlyNamedThingsGetAnotherShaderAndTheyKeepTheirPlaceInTheOrder()
    {
        Package.Add("NewShaders/Flat.shader", "@queue 3000\n@vertex\nvoid main() {}\n@fragment\nvoid main() {}"u8.ToArray());
        var root = new SceneObject("Root");
        var (plane, other) = (Show("Plane"), Show("Other"));
        plane.Object.Active = false;
        plane.Material.Queue = 2100;
        RepairShader.ChangeShaderDic(root, new() { ["Plane"] = "NewShaders/Flat", ["Other"] = "NewShaders/Missing" }, null, keepQueue: true);
        Assert.NotEqual("Clay", plane.Material.Shader.Name);
        Assert.Equal(2100, plane.Material.Queue);
        Assert.Equal("Clay", other.Material.Shader.Name);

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
        Assert.Equal([null!, first, first, first, last], RepairShader.RepairPuzzleMaterialNull([null!, first, null!, null!, last]));
    }
}
