/*
 * Checks materials from shader text to files: what a shader declares, how property names become
 * numbers, who owns a renderer's material and when it ends, and what comes back from an asset
 * store. Reading Material gives a renderer its own copy, while SharedMaterial hands out the one in
 * use; several tests rest on that difference. Files stands in memory for a folder of assets.
 */
using System.Text;

namespace Engine.Tests.Picture;

public class MaterialTests
{
    const string shader = """
        @queue 2900
        @blend add
        uniform sampler2D _MainTex;
        uniform vec4 _Color = vec4(1, 0.5, 0, 1);
        uniform float _Speed = 2.5;
        @fragment
        void main() { result = vec4(1); }
        @pass
        @blend none
        @fragment
        void main() { result = vec4(0); }
        """;

    [GameFact]
    public void AShaderFileTellsItsPassesAndProperties()
    {
        var material = new Material(new Shader("Test", shader));
        Assert.Equal([BlendMode.Add, BlendMode.None], material.Shader.Passes.Select(static pass => pass.Blend));
        Assert.Equal(2900, material.Queue);
        Assert.Equal((new Color(1, 0.5f, 0), 2.5f), (material.Color, material.GetFloat("_Speed")));
        // The value is set by number and read by name, so both ways must lead to the same
        // property.
        material.SetFloat(Shader.PropertyNumber("_Speed"), 4);
        Assert.Equal(4, material.GetFloat("_Speed"));
        Assert.True(material.Has("_MainTex") && !material.Has("_Other"));
    }

    /// <summary>Scenes are read on several threads, and each shader names its properties.</summary>
    [Fact]
    public void NoTwoPropertiesShareANumber()
    {
        string[] names = [.. Enumerable.Range(0, 20_000).Select(static i => $"_P{i}")];
        // AsOrdered keeps each number at the index of its name, which the comparison with the
        // second, sequential asking needs.
        int[] numbers = [.. names.AsParallel().AsOrdered().WithDegreeOfParallelism(8).Select(Shader.PropertyNumber)];
        Assert.Equal(names.Length, numbers.Distinct().Count());
        Assert.Equal(numbers, names.Select(Shader.PropertyNumber));
    }

    [GameFact]
    public void ReadingAMaterialMakesItTheRenderersOwn()
    {
        var shared = new Material("Clay");
        var (first, second) = (new SceneObject().Add<MeshRenderer>(), new SceneObject().Add<MeshRenderer>());
        first.SharedMaterial = second.SharedMaterial = shared;
        // The first read of Material puts a copy in place of the shared one, so red reaches
        // neither the second renderer nor the shared material.
        first.Material.Color = Color.Red;
        Assert.Same(first.Material, first.SharedMaterial);
        Assert.Same(shared, second.SharedMaterial);
        Assert.Equal(Color.White, shared.Color);
        shared.Color = Color.Blue;
        Assert.Equal(Color.Red, first.Material.Color);

        // The copied object must have a material of its own: it stays red though the first turns
        // green and is then destroyed.
        var copy = first.Object.Copy().Get<MeshRenderer>()!;
        first.Material.Color = Color.Green;
        first.Object.DestroyNow();
        Assert.Equal(Color.Red, copy.SharedMaterial.Color);
    }

    [GameFact]
    public void MaterialsSpritesAndPicturesComeBackFromTheirFiles()
    {
        var picture = new Texture2D(2, 3);
        picture[0, 0] = new(255, 0, 0); // bottom left
        picture[1, 2] = new(10, 200, 30, 128);
        // One file is no PNG at all, the other a real one that breaks off after 60 bytes.
        var files = new Files { ["bear.png"] = picture.ToPng(), ["broken.png"] = [1, 2, 3], ["cut.png"] = picture.ToPng()[..60] };
        var store = new AssetStore("test", files);
        var bear = store.Load<Texture2D>("bear")!;
        Assert.Equal(picture.Pixels, bear.Pixels);

        var material = new Material("Unlit/Texture") { MainTexture = bear, Queue = 2100 };
        material.SetTextureScale("_MainTex", new(3, 2));
        files["skin.material"] = MaterialFile.Write(material);
        files["ear.sprite"] = SpriteFile.Write(new(bear, new(1, 0, 1, 2), new(0, 1), 50, new(1, 2, 3, 4)));
        // A fresh store has loaded nothing yet, so both files must lead to one and the same
        // picture as they are read.
        store = new AssetStore("test", files);
        var skin = store.Load<Material>("skin")!;
        Assert.Equal(("Unlit/Texture", 2100, new Vector2(3, 2)), (skin.Shader.Name, skin.Queue, skin.GetTextureScale("_MainTex")));
        var ear = store.Load<Sprite>("ear")!;
        Assert.Same(skin.MainTexture, ear.Texture);
        Assert.Equal((new(1, 0, 1, 2), new Vector2(0, 1), 50f, new Vector4(1, 2, 3, 4)), (ear.Rect, ear.Pivot, ear.PixelsPerUnit, ear.Border));

        using var log = new LogRecorder();
        // A damaged picture gives null and a line in the log that names the file, not an
        // exception.
        Assert.Null(store.Load<Texture2D>("broken"));
        Assert.Null(store.Load<Texture2D>("cut"));
        Assert.Contains(log.Lines, static line => line.Text.Contains("broken.png", StringComparison.Ordinal));
    }

    sealed class Files : Dictionary<string, byte[]>, IFileSource
    {
        /// <summary>
        /// A live view of the keys, so files added after a store was made are listed too.
        /// </summary>
        public IEnumerable<string> Paths => Keys;
        public byte[] Read(string path) => this[path];
    }

    [GameFact]
    public void OwnMaterialsEndWithTheirRendererUnlessOthersTookThem()
    {
        MeshRenderer first = new SceneObject().Add<MeshRenderer>(), second = new SceneObject().Add<MeshRenderer>(), heir = new SceneObject().Add<MeshRenderer>();
        var shared = first.SharedMaterial;
        var own = first.Material;
        var handedOn = second.Material;
        // Now two renderers use this material, so it must outlast the second one's end.
        heir.SharedMaterial = handedOn;
        first.Object.DestroyNow();
        second.Object.DestroyNow();
        // The local still holds its reference, so this asks the material's own == operator, which
        // counts an ended one as null; Assert.Null would look at the bare reference.
        Assert.True(own == null);
        Assert.True(shared != null);
        Assert.True(handedOn != null);
    }

    [GameFact]
    public void SeveralUniformsInALineAreSeveralPropertiesAndArraysAreRefused()
    {
        const string end = "\n@fragment\nvoid main() { result = vec4(1); }";
        // The default 3 belongs to _B alone, and the commas inside vec4 don't part properties.
        var material = new Material(new Shader("Several", "uniform float _A, _B = 3;\nuniform vec4 _C = vec4(1, 2, 3, 4), _D;" + end));
        Assert.Equal(["_A", "_B", "_C", "_D"], material.Shader.Properties.Select(static property => property.Name));
        Assert.Equal((0, 3, new Vector4(1, 2, 3, 4)), (material.GetFloat("_A"), material.GetFloat("_B"), material.GetVector("_C")));
        Assert.Contains("_E", Assert.Throws<InvalidDataException>(static () => new Shader("Array", "uniform vec4 _E[4];" + end)).Message);
    }
}
