using Lumetto.LittleGame.FishEatFish;

namespace Studio.FishEatFish;

/// <summary>How a computer fish decides, the most urgent first. Each frame it may change its mind, but not in the middle of a dash.</summary>
static class FishMind
{
    public static TreeTask Make() => First(
        All(new IsInGuide(), new InGuide()),
        All(new InGoldenTime(), new RemoveFromHunterList(), new GoldenRush()),
        All(new IsJumping(), new IsInHideDuration(), new Hide()),
        All(new IsSmaller(), new CanLookaPlayer(), new RemoveFromHunterList(), new RunAway()),
        All(new TreeInverter(new IsSmaller()), new IsPlayerShowing(), new RemoveFromHunterList(), new Backoff()),
        All(new IsInAlarm(), new Alarm()),
        All(
            new TreeInverter(new IsSmaller()), new CanLookaPlayer(), new AddToHunterList(),
            First(new TreeSequence(new IsInDanger(), new AttackType(), new RushPurse()), new Pursue())),
        All(new RemoveFromHunterList(), new HangOut()));

    static TreeSelector First(params TreeTask[] tasks) => new(tasks) { IsWatchful = true };
    static TreeSequence All(params TreeTask[] tasks) => new(tasks) { IsWatchful = true };
}
