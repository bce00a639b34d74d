/*
 * Turns all parts of a model into one mesh in the model's space, with one shared list of bones.
 * Merge appends part after part, remembers where each one's vertices start, and uses these ranges
 * to knead the blend shapes before Textured adds texture coordinates.
 */
namespace Studio;

/// <summary>Joins the meshes of a model in one skin: stiff pieces follow their own joint alone.</summary>
static class MeshMerging
{
    public static Mesh Merge(ModelDesign model, bool coarse)
    {
        // Joints that carry a skinned part are no bones themselves. ModelPacking leaves out the
        // same joints when it builds transforms, so both conditions must change together.
        var bones = model.Joints.Where(static joint => joint.Part is not { Mesh.IsSkinned: true }).Select(static joint => joint.Name).ToArray();
        List<Vector3> positions = [], normals = [];
        List<Vector4> colors = [], weights = [];
        List<byte> indices = [];
        List<int> triangles = [];
        var starts = new Dictionary<string, int>();
        foreach (var joint in model.Joints)
        {
            if (joint.Part is not { } part) continue;
            var mesh = coarse ? part.Coarse : part.Mesh;
            // Corners count from the part's own first vertex, so they are shifted: after 100
            // earlier vertices, corner 5 becomes 105.
            int first = starts[joint.Name] = positions.Count;
            var place = model.PlaceOf(joint.Name);
            positions.AddRange(mesh.Positions.Select(position => position + place));
            normals.AddRange(mesh.Normals);
            colors.AddRange(mesh.Colors);
            triangles.AddRange(mesh.Triangles.Select(corner => corner + first));
            if (mesh.IsSkinned)
            {
                // A skinned part numbers its bones in its own list, so they are matched by name.
                indices.AddRange(mesh.BoneIndices.Select(bone => (byte)Array.IndexOf(bones, mesh.BoneNames[bone])));
                weights.AddRange(mesh.BoneWeights);
                continue;
            }
            byte own = (byte)Array.IndexOf(bones, joint.Name);
            foreach (var _ in mesh.Positions)
            {
                // Four bone numbers go with each vertex. The weight (1, 0, 0, 0) lets only the
                // first count.
                indices.AddRange([own, 0, 0, 0]);
                weights.Add(Vector4.UnitX);
            }
        }
        var merged = new Mesh
        {
            Positions = [.. positions], Normals = [.. normals], Colors = [.. colors], Triangles = [.. triangles],
            BoneIndices = [.. indices], BoneWeights = [.. weights], BoneNames = bones,
            BindPoses = Array.ConvertAll(bones, bone => Matrix4x4.CreateTranslation(-model.PlaceOf(bone))),
        };
        merged.BlendShapes = [.. model.Forms.Select(form => Kneading.Knead(form.Name, merged, form.Clay, starts[form.Joint], EndOf(form.Joint)))];
        return merged.Textured(model);

        // A part ends where the next begins, the last at the end of all: with starts 0, 100 and
        // 250 of 400 vertices, the second covers 100 to 249.
        int EndOf(string joint) => starts.Values.Where(start => start > starts[joint]).DefaultIfEmpty(positions.Count).Min();
    }

    /// <summary>Gives a mesh the texture coordinates that its model wants.</summary>
    public static Mesh Textured(this Mesh mesh, ModelDesign model)
    {
        if (model.IsWrapped) mesh = Wrapping.Wrap(mesh);
        return model.IsPaintable ? Charts.Unfold(mesh) : mesh;
    }
}
