/*
 * Turns small clay shapes into meshes and pictures and checks them against what geometry predicts.
 * Most tests build a shape with the Clay functions, pass it to Mesher.Build with a triangle budget
 * for each mesh wanted, and then walk through the vertices or edges. Volume supports the first
 * test by measuring size and winding together.
 */
using static Studio.Clay;

namespace Studio.Tests;

public class ClayTests
{
    [Fact]
    public void AMeshIsClosedFacesOutwardsAndKeepsToItsBudget()
    {
        // The last argument becomes the mesh's origin: the ball lies at x = 3, but its vertices
        // come out around zero, on which the check of the normals relies.
        var mesh = Mesher.Build(Ball(At(3, 0, 0), 1, Paint.Red), [400], At(3, 0, 0))[0];

        Assert.InRange(mesh.Triangles.Length / 3, 380, 400);
        // The ball's exact volume is about 4.19, so 3.98 to 4.27 passes. Triangles facing inwards
        // would make it negative.
        Assert.InRange(Volume(mesh), 0.95f * 4 / 3 * MathF.PI, 4.0f / 3 * MathF.PI * 1.02f);
        Assert.All(mesh.Positions.Zip(mesh.Normals), each => Assert.True(Vector3.Dot(each.First, each.Second) > 0.9f));
    }

    /// <summary>Else a knife can't tell what lies inside. Beads that almost touch are the hardest.</summary>
    [Fact]
    public void EachEdgeOfAMeshHasTwoTriangles()
    {
        // The fixed seed gives the same heap on each run.
        var random = new Random(4);
        Vector3 Any() => At(random.NextSingle(), random.NextSingle(), random.NextSingle());
        var heap = Ball(default, 0.1f, Paint.Red);
        for (int i = 0; i < 80; i++) heap = heap.Add(Ball(Any(), 0.1f, Paint.Red), 0.005f);
        foreach (var mesh in Mesher.Build(heap, [3000, 1000]))
        {
            var sides = new Dictionary<(int From, int To), int>();
            for (int i = 0; i < mesh.Triangles.Length; i++)
            {
                // The third corner leads back to the first: indices 3, 4, 5 give the sides 3 to 4,
                // 4 to 5 and 5 to 3.
                var side = (mesh.Triangles[i], mesh.Triangles[i % 3 == 2 ? i - 2 : i + 1]);
                sides[side] = sides.GetValueOrDefault(side) + 1;
            }
            // Each directed side occurs once and its reverse once. A hole lacks the reverse, and a
            // flipped neighbour repeats the same direction.
            Assert.All(sides, side => Assert.Equal((1, 1), (side.Value, sides.GetValueOrDefault((side.Key.To, side.Key.From)))));
        }
    }

    [Fact]
    public void PaintedRimsAreSharpAndLieWhereTheyWerePainted()
    {
        // The box reaches 2 down from its middle at 2.2, so the paint ends at y = 0.2. The checks
        // below allow 0.04 either way and no mixed colours.
        var ball = Ball(default, 1, Paint.Red).Tint(Box(At(0, 2.2f, 0), At(3, 2, 3), 0.01f, 0), Paint.White);
        var mesh = Mesher.Build(ball, [600])[0];

        var (red, white) = (Paint.Rgb(Paint.Red), Paint.Rgb(Paint.White));
        for (int i = 0; i < mesh.Positions.Length; i++)
        {
            var color = mesh.Colors[i].AsVector3();
            bool isRed = Vector3.Distance(color, red) < 0.01f;
            Assert.True(isRed || Vector3.Distance(color, white) < 0.01f);
            Assert.True(isRed ? mesh.Positions[i].Y < 0.24f : mesh.Positions[i].Y > 0.16f, $"{color} at {mesh.Positions[i]}");
        }
    }

    [Fact]
    public void SkinFollowsTheJointWhoseClayItIsOnEitherSide()
    {
        // The arm is made for the right side only, and Twin mirrors it to become ArmL.
        var skin = Ball(default, 0.5f, Paint.Red).On("Body").Add(Stick(At(0.4f, 0, 0), At(1.5f, 0, 0), 0.2f, 0.2f, Paint.Red).On("ArmR").Twin());
        var mesh = Mesher.Build(skin, [800], bones: [("Body", default), ("ArmR", At(0.4f, 0, 0)), ("ArmL", At(-0.4f, 0, 0))])[0];

        for (int i = 0; i < mesh.Positions.Length; i++)
        {
            Assert.Equal(1, Vector4.Dot(mesh.BoneWeights[i], Vector4.One), 0.001f);
            // The body's radius is 0.5, so beyond 1 there is only arm. Each vertex has four bone
            // entries, and the arm must be in the first.
            if (MathF.Abs(mesh.Positions[i].X) > 1)
                Assert.Equal(mesh.Positions[i].X > 0 ? "ArmR" : "ArmL", mesh.BoneNames[mesh.BoneIndices[i * 4]]);
        }
    }

    [Fact]
    public void TheSameClayGivesTheSameBytesAndOtherClayAnotherName()
    {
        // Builds the shape anew on each call, so equal results can't come from sharing one object.
        static Shape Make(float size) => Ball(default, size, Paint.Red).Add(Rope(Paint.Blue, Bead(0, 0, 0, 0.2f), Bead(0, 1, 0, 0.2f), Bead(1, 1, 0, 0.1f))).Twin();

        Assert.Equal(MeshFile.Write(Mesher.Build(Make(0.5f), [300])[0]), MeshFile.Write(Mesher.Build(Make(0.5f), [300])[0]));
        Assert.Equal(Fingerprint.Of(Make(0.5f)), Fingerprint.Of(Make(0.5f)));
        Assert.NotEqual(Fingerprint.Of(Make(0.5f)), Fingerprint.Of(Make(0.51f)));
    }

    [Fact]
    public void PicturesHaveATransparentGroundAndTheirXToTheRight()
    {
        var two = Ball(At(-0.5f, 0, 0), 0.4f, Paint.Red).Add(Ball(At(0.5f, 0, 0), 0.4f, Paint.Blue));
        // The view is 2 wide and 1 high, and 40 pixels of height make it 80 by 40. A ball at x =
        // -0.5 then has its middle at (-0.5 + 1) * 40 = 20, the other at 60.
        using var picture = new PictureDesign("Two", two, new(0, 0, 2, 1)).Take(40);

        Assert.Equal((80, 40), (picture.Width, picture.Height));
        Assert.Equal(0, picture.GetPixel(1, 1).Alpha);
        var (left, right) = (picture.GetPixel(20, 20), picture.GetPixel(60, 20));
        Assert.True(left.Alpha == 255 && left.Red > left.Blue);
        Assert.True(right.Alpha == 255 && right.Blue > right.Red);
    }

    static float Volume(Mesh mesh)
    {
        float sum = 0;
        // Adds the signed volumes of the tetrahedra between the origin and each triangle. For a
        // closed mesh the parts outside cancel out, wherever the origin lies.
        for (int i = 0; i < mesh.Triangles.Length; i += 3)
            sum += Vector3.Dot(mesh.Positions[mesh.Triangles[i]], Vector3.Cross(mesh.Positions[mesh.Triangles[i + 1]], mesh.Positions[mesh.Triangles[i + 2]])) / 6;
        return sum;
    }
}
