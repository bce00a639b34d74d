using Zorbly.FishEatFish;

namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Lets testers begin as on the first day.</summary>
public sealed class DelectAllData : ForTesters
{
    public void DeleteData() => Prefs.DeleteAll();
}
