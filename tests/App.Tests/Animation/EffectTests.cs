/*
 * Checks visual effects: scrolling and turning textures, light maps shared between rooms, and the
 * mesh of a light beam. The texture tests let game time pass and read offsets or texture
 * coordinates back. The light map test copies and destroys rooms to see which places in a common
 * list they get. The beam is generated once and its geometry checked corner by corner.
 */
using LightMap;

namespace App.Tests.Animation;

public class EffectTests
{
    [GameFact]
    public void TexturesSlideOrLieWhereTheyAreTold()
    {
        var slide = new SceneObject("Slide").Add(new LumettoEffectToolkit.UV_Animation { m_Material = new("Sprite"), USpeed = 0.5f, VAnimation = false, VSpeed = 0.25f });
        Vector2 Offset() => slide.m_Material!.GetTextureOffset("_MainTex");
        Play.Seconds(1.5f);
        Assert.Equal((0.75f, 0), (MathF.Round(Offset().X, 3), Offset().Y));
        slide.VSpeed = 0.4f;
        // U has gone 0.75 + 0.5 = 1.25 and wraps to 0.25. V isn't animated, so it lies at the
        // newly set 0.4 instead of sliding.
        Play.Seconds(1);
        Assert.Equal((0.25f, 0.4f), (MathF.Round(Offset().X, 3), Offset().Y));
    }

    [GameFact]
    public void ATurnedTextureIsTheThingsOwnAndStaysWhenTheTurningEnds()
    {
        var shared = MeshShapes.Quad();
        // The spread makes a copy, so a change to the shared mesh would show in the comparison
        // below.
        Vector2[] before = [.. shared.Uvs];
        var turning = new SceneObject("Wheel").Add<MeshRenderer>();
        turning.Mesh = shared;
        var turn = turning.Object.Add(new global::UV_Animation { WSpeed = 180 });
        Play.Frames();
        Play.Seconds(1);
        turn.Destroy();
        Play.Frames(2);
        Assert.Equal(before, shared.Uvs);
        Assert.True(turning.Mesh != null);
        // 180 degrees a second for one second is half a turn about the middle, which takes each
        // coordinate to one minus itself. The tolerance covers the extra frames.
        Assert.Equal(0, Vector2.Distance(Vector2.One - before[0], turning.Mesh.Uvs[0]), 0.1f);
    }

    [GameFact]
    public void LightMapsAreSharedAndKeepTheirPlaceAsLongAsNeeded()
    {
        // The wall uses the last of the room's own maps; the room's place in the common list has
        // to be added to that index.
        SceneObject Room(params Texture[] maps)
        {
            var room = SceneObject.NewTemplate("Room");
            var wall = room.Add(new MeshRenderer());
            room.Add(new TemplateLightMapSaver { m_RendererInfo = [new() { renderer = wall, lightmapIndex = maps.Length - 1, lightmapOffsetScale = new(0.5f, 0.5f, 0, 0) }], m_Lightmaps = maps });
            return room;
        }
        Texture2D a = new(1, 1), b = new(1, 1), c = new(1, 1);
        SceneObject first = Room(a, b).Copy(), second = Room(c).Copy(), third = Room(a, b).Copy();
        int At(SceneObject room) => room.Get<TemplateLightMapSaver>()!.LightingInf;
        // The first room fills places 0 and 1, the second gets 2, and the third finds its maps
        // already at 0.
        Assert.Equal((0, 2, 0), (At(first), At(second), At(third)));
        Assert.Same(b, third.Get<MeshRenderer>()!.LightMap);
        first.DestroyNow();
        third.DestroyNow();
        // The second room still lives and keeps c at 2, so a new room with c finds it there. Both
        // users of a are gone, and a returns at 3, not at its former place.
        Assert.Equal((3, 2), (At(Room(a).Copy()), At(Room(c).Copy())));
    }

    [GameFact]
    public void ABeamHasTwoSides()
    {
        var beam = new SceneObject("Lamp").Add(new Lightbeam());
        beam.GenerateBeam();
        var mesh = beam.Get<MeshRenderer>()!.Mesh!;
        Assert.Equal((2 * 182, 2 * 900), (mesh.Positions.Length, mesh.Triangles.Length));
        Assert.Equal((-10, 5), (mesh.Low.Y, MathF.Round(mesh.High.X, 3)));
        // The inner side repeats the outer points 182 places later with reversed normals.
        Assert.All(Enumerable.Range(0, 182), i => Assert.Equal(-mesh.Normals[i], mesh.Normals[i + 182]));
        // Each side faces where its normals point.
        Assert.All(mesh.Triangles.Chunk(3), corners =>
        {
            Vector3 a = mesh.Positions[corners[0]], b = mesh.Positions[corners[1]], c = mesh.Positions[corners[2]];
            // The cross product gives the side from which the corners run round, which must agree
            // with the stored normal.
            Assert.True(Vector3.Dot(Vector3.Cross(b - a, c - a), mesh.Normals[corners[0]]) > 0);
        });
        // The texture runs around it, upright, and is a mirror image from within.
        Assert.All(Enumerable.Range(0, 182), i =>
        {
            // U is the share of a full turn, so the direction of growing U at that angle is (-sin,
            // 0, cos).
            var (sin, cos) = MathF.SinCos(MathF.Tau * mesh.Uvs[i].X);
            Vector4 outside = mesh.Tangents[i], inside = mesh.Tangents[i + 182];
            Assert.InRange(Vector3.Dot(new(-sin, 0, cos), new(outside.X, outside.Y, outside.Z)), 0.95f, 1.001f);
            Assert.Equal((-1, 1), (outside.W, inside.W));
        });
    }
}
