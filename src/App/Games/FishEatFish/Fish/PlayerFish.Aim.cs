namespace Lumetto.LittleGame.FishEatFish;

// Invisible help for small hands: a touch near a fish means that fish, and who is hungry has a wider mouth.
public partial class PlayerFish
{
    /// <summary>Shares of the height of the picture: how far from the finger a fish may be that is meant, and how far a hungry mouth reaches.</summary>
    const float aimReach = 0.17f, hungryReach = 0.12f;

    /// <summary>Seconds without food.</summary>
    const float hungry = 4;

    /// <summary>Seconds between two meals of a child who chases well; the longer it takes, the more a meal is worth, up to so many times.</summary>
    const float quick = 1.2f, mostWorth = 4;

    AIFish? prey;
    float lastMeal;

    /// <summary>Height of what is seen of the sea.</summary>
    static float Seen => Game.MainCamera!.OrthographicSize * 2;

    /// <summary>What the next meal is worth, so that children who catch little grow all the same.</summary>
    public float Appetite => Math.Clamp((Time.Now - lastMeal) / quick, 1, mostWorth);

    void Aim(Vector3 finger) => prey = hunters.Count > 0 ? null : NearestPrey(finger, Seen * aimReach);

    /// <summary>The fish that was meant is followed, wherever it swims.</summary>
    void FollowPrey()
    {
        if (prey == null) return;
        if (isAutoMove || isShowTurning || hunters.Count > 0 || !IsPrey(prey)) prey = null;
        else
        {
            moveTarget = InReach(FishTools.PositionChangeZInCamera(prey.Transform.Position, Transform.Position.Z));
        }
    }

    void Snap()
    {
        if (Game.isInGuide || Game.IsAway || isBeEaten || Time.Now - lastMeal < hungry) return;
        if (NearestPrey(Transform.Position, size + Seen * hungryReach) is { } near) near.DoWhilePlayerEnter(body);
    }

    /// <summary>The nearest fish that it can eat.</summary>
    public AIFish? NearestPrey(Vector3 place, float reach)
    {
        AIFish? nearest = null;
        foreach (var thing in AIFishCreator.Instance!.activeAIFishList)
        {
            var fish = thing.Get<AIFish>()!;
            float distance = FishTools.GetDistanceAfterPositionChangeZ(thing.Transform.Position, place);
            if (distance < reach && IsPrey(fish)) (nearest, reach) = (fish, distance);
        }
        return nearest;
    }

    bool IsPrey(AIFish fish) => !fish.isEatCall && !fish.isJumping && (fish.level <= level || AIFishCreator.Instance!.isInGoldenTime);
}
