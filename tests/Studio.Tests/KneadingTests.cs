/*
 * Packs a wrapped ball with one flattened form, loads it back as a scene object, and checks the
 * kneaded shape and the texture's layout.
 */
using static Studio.Clay;

namespace Studio.Tests;

public class KneadingTests
{
    [GameFact]
    public void DoughBecomesFlatAndKeepsItsTexture()
    {
        var dough = new ModelDesign("Dough") { IsWrapped = true };
        dough.Part("Lump", "Root", default, Ball(default, 1, 0xffe0a0), 600).Form("flat", "Lump", Ball(default, At(1.6f, 0.3f, 1.6f), 0xffe0a0));
        var pack = new Pack("", static (_, _) => { });
        pack.AddModel(dough);

        var mesh = pack.Get<SceneObject>("models/Dough").Get<SkinnedMeshRenderer>()!.Mesh!;
        var flat = mesh.BlendShapes.Single();
        for (int i = 0; i < mesh.Positions.Length; i++)
        {
            // The form stores offsets from the resting place, so the two are added.
            var place = mesh.Positions[i] + flat.Positions[i];
            // Dividing by the half axes turns the flat form back into a unit ball: (1.6, 0, 0)
            // becomes (1, 0, 0), of length 1.
            Assert.Equal(1, (place / new Vector3(1.6f, 0.3f, 1.6f)).Length(), 0.08f);
        }
        // The middle of the texture lies in front, and no triangle reaches across all of it.
        int front = Enumerable.Range(0, mesh.Positions.Length).MinBy(i => Vector3.Distance(mesh.Positions[i], Vector3.UnitZ));
        Assert.True(Vector2.Distance(mesh.Uvs[front], new(0.5f)) < 0.05f);
        // A triangle with corners at 0.98 and 0.02 would span 0.96 and squeeze nearly the whole
        // picture into itself.
        Assert.All(mesh.Triangles.Chunk(3), triangle => Assert.True(triangle.Max(corner => mesh.Uvs[corner].X) - triangle.Min(corner => mesh.Uvs[corner].X) <= 0.5f));
    }
}
