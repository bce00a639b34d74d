namespace Lumetto.Product.ParentCenter;

/// <summary>What scripts may know of the child.</summary>
public static class ParentCenterDataQuapi
{
    const int lastOfItsOwn = 6;

    public static int BabyAge() => ParentCenterData.BabyAge;
    public static string? Name() => ParentCenterData.BabyName;

    /// <summary>The age as statistics group it.</summary>
    public static string BabyAgeForAnalytics() => ParentCenterData.BabyAge switch
    {
        < 0 => "未设置",
        <= lastOfItsOwn and var age => FormattableString.Invariant($"{age}岁"),
        _ => "6+岁",
    };
}
