using Lumetto.LittleGame.FishEatFish;

namespace Zorbly.FishEatFish;

/// <summary>Who has won is cheered: all fish that are still about gather around the child's fish, and it is larger than ever.</summary>
public sealed class WinnersParty : Component
{
    const float gathering = 1.2f; // seconds

    readonly List<(AIFish Fish, Vector3 From)> guests = [];
    float since;

    public void Gather()
    {
        guests.Clear();
        since = 0;
        var spawner = AIFishCreator.Instance!;
        var child = EatFishGameManager.Instance!.playerFish!;
        // There are always enough of them.
        for (int i = spawner.activeAIFishList.Count; i < 9; i++)
            spawner.CreatAIFish(i % 3, child.Transform.Position + new Vector3(i % 2 == 0 ? -5 : 5, i % 3 - 1, 0), null);
        spawner.StopCreating();
        foreach (var thing in spawner.activeAIFishList.ToArray())
        {
            var fish = thing.Get<AIFish>()!;
            if (fish.isEatCall) continue;
            if (guests.Count < 12) guests.Add((fish, FishTools.PositionChangeZInCamera(thing.Transform.Position, FishTools.PlayerPlane)));
            else spawner.UnspawnAIFish(thing);
        }
    }

    public void Leave() => guests.Clear();

    protected override void OnLateFrame()
    {
        if (guests.Count == 0 || EatFishGameManager.Instance is not { playerFish: { } child } game || child == null) return;
        since += Time.Delta;
        float share = Math.Clamp(since / gathering, 0, 1);
        share *= share * (3 - 2 * share);
        float seen = game.MainCamera!.OrthographicSize;
        var middle = child.Transform.Position;
        for (int i = 0; i < guests.Count; i++)
        {
            var (fish, from) = guests[i];
            if (fish == null || !fish.Object.Active) continue;
            float angle = MathF.Tau * (i + 0.5f) / guests.Count, hop = MathF.Abs(MathF.Sin(since * 5 + i * 1.7f)) * 0.07f * seen;
            var place = Vector3.Lerp(from, middle + new Vector3(MathF.Cos(angle) * 1.2f, MathF.Sin(angle) * 0.72f, 0) * seen + new Vector3(0, hop, 0), share);
            fish.Transform.Position = FishTools.PositionChangeZInCamera(place, fish.TrackDepth);
            fish.Transform.LocalRotation = Quaternion.FromEuler(0, place.X < middle.X ? -50 : 50, 0); // all look at the winner
            fish.Transform.LocalScale = new(MathF.Min(fish.size, seen * 0.17f));
        }
    }
}
