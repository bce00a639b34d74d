/*
 * Builds the animators that the game's code drives by state name, and stores each in the pack as
 * well as returning it, except Gear, which only stores. Clips come either from the pack, where
 * they must already lie, or from the models of Acting, whose motions are turned into clips and
 * added here. When moves on by a flag and Then after a number of rounds; a state with neither
 * stays until something else plays another. State names are therefore a contract with the game and
 * must not be tidied up.
 */
using Gofishing;
using static Studio.ControllerDesign;

namespace Studio.Fishing;

/// <summary>Animators of the game: the motions that all characters have, by the names that its code calls, and how they go on from there.</summary>
static class Controllers
{
    /// <summary>Waits, walks, talks, is happy or sad, and bends down for its box.</summary>
    public static RuntimeAnimatorController Customer(this Pack pack, string animal)
    {
        // Reads clips added to the pack before this call. Only the crouch is made here.
        AnimationClip Clip(string motion) => pack.Get<AnimationClip>($"motions/{animal}/{motion}");
        var crouch = pack.Add($"motions/fishing/{animal}", Acting.Crouch(animal));
        // Two states show the walk: zoulu falls back to daiji when the walk flag drops, while
        // walk, entered from talking, has no way on. The happy and sad states stay too, and only
        // the crouch returns by itself, after one round.
        return pack.Add($"motions/Customer{animal}", new ControllerDesign().Bools("walk", "talk")
            .State("qidai", Clip("wave"), When("talk", "shuohua", 0.15f), When("walk", "zoulu", 0.15f))
            .State("daiji", Clip("idle"), When("walk", "zoulu", 0.15f), When("talk", "shuohua", 0.15f))
            .State("zoulu", Clip("walk"), When("!walk", "daiji", 0.2f))
            .State("walk", Clip("walk"))
            .State("shuohua", Clip("talk"), When("walk", "walk", 0.15f), When("!talk", "daiji", 0.2f))
            .State("kaixin", Clip("happy"))
            .State("shiwang", Clip("sad"))
            .State("xiadun", crouch, Then("daiji", times: 1))
            .Hooked<FishNpcBehavious>()
            .Make());
    }

    /// <summary>The finch in the shop.</summary>
    public static RuntimeAnimatorController Host(this Pack pack)
    {
        // The shop's finch uses the clips every animal has, not those of Acting.Angler.
        AnimationClip Clip(string motion) => pack.Get<AnimationClip>($"motions/Finch/{motion}");
        // Happy runs three rounds and cheer two before idling again, whereas talking lasts as long
        // as its flag is set.
        return pack.Add("motions/Host", new ControllerDesign().Bools("IsIdle", "Istalk")
            .State("idle", Clip("idle"), When("Istalk", "talk", 0.15f))
            .State("talk", Clip("talk"), When("!Istalk", "idle", 0.2f))
            .State("kaixin", Clip("happy"), Then("idle", times: 3))
            .State("cheer", Clip("cheer"), Then("idle", times: 2))
            .Make());
    }

    /// <summary>The finch at the pond. Each thing it does ends in waiting; waiting, it finds little things to do.</summary>
    public static RuntimeAnimatorController Angler(this Pack pack)
    {
        var finch = Acting.Angler();
        // Makes a clip from the finch's own motion and adds it, so call it just once for each
        // motion.
        AnimationClip Clip(string motion) => pack.Add($"motions/Angler/{motion}", finch[motion].ToClip(finch));
        // Also the stem of two more names, which end in 1 and 2.
        const string wait = "4ZV_dyqiandaiji";
        // Waiting runs in a ring: three rounds of 3 seconds, then a stretch of 2.4, then a look
        // around of 2.4, and back to waiting. Casting and reeling go on to watching the float, not
        // to waiting. Watching, pulling, the shrug and the party have no way on and last until
        // another state is played.
        return pack.Add("motions/Angler", new ControllerDesign()
            .State(wait, Clip("wait"), Then(wait + "2", times: 3))
            .State(wait + "1", Clip("look"), Then(wait, times: 1))
            .State(wait + "2", Clip("stretch"), Then(wait + "1", times: 1))
            .State("fasheyugan", Clip("cast"), Then("4ZV_dyshidaiji", times: 1))
            .State("4ZV_dyshidaiji", Clip("watch"))
            .State("4ZV_laxian", Clip("pull"))
            .State("4ZV_shougan", Clip("reel"), Then("4ZV_dyshidaiji", times: 1))
            .State("4ZV_diaoqidaiji", Clip("lift"), Then(wait, 0, 1))
            .State("4ZV_jingxi", Clip("delight"), Then(wait, times: 1))
            .State("4ZV_jingya", Clip("amaze"), Then(wait, times: 1))
            .State("4ZV_duobi", Clip("duck"), Then(wait, times: 1))
            .State("4ZV_gaoxing", Clip("joy"), Then(wait, times: 1))
            .State("4ZV_shibai", Clip("shrug"))
            .State("4ZV_kaixin", Clip("party"))
            .Hooked<FishAniBehave>()
            .Make());
    }

    /// <summary>The rod, which swings with the finch.</summary>
    public static RuntimeAnimatorController Rod(this Pack pack)
    {
        var rod = Acting.Rod();
        // Like the finch's helper, this adds a clip on each call.
        AnimationClip Clip(string motion) => pack.Add($"motions/Rod/{motion}", rod[motion].ToClip(rod));
        // Made once and kept, because several states share each of them.
        AnimationClip still = Clip("still"), bent = Clip("bent"), up = Clip("up");
        const string wait = "4ZV_dyqiandaiji_dj";
        // The names are the finch's with _dj at the end, apart from fasheyugan, which is the same
        // in both. The finch's two small waiting states have no partner, so the rod just stays
        // still through them. Reeling holds the bend for two rounds of 0.7 seconds.
        var design = new ControllerDesign()
            .State(wait, still)
            .State("4ZV_dyshidaiji_dj", still)
            .State("fasheyugan", Clip("cast"), Then("4ZV_dyshidaiji_dj", times: 1))
            .State("4ZV_laxian_dj", bent)
            .State("4ZV_shougan_dj", bent, Then("4ZV_dyshidaiji_dj", times: 2))
            .State("4ZV_diaoqidaiji_dj", Clip("lift"), Then(wait, times: 1));
        // All moods share one swing, played twice for 3 seconds, before the rod rests. State
        // changes the design itself, so its result can be dropped.
        foreach (string mood in (string[])["jingxi", "jingya", "duobi", "gaoxing", "shibai", "kaixin"])
            design.State($"4ZV_{mood}_dj", up, Then(wait, times: 2));
        // Made only now, when the moods are in the design.
        return pack.Add("motions/Rod", design.Make());
    }

    /// <summary>A fish of the pond: swims, bites, fights, is lifted out, or gets away.</summary>
    public static RuntimeAnimatorController PondFish(this Pack pack, string fish, Func<string, AnimationClip> clip)
    {
        // Gives the leap and the fight; an unknown fish throws here. Swimming, biting and being
        // happy come from the caller's clip function.
        var model = Acting.Jumper(fish);
        AnimationClip Own(string motion) => pack.Add($"motions/fishing/{fish}/{motion}", model[motion].ToClip(model));
        // One clip for three states, which differ only in name.
        var fight = Own("fight");
        // Over plays the same swimming as swim but stands apart, since the hook is set on over and
        // not on swim. The fight states go on until the game ends them.
        return pack.Add($"motions/Pond{fish}", new ControllerDesign()
            .State("swim", clip("swim"))
            .State("jump", Own("leap"), Then("swim", times: 1))
            .State("yaogou", clip("bite"), Then("spzhengzha", 0, 2))
            .State("spzhengzha", fight)
            .State("zhengzha", fight)
            .State("yqzhengzha", fight)
            .State("fankui", clip("happy"), Then("over", times: 1))
            .State("over", clip("swim"))
            .Hooked<FishAniBehave>("yaogou", "spzhengzha", "zhengzha", "fankui", "over")
            .Make());
    }

    /// <summary>The rod's grip, which trembles more the tauter the line is.</summary>
    public static void Gear(this Pack pack)
    {
        // A model without any shape, only a joint to carry the trembling.
        var gear = new ModelDesign("Gear").Joint("Shaker", "Root", 0, 0, 0);
        // The slight shake turns at most 1.5 about an axis in 2.5 seconds, the violent one up to 5
        // in half a second.
        gear.Motion("slightShake", 2.5f).Sway("Shaker", Channel.Rotation, default, new(1.2f, 1.5f, 0), 0, 1);
        gear.Motion("violentShake", 0.5f).Sway("Shaker", Channel.Rotation, default, new(3.5f, 5, 2), 0, 2);
        var design = new ControllerDesign();
        // States take the names of the motions, so a motion added above becomes a state without
        // more work. Nothing leads from one to the other.
        foreach (var motion in gear.Motions) design.State(motion.Name, pack.Add("motions/Gear/" + motion.Name, motion.ToClip(gear)));
        pack.Add("motions/Gear", design.Make());
    }

    /// <summary>Goes round and round.</summary>
    public static RuntimeAnimatorController Currents(this Pack pack)
    {
        var model = new ModelDesign("Currents").Joint("Round", "Root", 0, 0, 0);
        // A full turn ends where it began, so the loop shows no seam. It makes 56.25 degrees a
        // second.
        model.Motion("idle", 6.4f).Spin("Round", new(0, 360, 0));
        return pack.Add("motions/Currents", new ControllerDesign().State("idle", pack.Add("motions/Currents/idle", model["idle"].ToClip(model))).Make());
    }

    /// <summary>
    /// Idles, and plays xw for one round when asked. The hook is set on xw alone.
    /// </summary>
    public static RuntimeAnimatorController Whirl(this Pack pack)
    {
        // The whirl's clips must be in the pack before this.
        AnimationClip Clip(string motion) => pack.Get<AnimationClip>($"motions/Whirl/{motion}");
        return pack.Add("motions/PondWhirl", new ControllerDesign()
            .State("idle", Clip("idle"))
            .State("xw", Clip("xw"), Then("idle", times: 1))
            .Hooked<FishAniBehave>("xw")
            .Make());
    }

    /// <summary>One state for each clip, none of which leads on.</summary>
    public static RuntimeAnimatorController Plain(this Pack pack, string name, params (string State, string Clip)[] states)
    {
        // Clip paths are given without their first folder: "Finch/idle" reads motions/Finch/idle.
        var design = new ControllerDesign();
        foreach (var (state, clip) in states) design.State(state, pack.Get<AnimationClip>("motions/" + clip));
        return pack.Add("motions/" + name, design.Make());
    }
}
