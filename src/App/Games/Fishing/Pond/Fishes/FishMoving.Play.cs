/*
 * Moves a fish's body for its dives and leaps, and runs the obstacles that can hinder a fight.
 * Obstaclemoving picks the obstacle by the kind of fish and stores it in Pond.obstacletype, which
 * the later steps read. While the fight lasts, OnFrame calls MeetObstacle, and HoldbaitMove calls
 * ResistWhirlpool before each pull of the wheel. The fight then ends in a landing, where
 * BringFriends lets the shoal jump ashore, or in a loss such as Outofbounds. The dives shift just
 * the first child, so the fish's own place on the water stays free for steering.
 */
using Lumetto.Zorbly;
using Zorbly.Fishing;

namespace Gofishing;

// What a fish does for fun, and what it does when something gets in the way of the fight.
public sealed partial class FishMoving
{
    const float pulled = 1.8f;   // from here on a whirlpool is felt
    const float free = 3.5f;     // from there on it is left behind

    /// <summary>How high a fish is that nobody sees.</summary>
    const float deep = -0.7f;

    /// <summary>Seconds in which a fish that pulls away can be lost.</summary>
    const float pulling = 2.5f;

    /// <summary>The layer of fish that a whirlpool holds.</summary>
    const int whirledLayer = 29;

    /// <summary>Down into the deep, where it sees no bait, and up again.</summary>
    public void UpandDown()
    {
        // Stays so until ComeUp has finished its climb, about 0.8 + 0.5 + 0.8 = 2.1 seconds later.
        movingtype = Movingtype.沉浮;
        var body = Transform[0];
        body.LocalRotateTo(new Vector3(28, 0, 0), 0.8f);
        body.LocalMoveYTo(deep, 0.8f).OnEnd(() =>
        {
            body.LocalEuler = new(-28, 0, 0);
            this.InvokeWaitForSeconds(ComeUp, 0.5f);
        });
    }

    /// <summary>So a new fish appears.</summary>
    internal void Emerge()
    {
        movingtype = Movingtype.沉浮;
        var body = Transform[0];
        body.LocalEuler = new(-28, 0, 0);
        body.LocalPosition = body.LocalPosition with { Y = deep };
        ComeUp();
    }

    /// <summary>
    /// Shared by UpandDown and Emerge, which both leave the body deep and tilted by -28 degrees.
    /// The climb ends after 0.8 seconds and the fish counts as swimming again, while the body goes
    /// on levelling out until 1.5.
    /// </summary>
    void ComeUp()
    {
        var body = Transform[0];
        body.LocalRotateTo(default(Vector3), 1.5f);
        body.LocalMoveYTo(0, 0.8f).OnEnd(() => movingtype = Movingtype.游动);
    }

    public void ShowJump()
    {
        selfAnimator?.Play("jump", normalizedTime: 0);
        string? sound = fishtype switch
        {
            FishType.鲂鱼 => Sounds.BreamLeaps,
            FishType.灯笼鱼 => Sounds.LanternLeaps,
            FishType.刺豚 => Sounds.PufferLeaps,
            FishType.小丑鱼 => Sounds.ClownLeaps,
            _ => null,
        };
        if (sound is not null) AudioManager.PlaySound(sound);
        foreach (var effect in jumpEffect) effect.Active = true;
        this.InvokeWaitForSeconds(() => { foreach (var effect in jumpEffect) effect.Active = false; }, 3.5f);
    }

    public void Obstaclemoving()
    {
        switch (fishtype)
        {
            // The condition holds for all three kinds. With Arrestfish at 0 they match no other
            // case and fight without an obstacle.
            case FishType.狮子鱼 or FishType.小丑鱼 or FishType.天使鱼 when FishGameControl.Arrestfish > 0:
                Log.Info("旋涡");
                Pond.obstacletype = ObstacleType.旋涡;
                // Ends the swinging that BeginFight has just started, so that it doesn't move the
                // fish against the whirlpool's pull.
                StopAllRoutines();
                Object.SetLayer(whirledLayer, true);
                Agent.Enabled = Get<CapsuleCollider>()!.Enabled = false;
                Pond.CreatewhirlPools(Transform);
                if (!Pond.IsPlayVortexVoice) AudioManager.PlayVoiceForDescription(Voices.HoldOn);
                Pond.IsPlayVortexVoice = true;
                break;
            case FishType.灯笼鱼 or FishType.刺豚:
                Log.Info("鱼群追随");
                // Replaces the speed from the level's row: a quarter turn now covers 0.1 * 0.25,
                // or 2.5%, of the way left to the line's origin.
                HoldSpeed = 0.1f;
                Pond.obstacletype = ObstacleType.鱼群;
                Pond.Createshoalfish();
                if (FirstGame.Meets("yuqun")) AudioManager.PlayVoiceForDescription(Voices.FriendsCome);
                break;
            case FishType.蝙蝠鱼 or FishType.剑鱼:
                Log.Info("向后挣扎");
                Pond.obstacletype = ObstacleType.后退;
                Get<CapsuleCollider>()!.Enabled = false;
                // From now on leaving the picture leads FishOutside to Outofbounds, even though
                // the fish is otherwise kept from leaving.
                if (GetInChildren<FishOutside>() is { } watcher) watcher.isOutbound = true;
                FishingTurntable.Instance.FallbackTable(true);
                if (FirstGame.Meets("houtui")) AudioManager.PlayVoiceForDescription(Voices.StrongFish);
                break;
        }
    }

    /// <summary>The whirlpool takes it.</summary>
    public void Involvedin()
    {
        // OnFrame returns early without this flag, so neither the time nor MeetObstacle goes on
        // while the line is taken in.
        isReaction = false;
        AudioManager.StopSound(Sounds.Struggle);
        AudioManager.StopSound(Sounds.Fight);
        Pond.ShowEndline(false);
        if (reactionObj != null) reactionObj.Active = false;
        originaldestination(false);
        AudioManager.PlayVoiceForDescription(Voices.AwayItGoes);
        Transform.ScaleTo(0, 2).After(2);
    }

    /// <summary>It has pulled itself free.</summary>
    public void Outofbounds()
    {
        // Leaving the picture loses the fish in the first 2.5 seconds of the fight; at 2.5 or
        // later it has no effect here.
        if (reactionCurrent >= pulling) return;
        Log.Info("超出屏幕");
        FishingTurntable.Instance.FallbackTable(false);
        isReaction = backmove = false;
        FishingTurntable.Instance.turntable!.Active = false;
        AudioManager.StopSound(Sounds.Fight);
        Pond.ShowEndline(false);
        originaldestination(false);
        AudioManager.StopSound(Sounds.Struggle);
        AudioManager.SlowPlayBgm(Sounds.PondMusic);
        // Approach runs only while this is false, so the next fish could not bite if it stayed
        // set.
        Pond.isArrival = false;
        Pond.obstacletype = ObstacleType.空;
        // ProduceFishs counts this list against MaxnumberFish, so an entry left behind would take
        // the place of a new fish.
        GofishingControl.Allfishlist.Remove(Object);
        Object.Destroy();
    }

    /// <summary>It only holds on to another fish, and does nothing by itself.</summary>
    /// <param name="aside">How far beside the way of the other fish, so that each is seen.</param>
    internal void FollowOnly(float aside)
    {
        // The children are shifted and not the fish itself, because MeetObstacle sets the position
        // of each fish in the shoal anew and would wipe out an offset there.
        foreach (var child in (Transform?[])[Transform[0], struggleEffect?.Transform])
            if (child != null) child.LocalPosition = child.LocalPosition with { X = aside };
        if (swimmingEffect != null) swimmingEffect.Active = false;
        if (struggleEffect != null) struggleEffect.Active = true;
        Surface();
        Enabled = Agent.Enabled = false;
        if (Get<CapsuleCollider>() is { } body) body.Enabled = false;
        MayLeave(false);
    }

    /// <summary>
    /// Called by OnFrame in each frame of the fight until the time is up.
    /// </summary>
    void MeetObstacle()
    {
        switch (Pond.obstacletype)
        {
            case ObstacleType.旋涡 when Pond.whirlPools.Count > 0:
                var whirl = Pond.whirlPools[0].Transform.Position;
                var way = whirl - Transform.Position;
                // At most half a unit per second, and no further than the centre. At a distance of
                // 1.2 and a frame of 0.02 seconds the step is 0.01. The lower bound below avoids
                // dividing by a length of almost zero.
                float far = way.Length(), step = MathF.Min(far, 0.5f * Time.Delta);
                if (far is < pulled and > 1e-4f) Transform.Position += way / far * step;
                break;
            case ObstacleType.后退 when reactionCurrent < pulling:
                // IsInScreen leaves out a tenth of the picture on each side: at a width of 1000, x
                // must lie between 100 and 900. Outside of that, or past FarEnd, the fish stops
                // drifting and the line's end isn't updated here.
                if (!IsInScreen() || Transform.Position.Z < Pond.FarEnd) break;
                Drift(1.8f);
                FollowMouth();
                break;
            // The case above takes all frames before 2.5 seconds, so this one ends the pulling
            // away after that, provided the table is still falling back.
            case ObstacleType.后退 when FishingTurntable.Instance.backtable:
                FishingTurntable.Instance.FallbackTable(false);
                Log.Info("后退结束");
                Agent.Enabled = true;
                break;
            case ObstacleType.鱼群:
                for (int i = 0; i < Pond.shoalfish.Count; i++)
                {
                    var friend = Pond.shoalfish[i].Transform;
                    friend.Position = GofishingControl.PlaceBehind(Transform, i);
                    friend.Rotation = Transform.Rotation;
                }
                break;
        }
    }

    /// <summary>Near a whirlpool each turn of the wheel counts less; far enough from it, the fish is free of it.</summary>
    void ResistWhirlpool()
    {
        // The count is tested because the first entry is read next. HoldbaitMove calls this before
        // it moves the fish, so a speed set here already counts for the same turn.
        if (Pond.obstacletype != ObstacleType.旋涡 || Pond.whirlPools.Count == 0) return;
        var first = Pond.whirlPools[0];
        float far = Vector3.Distance(Transform.Position, first.Transform.Position);
        if (far <= free)
        {
            // At a distance of 1.5, half a turn covers only 3% of the way; at 2.5 the speed of the
            // level's row is back.
            HoldSpeed = far < pulled ? 0.06f : Pond.fishcustomtarget!.Current.AllkindsFish[SelffishOrder].hoockedMove;
            return;
        }
        // Each call removes one whirlpool at most. The layer and the agent are restored only when
        // the last has gone, since the next one in the list still holds the fish.
        first.Object.Destroy();
        Pond.whirlPools.RemoveAt(0);
        Log.Info($"{Pond.whirlPools.Count}");
        if (Pond.whirlPools.Count > 0) return;
        GofishingControl.StopWhirling();
        Object.SetLayer(Layers.Default, true);
        Agent.Enabled = true;
        Pond.CreateDecoratewhirl(false);
    }

    /// <summary>
    /// Land clears isReaction before this runs, so MeetObstacle no longer puts the friends back
    /// behind the fish.
    /// </summary>
    void BringFriends()
    {
        Transform[1].Object.Active = false;
        for (int i = 0; i < Pond.shoalfish.Count; i++)
        {
            var friend = Pond.shoalfish[i].Get<FishMoving>()!;
            if (friend.struggleEffect != null) friend.struggleEffect.Active = false;
            var body = friend.Transform[0];
            // Moving the friend also moves its body, so the place where it is seen is kept and
            // given back before the jump.
            var from = body.Position;
            // The friends line up by their order: the first at height 0.3 and depth 7, the second
            // at 0.15 and 6.5, the third at 0 and 6.
            friend.Transform.Position = new(friend.Transform.Position.X, 0.3f - 0.15f * i, 7 - 0.5f * i);
            // Must be worked out before the body is put back, as that changes the local position
            // used here.
            var place = friend.Transform.ToWorld(body.LocalPosition) with { Y = friend.OverWood };
            body.Position = from;
            body.JumpTo(place, 0.5f, 0.3f);
            friend.selfAnimator?.CrossFade("yqzhengzha", 0.1f);
        }
    }
}
