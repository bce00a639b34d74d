/*
 * Lists makers instead of models, so no model is built until its maker is called; fish and foods
 * each capture their own form or name.
 */
namespace Studio.Fishing;

/// <summary>All models that only the fishing game has.</summary>
static class FishingCast
{
    public static readonly Func<ModelDesign>[] Models =
    [
        .. PondFish.Forms.Select(static form => new Func<ModelDesign>(() => Fish.Create(form))),
        .. Foods.All.Select(static food => new Func<ModelDesign>(() => Foods.Model(food.Name))),
        .. Kitchen.All, .. ShopThings.All, .. PondThings.All, .. PondLand.All,
    ];
}
