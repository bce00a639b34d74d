/*
 * Brings in the next customer and leads the talk up to the child's work. Enter replaces the old
 * customer and walks the new one to its place; FishNpcBehavious calls Order when the animator
 * enters "shuohua". From there each step starts in the callback of the one before: greeting,
 * order, the finch's answer, the turn to the child, the call to work, and last the change to 做菜.
 */
using Lumetto.Zorbly;
using Zorbly.Fishing;

namespace Gofishing;

/// <summary>The next customer comes in and orders, and the finch calls the child to work.</summary>
public sealed class FishNpcControl : Singleton<FishNpcControl>, FishSectionbase
{
    /// <summary>Voices that order, by number and customer.</summary>
    static readonly Dictionary<string, string> orders = new()
    {
        ["4只刺猬"] = Voices.HedgehogWants4, ["6只刺猬"] = Voices.HedgehogWants6, ["8只刺猬"] = Voices.HedgehogWants8,
        ["4只兔子"] = Voices.RabbitWants4, ["6只兔子"] = Voices.RabbitWants6, ["8只兔子"] = Voices.RabbitWants8,
        ["4只河马"] = Voices.HippoWants4, ["6只河马"] = Voices.HippoWants6, ["8只河马"] = Voices.HippoWants8,
    };

    /// <summary>Whose turn it is.</summary>
    public static int currentCustomerIndex;

    /// <summary>How many have come since the game began.</summary>
    public static int Allcustomers;
    /// <summary>
    /// FishSellControl clears this and puts the customer who comes back here; the next Enter
    /// destroys that one.
    /// </summary>
    public static SceneObject? customer;

    public SceneObject[] customerTemplates = new SceneObject[3];
    [NotAuthored] public Animator? fenfenAnimation;

    public void Enter()
    {
        FishGameControl.Arrestfish = 0;
        if (customer != null) customer.Destroy();
        // Moves on before the copy is made: from 0 to 1, to 2, and back to 0 with three templates.
        // FishSellControl reads the same index later to bring this customer back.
        currentCustomerIndex = (currentCustomerIndex + 1) % customerTemplates.Length;
        fenfenAnimation!.SetBool("IsIdle", true);
        customer = customerTemplates[currentCustomerIndex].Copy();
        customer.Active = true;
        FishGameControl.Instance.Customedemand(customer);

        var animator = customer.GetInChildren<Animator>()!;
        Utility.Event("开场进入数", $"{++Allcustomers}");
        animator.SetBool("walk", true);
        customer.Transform.MoveTo(SceneObject.Find("顾客到达位置")!.Transform.Position, 2).Ease(Ease.Linear).OnEnd(() =>
        {
            animator.SetBool("walk", false);
            animator.SetBool("talk", true);
        });
    }

    public void Exit() { }

    /// <summary>Greets and orders. A customer who comes for fish that were ordered before only talks.</summary>
    internal void Order()
    {
        // SayGoodbye sets "talk" too, during the sale; this check keeps that from placing a new
        // order.
        if (FishGameControl.currentGamestate != FishGameState.顾客进入 || FishGameControl.gameresult != GameResult.空) return;
        var info = customer!.Get<FishNPCinfo>()!;
        info.needObject!.Active = true;
        info.needObject.Transform.ScaleFrom(0, 0.4f).Ease(Ease.OutBack);
        // The key joins number and customer: 6 and 兔子 give 6只兔子, so RabbitWants6. A pair that
        // isn't listed gives null.
        AudioManager.PlayVoiceForDescription(info.come_audio, () =>
            AudioManager.PlayVoiceForDescription(orders.GetValueOrDefault($"{FishGameControl.currentFishType}只{info.customerType}"), PlayfenfenTalk));
    }

    public void PlayfenfenTalk()
    {
        fenfenAnimation!.SetBool("Istalk", true);
        customer!.GetInChildren<Animator>()!.SetBool("talk", false);
        AudioManager.PlayVoiceForDescription(Voices.ComingRightUp, TurnToChild);
    }

    protected override void OnStarted() => fenfenAnimation ??= SceneObject.Find("芬克")!.GetInChildren<Animator>();

    void TurnToChild()
    {
        // Now it's about the child.
        var wish = customer!.Get<FishNPCinfo>()!.needObject!;
        wish.Transform.ScaleTo(0, 0.3f).Ease(Ease.InBack).OnEnd(() => wish.Active = false);
        var place = SceneObject.Find("芬克说话的点")!.Transform;
        var camera = Camera.Main!.Transform;
        camera.MoveTo(place.Position, 1);
        camera.RotateTo(place.Rotation, 1);
        // The camera's moves run beside this; only the end of the finch's turn, after 0.8 against
        // their 1, goes on to CallToWork.
        SceneObject.Find("芬克")!.Transform.RotateTo(new Vector3(0, 188, 0), 0.8f).OnEnd(CallToWork);
    }

    void CallToWork()
    {
        fenfenAnimation!.CrossFade("talk", 0.1f);
        AudioManager.PlayVoiceForDescription(Voices.MakeBait, () =>
        {
            fenfenAnimation!.SetBool("Istalk", false);
            FishGameControl.ChangeGameState(FishGameState.做菜);
        });
    }
}
