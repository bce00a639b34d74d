using Zorbly.FishEatFish;

namespace Lumetto.LittleGame.FishEatFish;

/// <summary>Lets testers see that a fish's tree reaches a place.</summary>
public sealed class TestBT : ForTesters
{
    public void TestDebug() => Log.Warning("出事了?");
}
