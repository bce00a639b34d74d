using Lumetto.LittleGame.FishEatFish;

namespace Studio.FishEatFish;

/// <summary>The animators of the game: which motion a fish shows for what it is told.</summary>
static class FishMotions
{
    /// <summary>The child's fish in the sea.</summary>
    public static RuntimeAnimatorController Player(Pack pack, string model) => new()
    {
        Parameters = [Bool("Swiming"), Trigger("Eat"), Trigger("Show")],
        Layers = [new()
        {
            FromAnywhere = [When("Eat", "bite", 0.05f), When("Show", "happy", 0.1f)],
            States =
            [
                State(pack, model, "idle", When("Swiming", "swim")),
                State(pack, model, "swim", new AnimatorTransition { To = "idle", Seconds = 0.3f, Conditions = [new() { Parameter = "Swiming", Value = 0 }] }),
                State(pack, model, "bite", Then("swim")),
                State(pack, model, "happy", Then("idle")),
            ],
        }],
    };

    /// <summary>A computer fish: hunting, it stretches itself.</summary>
    public static RuntimeAnimatorController Hunter(Pack pack, string model) => new()
    {
        Parameters = [Bool("Pursue"), Trigger("Eat"), Bool("Swiming")],
        Layers = [new()
        {
            FromAnywhere = [When("Eat", "bite", 0.05f)],
            States =
            [
                State(pack, model, "swim", When("Pursue", "flee")),
                State(pack, model, "flee", new AnimatorTransition { To = "swim", Seconds = 0.3f, Conditions = [new() { Parameter = "Pursue", Value = 0 }] }),
                State(pack, model, "bite", Then("swim")),
            ],
        }],
    };

    /// <summary>To be chosen: one that is still locked sleeps.</summary>
    public static RuntimeAnimatorController Choice(Pack pack, string model) => new()
    {
        Parameters = [Bool("Own"), Trigger("Show")],
        Layers = [new()
        {
            FromAnywhere = [When("Show", "happy", 0.1f)],
            States =
            [
                State(pack, model, "sad", When("Own", "idle", 0.3f)),
                State(pack, model, "idle", new AnimatorTransition { To = "sad", Seconds = 0.3f, Conditions = [new() { Parameter = "Own", Value = 0 }] }),
                State(pack, model, "happy", Then("idle")),
            ],
        }],
    };

    /// <summary>On the result it dances as well as the round went. The end of a dance leads on.</summary>
    public static RuntimeAnimatorController Result(Pack pack, string model)
    {
        string[] leadsOn = [typeof(ToSelectFish).FullName!];
        return new()
        {
            Parameters = [new() { Name = "StarCount", Kind = AnimatorParameterKind.Int }, Trigger("Arrive"), Trigger("ModleShow")],
            Layers = [new()
            {
                States =
                [
                    State(pack, model, "swim", When("ModleShow", "won", 0.1f), Stars("dizzy", AnimatorTest.Less), Stars("happy", AnimatorTest.Greater)),
                    Dance("dizzy", "dizzy", 2.5f), Dance("happy", "happy", 3), Dance("won", "happy", 3),
                    State(pack, model, "talk"),
                ],
            }],
        };

        static AnimatorTransition Stars(string to, AnimatorTest test) =>
            new() { To = to, Conditions = [new() { Parameter = "Arrive" }, new() { Parameter = "StarCount", Test = test, Value = test == AnimatorTest.Less ? 1 : 0 }] };

        AnimatorState Dance(string name, string motion, float times) =>
            new() { Name = name, Clip = Clip(pack, model, motion), Hooks = leadsOn, Transitions = [new() { To = "talk", ExitTime = times }] };
    }

    static AnimationClip Clip(Pack pack, string model, string motion) => pack.Get<AnimationClip>($"motions/{model}/{motion}");
    static AnimatorState State(Pack pack, string model, string motion, params AnimatorTransition[] ways) => new() { Name = motion, Clip = Clip(pack, model, motion), Transitions = ways };
    static AnimatorTransition When(string parameter, string to, float seconds = 0.15f) => new() { To = to, Seconds = seconds, Conditions = [new() { Parameter = parameter }] };
    static AnimatorTransition Then(string to) => new() { To = to, ExitTime = 0.95f };
    static AnimatorParameter Bool(string name) => new() { Name = name, Kind = AnimatorParameterKind.Bool };
    static AnimatorParameter Trigger(string name) => new() { Name = name, Kind = AnimatorParameterKind.Trigger };
}
