using Lumetto.LittleGame.FishEatFish;

namespace Zorbly.FishEatFish;

/// <summary>When the child hasn't touched the sea for a while, a hand shows how a small fish is caught.</summary>
public sealed class IdleHand : Component
{
    /// <summary>Seconds without a touch.</summary>
    public float Patience = 7;

    /// <summary>Seconds until the hand looks for another fish.</summary>
    public float Round = 4;

    /// <summary>Units beyond which a fish isn't pointed to.</summary>
    const float far = 3;

    float shownAt;
    bool isShown;

    protected override void OnFrame()
    {
        if (EatFishGameManager.Instance is not { } game || game.playerFish is not { } child || child == null) return;
        var guide = UIController.Instance!.guideUI;
        if (game.idleDuration < Patience || !game.isGameStart || game.isInGuide)
        {
            if (isShown && !game.isInGuide) guide.HideGuideFinger();
            isShown = false;
        }
        else if (!isShown || Time.Now - shownAt > Round)
        {
            (isShown, shownAt) = (true, Time.Now);
            if (NearestPrey(child) is { } prey) guide.PointTo(prey.Transform.Position);
        }
    }

    static AIFish? NearestPrey(PlayerFish child)
    {
        AIFish? nearest = null;
        float reach = far;
        foreach (var thing in AIFishCreator.Instance!.activeAIFishList)
        {
            var fish = thing.Get<AIFish>()!;
            float distance = FishTools.GetDistanceAfterPositionChangeZ(thing.Transform.Position, child.Transform.Position);
            if (distance < reach && !fish.isEatCall && !fish.isJumping && !fish.IsBigger) (nearest, reach) = (fish, distance);
        }
        return nearest;
    }
}
