namespace Gofishing;

/// <summary>Which colour the bait gets from three colours of food.</summary>
public sealed class StoshColor : Component
{
    /// <summary>From three names, such as "黄白绿", to one. Filled once. Other texts give nothing.</summary>
    public static readonly Hashtable stoshtable = [];

    /// <summary>Green wins unless there is more red; red wins over yellow, and yellow over white.</summary>
    public void AddKeytoHastable()
    {
        var colors = Enum.GetNames<FoodColor>();
        foreach (string first in colors)
            foreach (string second in colors)
                foreach (string third in colors)
                {
                    string all = first + second + third;
                    int green = all.AsSpan().Count('绿'), red = all.AsSpan().Count('红');
                    stoshtable.Add(all, green > 0 && green >= red ? "绿" : red > 0 ? "红" : all.Contains('黄') ? "黄" : "白");
                }
    }

    protected override void OnStarted()
    {
        if (!stoshtable.ContainsKey("绿绿绿")) AddKeytoHastable();
    }
}
