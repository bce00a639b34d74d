/*
 * Builds the mixing table: its camera, the machine with its effects, and the bowl of food, the
 * flour and the water that are tipped into it. BuildMixer sets out the table and has BuildMachine
 * assemble the machine, then passes the machine's flour and water on to the drag components, while
 * Prepare gives each carried thing its target and its pouring pose. The bowl is the one
 * BuildKitchen made and left in tables.foodbasin, so the kitchen has to be built first. Effects
 * and props that wait for their moment are built here and switched off at once.
 */
using Gofishing;
using Lumetto.CodingTools;

namespace Studio.Fishing;

// The mixer, and what is poured into it.
sealed partial class ShopScene
{
    /// <summary>Where things wait to be poured in.</summary>
    static readonly Vector3 offered = new(-0.47f, 0.22f, -0.12f);

    /// <summary>
    /// Roots, views and marks are placed at mixing plus an offset, while children of place take the
    /// bare offset because place itself stands at mixing. Something moved from one kind to the
    /// other must gain or lose mixing, or it lands elsewhere.
    /// </summary>
    void BuildMixer()
    {
        var place = Root("Mixing").Transform;
        place.LocalPosition = mixing;
        Put("Tabletop", place, default, tiny);
        var herbs = Put("Herbs", place, new(0.62f, 0, 0.3f), tiny * 0.9f, 180);
        AddTickle(herbs, herbs, new(0, 0.7f, 0), 0.6f, 1.6f);
        var jug = Put("Jug", place, new(0.36f, 0, 0.3f), tiny * 0.85f, 150);
        AddTickle(jug, jug, new(0, 0.65f, 0), 0.65f, 1.5f);
        AddOnlooker(place, new(-0.36f, -0.05f, 0.3f), 0.2f, -8, 165);
        var walls = Child("Wall", place, new(-0.2f, -0.4f, 0.2f)).Transform;
        Put("ShopWalls", walls, default, 0.5f);

        var camera = Camera("Mix", mixing + new Vector3(-0.1f, 0.62f, -1.45f), mixing + new Vector3(-0.1f, 0.2f, 0), 30);
        camera.Object.Add<FitView>().Aspect = 1.7f;
        // Off until something activates it through cameras.MixCamera.
        camera.Object.Active = false;
        cameras.MixCamera = camera.Object;
        // Below the button there is room for the hand that points at it.
        View("搅拌机点", mixing + new Vector3(0.08f, 0.82f, -1.19f), mixing + new Vector3(0.08f, 0.19f, -0.03f));

        // PourPos uses the same offset as the mark for the food bowl below, so bowl, flour and
        // water are all offered at one spot. PackupPos lies far to the left of it.
        var section = Root("MixSection").Add(new MixingStoshControl
        {
            mixMachinePos = View("MixView", mixing + new Vector3(-0.2f, 0.86f, -0.95f), mixing + new Vector3(-0.2f, 0.25f, 0)),
            PourPos = Mark("搅拌物放置点", mixing + offered),
            PackupPos = Mark("PackUp", mixing + new Vector3(-1.5f, 0.3f, 0)),
        });
        Mark("食物盆放置点", mixing + offered);
        Mark("芬克搅拌机位置", mixing + new Vector3(0.6f, 0, 0.5f));

        // Comes before the flour and water parts below, which need machine.flour and machine.water
        // to exist.
        var machine = BuildMachine(place);
        var bowl = Child("Bowl", place, new(0, 0.3f, 0)).Transform;
        Mark("搅拌机中心", mixing + new Vector3(0, 0.4f, 0));

        // The bowl still carries the DragFoodbasin that Basin added with Enabled false. Only its
        // target and pose are set here; it stays disabled.
        section._foodbasin = tables.foodbasin;
        var food = section._foodbasin!.Get<DragFoodbasin>()!;
        // On the straight way into the mixer.
        Prepare(food, camera, Child("BowlEdge", place, new(-0.1f, 0.3f, -0.045f)).Transform, new(-0.16f, 0.42f, 0), -105);

        section._flourbox = Root("面粉盒");
        // Same height and depth as offered, but 0.93 further left (-1.4 against -0.47), so the box
        // only has to slide sideways to reach its place. The water basin starts from the same
        // point.
        section._flourbox.Transform.LocalPosition = mixing + new Vector3(-1.4f, 0.22f, -0.12f);
        Put("FlourBag", section._flourbox.Transform, new(0, -0.09f, 0), 0.115f, 180);
        Block(section._flourbox, new(0.3f, 0.3f, 0.26f), new(0, 0.03f, 0), isTrigger: true);
        var flour = section._flourbox.Add<DragFlourbox>();
        Prepare(flour, camera, bowl, new(-0.2f, 0.5f, 0), -120);
        flour.Targetflour = machine.flour!.Transform;
        flour.FlourEffect = Sparks("Powder", place, "Puff", new(-0.05f, 0.42f, 0), 0.07f, 0.12f, new(0, -1.2f, 0), rate: 34).Object;

        section._waterbasin = Root("水盆");
        section._waterbasin.Transform.LocalPosition = mixing + new Vector3(-1.4f, 0.22f, -0.12f);
        // The children's sizes and offsets are multiplied by 0.6: the block, 0.46 wide, ends up
        // 0.276 wide. The offset -0.0861 is shared by basin, block and water, so change it in all
        // three or they come apart.
        section._waterbasin.Transform.LocalScale = new(0.6f);
        Put("WaterBasin", section._waterbasin.Transform, new(-0.0861f, 0, 0), 0.17f);
        Block(section._waterbasin, new(0.46f, 0.3f, 0.46f), new(-0.0861f, 0.06f, 0), isTrigger: true);
        var water = section._waterbasin.Add<DragWaterbasin>();
        Prepare(water, camera, bowl, new(-0.13f, 0.44f, 0), -70);
        water.Basinwater = Child("Water", section._waterbasin.Transform, new(-0.0861f, 0.0855f, 0.0028f)).Transform;
        Put("Water", water.Basinwater, default, 0.145f);
        water.Targetwater = machine.water;
        water.waterEffect = Sparks("Stream", place, "Drop", new(-0.04f, 0.4f, 0), 0.045f, 0.08f, new(0, -2, 0), rate: 60).Object;
        // The list takes the objects as they are now, so it must follow the lines that create
        // them. The food bowl is left out: it belongs to the kitchen and is in use before the
        // mixer is.
        foreach (var hidden in (SceneObject[])[section._flourbox, section._waterbasin, flour.FlourEffect, water.waterEffect]) hidden.Active = false;

        section.showMask = Sparks("Shine", place, "SmallStar", new(0.1f, 0.3f, -0.4f), 0.04f, 0.2f, default, rate: 14).Object;
        section.showMask.Active = false;
    }

    /// <summary>
    /// Stores where an item pours and how far it leans. The pose is counted from mixing: flour with
    /// (-0.2, 0.5, 0) and tilt -120 hangs left of and above the bowl. A negative tilt about Z
    /// swings the item's top towards +X, which is where the mixer is, so the sign has to stay
    /// negative for anything that comes from the left.
    /// </summary>
    void Prepare(MixDragbase item, Camera camera, Transform bowl, Vector3 pose, float tilt)
    {
        item._miancamera = camera;
        item.targetTra = bowl;
        item.Add<TransformInfo>()._list = [new() { desc = "倒", position = mixing + pose, eulerAngles = new(0, 0, tilt), localScale = Vector3.One }];
    }

    /// <summary>
    /// Builds the machine under the table and returns its component with the parts filled in, so
    /// that BuildMixer can connect flour and water to it.
    /// </summary>
    MixMachine BuildMachine(Transform place)
    {
        var root = Child("Machine", place);
        var machine = root.Add<MixMachine>();
        var motions = Content.Plain("ShopMixer",
            ("idle", "Mixer/idle"), ("打开盖子", "Mixer/open"), ("盖上盖子", "Mixer/close"), ("震动", "Mixer/shake"));
        // Has to stay the first child of root: the tickle below picks the model as
        // root.Transform[0]. Anything added before it would be tickled instead.
        Animated("Mixer", root.Transform, motions, default, tiny);

        var button = Put("MixButton", root.Transform, new(0, 0.1f, -0.14f), 0.105f, 180);
        // Put loads the model by the name MixButton; only afterwards does the object get the name
        // it is known by in the scene.
        button.Name = "搅拌按钮";
        button.Add(new SphereCollider { Radius = 1.2f, IsTrigger = true });
        // It squeaks when it is touched too early.
        AddTickle(root, root.Transform[0].Object, new(0, 0.2f, 0), 0.16f, 0.42f);
        machine.machineBtntippos = Child("ButtonTip", root.Transform, new(0, 0.115f, -0.17f), new(10, 0, 0), 0.05f).Transform;
        machine.clickEffect = Sparks("Press", root.Transform, "SmallStar", new(0, 0.1f, -0.2f), 0.025f, 0.14f, default, rate: 12).Object;
        machine.MixEffect = Sparks("Crumbs", root.Transform, "Puff", new(0, 0.36f, 0), 0.03f, 0.3f, new(0, -0.8f, 0), rate: 16).Object;
        machine.machinelightEffect = Put("MixLight", root.Transform, new(0.115f, 0.15f, -0.125f), 0.018f);
        foreach (var hidden in (SceneObject[])[machine.clickEffect, machine.MixEffect, machine.machinelightEffect]) hidden.Active = false;
        var smoke = Sparks("Smoke", root.Transform, "Puff", new(0, 0.42f, 0.05f), 0.08f, 0.22f, new(0, 0.1f, 0), rate: 7);
        // Unlike the three effects above, smoke is not deactivated. It stays active and silent
        // until it is told to play.
        smoke.PlayOnStart = false;
        machine.SmokingEffect = smoke;

        // Around the button, and it turns in itself.
        var ring = Child("Ring", Child("RingFace", root.Transform, new(0, 0.1f, -0.137f), new(-90, 0, 0)).Transform).Add(new MeshRenderer
        {
            Mesh = Asset<Mesh>("meshes/FlatRing"), SharedMaterial = Asset<Material>("materials/MixRing"),
        });
        machine._mixcircuit = ring.Object;

        // What is in the bowl.
        machine.flour = Child("Flour", root.Transform, new(0, 0.225f, 0));
        // A scale of zero hides the flour until something scales it up. The size 0.105 sits on the
        // child, so scale one on this parent means a full heap. The dough works the same way.
        machine.flour.Transform.LocalScale = default;
        Put("Flour", machine.flour.Transform, default, 0.105f);
        machine.dough = Child("Dough", root.Transform, new(0, 0.225f, 0));
        machine.dough.Transform.LocalScale = default;
        Put("Dough", machine.dough.Transform, default, 0.125f);
        var water = Child("Water", root.Transform, new(0, 0.215f, 0)).Add(new MeshRenderer
        {
            Mesh = Asset<Mesh>("meshes/FlatDisc"), SharedMaterial = Asset<Material>("materials/MixWater"),
        });
        // The field takes the object, while Add gave back the renderer. BuildMixer passes the same
        // object on as Targetwater.
        machine.water = water.Object;
        machine.machineBlade = Child("Blade", root.Transform, new(0, 0.21f, 0)).Transform;
        var floor = Child("Walls", root.Transform, new(0, 0.228f, 0));
        Block(floor, new(0.26f, 0.02f, 0.26f));
        // Eight solid walls, 45 degrees apart, close a ring round the floor. Their inner faces are
        // 0.103 from the middle, where an octagon needs sides of about 0.085; at 0.12 wide they
        // overlap and leave no gap at the corners. Pushed further out, they must also grow wider.
        for (int i = 0; i < 8; i++) Block(Child("Wall", floor.Transform, default, new(0, i * 45, 0)), new(0.12f, 0.22f, 0.03f), new(0, 0.1f, 0.118f));

        machine._createStoshPos = Child("Spout", root.Transform, new(0.24f, 0.075f, -0.01f)).Transform;
        var tray = Put("Tray", place, new(0.43f, 0.002f, -0.08f), 0.07f, 90);
        // Four slots, 1.2 apart and centred on the tray: -1.8, -0.6, 0.6 and 1.8 in the tray's own
        // measure.
        for (int i = 0; i < 4; i++)
            machine._slumpStoshpos[i] = Child($"Slot{i}", tray.Transform, new(-1.8f + i * 1.2f, 0.62f, 0), new(0, 180, 0)).Transform;
        machine.stoshShow = Mark("BaitShow", mixing + new Vector3(0.08f, 0.435f, -0.58f), new(-6, 0, 0), 0.075f);
        // The bursts are made in the order green, yellow, white, red, but Kitchen.Baits counts
        // green 0, red 1, yellow 2, white 3. The switch below translates, so yellow, made second,
        // takes its colours from Baits[2]. A new colour would fall into the last case and look
        // like white.
        foreach (string color in (string[])["绿", "黄", "白", "红"])
        {
            var firework = Sparks("Burst" + color, machine.stoshShow, "Confetti", new(0, 0.8f, 0), 0.042f, 0.75f, new(0, -0.55f, 0), burst: 56);
            // From behind all four balls, at many speeds: else it is a lump that moves.
            firework.ShapeSize = new(3.6f, 0, 0.6f);
            firework.ConeAngle = 55;
            firework.Speed = new(0.12f, 0.75f);
            firework.Life = new(0.8f, 1.5f);
            firework.PlayOnStart = false;
            var bait = Kitchen.Baits[color switch { "绿" => 0, "红" => 1, "黄" => 2, _ => 3 }];
            firework.StartColor = new(Color.Hex(bait.Color), Color.Hex(bait.Speck), Color.Hex(Paint.Yellow), Color.White);
        }
        for (int i = 0; i < 4; i++)
        {
            // Indexed like Kitchen.Baits, not like the order of the bursts above.
            machine.Fishstosh[i] = Put("Bait" + Kitchen.Baits[i].Name, Root("Bait").Transform, default, 0.07f);
            machine.Fishstosh[i].Active = false;
        }
        return machine;
    }
}
