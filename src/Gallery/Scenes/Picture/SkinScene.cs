/*
 * Shows a worm bent by three bones, and three balls at different stages of a blend shape. Build
 * makes the bones as a chain, parent to child, and turns two of them; Worm makes the mesh, whose
 * bone names, bind poses and weights have to agree with that chain.
 */
namespace Gallery;

sealed class SkinScene : GalleryScene
{
    public override string Title => "A mirrored worm whose skin follows three bones, and a ball with a blend shape at 0, 50 and 100";

    public override void Build()
    {
        LookFrom(0, 1, -9);
        var worm = new SceneObject("Worm").Add<SkinnedMeshRenderer>();
        worm.Transform.Position = new(-2.5f, 0, 0);
        worm.Transform.LocalScale = new(-1, 1, 1);
        worm.Mesh = Worm();
        worm.Bones = new Transform[3];
        var parent = worm.Transform;
        for (int i = 0; i < 3; i++)
        {
            parent = new SceneObject($"Bone {i}", parent).Transform;
            // Puts the bones at -1.5, 0 and 1.5 in the worm's space, as each is measured from its
            // parent.
            parent.LocalPosition = new(0, i == 0 ? -1.5f : 1.5f, 0);
            worm.Bones[i] = parent;
        }
        worm.Bone("Bone 1")!.LocalEuler = new(0, 0, -45);
        worm.Bone("Bone 2")!.LocalEuler = new(0, 0, -60);

        for (int i = 0; i < 3; i++)
        {
            var ball = new SceneObject($"Ball {i}").Add<SkinnedMeshRenderer>();
            ball.Transform.Position = new(1 + i * 1.5f, 0, 0);
            ball.Mesh = Shapes.Ball(new(0.6f), 0x3aa0ff, 0xd8f0ff);
            // These are offsets, not places: at 100 a ball is half as wide and 2.5 times as high.
            ball.Mesh.BlendShapes = [new("Tall", Array.ConvertAll(ball.Mesh.Positions, static place => new Vector3(-place.X / 2, place.Y * 1.5f, 0)), [])];
            ball.SetBlendShape("Tall", i * 50);
        }
    }

    static Mesh Worm()
    {
        var mesh = Shapes.Ball(new(0.5f, 2, 0.5f), 0x60d080, 0xffd23a);
        mesh.BoneNames = ["Bone 0", "Bone 1", "Bone 2"];
        // Undoes each bone's height at rest, with shifts of 1.5, 0 and -1.5.
        mesh.BindPoses = [.. Enumerable.Range(0, 3).Select(static i => Matrix4x4.CreateTranslation(0, 1.5f - i * 1.5f, 0))];
        mesh.BoneIndices = [.. mesh.Positions.SelectMany(static _ => new byte[] { 0, 1, 2, 0 })];
        mesh.BoneWeights = Array.ConvertAll(mesh.Positions, static place =>
        {
            float along = Math.Clamp(place.Y / 1.5f + 1, 0, 2); // 0 to 2, from the lowest bone to the highest
            // The weights sum to 1, and at most two neighbouring bones share a point: y = 0.75
            // gives along 1.5 and weights of 0, 0.5 and 0.5.
            float low = Math.Max(0, 1 - along), high = Math.Max(0, along - 1);
            return new Vector4(low, 1 - low - high, high, 0);
        });
        return mesh;
    }
}
