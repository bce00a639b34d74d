using Lumetto.Zorbly;
using Zorbly.Fishing;

namespace Gofishing;

// How a fish gets away, and how the trip ends.
public sealed partial class GofishingControl
{
    /// <summary>What is seen when a fish gets away, by its kind. The first of each list is shown.</summary>
    public SceneObject[] SZYfeedbackEffect = new SceneObject[2], TSYfeedbackEffect = new SceneObject[2], XCYfeedbackEffect = new SceneObject[2];
    public SceneObject? FYfeedbackEffect, JYfeedbackEffect, BFYfeedbackEffect, DLYeedbackEffect, CTfeedbackEffect;

    bool isLeaving;

    /// <summary>The trip has its result, and casting is over.</summary>
    internal bool IsEnding { get; private set; }

    /// <summary>The fish gets away in its own manner, or in the whirlpool.</summary>
    public void PlayFeedback(FishType tarfishtype)
    {
        AudioManager.StopSound(Sounds.Struggle);
        ChangCameraPos(false);
        FishingTurntable.Instance.turntable!.Active = false;
        AudioManager.StopSound(Sounds.Fight);
        if (whirlPools.Count > 0)
        {
            whirlPools[0].OccursWhirlpower();
            FishAnimationControl.Instance.ChangeAniamtion(ChangeFishingAnimation.惊讶);
            return;
        }
        var fish = targetFish!.Get<FishMoving>()!;
        fish.selfAnimator?.CrossFade("fankui", 0.1f);
        this.InvokeWaitForSeconds(() => { if (whirlPools.Count == 0 && fish != null) React(fish, tarfishtype); }, 0.05f);
    }

    /// <summary>Once: the time may run out while the last fish still flies.</summary>
    public void GameOverresult(GameResult _result)
    {
        if (IsEnding) return;
        IsEnding = true;
        FishGameControl.gameresult = _result;
        if (_result == GameResult.失败) Fail();
        else if (_result == GameResult.成功) Succeed();
    }

    /// <summary>Time is up: the finch turns round and shakes its head, and back to the shop.</summary>
    public void PushCamera()
    {
        AudioManager.PlaySound(Sounds.TimeIsUp);
        ComeNear(() =>
        {
            FishAnimationControl.Instance.ChangeAniamtion(ChangeFishingAnimation.失败);
            AudioManager.PlaySound(Sounds.ShakeHead);
            AudioManager.PlayVoiceForDescription(Voices.TimeIsUp, Leave);
        });
    }

    /// <summary>Once: an end and the way back may come together.</summary>
    public void BackMain()
    {
        if (isLeaving) return;
        isLeaving = true;
        StartRoutine(LoadScene());
    }

    public IEnumerator LoadScene() => SceneChange.To("Scene_MainScene");

    void React(FishMoving fish, FishType kind)
    {
        var reaction = kind switch
        {
            FishType.鲂鱼 => new Reaction(Sounds.BreamEscapes, FYfeedbackEffect, 0, ChangeFishingAnimation.惊讶),
            FishType.狮子鱼 => new(Sounds.LionfishEscapes, SZYfeedbackEffect[0], 0, ChangeFishingAnimation.躲避),
            FishType.灯笼鱼 => new(Sounds.LanternEscapes, DLYeedbackEffect, 0.011f, ChangeFishingAnimation.躲避),
            FishType.刺豚 => new(Sounds.PufferEscapes, CTfeedbackEffect, 0.011f, ChangeFishingAnimation.惊喜),
            FishType.小丑鱼 => new(Sounds.ClownEscapes, XCYfeedbackEffect[0], 0, ChangeFishingAnimation.惊讶),
            FishType.天使鱼 => new(Sounds.AngelEscapes, TSYfeedbackEffect[0], 0, ChangeFishingAnimation.惊讶),
            FishType.蝙蝠鱼 => new(Sounds.BatfishEscapes, BFYfeedbackEffect, 0, ChangeFishingAnimation.惊喜),
            _ => new(Sounds.SwordfishEscapes, JYfeedbackEffect, 0.011f, ChangeFishingAnimation.惊喜),
        };
        if (kind == FishType.刺豚) fish.Transform.Position -= new Vector3(0, 0, 0.2f);
        if (kind is FishType.灯笼鱼 or FishType.刺豚) fish.Transform[1].Object.Active = false;
        if (kind is not (FishType.狮子鱼 or FishType.灯笼鱼) && fish.feedbackEffect != null) fish.feedbackEffect.Active = true;

        if (kind == FishType.小丑鱼) this.InvokeWaitForSeconds(() => AudioManager.PlaySound(reaction.Sound), 0.2f);
        else AudioManager.PlaySound(reaction.Sound);
        if (reaction.Effect != null)
        {
            var seen = reaction.Effect.Copy(fish.Transform.Position with { Y = reaction.Height });
            seen.Active = true;
            seen.Destroy(5);
        }
        FishAnimationControl.Instance.ChangeAniamtion(reaction.Finch);
    }

    /// <summary>The finch turns to the child and dances, the catch leaps out of the tub, and behind them the sun sets.</summary>
    void Succeed()
    {
        Utility.Event("钓鱼结算——完成");
        AudioManager.PlaySound(Sounds.Success);
        FishingUI.Instance.StopCountTime();
        ComeNear(() =>
        {
            Tub!.Celebrate();
            AudioManager.PlayVoiceForDescription(Voices.GotThemAll, Leave);
        });
        FishAnimationControl.Instance.ChangeAniamtion(ChangeFishingAnimation.成功);
    }

    /// <summary>First everything that hangs in the air is brought to its end.</summary>
    void Fail()
    {
        Utility.Event("钓鱼结算——失败");
        AudioManager.StopAllSound();
        var line = Drawfishline.Instance;
        var fish = targetFish is { IsDestroyed: false } ? targetFish.Get<FishMoving>() : null;
        ShowMark(false);
        if (fish is not null && isArrival) LetGo(fish);
        else
        {
            fish?.originaldestination(true);
            targetFish = null;
            if (line.IsAtRod) PushCamera();
            else line.FishingRod(PushCamera);
        }
        AudioManager.StopSound(Sounds.Cast);
        FishingTurntable.Instance.CanDrag = false;
        line.canLunchbait = false;
    }

    void LetGo(FishMoving fish)
    {
        var wheel = FishingTurntable.Instance;
        if (fish.IsInReach)
        {
            // The finch has it already, and it still counts.
            Log.Info("先鱼反馈再结束");
            this.InvokeWaitForSeconds(PushCamera, 2);
        }
        else
        {
            wheel.isAudo = false;
            Drawfishline.Instance.FishingRod(PushCamera);
            if (fish.reactionObj != null) fish.reactionObj.Active = false;
            fish.originaldestination(true);
            if (ProduceFishs.Instance.FarOut(fish.Transform.Position) > 1) fish.Hurry(); // it may hang over the planks, and others would push it farther ashore
            LoseFriends(); // they may hang in the air
            AudioManager.StopSound(Sounds.Struggle);
            ShowEndline(false);
        }
        wheel.turntable!.Active = false;
        AudioManager.StopSound(Sounds.Fight);
        Drawfishline.Instance.Init();
        wheel.StopTurnSound();
    }

    void ComeNear(Action there)
    {
        var camera = _mainCamera!.Transform;
        Tweens.Of(camera).Kill();
        camera.MoveTo(pushCameraPos!.Position, 1).OnEnd(there);
        // Without rod and line: they would reach into the picture.
        fisherAni!.Transform.ScaleTo(0, 0.3f);
        Drawfishline.Instance.HideLine();
        // It shines where the tub was seen from afar.
        FishingUI.Instance.GoldenlightEffect!.Active = false;
        fenfen!.FaceTo(pushCameraPos.Position with { Y = fenfen!.Position.Y }, 0.6f);
        EveningLight.Instance.SetSun();
    }

    void Leave()
    {
        DataPrefs.lastLevel = "钓鱼";
        BackMain();
    }

    /// <summary>What is heard and seen when a kind of fish gets away.</summary>
    readonly record struct Reaction(string Sound, SceneObject? Effect, float Height, ChangeFishingAnimation Finch);
}
