/*
 * Checks colour packing and comparison, the merging of clothes into a body's skinned mesh, rays
 * and visibility tests on a flat triangle, and a sign that turns to the camera. The scene tests
 * build what they need in code: Garment supplies one-triangle skinned meshes, and cameras are
 * found through Camera.MainTag. Expected numbers follow from the positions chosen in each test.
 */
using Lumetto.Yiro;
using static Lumetto.Yiro.ColorUtil;

namespace App.Tests.Core;

public class LookTests
{
    [Theory]
    [InlineData(Format.RGBA, 0x11223344u)]
    [InlineData(Format.ARGB, 0x44112233u)]
    [InlineData(Format.RGB, 0x00112233u)]
    public void PackedColoursComeBack(Format format, uint packed)
    {
        var color = new Pixel(0x11, 0x22, 0x33, 0x44);
        Assert.Equal(packed, Color2Uint(color, format));
        // RGB carries no alpha, so unpacking gives 255 instead of the 0x44 that went in.
        Assert.Equal(format == Format.RGB ? color with { A = 255 } : color, (Pixel)Uint2Color(packed, format));
        // The x format drops leading zeros, so 0x00112233 is read back from "0X112233", with an
        // upper-case prefix.
        Assert.Equal(Uint2Color(packed, format), String2Color($"0X{packed:x}", format));
        Assert.Throws<ArgumentException>(() => String2Color("red"));
    }

    /// <summary>
    /// With a tolerance of 8 the limit is 32 and is itself excluded: 15 + 15 + 1 = 31 passes and
    /// one more fails. As the comparison is strict, a tolerance of 0 rejects even equal colours.
    /// </summary>
    [Theory]
    [InlineData(0x00000000u, 0x000F0F01u, Format.RGB, 8, true)]  // 31 apart
    [InlineData(0x00000000u, 0x000F0F02u, Format.RGB, 8, false)] // 32
    [InlineData(0x00000000u, 0x00000000u, Format.RGB, 0, false)]
    [InlineData(0x10000000u, 0x20000000u, Format.ARGB, 8, true)]
    public void ColoursAreSimilarBelowAThreshold(uint a, uint b, Format format, byte tolerance, bool expected) =>
        Assert.Equal(expected, UintColorSimilar(a, b, format, tolerance));

    /// <summary>One triangle that faces the viewer, on two bones.</summary>
    static SceneObject Garment(string name, string bone, params string[] more)
    {
        var garment = new SceneObject(name);
        var renderer = garment.Add<SkinnedMeshRenderer>();
        string[] bones = [bone, .. more];
        // Three vertices with four bone indices each need 12 bytes, and all of them name the last
        // bone. UnitX puts the whole weight on the first index, so moving that one bone moves the
        // whole triangle.
        renderer.Mesh = new()
        {
            Positions = [new(0, 0, 0), new(0, 1, 0), new(1, 0, 0)],
            Triangles = [0, 1, 2],
            BoneNames = bones,
            BindPoses = Array.ConvertAll(bones, static _ => Matrix4x4.Identity),
            BoneIndices = [.. Enumerable.Repeat((byte)(bones.Length - 1), 12)],
            BoneWeights = [.. Enumerable.Repeat(Vector4.UnitX, 3)],
        };
        renderer.SharedMaterial = new("Clay") { Name = name };
        return garment;
    }

    [GameFact]
    public void ClothesMoveWithTheBodyThatWearsThem()
    {
        var body = new SceneObject("Body").Transform;
        var (hip, arm) = (new SceneObject("Hip", body).Transform, new SceneObject("Arm", body).Transform);
        TransformUtil.ChangeCloth(body, [Garment("Skirt", "Tail", "Hip").Transform, null, Garment("Sleeve", "Hip", "Arm").Transform]);

        var worn = body.Get<SkinnedMeshRenderer>()!;
        // Bones are matched by name under the body: "Tail" has no match and leaves null, while
        // "Hip", used by both garments, is listed once. The null entry among the garments is
        // passed over.
        Assert.Equal([null, hip, arm], worn.Bones);
        Assert.Equal(["Skirt", "Sleeve"], worn.SharedMaterials.Select(static material => material.Name));
        Assert.Equal(("Skirt", 3), (worn.Mesh!.Name, worn.Mesh.Parts[1]));
        arm.Position = new(5, 0, 0);
        // The skirt hangs on the hip and keeps x at 0, 0, 1; the sleeve hangs on the arm and moves
        // by 5.
        Assert.Equal([0, 0, 1, 5, 5, 6], worn.Bake().Positions.Select(static point => point.X));
    }

    [GameFact]
    public void ARayMeetsTheFrontOfAMesh()
    {
        var eye = new SceneObject { Tag = Camera.MainTag }.Add<Camera>();
        eye.IsOrthographic = true;
        eye.Transform.Position = new(0, 0, -10);
        var sign = new SceneObject("Sign").Add<MeshRenderer>();
        sign.Mesh = new() { Positions = [new(0, 0, 0), new(0, 1, 0), new(1, 0, 0)], Triangles = [0, 1, 2] };

        Assert.True(sign.Raycast((new(0.2f, 0.2f, -5), Vector3.UnitZ)));
        // This ray starts behind the triangle and points away from it, yet it counts, because its
        // direction fits the front side. The next one crosses the triangle from the back and does
        // not.
        Assert.True(sign.Raycast((new(0.2f, 0.2f, 5), Vector3.UnitZ)));
        Assert.False(sign.Raycast((new(0.2f, 0.2f, 5), -Vector3.UnitZ)));
        // The slanted edge runs where x + y = 1, so (0.8, 0.8) lies outside. The ray after it runs
        // parallel to the triangle and never meets it.
        Assert.False(sign.Raycast((new(0.8f, 0.8f, -5), Vector3.UnitZ)));
        Assert.False(sign.Raycast((new(0.2f, 0.2f, -5), Vector3.UnitX)));
        var seen = sign.GetScreenRect(eye);
        // The corner at (0, 0) lies on the camera's axis and lands at (960, 540); one unit covers
        // 108 pixels.
        Assert.Equal((960, 540, 108, 108), (MathF.Round(seen.X), MathF.Round(seen.Y), MathF.Round(seen.Width), MathF.Round(seen.Height)));

        Assert.True(sign.IsVisibleByCamera(eye));
        sign.Transform.Position = new(0, 50, 0);
        Assert.False(sign.IsVisibleByCamera(eye));
    }

    [GameTheory]
    [InlineData(ModleLookAtCameraAxis.Y轴, 0, 0, -1)]
    [InlineData(ModleLookAtCameraAxis.XYZ轴, 0, 0.6f, -0.8f)]
    public void ASignTurnsToTheViewer(ModleLookAtCameraAxis axis, float x, float y, float z)
    {
        // Both wake together, and the sign stands first.
        var place = new SceneObject { Active = false };
        var sign = new SceneObject("sign", place.Transform).Add<ModleLookAtCamera>();
        sign.IntAxial = axis;
        new SceneObject("eye", place.Transform) { Tag = Camera.MainTag }.Add<Camera>().Transform.Position = new(0, 6, -8);
        place.Active = true;
        Play.Frames();
        // The eye is at (0, 6, -8), 10 away, which gives (0, 0.6, -0.8). Turning about Y轴 alone
        // ignores the height and leaves (0, 0, -1).
        Assert.True(Vector3.Distance(new(x, y, z), sign.Transform.Forward) < 0.001f);
    }
}
