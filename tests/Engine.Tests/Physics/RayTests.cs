/*
 * Casts rays and overlap shapes at colliders whose size and place are known and compares
 * distances, normals and texture coordinates with values from plain geometry. The queries come
 * straight after the scene is built or changed, with no game step between, so they have to see the
 * current transforms by themselves. Square and Meshes.Ball supply the meshes.
 */
namespace Engine.Tests;

public class RayTests
{
    static T Thing<T>(Vector3 position, string name = "thing") where T : Collider, new()
    {
        var collider = new SceneObject(name).Add<T>();
        collider.Transform.Position = position;
        return collider;
    }

    /// <summary>
    /// Its front looks towards -Z. Triangle 0 lies above the diagonal and triangle 1 below it, and
    /// the second texture coordinates run only half as high as the first.
    /// </summary>
    static Mesh Square() => new()
    {
        Positions = [new(-1, -1, 0), new(-1, 1, 0), new(1, 1, 0), new(1, -1, 0)],
        Uvs = [new(0, 0), new(0, 1), new(1, 1), new(1, 0)],
        Uvs2 = [new(0, 0), new(0, 0.5f), new(1, 0.5f), new(1, 0)],
        Triangles = [0, 1, 2, 0, 2, 3],
    };

    [GameTheory]
    [InlineData(typeof(BoxCollider), 1999)]
    [InlineData(typeof(SphereCollider), 1999)]
    [InlineData(typeof(CapsuleCollider), 1999)]
    [InlineData(typeof(MeshCollider), 2000)]
    public void ARayMeetsEachShapeFromAfarAtItsScaledSize(Type type, float expected)
    {
        var thing = new SceneObject("thing");
        var collider = (Collider)thing.Add(type);
        if (collider is MeshCollider mesh) mesh.Mesh = Square();
        thing.Transform.Position = new(3, 0, 2000);
        // Doubled, the solid shapes reach 1 towards the ray, so they are met at 1999, while the
        // flat mesh is met at 2000.
        thing.Transform.LocalScale = new(2, 2, 2);
        Assert.True(Physics.Raycast(new(3, 0.1f, 0), Vector3.Forward, out var hit));
        Assert.Equal(expected, hit.Distance, 0.02f);
        Assert.Equal(expected, hit.Point.Z, 0.02f);
        Assert.Equal(-1, hit.Normal.Z, 0.02f);
        Assert.False(Physics.Raycast(new(3, 0.1f, 0), Vector3.Forward, out _, distance: 1990));
        // The ray passes 2.1 beside the centre, just outside the mesh, which is the widest shape
        // with its reach of 2.
        Assert.False(Physics.Raycast(new(5.1f, 0.1f, 0), Vector3.Forward, out _));
        // Moved after earlier queries and without a step, so a remembered place would make the
        // next ray miss.
        thing.Transform.Position = new(5.1f, 0, 7);
        Assert.True(Physics.Raycast(new(5.1f, 0.1f, 0), Vector3.Forward, out _, 10));
    }

    [GameFact]
    public void TheNearestCountsAndAllComeInOrder()
    {
        var far = Thing<BoxCollider>(new(0, 0, 9), "far");
        var near = Thing<BoxCollider>(new(0, 0, 3), "near");
        Thing<BoxCollider>(new(0, 0, 1), "ignored").Object.Layer = Layers.IgnoreRays;
        // Rays start inside this sphere and must not report it, even when the mask lets every
        // layer through.
        Thing<SphereCollider>(default, "around");
        // The direction's length must not matter: the distance is 3 - 0.5 = 2.5 units, not a share
        // of the 7.
        Assert.True(Physics.Raycast(default, Vector3.Forward * 7, out var hit));
        Assert.Equal(near, hit.Collider);
        Assert.Equal(2.5f, hit.Distance, 0.001f);
        Assert.Equal(["near", "far"], Physics.RaycastAll(default, Vector3.Forward).Select(hit => hit.Object.Name));
        Assert.Equal(3, Physics.RaycastAll(default, Vector3.Forward, mask: Layers.Everything).Length);
        near.Object.Active = false;
        Assert.True(Physics.Raycast(default, Vector3.Forward, out hit));
        Assert.Equal(far, hit.Collider);
    }

    [GameFact]
    public void AMeshTellsWhereOnItsTextureItWasMet()
    {
        var wall = Thing<MeshCollider>(new(0, 0, 5));
        wall.Mesh = Square();
        wall.Transform.LocalScale = new(2, 1, 1);
        // Undo the wall's width, then map -1..1 to 0..1. For (1, -0.5) that gives U = (0.5 + 1) /
        // 2 = 0.75 and V = 0.25, with a second V of 0.125. As 0.5 > -0.5, the point lies below the
        // diagonal, in triangle 1.
        foreach (var (x, y) in new[] { (-0.5f, 0.25f), (1, -0.5f), (0, 0), (1.9f, 0.95f) })
        {
            Assert.True(Physics.Raycast(new(x, y, 0), Vector3.Forward, out var hit));
            Assert.Equal((x / 2 + 1) / 2, hit.Uv.X, 0.0001f);
            Assert.Equal((y + 1) / 2, hit.Uv.Y, 0.0001f);
            Assert.Equal(hit.Uv.Y / 2, hit.Uv2.Y, 0.0001f);
            if (x != 0) Assert.Equal(x / 2 > y ? 1 : 0, hit.Triangle);
        }
        Assert.False(Physics.Raycast(new(0, 0, 9), Vector3.Back, out _)); // one doesn't touch what one doesn't see
    }

    /// <summary>Rays through all seams and corners of a finely cut ball: none slips through, and the tree misses nothing.</summary>
    [GameFact]
    public void NoRaySlipsBetweenTriangles()
    {
        const int rings = 16;
        Thing<MeshCollider>(default).Mesh = Meshes.Ball(Vector3.One, rings);
        // Half steps of ring and side aim at corners, at the middles of edges and at the
        // diagonals. The flat triangles lie slightly inside the true ball, so the distance from 10
        // away may be a little over 9.
        for (int ring = 1; ring < rings * 2; ring++)
            for (int side = 0; side < rings * 4; side++)
            {
                var outside = Meshes.OnBall(ring / 2f, side / 2f, rings) * 10;
                Assert.True(Physics.Raycast(outside, -outside, out var hit), $"{ring}, {side}");
                Assert.InRange(hit.Distance, 9 - 0.001f, 9.03f);
            }
    }

    [GameFact]
    public void ATurnedMeshIsMetWhereItIs()
    {
        var wall = Thing<MeshCollider>(default);
        wall.Mesh = Square();
        // An unturned square would give the opposite answers: it misses (0, 1.3) and covers (0.9,
        // 0.9).
        wall.Transform.Euler = new(0, 45, 45);
        Assert.True(Physics.Raycast(new(0, 1.3f, -5), Vector3.Forward, out _));
        Assert.False(Physics.Raycast(new(0.9f, 0.9f, -5), Vector3.Forward, out _));
    }

    [GameTheory, InlineData(0), InlineData(1), InlineData(2)]
    public void ACapsuleLiesAlongItsDirection(int direction)
    {
        Thing<CapsuleCollider>(default).Direction = direction;
        for (int axis = 0; axis < 3; axis++)
        {
            var from = new Vector3 { [axis] = 5 };
            Assert.True(Physics.Raycast(from, -from, out var hit));
            // The capsule reaches 1 from its centre along its direction and 0.5 across it, so a
            // ray from 5 away travels 4 or 4.5.
            Assert.Equal(axis == direction ? 4 : 4.5f, hit.Distance, 0.001f);
        }
    }

    [GameFact]
    public void PlacesTellWhatIsInThem()
    {
        Thing<BoxCollider>(default, "a");
        Thing<SphereCollider>(new(2, 0, 0), "b").IsTrigger = true;
        Assert.Equal(["a"], Physics.OverlapSphere(new(-1, 0, 0), 0.6f).Select(found => found.Name));
        // The box ends at 0.5 and the sphere begins at 1.5, so an overlap box around X = 1 meets
        // them only if its long side lies along X. Turning the Z-long box by 90 degrees does that;
        // unturned, it fits in the gap. Triggers are found as well.
        Assert.Equal(["a", "b"], Physics.OverlapBox(new(1, 0, 0), new(1.2f, 0.1f, 0.1f)).Select(found => found.Name));
        Assert.Equal(["a", "b"], Physics.OverlapBox(new(1, 0, 0), new(0.1f, 0.1f, 1.2f), Quaternion.FromEuler(0, 90, 0)).Select(found => found.Name));
        Assert.Empty(Physics.OverlapBox(new(1, 0, 0), new(0.1f, 0.1f, 1.2f)));
    }
}
