namespace Gofishing;

/// <summary>Says what a picture in the list stands for, and later the food on the board.</summary>
public sealed class FishFoodname : Component
{
    public MateriaFood selfFood;
    public FoodColor colorFood;
}
