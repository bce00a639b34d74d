using Lumetto.Zorbly;
using Zorbly.Fishing;

namespace Gofishing;

// What makes a fight harder: whirlpools, and friends of the fish.
public sealed partial class GofishingControl
{
    /// <summary>How far each friend swims behind the one before.</summary>
    const float gap = 0.77f;

    /// <summary>The first swims on one side, the second on the other.</summary>
    const float aside = 0.85f;

    /// <summary>Along z, no fish pulls away beyond this: there the land begins.</summary>
    public float FarEnd = -1000;

    public SceneObject[] whirlpool = new SceneObject[2];
    public SceneObject? Firstwhirlpool { get; set; }

    /// <summary>The open whirlpools. The first one pulls.</summary>
    [NotAuthored] public List<FishWhirlpool> whirlPools = [];

    /// <summary>Two friends of the fish on the hook.</summary>
    [NotAuthored] public List<SceneObject> shoalfish = [];
    [NotAuthored] public ObstacleType obstacletype;

    /// <summary>Whirlpools that are only there to be seen, in a common group.</summary>
    public SceneObject[] Decoratewhirl = new SceneObject[3];

    /// <summary>The child has been told about whirlpools on this trip.</summary>
    [NotAuthored] public bool IsPlayVortexVoice;

    public bool HappenObstacle()
    {
        obstacletype = ObstacleType.空;
        return Chance.Range(0, 10) < 8;
    }

    public void CreatewhirlPools(Transform fish)
    {
        whirlPools.Clear();
        ProduceWhirlPool(fish.Position, 0);
        if (fish.Position.Z <= 0) ProduceWhirlPool(fish.Position + new Vector3(0, 0, 4), 1);
        CreateDecoratewhirl(true);
        AudioManager.PlaySound(Sounds.WhirlOpens, loop: true);
    }

    public void ProduceWhirlPool(Vector3 fishpos, int whirlNum)
    {
        // Beside the fish, and rather towards the middle of the pond.
        float aside = fishpos.X switch
        {
            <= -3 => whirlNum == 0 ? 1.4f : 4,
            >= 1 => whirlNum == 0 ? -1.4f : -4,
            _ => whirlNum == 0 ? -1.6f : 1.6f,
        };
        var pool = whirlpool[whirlNum].Copy(fishpos + new Vector3(aside, 0, 1.3f));
        pool.Active = true;
        var whirl = pool.Get<FishWhirlpool>()!;
        whirl.Appear();
        whirlPools.Add(whirl);
    }

    public void CreateDecoratewhirl(bool decorate)
    {
        if (!decorate)
        {
            foreach (var whirl in Decoratewhirl) whirl.Get<FishWhirlpool>()!.DecorateDisappear();
            return;
        }
        Decoratewhirl[0].Transform.Parent!.Parent!.Object.Active = true;
        int first = Chance.Range(0, 3);
        Decoratewhirl[first].Get<FishWhirlpool>()!.Appear();
        Decoratewhirl[(first + 1) % 3].Get<FishWhirlpool>()!.Appear();
    }

    public void Createshoalfish()
    {
        var leader = targetFish!;
        shoalfish.Clear();
        Sparkle(leader.Transform);
        for (int i = 0; i < 2; i++)
        {
            int place = i;
            this.InvokeWaitForSeconds(() => { if (leader != null) Join(leader.Get<FishMoving>()!, place); }, i * 0.3f);
        }
        leader.Transform[1].Object.GetInChildren<ParticleSystem>()?.Play();
    }

    /// <summary>An animal that held on to the fish jumps into the tub with it.</summary>
    public void Addshoalfish()
    {
        foreach (var friend in shoalfish) Fly(friend, FishGameControl.Arrestfish++, 0.2f, () => shoalfish.Remove(friend));
    }

    /// <summary>Removes the friends of a fish that got away.</summary>
    internal void LoseFriends()
    {
        foreach (var friend in shoalfish) friend.Destroy();
        shoalfish.Clear();
    }

    internal static void StopWhirling()
    {
        AudioManager.PlaySound(Sounds.WhirlCloses);
        Instance.InvokeWaitForSeconds(static () => AudioManager.StopSound(Sounds.WhirlOpens), 0.1f);
    }

    /// <summary>Where a friend swims, seen from the fish on the hook.</summary>
    internal static Vector3 PlaceBehind(Transform leader, int place) => leader.Position - new Vector3(0, 0, gap * (place + 1));

    void CloseWhirlpools()
    {
        foreach (var whirl in whirlPools) whirl.Object.Destroy();
        whirlPools.Clear();
        StopWhirling();
        CreateDecoratewhirl(false);
    }

    void Join(FishMoving leader, int place)
    {
        // It may have got away, or been caught, in the meantime.
        if (!leader.isReaction || obstacletype != ObstacleType.鱼群) return;
        if (shoalfish.Count == 1) Sparkle(shoalfish[0].Transform);
        int row = leader.fishtype == FishType.刺豚 ? 3 : 2;
        var friend = fishcustomtarget!.Current.AllkindsFish[row].fishModel!.Copy(PlaceBehind(leader.Transform, place), Quaternion.Identity);
        friend.Active = true;
        AudioManager.PlaySound(Sounds.FriendJoins);
        friend.Get<FishMoving>()!.FollowOnly(place == 0 ? aside : -aside);
        shoalfish.Add(friend);
    }

    void Sparkle(Transform on)
    {
        var effect = CreateEffect!.Copy(on);
        effect.Transform.LocalPosition = default;
        effect.Active = true;
        effect.Destroy(2);
    }
}
