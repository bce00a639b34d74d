namespace Studio;

/// <summary>Colliders as large as the models they are for.</summary>
public static class Fitting
{
    extension(SceneObject thing)
    {
        /// <summary>The box around all that is seen of it and below it at rest, in its own space.</summary>
        public Bounds Size()
        {
            Matrix4x4.Invert(thing.Transform.World, out var toOwn);
            Bounds? whole = null;
            foreach (var part in thing.WithAllBelow())
            {
                var mesh = part.Get<SkinnedMeshRenderer>()?.Mesh ?? part.Get<MeshRenderer>()?.Mesh;
                if (mesh is null) continue;
                var box = Bounds.Between(mesh.Low, mesh.High).Through(part.Transform.World * toOwn);
                whole = whole?.With(box) ?? box;
            }
            return whole ?? throw new ArgumentException($"Nothing is seen of {thing.Name}");
        }

        /// <param name="share">Below 1 it forgives a near miss, above 1 it helps small fingers.</param>
        public BoxCollider AddBox(float share = 1, bool isTrigger = false)
        {
            var size = thing.Size();
            var box = thing.Add(new BoxCollider { Center = size.Center, Size = size.Size * share, IsTrigger = isTrigger });
            return box;
        }

        /// <summary>A ball as wide as the middle one of the model's three sizes.</summary>
        public SphereCollider AddBall(float share = 1, bool isTrigger = false)
        {
            var size = thing.Size();
            var ball = thing.Add(new SphereCollider
            {
                Center = size.Center, Radius = Middle(size.Size) / 2 * share, IsTrigger = isTrigger,
            });
            return ball;
        }
    }

    static float Middle(Vector3 size)
    {
        float longest = MathF.Max(size.X, MathF.Max(size.Y, size.Z)), shortest = MathF.Min(size.X, MathF.Min(size.Y, size.Z));
        return size.X + size.Y + size.Z - longest - shortest;
    }
}
