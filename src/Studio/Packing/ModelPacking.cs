/*
 * Packs a model as templates in a fine and a coarse version. Template chooses the cheapest form
 * that will do: a plain mesh for a single stiff part, a merged mesh without bones for a still
 * model, or else a skinned mesh over a tree of joints, cut into slots if the model has them.
 * Motions become clips and one controller, which both versions share.
 */
namespace Studio;

/// <summary>
/// Makes templates of models: the object that bears the model's name shows it, and below it are its joints.
/// All clay of a model becomes one mesh, whatever moves in it, for each mesh costs a call of the graphics card.
/// </summary>
static class ModelPacking
{
    /// <summary>Adds the template models/NAME, and models/coarse/NAME for small and distant ones.</summary>
    public static void AddModel(this Pack pack, ModelDesign model)
    {
        // Comes first because the templates refer to the controller by where it lies, which is set
        // when it is added.
        var controller = model.Motions.Count > 0 ? pack.AddMotions(model) : null;
        pack.Add($"models/{model.Name}", pack.Template(model, $"meshes/{model.Name}", controller, coarse: false));
        pack.Add($"models/coarse/{model.Name}", pack.Template(model, $"meshes/coarse/{model.Name}", controller, coarse: true));
    }

    static SceneObject Template(this Pack pack, ModelDesign model, string meshPath, RuntimeAnimatorController? controller, bool coarse)
    {
        var thing = SceneObject.NewTemplate(model.Name);
        var parts = model.Joints.Where(static joint => joint.Part != null).ToArray();
        if (controller == null && parts.Length == 1 && !parts[0].Part!.Mesh.IsSkinned && model.Forms.Count == 0 && !model.HasSlots)
        {
            var mesh = coarse ? parts[0].Part!.Coarse : parts[0].Part!.Mesh;
            thing.Add<MeshRenderer>().Mesh = pack.Add(meshPath, mesh.Textured(model));
            return thing;
        }

        if (model.IsStill)
        {
            // Merging has already put each part in its place, so the bones can go and a plain
            // renderer is enough.
            var whole = MeshMerging.Merge(model, coarse);
            whole.BoneIndices = [];
            whole.BoneWeights = [];
            whole.BoneNames = [];
            whole.BindPoses = [];
            thing.Add<MeshRenderer>().Mesh = pack.Add(meshPath, whole);
            return thing;
        }

        // A parent must stand before its children in model.Joints, because it is looked up here as
        // soon as a child is made.
        var joints = new Dictionary<string, Transform>();
        foreach (var joint in model.Joints)
        {
            if (joint.Part is { Mesh.IsSkinned: true }) continue;
            var transform = new SceneObject(joint.Name, joint.Parent == null ? thing.Transform : joints[joint.Parent]).Transform;
            transform.LocalPosition = joint.Place;
            joints[joint.Name] = transform;
        }
        var merged = MeshMerging.Merge(model, coarse);
        if (!model.HasSlots) Show(thing, merged, meshPath);
        else
            foreach (var (slot, mesh) in SlotCutting.Cut(merged, model))
            {
                // What belongs to no slot is shown by the template itself; each slot gets a child
                // object and a mesh path of its own, meshPath/SLOT.
                if (slot == null) Show(thing, mesh, meshPath);
                else Show(new SceneObject(slot, thing.Transform), mesh, $"{meshPath}/{slot}");
            }
        // Must follow the loop above: MakeDressable takes every child but Root for a slot and
        // expects a skinned renderer on it. Such a model therefore needs a joint named Root, and
        // no other joint without a parent.
        if (model.HasSlots) thing.MakeDressable(model, joints["Root"]);
        if (controller != null) thing.Add<Animator>().Controller = controller;
        return thing;

        void Show(SceneObject where, Mesh mesh, string path)
        {
            var renderer = where.Add<SkinnedMeshRenderer>();
            renderer.Mesh = pack.Add(path, mesh);
            // The vertices refer to bones by number, so the transforms must stand in the order of
            // BoneNames.
            renderer.Bones = Array.ConvertAll(mesh.BoneNames, name => joints[name]);
        }
    }

    /// <summary>One state for each motion, the first one to begin with.</summary>
    static RuntimeAnimatorController AddMotions(this Pack pack, ModelDesign model) =>
        pack.Add($"motions/{model.Name}", new RuntimeAnimatorController
        {
            Layers = [new()
            {
                // Each clip is added while the controller is being put together, so it has its
                // path before the controller is written.
                States = [.. model.Motions.Select(motion => new AnimatorState
                {
                    Name = motion.Name,
                    Clip = pack.Add($"motions/{model.Name}/{motion.Name}", motion.ToClip(model)),
                })],
            }],
        });
}
