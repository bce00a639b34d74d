using Zorbly.FishEatFish;

namespace Lumetto.LittleGame.FishEatFish;

// How a fish comes, and how it goes.
public partial class AIFishCreator
{
    const int beside = 15; // pixels beyond the edge of the screen
    const float nearObstacle = 0.4f, fromRight = 0.6f; // running sums of the chances of where one enters; else it's from the left

    /// <summary>The first fish of a round: some in the corals, some just outside the picture. All of them pass the child's fish.</summary>
    public void StartGameCreat()
    {
        for (int i = 0; i < obstacles.Length && i <= 4; i += 2)
        {
            obstacles[i].creatTime = Time.Now;
            ComeCloser(CreatAIFish(0, obstacles[i].originPosition, obstacles[i]));
        }
        foreach (float x in (float[])[-beside, -beside, Screen.Width + beside, Screen.Width + beside])
            ComeCloser(CreatAIFish(0, Game.MainCamera!.ScreenToWorld(new(x, Chance.Range(0, Screen.Height), 0)), null));

        static void ComeCloser(SceneObject fish) => fish.Get<MoveWithPath>()!.ChangeToPlayerPathPoint(50);
    }

    /// <summary>Which level comes next. Bigger ones than the child's fish come only when it can cope with them.</summary>
    public int GetCreatFishLevel(int playerLevel)
    {
        bool isGolden = Game.currentPoint >= Game.goldenPoint;
        int level = Draw();
        if (isGolden) return level;
        bool mayBeBigger = biggerFish.Count < maxBiggerCount && !Game.IsReviveInFiveSecond() && Game.currentPoint > 10
            && (!Game.isNeedGuide || playerLevel >= 2) && !Game.isInGuide;
        if (level > aiFishKind - 1) return 0;
        while (!mayBeBigger && level > playerLevel) level = Draw();
        return level;

        int Draw() => SpawnTable.Draw(playerLevel, Game.difficulty, isGolden);
    }

    public Vector3 GetCreatFishPoint(int level, out Obstacle? obstacle, bool couldNearObstacle)
    {
        float chance = Chance.Value;
        if (chance < nearObstacle && couldNearObstacle && FreeObstacle() is { } free)
        {
            obstacle = free;
            free.creatTime = Time.Now;
            return free.originPosition;
        }
        obstacle = null;
        Vector3 low = mapLeftDownPoint.Position, high = mapRightUpPoint.Position;
        bool isRight = chance < fromRight;
        // A bigger one never comes from where the child's fish has nowhere to flee.
        if (Game.playerFish is { } child && child != null && level > child.level)
        {
            float x = child.Transform.Position.X;
            if (isRight && x > playerRightLimitPoint.Position.X) isRight = false;
            else if (!isRight && x < playerLeftLimitPoint.Position.X) isRight = true;
        }
        return new(isRight ? high.X + 1 : low.X - 1, Chance.Range(low.Y + 1, high.Y - 1), low.Z);
    }

    /// <param name="creatPoint">Where it appears in the picture; its depth is its own, unless it comes from an obstacle.</param>
    public SceneObject CreatAIFish(int level, Vector3 creatPoint, Obstacle? obstacle)
    {
        var thing = TakeFish(level);
        var fish = thing.Get<AIFish>()!;
        int track = GetAEmptyZTrack();
        thing.Transform.Position = obstacle != null ? creatPoint : FishTools.PositionChangeZInCamera(creatPoint, -track - 11);
        fish.shadowTriggerGo!.Transform.Position = FishTools.PositionChangeZInCamera(creatPoint, FishTools.PlayerPlane);
        activeFish.Add(thing);
        fish.HideRedLight();
        fish.Init(level, track, obstacle);
        if (isInGoldenTime) fish.StartGoldenTime(goldenSprites[level]);
        else fish.EndGoldenTime(normalSprites[level]);
        thing.Active = fish.shadowTriggerGo.Active = true;
        if (level > ChildLevel) Warn(fish);
        return thing;
    }

    /// <summary>Takes one out of the sea, to come again.</summary>
    public void UnspawnAIFish(SceneObject aiFishGo)
    {
        var fish = aiFishGo.Get<AIFish>()!;
        var parked = hidden[fish.level];
        if (parked.Contains(aiFishGo))
        {
            Log.Error("回收异常：列表中已含有：" + aiFishGo.Name);
            return;
        }
        if (fish.zTrackIndex >= 0 && fish.zTrackIndex < tracks.Count) tracks[fish.zTrackIndex] = false;
        parked.Add(aiFishGo);
        activeFish.Remove(aiFishGo);
        HunterList.Remove(fish);
        fish.HideRedLight();
        aiFishGo.Active = fish.shadowTriggerGo!.Active = false;
        fish.OnUnSpawn();
        biggerFish.Remove(aiFishGo);
        fish.alarmUI?.Hide();
    }

    public void UnspawnAllAIFish()
    {
        while (activeFish.Count > 0) UnspawnAIFish(activeFish[0]);
    }

    /// <returns>-1 when each depth has a fish, which would take ten times as many as there may be.</returns>
    public int GetAEmptyZTrack()
    {
        int free = tracks.IndexOf(false);
        if (free < 0) Log.Error("Z轴已满");
        else tracks[free] = true;
        return free;
    }

    /// <summary>Makes one fish of those that a round will need, if any is missing: a round then begins without a hitch.</summary>
    void MakeAhead()
    {
        for (int level = 0; level < stock.Length && level < hidden.Count; level++)
        {
            if (madeOf[level] >= stock[level]) continue;
            made = MakeFish(level).Get<AIFish>()!;
            made.level = level;
            made.Transform.Position = made.shadowTriggerGo!.Transform.Position = new(0, 1000, 0);
            return;
        }
    }

    /// <summary>It has been awake for a frame, far away, and so has everything ready.</summary>
    void ParkMade()
    {
        if (made == null) return;
        made.Object.Active = made.shadowTriggerGo!.Active = false;
        hidden[made.level].Add(made.Object);
        made = null;
    }

    /// <summary>A parked one, or a new one with its shadow. It is switched off until it has its place.</summary>
    SceneObject TakeFish(int level)
    {
        var parked = hidden[level];
        if (parked.Count > 0)
        {
            var again = parked[0];
            parked.RemoveAt(0);
            return again;
        }
        return MakeFish(level);
    }

    SceneObject MakeFish(int level)
    {
        var thing = aiFishPrefebs[level].Copy();
        thing.Name = "AIFISH" + creatCount++;
        if (level < madeOf.Length) madeOf[level]++;
        aiFishShadowTriggers[level].Copy().Get<ShadowTrigger>()!.SetHolder(thing.Get<AIFish>()!);
        return thing;
    }

    void Warn(AIFish fish)
    {
        biggerFish.Add(fish.Object);
        var hud = UIController.Instance!.playUI;
        var mark = MyPoolManager.Spawn(hud.alarmUI, default, hud.Transform);
        mark.Transform.LocalScale = Vector3.One;
        mark.Get<AlarmUI>()!.Init(fish);
    }

    /// <summary>Any place that wasn't used lately; null if all are busy.</summary>
    Obstacle? FreeObstacle()
    {
        int found = 0;
        Obstacle? chosen = null;
        foreach (var obstacle in obstacles)
            if (Time.Now - obstacle.creatTime >= 1.5f * creatInterval && Chance.Range(0, ++found) == 0) chosen = obstacle;
        return chosen;
    }
}
