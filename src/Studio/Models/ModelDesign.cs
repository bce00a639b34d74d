namespace Studio;

/// <summary>
/// A model ready to become engine objects: a tree of named joints, parents first, with their meshes and motions.
/// Recipes give all places in the model's own space: feet or middle at zero, looking towards +z, its right at +x.
/// </summary>
public sealed class ModelDesign
{
    readonly Dictionary<string, Vector3> places = [];
    readonly List<Joint> joints = [];
    readonly List<Motion> motions = [];
    readonly List<ClayForm> forms = [];
    readonly Dictionary<string, string> slots = [];

    public ModelDesign(string name, float pivotHeight = 0)
    {
        Name = name;
        places["Root"] = new(0, pivotHeight, 0);
        joints.Add(new("Root", null, places["Root"], null));
    }

    /// <summary>May be changed before it is packed, for another edition of a model.</summary>
    public string Name { get; set; }
    public IReadOnlyList<Joint> Joints => joints;
    public IReadOnlyList<Motion> Motions => motions;

    /// <summary>Other forms that its clay can be kneaded into.</summary>
    public IReadOnlyList<ClayForm> Forms => forms;

    /// <summary>It has texture coordinates, for painting on it or wrapping a picture around it.</summary>
    public bool IsWrapped { get; init; }

    /// <summary>Each point of its surface has a place of its own in a texture, to be painted on.</summary>
    public bool IsPaintable { get; set; }

    /// <summary>The clothing that it is a piece of; empty for everything else.</summary>
    public string Outfit { get; set; } = "";

    /// <summary>None of its parts ever moves: they are drawn as one plain mesh, and only made one by one because some are thin.</summary>
    public bool IsStill { get; init; }

    /// <summary>How far it turns to the side for its portrait, in degrees.</summary>
    public float BestSide { get; init; } = -25;

    public int TriangleCount => joints.Sum(joint => (joint.Part?.Mesh.Triangles.Length ?? 0) / 3);

    public Motion this[string motion] => motions.First(each => each.Name == motion);

    /// <summary>An empty joint: a bone of the skin, or a place to hold things.</summary>
    public ModelDesign Joint(string name, string parent, float x, float y, float z) => Add(name, parent, new(x, y, z), null);

    /// <summary>A stiff piece of clay that moves with its own joint.</summary>
    public ModelDesign Part(string name, string parent, Vector3 place, Shape clay, int triangles, Shape? around = null) =>
        Add(name, parent, place, new(clay, triangles, place, around));

    /// <summary>The same, on the root and with its pivot in the model's zero.</summary>
    public ModelDesign Part(string name, Shape clay, int triangles, Shape? around = null) => Part(name, "Root", default, clay, triangles, around);

    /// <summary>Another form of the part of a joint, as a blend shape: its renderer's SetBlendShape leads there from 0 to 100.</summary>
    public ModelDesign Form(string name, string joint, Shape clay)
    {
        forms.Add(new(name, joint, clay));
        return this;
    }

    /// <summary>One soft skin over all joints named so far.</summary>
    public ModelDesign Skin(Shape clay, int triangles)
    {
        var bones = joints.Select(joint => (joint.Name, places[joint.Name])).ToArray();
        return Add("Skin", "Root", places["Root"], new(clay, triangles, places["Root"], null, bones));
    }

    /// <summary>
    /// Shows everything that moves with these joints, and with the joints on them, by a renderer of its own, which lies
    /// directly below the model and bears the slot's name. So it can be hidden or exchanged.
    /// </summary>
    public ModelDesign Slot(string name, params string[] joints)
    {
        foreach (string joint in joints) slots[joint] = name;
        return this;
    }

    /// <summary>A piece of clothing for this model: a skin of its own on copies of the joints that carry its clay.</summary>
    /// <param name="slot">The part of the body that it takes the place of.</param>
    /// <param name="clay">In this model's space; each lump says by <c>On</c> which joint it follows.</param>
    public ModelDesign Garment(string name, string slot, Shape clay, int triangles, params string[] joints)
    {
        var garment = new ModelDesign(name, places["Root"].Y) { IsPaintable = true, Outfit = name };
        var needed = new HashSet<string>();
        foreach (string joint in joints)
            for (string? each = joint; each != null; each = ParentOf(each)) needed.Add(each);
        foreach (var joint in this.joints.Skip(1).Where(joint => needed.Contains(joint.Name)))
            garment.Add(joint.Name, joint.Parent!, places[joint.Name], null);
        return garment.Skin(clay, triangles).Slot(slot, "Root");
    }

    /// <summary>Makes everything of more triangles, for pictures that take their time.</summary>
    public ModelDesign Refine(int times)
    {
        for (int i = 0; i < joints.Count; i++) joints[i] = joints[i] with { Part = joints[i].Part?.Finer(times) };
        return this;
    }

    public bool HasSlots => slots.Count > 0;

    /// <summary>The slot that a joint belongs to; null for what stays with the model itself.</summary>
    public string? SlotOf(string? joint)
    {
        while (joint != null && !slots.ContainsKey(joint)) joint = ParentOf(joint);
        return joint == null ? null : slots[joint];
    }

    /// <summary>Starts a motion, to be filled with keys.</summary>
    public Motion Motion(string name, float length, bool loops = true)
    {
        var motion = new Motion(name, length, loops, joint => joints.Find(each => each.Name == joint)?.Place);
        motions.Add(motion);
        return motion;
    }

    public Vector3 PlaceOf(string joint) => places[joint];

    string? ParentOf(string joint) => joints.Find(each => each.Name == joint)?.Parent;

    ModelDesign Add(string name, string parent, Vector3 place, Part? part)
    {
        places.Add(name, place);
        joints.Add(new(name, parent, place - places[parent], part));
        return this;
    }
}
