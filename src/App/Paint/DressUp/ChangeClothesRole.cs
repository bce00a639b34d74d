/*
 * Keeps a wardrobe of templates and tracks what is worn at each place of the body. ChangeCloth
 * shows the hidden meshes of an earlier wearing or, failing that, copies the template, whose
 * PartCloth moves its meshes under this character and reports them through AddClothDecoration.
 * Both ways first clear the place, then rebind the animator and record the new clothing. Three
 * dictionaries carry the state: the body's own meshes by place, the copied meshes by clothing
 * name, and the clothing last put on by place.
 */
namespace Lumetto.CodingTools.ChangeCloth;

/// <summary>
/// A character that can be dressed. Clothes are copied from templates when they are first worn, and stay, hidden, for the next
/// time. Where something is worn, the body's own meshes are hidden.
/// </summary>
public class ChangeClothesRole : Component
{
    public Transform? _rootBone;
    public List<ClothInfo> _curClothInfos = [];
    public List<PartCloth> _partClothes = [];

    /// <summary>Wears the template of this index from the start.</summary>
    public bool IsInitClothByIndex;
    public int ClothIndex = -1;
    public ChangeClothesOption DefaultClothesOption = new();

    readonly Dictionary<string, List<SkinnedMeshRenderer>> _curOwnClothInfos = [];
    readonly Dictionary<string, ClothItemData> _clothItems = [];
    /// <summary>
    /// From place to the clothing last put on there. Taking it off leaves the entry, so this alone
    /// doesn't tell that something is visible.
    /// </summary>
    readonly Dictionary<string, string> _roleClothes = [];

    /// <summary>The worn or put away meshes of one clothing, by the place of the body.</summary>
    public sealed class ClothItemData
    {
        public Dictionary<string, List<SceneObject>> Decorations { get; } = [];

        /// <summary>
        /// Makes the list when the place is new. PartCloth calls this even for clothing without
        /// meshes, so that ChangeCloth later finds the place known and makes no second copy.
        /// </summary>
        internal List<SceneObject> Put(string bodyKey)
        {
            if (!Decorations.TryGetValue(bodyKey, out var things)) Decorations[bodyKey] = things = [];
            return things;
        }
    }

    public Transform? RootBone => _rootBone;

    protected override void OnCreated()
    {
        foreach (var info in _curClothInfos) _curOwnClothInfos[info.BodyKey] = info.ClothDecorations;
        // An index outside the list, such as the default -1, leaves the body undressed.
        if (!IsInitClothByIndex || ClothIndex < 0 || ClothIndex >= _partClothes.Count) return;
        var first = _partClothes[ClothIndex];
        ChangeCloth(first.ClothName, first.BodyKey, DefaultClothesOption);
    }

    // ---- what there is to wear ----

    public void AddCloth(PartCloth? partCloth)
    {
        // A template whose name and place are both taken already is ignored without a message.
        if (partCloth == null) DebugBuild.LogError("传入服装为空!");
        else if (Find(partCloth.ClothName, partCloth.BodyKey) is null) _partClothes.Add(partCloth);
    }

    /// <summary>
    /// This and the overloads below drop templates only. Meshes already copied stay, so clothing
    /// worn once can still be put on again.
    /// </summary>
    public void RemoveClothByName(string clothName) => _partClothes.RemoveAll(cloth => cloth.ClothName == clothName);
    public void RemoveCloth(string bodyKey) => _partClothes.RemoveAll(cloth => cloth.BodyKey == bodyKey);
    public void RemoveCloth(BodyPart bodyPart) => RemoveCloth($"{bodyPart}");
    public void RemoveCloth(string clothName, string bodyKey) => _partClothes.RemoveAll(cloth => cloth.ClothName == clothName && cloth.BodyKey == bodyKey);

    // ---- putting on ----

    public void ChangeCloth(string clothName, string bodyKey, ChangeClothesOption? option = null)
    {
        if (_clothItems.TryGetValue(clothName, out var item) && item.Decorations.TryGetValue(bodyKey, out var known))
        {
            // Clearing must come before showing: if the same clothing is put on again, known holds
            // the very meshes that ClearCloth hides.
            ClearCloth(bodyKey);
            foreach (var thing in known) thing.Active = true;
        }
        else if (Find(clothName, bodyKey) is { } template)
        {
            ClearCloth(bodyKey);
            var copy = template.Object.Copy(Transform);
            copy.Active = true;
            CodingTools.SceneObjectExtension.SetLayer(copy, Object.Layer);
            // Moves the meshes to this character, lists them in _clothItems and destroys the
            // emptied copy.
            copy.Get<PartCloth>()!.ChangeCloth(this);
        }
        else
        {
            DebugBuild.LogError($"指定服装: [{clothName}] 不存在部位: [{bodyKey}]");
            // Nothing has been cleared at this point, so what was worn stays on.
            return;
        }
        UpdateOption(option);
        // ClearCloth may have brought back the body's own meshes at this place; this hides them
        // again.
        UpdateRoleClothInfo(clothName, bodyKey);
    }

    public void ChangeCloth(string clothName, BodyPart bodyPart, ChangeClothesOption? option = null) => ChangeCloth(clothName, $"{bodyPart}", option);

    /// <summary>Puts on a whole outfit.</summary>
    public void ChangeCloth(string clothName, ChangeClothesOption? option = null)
    {
        var pieces = _partClothes.FindAll(cloth => cloth.ClothName == clothName);
        // Only the last piece passes the option on, so the animator is rebound once, when all
        // joints of the outfit are there.
        foreach (var piece in pieces) ChangeCloth(clothName, piece.BodyKey, ReferenceEquals(piece, pieces[^1]) ? option : null);
    }

    // ---- taking off ----

    public void ClearCloth(string bodyKey)
    {
        // A place that was never dressed is left alone, its own meshes included.
        if (!_roleClothes.TryGetValue(bodyKey, out string? clothName) || !_clothItems.TryGetValue(clothName, out var item)) return;
        Hide(item, bodyKey);
        SetCommonBodyState(bodyKey, true);
    }

    public void ClearCloth(BodyPart bodyPart) => ClearCloth($"{bodyPart}");

    public void ClearClothByName(string clothName)
    {
        // Goes through all places for which this clothing has copies, whether they are visible or
        // not.
        if (!_clothItems.TryGetValue(clothName, out var item)) return;
        foreach (string bodyKey in item.Decorations.Keys)
        {
            // Another clothing may have taken the place since.
            if (_roleClothes.GetValueOrDefault(bodyKey) == clothName) SetCommonBodyState(bodyKey, true);
            Hide(item, bodyKey);
        }
    }

    public void ClearAllCloth()
    {
        // ClearCloth doesn't change _roleClothes, which is what allows walking its keys here.
        foreach (string bodyKey in _roleClothes.Keys) ClearCloth(bodyKey);
    }

    // ---- the steps ----

    /// <summary>Lets the animator find new joints, and go on with what it played.</summary>
    public void UpdateOption(ChangeClothesOption? option)
    {
        if (option?.Ani is not { IsDestroyed: false } animator) return;
        // Has to be read before Rebind, which resets the animator. During a transition the state
        // being entered counts, otherwise the current one.
        var playing = animator.NextState(option.LayerIndex) ?? animator.CurrentState(option.LayerIndex);
        animator.Rebind();
        if (option.IsReplay && playing.Name != "") animator.Play(playing.PathId, option.LayerIndex, playing.NormalizedTime);
    }

    public void UpdateRoleClothInfo(string clothName, string bodyKey)
    {
        _roleClothes[bodyKey] = clothName;
        SetCommonBodyState(bodyKey, false);
    }

    /// <summary>Shows or hides the body's own meshes at a place.</summary>
    public void SetCommonBodyState(string bodyKey, bool state)
    {
        // Places without meshes of the body's own, such as a decoration, are simply skipped.
        foreach (var own in _curOwnClothInfos.GetValueOrDefault(bodyKey) ?? []) own.Object.Active = state;
    }

    public void AddClothDecoration(PartCloth partCloth, SceneObject decoration) => GetClothItemData(partCloth).Put(partCloth.BodyKey).Add(decoration);

    /// <summary>
    /// Makes the entry on first request, so all pieces of one name share a single item with a list
    /// for each place.
    /// </summary>
    public ClothItemData GetClothItemData(PartCloth partCloth)
    {
        if (!_clothItems.TryGetValue(partCloth.ClothName, out var item)) _clothItems[partCloth.ClothName] = item = new();
        return item;
    }

    static void Hide(ClothItemData item, string bodyKey)
    {
        foreach (var thing in item.Decorations.GetValueOrDefault(bodyKey) ?? []) thing.Active = false;
    }

    PartCloth? Find(string clothName, string bodyKey) => _partClothes.Find(cloth => cloth.ClothName == clothName && cloth.BodyKey == bodyKey);
}
