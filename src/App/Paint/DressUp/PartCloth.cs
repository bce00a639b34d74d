namespace Lumetto.CodingTools.ChangeCloth;

/// <summary>
/// A piece of clothing for one place of a body, with copies of the joints that it hangs on. Pieces of the same name make one
/// outfit. A copy of it hands its meshes to the character and goes.
/// </summary>
public class PartCloth : Component
{
    public string _clothName = "";
    public ClothInfo _clothInfo = new();

    readonly Dictionary<string, Transform> _boneMap = [];
    ChangeClothesRole? _clothesRole;

    public string ClothName => _clothName;
    public string BodyKey => _clothInfo.BodyKey;

    public void ChangeCloth(ChangeClothesRole clothesRole)
    {
        _clothesRole = clothesRole;
        _boneMap.Clear();
        bool isHidden = !clothesRole.Object.ActiveInScene; // then all its joints are
        foreach (var bone in clothesRole.RootBone!.Object.GetAllInChildren<Transform>(includeInactive: isHidden)) _boneMap.TryAdd(bone.Name, bone);
        clothesRole.GetClothItemData(this).Put(BodyKey); // also when there is nothing to see
        foreach (var decoration in _clothInfo.ClothDecorations)
        {
            decoration.Transform.SetParent(Transform.Parent);
            SetDecorationBone(decoration);
            clothesRole.AddClothDecoration(this, decoration.Object);
        }
        Object.Destroy();
    }

    /// <summary>Hangs a mesh on the character's joints.</summary>
    public void SetDecorationBone(SkinnedMeshRenderer decoration)
    {
        foreach (var bone in decoration.Bones)
            if (bone is not null && !_boneMap.ContainsKey(bone.Name)) CreateBoneToBody(bone);
        decoration.Bones = Array.ConvertAll(decoration.Bones, bone =>
        {
            if (bone is not null && _boneMap.TryGetValue(bone.Name, out var own)) return own;
            DebugBuild.LogError($"无法绑定指定骨骼: [{bone?.Name}] 到当前角色骨骼上。");
            return null;
        });
    }

    /// <summary>Gives the character a joint that it lacks, with all between it and the nearest one that it has.</summary>
    public Transform? CreateBoneToBody(Transform bone)
    {
        // Without any relative on the body it hangs on the body's root.
        var parent = bone.Parent is not { } above || ReferenceEquals(above, Transform) ? _clothesRole!.RootBone
            : _boneMap.TryGetValue(above.Name, out var known) ? known : CreateBoneToBody(above);
        var place = bone.LocalPosition;
        var turn = bone.LocalRotation;
        var size = bone.LocalScale;
        bone.SetParent(parent);
        bone.LocalPosition = place;
        bone.LocalRotation = turn;
        bone.LocalScale = size;
        return _boneMap[bone.Name] = bone;
    }
}
