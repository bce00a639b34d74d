namespace Gofishing;

/// <summary>The models of all food, named like <see cref="MateriaFood"/>. The first child of each is what gets cut.</summary>
public sealed class FoodmateriaName : Asset
{
    public List<SceneObject> _fooditem = [];
}
