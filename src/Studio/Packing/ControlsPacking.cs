namespace Studio;

/// <summary>Gives a model's copies a controller of their own, for a game that steers them by parameters.</summary>
public static class ControlsPacking
{
    /// <summary>For example <c>pack.AddControls("Hunter", "Whale", it => it.Bool("Pursue", off: "swim", on: "dart").Trigger("Eat", "bite"))</c>.</summary>
    /// <param name="name">It lies at controls/NAME.</param>
    /// <param name="model">Whose motions it plays.</param>
    public static RuntimeAnimatorController AddControls(this Pack pack, string name, string model, Action<Controls> design)
    {
        var controls = new Controls(pack.Get<RuntimeAnimatorController>("motions/" + model));
        design(controls);
        return pack.Add("controls/" + name, controls.Make());
    }
}
