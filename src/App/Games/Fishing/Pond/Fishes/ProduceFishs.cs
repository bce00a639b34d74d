using Lumetto.Zorbly;
using Zorbly.Fishing;

namespace Gofishing;

/// <summary>Fills the pond: each kind comes once before any comes again, and now and then a glittering fish.</summary>
public sealed class ProduceFishs : Singleton<ProduceFishs>
{
    /// <summary>The row of the fish that brings more time. The others come by themselves.</summary>
    const int bonusRow = 0;

    /// <summary>Corners of the areas where fish come in, where they play, and where they leave.</summary>
    public Transform[] CreateFishPos = new Transform[5], tagetpos = new Transform[4], exitPos = new Transform[5];

    /// <summary>The middle of the water in which fish swim. In its own space, the water's edge is 1 away.</summary>
    public Transform? Water;

    /// <summary>No more come while so many are there.</summary>
    public int MaxnumberFish = 10;

    readonly Hashtable AreaHashtable = [], fishTypeHashtable = [];

    /// <summary>How the next fish is turned.</summary>
    Vector3 Originangle;

    /// <summary>A number that hasn't been drawn since the last time that all were out.</summary>
    public int RandomNumber(int MinInt, int MaxInt, Hashtable ht, bool remove, int removeNumber)
    {
        if (ht.Count >= MaxInt - MinInt)
        {
            ht.Clear();
            if (remove) ht.Add(removeNumber, null);
        }
        return Lots.Draw(MinInt, MaxInt, ht);
    }

    public void CreateAllfish()
    {
        if (FishGameControl.currentGamestate == FishGameState.钓鱼 && GofishingControl.Instance.currentSection == FishSection.钓鱼中
            && GofishingControl.Allfishlist.Count < MaxnumberFish) Createfishs();
    }

    public void Createfishs() => Create(RandomNumber(0, 8, fishTypeHashtable, true, bonusRow));

    public Vector3 OrigiCreatePos()
    {
        int area = RandomNumber(0, 3, AreaHashtable, false, 0);
        var (from, to, side, yaw) = area switch
        {
            0 => new Area(CreateFishPos[1], CreateFishPos[0], -1, Chance.Range(10, 50)),
            1 => new(CreateFishPos[2], CreateFishPos[3], 1, Chance.Range(-30, 20)),
            _ => new(CreateFishPos[3], CreateFishPos[4], 1, Chance.Range(300, 330)),
        };
        Originangle = new(0, yaw, 0);
        var size = Vector3.Abs(to.Position - from.Position);
        return new(from.Position.X + side * Chance.Range(0, size.X), 0, from.Position.Z + Chance.Range(0, size.Z));
    }

    /// <summary>Begins when fishing begins.</summary>
    public void CreateAwardfish() => CallRepeatedly(nameof(Createfangyu), 40, 30);

    public void Createfangyu()
    {
        var fish = Create(bonusRow);
        fish.Awardtime = true;
        this.InvokeWaitForSeconds(static () => AudioManager.PlaySound(Sounds.GoldenFish), 1);
        fish.fishMouth!.Object.GetInChildren<ParticleSystem>(includeInactive: true)?.Play();
    }

    public Vector3 targetPosition(int num) => num is 1 or 2 ? Between(tagetpos[num * 2 - 2], tagetpos[num * 2 - 1]) : default;

    public Vector3 ExitPosition()
    {
        var (one, other) = Chance.Range(0, 3) switch { 0 => (0, 1), 1 => (2, 3), _ => (3, 4) };
        return Between(exitPos[one], exitPos[other]);
    }

    /// <summary>How far from the middle of the water: 1 is the edge.</summary>
    internal float FarOut(Vector3 place) => Water == null ? 0 : (Water.ToLocal(place) with { Y = 0 }).Length();

    /// <summary>The same place nearer to the middle of the water.</summary>
    /// <param name="share">How much of its distance from the middle is left.</param>
    internal Vector3 Inwards(Vector3 place, float share) => Vector3.Lerp(Water!.Position with { Y = place.Y }, place, share);

    protected override void OnStarted()
    {
        fishTypeHashtable.Add(bonusRow, null);
        CallRepeatedly(nameof(CreateAllfish), 3, 0.3f);
    }

    FishMoving Create(int row)
    {
        var place = OrigiCreatePos();
        var fish = GofishingControl.Instance.fishcustomtarget!.Current.AllkindsFish[row].fishModel!.Copy(place, Quaternion.FromEuler(Originangle));
        fish.Active = true;
        GofishingControl.Allfishlist.Add(fish);
        var moving = fish.Get<FishMoving>()!;
        moving.Emerge();
        return moving;
    }

    /// <summary>Somewhere between two places, and in the water.</summary>
    Vector3 Between(Transform one, Transform other)
    {
        Vector3 place = new(Chance.Range(one.Position.X, other.Position.X), 0, Chance.Range(one.Position.Z, other.Position.Z));
        return FarOut(place) is > 1 and var far ? Inwards(place, 1 / far) : place;
    }

    /// <summary>Where fish appear: between two places, on which side, and how they are turned.</summary>
    readonly record struct Area(Transform From, Transform To, int Side, float Yaw);
}
