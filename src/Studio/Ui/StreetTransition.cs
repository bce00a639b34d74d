using Lumetto.Zorbly.Mellowby;

namespace Studio;

/// <summary>The cover that street scenes and games share: a camera of its own, a sheet with a hole, and a fade to a warm white.</summary>
static class StreetTransition
{
    /// <summary>The template that scenes copy to one of their roots.</summary>
    public const string Name = "StreetTransition";

    const int layer = 31;
    const float height = 10, shape = 2.2f;

    public static void AddStreetTransition(this Pack pack)
    {
        var clay = pack.Add(Name + "/Mask", new Material(pack.Get<Shader>("shaders/StreetMask")) { Color = Color.Hex(0x57c4e5) });
        var cream = new Texture2D(4, 4, [.. Enumerable.Repeat((Pixel)Color.Hex(0xffe9bf), 16)]);
        var white = pack.Add(Name + "/White", new Material("Unlit/Transparent")
        {
            Queue = 3901, MainTexture = pack.AddPicture(Name + "/Cream", cream.ToPng()).Texture,
        });
        var sheet = pack.Add(Name + "/Sheet", Sheet());

        var place = SceneObject.NewTemplate(Name);
        place.Transform.LocalPosition = new(0, -5000, 0); // where no other camera looks
        place.Add(new Camera
        {
            IsOrthographic = true, OrthographicSize = height / 2, Clear = CameraClear.Depth, Depth = 90,
            CullingMask = 1 << layer, Near = 0.5f, Far = 2,
        });
        place.Add(new ControlUV { overlay = Cover("Plane", clay), whiteTransfrom = Cover("Plane (1)", white).Transform });
        pack.Add(Name, place);

        SceneObject Cover(string name, Material material)
        {
            var cover = new SceneObject(name, place.Transform) { Layer = layer };
            cover.Transform.LocalPosition = new(0, 0, 1);
            cover.Add(new MeshRenderer { Mesh = sheet, SharedMaterial = material });
            return cover;
        }
    }

    /// <summary>It faces the camera, which looks along +z.</summary>
    static Mesh Sheet()
    {
        const float x = height * shape / 2, y = height / 2;
        return new()
        {
            Positions = [new(-x, -y, 0), new(-x, y, 0), new(x, y, 0), new(x, -y, 0)],
            Normals = [.. Enumerable.Repeat(-Vector3.UnitZ, 4)],
            Colors = [.. Enumerable.Repeat(Vector4.One, 4)],
            Uvs = [new(0, 0), new(0, 1), new(1, 1), new(1, 0)],
            Triangles = [0, 1, 2, 0, 2, 3],
        };
    }
}
