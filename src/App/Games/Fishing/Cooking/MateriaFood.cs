namespace Gofishing;

/// <summary>What bait is made of. Models bear the names.</summary>
public enum MateriaFood
{
    /// <summary>A yam.</summary>
    山芋 = 0,

    /// <summary>Corn.</summary>
    玉米 = 1,

    /// <summary>Meat.</summary>
    肉 = 2,

    /// <summary>A sweet potato.</summary>
    红薯 = 3,

    /// <summary>A worm.</summary>
    蚯蚓 = 4,

    /// <summary>Seaweed.</summary>
    海藻 = 5,

    /// <summary>A shrimp.</summary>
    虾仁 = 6,

    /// <summary>A little yellow fish.</summary>
    小黄鱼 = 7,
}
