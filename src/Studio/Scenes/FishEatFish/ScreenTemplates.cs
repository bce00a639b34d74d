/*
 * Makes the templates for things that appear during a round, such as score marks, the alarm, the
 * fish bone and bursts of sparks, and stores them in the pack. AddAll builds each as an object
 * tree with Picture or Below, adds its behaviour and passes it to Add, which files it under
 * screens/. ReefScene fetches them by those names. The pictures and the FillUp shader are taken
 * from the pack on the way, so they must be in it first.
 */
using Lumetto.LittleGame.FishEatFish;

namespace Studio.FishEatFish;

/// <summary>What comes and goes on the screens during a round.</summary>
static class ScreenTemplates
{
    public static void AddAll(Pack pack)
    {
        // Goes straight into the pack, so its name has no screens/ before it.
        pack.Add("Heart", new Material(pack.Get<Shader>("shaders/FillUp")));
        Add(pack, "Mark", Picture(pack, "Mark", "MarkEmpty", 52, 37).Object);

        var bubble = Picture(pack, "ClickBubble", "Water", 84, 84);
        bubble.Object.Add<BubbleClick>();
        Add(pack, "ClickBubble", bubble.Object);

        var bone = SceneObject.NewTemplate("Bone", isRect: true);
        // The picture is a child, so it can turn or move on its own while the root holds the
        // place.
        Below(pack, bone, "Spin", "Bone", 92, 55);
        bone.Add<FishBone>();
        Add(pack, "Bone", bone);

        var alarm = Picture(pack, "Alarm", "Warning", 72, 58);
        var sign = Below(pack, alarm.Object, "Sign", "Exclamation", 22, 44);
        alarm.Object.Add<AlarmUI>().image = alarm;
        alarm.Object.Get<AlarmUI>()!.childImage = sign;
        Add(pack, "Alarm", alarm.Object);

        var light = SceneObject.NewTemplate("Light", isRect: true);
        var glow = Below(pack, light, "Glow", "Glow", 70, 70);
        glow.Color = Color.Hex(0xfff2a0);
        Below(pack, light, "Spark", "Spark", 84, 84);
        var tail = pack.AddEffect("Tail", light.Transform, "Spark", new()
        {
            Rate = 50, Size = new(0.14f, 0.36f), Life = new(0.4f, 0.9f), StartColor = new(Color.Hex(0xffe14a), Color.White),
            Speed = new(0, 0.3f), SortingOrder = 9,
        });
        Add(pack, "Light", light);

        // GoldBurst throws 12 sparks of 17 to 34 units, Opening 22 of 20 to 40; apart from that
        // and EvolutionEffect they are alike.
        foreach (var (name, count, size) in (Sparkle[])[new("GoldBurst", 12, 34), new("Opening", 22, 40)])
        {
            var burst = SceneObject.NewTemplate(name, isRect: true);
            var sparks = pack.AddBurst("Sparks", burst.Transform, "Spark", count, new()
            {
                Duration = 0.3f, Size = new(size / 2, size), Speed = new(60, 190), Life = new(0.4f, 0.9f),
                StartColor = new(Color.Hex(0xffe14a), Color.White), InWorld = false, SortingOrder = 9,
            });
            sparks.PlayOnStart = true;
            if (name == "GoldBurst") burst.Add<EvolutionEffect>();
            // The last spark can live until 0.3 + 0.9 = 1.2 seconds, so 1.5 lets the burst finish.
            // Raise it if Duration or Life grows.
            burst.Add<DelayDestroy>().delayTime = 1.5f;
            Add(pack, name, burst);
        }
    }

    /// <summary>
    /// What OnScreen returns is stored, so a template should enter the pack through here.
    /// </summary>
    static void Add(Pack pack, string name, SceneObject template) => pack.Add("screens/" + name, FishTemplates.OnScreen(template));

    static Image Picture(Pack pack, string name, string sprite, float width, float height) =>
        Show(pack, SceneObject.NewTemplate(name, isRect: true), sprite, width, height);

    static Image Below(Pack pack, SceneObject parent, string name, string sprite, float width, float height) =>
        Show(pack, new SceneObject(name, parent.Transform), sprite, width, height);

    static Image Show(Pack pack, SceneObject thing, string sprite, float width, float height)
    {
        // Touches pass through by default; a template that is to be touched must turn them on
        // itself.
        var image = thing.Add(new Image { Sprite = pack.Get<Sprite>("pictures/" + sprite), TakesPointers = false });
        image.Box.Size = new(width, height);
        return image;
    }

    readonly record struct Sparkle(string Name, int Count, float Size);
}
