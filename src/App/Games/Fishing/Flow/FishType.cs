namespace Gofishing;

/// <summary>What swims in the pond.</summary>
public enum FishType
{
    /// <summary>The bream. Now and then one glitters and brings more time.</summary>
    鲂鱼 = 0,

    /// <summary>The lionfish.</summary>
    狮子鱼 = 1,

    /// <summary>The lantern fish.</summary>
    灯笼鱼 = 2,

    /// <summary>The puffer.</summary>
    刺豚 = 3,

    /// <summary>The clownfish.</summary>
    小丑鱼 = 4,

    /// <summary>The angelfish.</summary>
    天使鱼 = 5,

    /// <summary>The batfish.</summary>
    蝙蝠鱼 = 6,

    /// <summary>The swordfish.</summary>
    剑鱼 = 7,
}
