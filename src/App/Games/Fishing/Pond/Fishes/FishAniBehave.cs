/*
 * Turns animator states into game steps, told apart by state name. Leaving "yaogou" makes the fish
 * bite, "zhengzha" is its struggle, and leaving "4ZV_diaoqidaiji" counts it as landed; when one of
 * the finch's reactions ends, GoOn either finishes the game or lets it continue. A fish can also
 * be lost: "over" removes it, and "xw" closes the whirlpools. The steps share the static
 * targetFish, which may be null or already destroyed, so most of them check it first. The state
 * names here must match those in the animators.
 */
using Zorbly.Fishing;

namespace Gofishing;

/// <summary>
/// Follows the animators of the finch, the fish and the whirlpools, and moves the game on when a motion begins or ends:
/// a fish bites, is lifted out, gets away.
/// </summary>
public sealed class FishAniBehave : StateHook
{
    static readonly string[] praise = [Voices.GotIt, Voices.BigFish, Voices.GoodAtThis];

    /// <summary>
    /// OnUpdated comes repeatedly during a state, so these make its effects happen once: playsound
    /// means the idle sound has been played since the state was entered, disappear that the
    /// whirlpools still have to close.
    /// </summary>
    bool playsound, disappear;

    static GofishingControl Pond => GofishingControl.Instance;
    static SceneObject? Target => GofishingControl.targetFish;

    public override void OnEntered(Animator animator, StateInfo state, int layer)
    {
        switch (state.Name)
        {
            case "fasheyugan": Drawfishline.Instance.canLunchbait = false; break;
            case "zhengzha": Struggle(); break;
            case "4ZV_diaoqidaiji":
                AudioManager.StopSound(Sounds.PullAshore);
                AudioManager.PlaySound(Sounds.LiftOut);
                break;
            case "over": if (Target != null) Forget(Target); break;
            case "spzhengzha" when !Pond.IsEnding: // the time may run out while it bites
                AudioManager.PlaySound(Sounds.Struggle, loop: true);
                Drawfishline.Instance.Transform.LocalScale = Vector3.One;
                break;
            case "4ZV_dyqiandaiji1" or "4ZV_dyqiandaiji": playsound = false; break;
            case "4ZV_dyqiandaiji2":
                AudioManager.PlaySound(Sounds.FinchStretches);
                Fishdecorate.Instance.SwapBirds();
                break;
            case "xw":
                disappear = true;
                AudioManager.PlaySound(Sounds.WhirlSwallows);
                break;
        }
    }

    public override void OnUpdated(Animator animator, StateInfo state, int layer)
    {
        // The sound belongs 36% into the motion, not at its start; entering either state again
        // rearms it.
        if (!playsound && state.NormalizedTime >= 0.36f && state.Name is "4ZV_dyqiandaiji1" or "4ZV_dyqiandaiji")
        {
            playsound = true;
            AudioManager.PlaySound(Sounds.FinchIdle);
        }
        if (!disappear || state.NormalizedTime <= 0.75f || state.Name != "xw") return;
        disappear = false;
        // Either whirlpool leaves the list only when its closing motion of 1.5 seconds ends, so
        // index 0 still holds after this call. The counts are checked because there may be one or
        // none.
        if (Pond.whirlPools.Count > 1) Pond.whirlPools[1].secondDestroy();
        if (Pond.whirlPools.Count > 0) Pond.whirlPools[0].Disappear();
        Pond.CreateDecoratewhirl(false);
    }

    public override void OnLeft(Animator animator, StateInfo state, int layer)
    {
        switch (state.Name)
        {
            case "zhengzha": AudioManager.StopSound(Sounds.Struggle); break;
            // The swing is ended even if time ran out meanwhile, but there may be no fish left to
            // swing.
            case "spzhengzha": Target?.Get<FishMoving>()?.ShowSwing(false); break;
            case "yaogou": Bite(); break;
            case "4ZV_diaoqidaiji": Catch(); break;
            case "4ZV_jingxi" or "4ZV_duobi" or "4ZV_jingya" or "4ZV_gaoxing": GoOn(state.Name == "4ZV_gaoxing"); break;
        }
    }

    static void Struggle()
    {
        // The reference can outlive the fish, so a test for null alone would not do.
        if (Target is { IsDestroyed: false } fish)
        {
            // The spray keeps the fish's X and Z but sits at height 0, however deep the fish is.
            var spray = Pond.Verticalstruggle!.Copy(fish.Transform.Position with { Y = 0 });
            spray.Active = true;
        }
        FishingTurntable.Instance.turntable!.Active = false;
        AudioManager.StopSound(Sounds.Fight);
    }

    /// <summary>The fish that got away is gone.</summary>
    static void Forget(SceneObject fish)
    {
        GofishingControl.Allfishlist.Remove(fish);
        fish.Destroy();
        // Dropped together with the fish, so that later states and whirlpools don't act on a
        // destroyed one.
        GofishingControl.targetFish = null;
        Pond.isArrival = false;
        Pond.obstacletype = ObstacleType.空;
        AudioManager.SlowPlayBgm(Sounds.PondMusic);
    }

    static void Bite()
    {
        // When time has run out, a bite must not start the fight sound or bring up the turntable.
        if (Pond.IsEnding) return;
        AudioManager.PlaySound(Sounds.Fight, loop: true);
        AudioManager.PlaySound(Sounds.Bite);
        if (Target == null) return;
        Target.Get<FishMoving>()!.ChangeBackmove();
        // Until the first game is over, the turntable is switched on directly and comes with a
        // hint; later ShowTurntable handles it.
        if (FirstGame.IsOn)
        {
            FishingTurntable.Instance.turntable!.Active = true;
            Fishtip.Instance.Showturntable(true);
            Utility.Event("方向盘出现的次数");
        }
        else FishingTurntable.Instance.ShowTurntable();
    }

    static void Catch()
    {
        AudioManager.StopSound(Sounds.Struggle);
        if (Target is { IsDestroyed: false } fish)
        {
            var leap = Pond.rightJumpEffect!.Copy(new Vector3(fish.Transform.Position.X, 0, 7.77f));
            leap.Active = true;
            leap.Destroy(2);
            FishAnimationControl.Instance.ChangeAniamtion(ChangeFishingAnimation.高兴);
            Pond.LookAtChild();
            Pond.AddtargetFish(fish);
        }
        // Runs without a fish, too: the line and the music have to be reset either way.
        Drawfishline.Instance.Init();
        AudioManager.SlowPlayBgm(Sounds.PondMusic);
    }

    static void GoOn(bool isHappy)
    {
        // currentFishType serves as the number to catch: if it is 5, the fifth fish ends the game
        // with success, and neither the feedback's end nor praise follows.
        if (FishGameControl.Arrestfish >= FishGameControl.currentFishType)
        {
            Pond.GameOverresult(GameResult.成功);
            return;
        }
        Pond.OverFeedBack();
        if (isHappy && !FirstGame.IsOn) AudioManager.PlayVoiceForDescription(praise[Chance.Range(0, praise.Length)]);
    }
}
