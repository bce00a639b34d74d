/*
 * Rings the fish that are still about around the child's fish as a party. Gather picks the guests
 * once and notes where each starts; OnLateFrame then works out every guest's place afresh each
 * frame from that start and the time since, so no movement adds up. Touch only stamps a time on a
 * guest, from which OnLateFrame derives the somersault. Leave empties the list, and with no guests
 * OnLateFrame does nothing.
 */
using Lumetto.LittleGame.FishEatFish;

namespace Zorbly.FishEatFish;

/// <summary>Who has won is cheered: all fish that are still about gather around the child's fish, and it is larger than ever.</summary>
public sealed class WinnersParty : Component
{
    const float gathering = 1.2f; // seconds

    const float twirl = 0.6f; // seconds of the jump of a guest that is touched

    readonly List<Guest> guests = [];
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
        // Runs over a copy, so the loop holds even if unspawning changes the list. Fish with
        // isEatCall set are passed over, the first twelve others stay, and the rest go.
        foreach (var thing in spawner.activeAIFishList.ToArray())
        {
            var fish = thing.Get<AIFish>()!;
            if (fish.isEatCall) continue;
            if (guests.Count < 12) guests.Add(new(fish, FishTools.PositionChangeZInCamera(thing.Transform.Position, FishTools.PlayerPlane)));
            else spawner.UnspawnAIFish(thing);
        }
    }

    public void Leave() => guests.Clear();

    protected override void OnLateFrame()
    {
        if (guests.Count == 0 || EatFishGameManager.Instance is not { playerFish: { } child } game || child == null) return;
        since += Time.Delta;
        float share = Math.Clamp(since / gathering, 0, 1);
        // Gives 3s² - 2s³, a soft start and stop: 0.25 becomes about 0.16, while 0, 0.5 and 1
        // stay.
        share *= share * (3 - 2 * share);
        // The sizes below are shares of this, so the ring keeps its proportions however far the
        // camera sees.
        float seen = game.MainCamera!.OrthographicSize;
        if (Input.WentDown()) Touch(child, FishTools.ScreenToSea(Input.MousePosition), seen * 0.2f);
        var middle = child.Transform.Position;
        float wide = Math.Clamp(0.75f * Screen.Width / Screen.Height, 0.8f, 1.5f); // within every picture
        for (int i = 0; i < guests.Count; i++)
        {
            var (guest, fish) = (guests[i], guests[i].Fish);
            if (fish == null || !fish.Object.Active) continue;
            float angle = MathF.Tau * (i + 0.5f) / guests.Count, hop = MathF.Abs(MathF.Sin(since * 5 + i * 1.7f)) * 0.07f * seen;
            // An untouched guest has a time of minus infinity, which clamps to 1: a finished jump,
            // with no height and a full turn that shows nothing.
            float jump = Math.Clamp((Time.Now - guest.TouchedAt) / twirl, 0, 1);
            hop += MathF.Sin(jump * MathF.PI) * 0.16f * seen;
            var place = Vector3.Lerp(guest.From, middle + new Vector3(MathF.Cos(angle) * wide, MathF.Sin(angle) * 0.6f - 0.1f, 0) * seen + new Vector3(0, hop, 0), share);
            fish.Transform.Position = FishTools.PositionChangeZInCamera(place, fish.TrackDepth);
            fish.Transform.LocalRotation = Quaternion.FromEuler(0, (place.X < middle.X ? -50 : 50) + 360 * jump, 0); // all look at the winner
            fish.Transform.LocalScale = new(MathF.Min(fish.size, seen * 0.17f));
        }
    }

    /// <summary>Whoever is touched turns a somersault for joy.</summary>
    void Touch(PlayerFish child, Vector3 finger, float reach)
    {
        // The child's fish comes first and has the wider reach. A guest in mid-jump is passed
        // over, so another one within reach can answer instead.
        if (Vector3.Distance(child.Transform.Position, finger) < 1.5f * reach) child.Tickle();
        else if (guests.Find(guest => Time.Now - guest.TouchedAt > twirl
            && FishTools.GetDistanceAfterPositionChangeZ(guest.Fish.Transform.Position, finger) < reach) is { } touched)
        {
            touched.TouchedAt = Time.Now;
            GameAudio.Sfx.Play(Sounds.Bite(touched.Fish.level));
        }
    }

    sealed class Guest(AIFish fish, Vector3 from)
    {
        public readonly AIFish Fish = fish;
        public readonly Vector3 From = from;
        public float TouchedAt = float.NegativeInfinity;
    }
}
