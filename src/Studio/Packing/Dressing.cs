using Lumetto.CodingTools.ChangeCloth;

namespace Studio;

/// <summary>Tells the app which meshes of a template are body parts or clothes.</summary>
static class Dressing
{
    /// <summary>Makes a model with slots a character that can be dressed, or a piece of clothing for one.</summary>
    public static void MakeDressable(this SceneObject thing, ModelDesign model, Transform root)
    {
        var slots = thing.Transform.Children.Where(child => !ReferenceEquals(child, root)).Select(static child => new ClothInfo
        {
            _isCustom = true,
            _bodyKey = child.Name,
            _clothDecorations = [child.Object.Get<SkinnedMeshRenderer>()!],
        }).ToList();
        if (model.Outfit != "")
        {
            var cloth = thing.Add<PartCloth>();
            cloth._clothName = model.Outfit;
            cloth._clothInfo = slots.Single();
            return;
        }
        var role = thing.Add<ChangeClothesRole>();
        role._rootBone = root;
        role._curClothInfos = slots;
    }
}
