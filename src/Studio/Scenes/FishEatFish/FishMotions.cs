/*
 * Builds an animator controller for each part a fish plays: the child's, a computer's, one to be
 * chosen and one on the result. Each method chains states with the transitions that leave them,
 * and Make turns the chain into the controller. Parameters, states and motions are tied together
 * by plain strings, so a name such as "Swiming" has to be spelled alike wherever it's declared or
 * tested.
 */
using Lumetto.LittleGame.FishEatFish;
using static Studio.ControllerDesign;

namespace Studio.FishEatFish;

/// <summary>The animators of the game: which motion a fish shows for what it is told.</summary>
static class FishMotions
{
    /// <summary>The child's fish in the sea.</summary>
    public static RuntimeAnimatorController Player(Pack pack, string model) => new ControllerDesign()
        .Bools("Swiming").Triggers("Eat", "Show")
        .State("idle", Clip(pack, model, "idle"), When("Swiming", "swim", 0.15f))
        .State("swim", Clip(pack, model, "swim"), When("!Swiming", "idle", 0.3f))
        .State("bite", Clip(pack, model, "bite"), Then("swim", times: 0.95f))
        .State("happy", Clip(pack, model, "happy"), Then("idle", times: 0.95f))
        .Anywhere(When("Eat", "bite", 0.05f), When("Show", "happy", 0.1f))
        .Make();

    /// <summary>A computer fish: hunting, it stretches itself.</summary>
    public static RuntimeAnimatorController Hunter(Pack pack, string model) => new ControllerDesign()
        .Bools("Pursue").Triggers("Eat").Bools("Swiming")
        .State("swim", Clip(pack, model, "swim"), When("Pursue", "flee", 0.15f))
        .State("flee", Clip(pack, model, "flee"), When("!Pursue", "swim", 0.3f))
        .State("bite", Clip(pack, model, "bite"), Then("swim", times: 0.95f))
        .Anywhere(When("Eat", "bite", 0.05f))
        .Make();

    /// <summary>To be chosen: one that is still locked sleeps.</summary>
    public static RuntimeAnimatorController Choice(Pack pack, string model) => new ControllerDesign()
        .Bools("Own").Triggers("Show")
        .State("sad", Clip(pack, model, "sad"), When("Own", "idle", 0.3f))
        .State("idle", Clip(pack, model, "idle"), When("!Own", "sad", 0.3f))
        .State("happy", Clip(pack, model, "happy"), Then("idle", times: 0.95f))
        .Anywhere(When("Show", "happy", 0.1f))
        .Make();

    /// <summary>On the result it dances as well as the round went. The end of a dance leads on.</summary>
    public static RuntimeAnimatorController Result(Pack pack, string model)
    {
        // ModleShow leads to "won" without asking for stars. Arrive splits by StarCount: 0 is less
        // than 1 and gives "dizzy", 1 or more is greater than 0 and gives "happy", so one of the
        // two fits every count. "won" borrows the happy clip but is a state of its own. All three
        // end in "talk", which has no way out and isn't hooked.
        return new ControllerDesign()
            .Ints("StarCount").Triggers("Arrive", "ModleShow")
            .State("swim", Clip(pack, model, "swim"),
                When("ModleShow", "won", 0.1f), Stars("dizzy", AnimatorTest.Less, 1), Stars("happy", AnimatorTest.Greater, 0))
            .State("dizzy", Clip(pack, model, "dizzy"), Then("talk", times: 2.5f))
            .State("happy", Clip(pack, model, "happy"), Then("talk", times: 3))
            .State("won", Clip(pack, model, "happy"), Then("talk", times: 3))
            .State("talk", Clip(pack, model, "talk"))
            .Hooked<ToSelectFish>("dizzy", "happy", "won")
            .Make();

        // Needs two conditions at once, Arrive and the count, so the transition is put together by
        // hand instead of with When.
        static AnimatorTransition Stars(string to, AnimatorTest test, int count) =>
            new() { To = to, Conditions = [new() { Parameter = "Arrive" }, new() { Parameter = "StarCount", Test = test, Value = count }] };
    }

    /// <summary>
    /// For the model "Fish" and the motion "bite" this fetches "motions/Fish/bite", so the clips
    /// have to be in the pack before a controller is made.
    /// </summary>
    static AnimationClip Clip(Pack pack, string model, string motion) => pack.Get<AnimationClip>($"motions/{model}/{motion}");
}
