/*
 * Bends a mesh of three points with two bones and a blend shape, and compares the baked positions.
 */
namespace Engine.Tests.Picture;

public class SkinTests
{
    [GameFact]
    public void PointsFollowTheirBonesAndShapes()
    {
        var body = new SceneObject("Body").Add<SkinnedMeshRenderer>();
        var foot = new SceneObject("Foot", body.Transform).Transform;
        var head = new SceneObject("Head", foot).Transform;
        head.LocalPosition = new(0, 2, 0);
        body.Mesh = new()
        {
            Positions = [new(1, 0, 0), new(1, 2, 0), new(1, 1, 0)],
            BoneNames = ["Foot", "Head"],
            BindPoses = [Matrix4x4.Identity, Matrix4x4.CreateTranslation(0, -2, 0)],
            BoneIndices = [0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0],
            BoneWeights = [new(1, 0, 0, 0), new(1, 0, 0, 0), new(0.5f, 0.5f, 0, 0)],
            BlendShapes = [new("Thin", [new(-1, 0, 0), default, default], [])],
        };
        body.BindTo(body.Transform);
        head.LocalPosition = new(0, 4, 0);
        head.LocalEuler = new(0, 180, 0);
        body.SetBlendShape("Thin", 50);
        // An unknown name must pass without an error and change nothing.
        body.SetBlendShape("Unknown", 50);
        // Thin at 50 moves the first point by half of -1. The second becomes (1, 0, 0) in the
        // head's space, is turned to (-1, 0, 0) and lifted by 4. The third is the mean of (1, 1,
        // 0) and (-1, 3, 0).
        Vector3[] expected = [new(0.5f, 0, 0), new(-1, 4, 0), new(0, 2, 0)];
        Assert.All(body.Bake().Positions.Zip(expected), static pair => Assert.True(Vector3.Distance(pair.First, pair.Second) < 0.001f, $"{pair}"));
        Assert.Equal(50, body.GetBlendShape(0));
        Assert.Same(head, body.Bone("Head"));
    }
}
