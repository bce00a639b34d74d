namespace Lumetto.Product.ParentCenter;

/// <summary>What scripts may know of the child.</summary>
public static class ParentCenterDataQuapi
{
    public static int BabyAge() => ParentCenterData.BabyAge;
    public static string? Name() => ParentCenterData.BabyName;

    /// <summary>The age as statistics group it.</summary>
    public static string BabyAgeForAnalytics() => Analytics.GetAgeString6();
}
