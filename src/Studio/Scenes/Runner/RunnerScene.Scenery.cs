/*
 * Dresses the road from meadow to evening with plants, buildings, animals, balloons and lamps.
 * BuildScenery runs the lands in driving order and hands one seeded Random to those that scatter
 * things. Fixed landmarks are listed by distance along the road and by side, where negative is
 * left and positive is right. Scattered plants go through Grow or GrowRight to Plant, and nearly
 * everything ends in PutBeside, which sets a model beside the road.
 */
namespace Studio;

// What makes each land itself.
sealed partial class RunnerScene
{
    /// <summary>
    /// Every is the mean gap between two plants of the kind, Near and Far bound the distance from
    /// the middle of the road, and Spread is the share by which Size may vary: 1.5 with 0.25 gives
    /// 1.125 to 1.875.
    /// </summary>
    readonly record struct Growth(string Model, float Every, float Near, float Far, float Size, float Spread = 0.25f);

    void BuildScenery()
    {
        // The fixed seed makes each build draw the same numbers. All lands share this one
        // sequence, so one more draw in Meadow moves the clouds, palms and evening trees as well.
        var chance = new Random(5);
        Meadow(chance);
        Bridge();
        Sky(chance);
        Coast(chance);
        Evening(chance);
    }

    void Meadow(Random chance)
    {
        // Planting stops 10 before the bridge, starts again 8 behind it and ends 10 before the
        // take-off, so nothing grows on the bridge or where the car leaves the ground.
        Grow(chance, 0, Land.BridgeFrom - 10,
            new("Flower", 7, 5.8f, 9, 1.5f),
            new("Bush", 17, 7.5f, 14, 1.7f),
            new("Tree", 15, 10, 34, 2.3f),
            new("Pine", 19, 14, 44, 2.7f),
            new("Mushroom", 31, 6.5f, 10, 1.5f));
        Grow(chance, Land.BridgeTo + 8, Land.TakeOff - 10,
            new("Flower", 8, 6.2f, 9, 1.5f),
            new("Bush", 15, 7.5f, 13, 1.7f),
            new("Pine", 13, 11, 34, 2.7f));
        foreach (float at in (float[])[24, 196, 310, 446]) PutBeside("Flags", at, 0, 0);
        PutBeside("House", 70, 15, scale: 2.6f, turn: -20);
        PutBeside("House", 352, -17, scale: 2.8f, turn: 25);
        foreach (var (at, side) in ((float, float)[])[(132, -21), (268, 24), (500, -22)])
            PutBeside("Windmill", at, side, scale: 2.4f, turn: side > 0 ? -25 : 25);
        AirBalloons(1.7f, new(110, 26, 12), new(230, -30, 17), new(400, 30, 15));
        Cheer(
            new("Rabbit", 46, -7.6f), new("Hedgehog", 104, 7.4f), new("Hippo", 184, -8),
            new("Rabbit", 322, 7.6f), new("Hedgehog", 420, -7.4f), new("Hippo", 530, 8));
    }

    void Bridge()
    {
        // Four places and two sides make eight towers. The outer pairs follow the bridge's ends,
        // but 642 and 696 are fixed and must be moved by hand if the bridge moves.
        foreach (float at in (float[])[Land.BridgeFrom + 6, 642, 696, Land.BridgeTo - 6])
            foreach (float side in (float[])[-6.2f, 6.2f]) PutBeside("Tower", at, side, 0);
        PutBeside("Boat", 640, -30, -8.3f, 2.6f, 60);
        PutBeside("Boat", 690, 27, -8.3f, 2.2f, -70);
        PutBeside("Whale", 668, -52, -8.6f, 3.4f, 60);
        Vault(646, 0);
        Vault(700, 1);
    }

    /// <summary>A whale that jumps over the road, and the water that it falls into.</summary>
    void Vault(float at, int number)
    {
        // Height of the water under the bridge, a little below the boats and the resting whale in
        // Bridge.
        const float river = -8.65f;
        var water = new SceneObject("Ripples", PieceAt(at));
        Stand(water.Transform, at, 20, river, 0);
        water.Add<MeshRenderer>().Mesh = Content.Get<Mesh>("land/ripples");
        // The wave starts switched off, and the Stone on the vaulter below gets a reference to it.
        // Hence the water is built before the whale.
        var ripples = water.Add(new Lumetto.Zorbly.Wave
        {
            limit1 = 1, limit2 = -1, WaveRange = 0.3f, WaveSpeed = 4, _weightValue = 0.8f, Enabled = false,
        });
        var vaulter = new SceneObject("Vaulter", PieceAt(at));
        Stand(vaulter.Transform, at, 0, 0, -90);
        // The number picks the motion, so each call of Vault needs a controller of its own: 0
        // loads motions/Vault0 and 1 loads motions/Vault1.
        vaulter.Add(new Animator { Controller = Content.Get<RuntimeAnimatorController>($"motions/Vault{number}") });
        vaulter.Add(new Lumetto.Zorbly.Stone { bolang = ripples });
        Put("Whale", new SceneObject("Root", vaulter.Transform).Transform, default, 2.4f);
    }

    void Sky(Random chance)
    {
        for (float at = Land.TakeOff + 24; at < Land.Landing - 30; at += 19)
        {
            // The first factor is -1 or 1 and the second at least 10, so a cloud's middle never
            // comes nearer than 10 to the middle of the road, where the car flies.
            float side = (chance.Next(2) * 2 - 1) * Between(chance, 10, 30);
            PutBeside(chance.Next(2) == 0 ? "Cloud" : "CloudSmall", at, side, Between(chance, -3, 10), Between(chance, 3, 6), isFar: true);
        }
        AirBalloons(1.5f, new(880, -15, 2), new(960, 17, 5), new(1040, -18, 7), new(1110, 15, 3));
        foreach (var (at, side) in ((float, float)[])[(905, -9), (990, 10), (1085, -9)]) PutBeside("Balloons", at, side, 0, 1.4f);
        foreach (var (at, lane) in ((float, int)[])[(912, 1), (1008, -1), (1104, 1)]) Ring(at, lane);
    }

    void Coast(Random chance)
    {
        (float, float)[] beaches =
        [
            (Land.Landing + 14, Land.FirstWaves - 8),
            (Land.FirstWavesEnd + 8, Land.SecondWaves - 8),
            (Land.SecondWavesEnd + 8, Land.ThirdGate - 4),
        ];
        // The beaches are the stretches between the waves. Each ends 8 before a wave and begins 8
        // after it, and the last stops 4 before the third gate. Plants keep to the right,
        // sunshades to the left.
        foreach (var (from, to) in beaches)
        {
            GrowRight(chance, from, to,
                new("Palm", 13, 8, 26, 2.1f),
                new("Shell", 12, 6, 9, 1.1f),
                new("Starfish", 17, 6, 9, 1.1f),
                new("Rock", 23, 9, 16, 1.8f));
            for (float at = from + 6; at < to; at += 21) PutBeside("Sunshade", at, -7.5f, scale: 1.7f);
        }
        Cheer(new("Crab", 1244, -7), new("Turtle", 1448, 7.4f), new("Octopus", 1462, -8), new("Crab", 1640, 7));
        PutBeside("Lighthouse", 1440, 22, scale: 1.7f);
        RoadSpot[] boats =
        [
            new(1300, -24, Turn: 30), new(1345, 27, Turn: -40), new(1400, -34, Turn: 80),
            new(1510, 24, Turn: 20), new(1560, -26, Turn: -60), new(1600, 33, Turn: 60),
        ];
        foreach (var spot in boats) PutBeside("Boat", spot.At, spot.Side, -0.6f, 2, spot.Turn);
        PutBeside("Whale", 1330, 44, -1, 4, -60);
        PutBeside("Whale", 1546, -46, -1, 4, 70);
    }

    void Evening(Random chance)
    {
        Grow(chance, Land.ThirdGate + 30, Land.Finish - 20,
            new("Flower", 12, 6.2f, 9, 1.5f),
            new("Bush", 17, 9, 16, 1.7f),
            new("Tree", 17, 13, 36, 2.3f),
            new("Pine", 21, 16, 44, 2.7f));
        // The left lantern stands 6 before the spot and the right one 6 after it. With a step of
        // 24 this gives one lantern every 12, on alternating sides: at 12, 24, 36 and 48 past the
        // third gate.
        for (float at = Land.ThirdGate + 18; at < Land.Finish - 10; at += 24)
            foreach (int side in (int[])[-1, 1]) Shine(PutBeside("Lantern", at + side * 6, side * 6.9f, scale: 1.3f, turn: side > 0 ? 180 : 0), side);
        foreach (float at in (float[])[1740, 1812, 1890, 1965, 2040, 2115, 2190, 2265, 2340, 2400, 2450, 2490]) PutBeside("Lights", at, 0, 0);
        // Both ends count: 2140, 2148, 2156, 2164, 2172 and 2180 make six arches.
        for (float at = 2140; at <= 2180; at += 8) PutBeside("Lights", at, 0, 0); // a tunnel of lamps
        // One step is the length of a road piece, which spreads the lamps evenly over the pieces
        // that carry them.
        for (float at = 2190; at < Land.Finish - 30; at += Land.PieceLength) SkyLamps(at);
        AirBalloons(1.7f, new(1850, -24, 13), new(1900, 22, 10), new(2010, -28, 16), new(2225, 24, 13), new(2300, -22, 11), new(2390, 26, 15));
        Stalls(
            (1756, 12), (1830, -12), (1932, 12), (1998, -12), (2058, 12), (2076, -12), (2106, 12),
            (2180, -12), (2232, 12), (2290, -12), (2352, 12), (2418, -12), (2436, 12), (2466, -12));
        Cheer(
            new("Rabbit", 1764, 8), new("Hippo", 1838, -8.4f), new("Hedgehog", 1924, 7.8f), new("Rabbit", 2006, -8),
            new("Hippo", 2066, 8.6f), new("Hedgehog", 2084, -7.8f), new("Rabbit", 2112, 8), new("Turtle", 2196, -8),
            new("Hippo", 2262, 8.4f), new("Hedgehog", 2330, -8), new("Rabbit", 2396, 8), new("Hippo", 2426, -8.4f),
            new("Hedgehog", 2444, 7.8f), new("Rabbit", 2472, -8));
    }

    void AirBalloons(float scale, params ReadOnlySpan<RoadSpot> spots)
    {
        foreach (var spot in spots) PutBeside("AirBalloon", spot.At, spot.Side, spot.Height, scale);
    }

    void Stalls(params ReadOnlySpan<(float At, float Side)> places)
    {
        foreach (var (at, side) in places) PutBeside("Stall", at, side, scale: 1.5f, turn: side > 0 ? 35 : -35);
    }

    /// <summary>Lamps of paper that rise into the night on both sides of the road.</summary>
    void SkyLamps(float at)
    {
        // The lamps have no speed of their own, so only the slight upward pull lifts them. They
        // live in the space of their road piece and not in the world's.
        foreach (int side in (int[])[-1, 1])
        {
            var lamps = Content.AddBurst("SkyLamps", PieceAt(at), "SkyLamp", 12, new()
            {
                InWorld = false, Shape = ParticleShape.Box, ShapeSize = new(17, 8, 30), Speed = 0, Pull = new(0, 0.03f, 0),
                Life = new(50, 60), Size = new(2.4f, 4.6f), SizeOverLife = AnimationCurve.Linear(0, 1, 1, 1),
                StartColor = Paint.Any(0xffffff, 0xffd9c8, 0xffe6a8),
            });
            // Nothing else here sets the burst off, so it has to begin with the scene.
            lamps.PlayOnStart = true;
            Stand(lamps.Transform, at, side * 25, 15, 0);
        }
    }

    /// <summary>The light around a lantern, turned towards the coming car.</summary>
    void Shine(SceneObject lantern, int side)
    {
        var glow = new SceneObject("Shine", lantern.Transform).Add(new SpriteRenderer
        {
            Sprite = Content.Get<Sprite>("pictures/Glow"), SharedMaterial = Content.Get<Material>("materials/Glow"),
            Color = Color.Hex(0xff9a3c, 0.75f),
        });
        // The lanterns of a pair stand half a turn apart. The same x therefore mirrors the glow
        // across the road, while z changes its sign to keep both glows on the same side along the
        // road.
        glow.Transform.LocalPosition = new(1.1f, 2.55f, side > 0 ? -0.6f : 0.6f);
        glow.Transform.LocalScale = new(4.2f, 4.2f, 1);
    }

    /// <summary>Friends who wave at the car.</summary>
    void Cheer(params ReadOnlySpan<Guest> friends)
    {
        // The sign of the side turns each friend 40 degrees one way or the other, so that both
        // sides mirror each other.
        foreach (var (who, at, side, _) in friends)
            MakeTouchable(PutBeside(who, at, side, scale: 1.5f, turn: side > 0 ? 40 : -40, isFar: true));
    }

    /// <summary>Jumps when a finger touches it, each kind with another voice.</summary>
    static void MakeTouchable(SceneObject friend)
    {
        friend.Add(new BoxCollider { IsTrigger = true, Center = new(0, 1, 0), Size = new(1.8f, 2.2f, 1.4f) });
        // The object's name chooses the voice, so PutBeside has to leave the model's name on it.
        // The last case serves the Hippo, and would also take any new or renamed friend without a
        // word.
        var (pitch, greeting) = friend.Name switch
        {
            "Rabbit" => (1.3f, "wave"),
            "Hedgehog" => (1.1f, "wave"),
            "Crab" => (1.4f, "happy"),
            "Turtle" => (0.9f, "happy"),
            "Octopus" => (1, "happy"),
            _ => (0.7f, "happy"),
        };
        friend.Add(new Zorbly.Runner.Onlooker { Pitch = pitch, Greeting = greeting });
    }

    /// <summary>
    /// Builds four things for one ring: the model, the trigger in it, a second trigger 9 earlier
    /// for the sound, and sparks that hang on the first trigger. The ring at 912 is thus heard from
    /// 903 on. The lane is -1, 0 or 1.
    /// </summary>
    void Ring(float at, int lane)
    {
        PutBeside("Ring", at, lane * Road.Lane, 0.8f, scale: 0.85f);
        var zone = Trigger(Lumetto.Zorbly.TriggersManager.TriggerType.光圈, at, lane * Road.Lane, 3.4f);
        zone.lightingIndex = "1";
        Trigger(Lumetto.Zorbly.TriggersManager.TriggerType.光圈声音, at - 9, lane * Road.Lane, 3.4f);
        Content.AddBurst("Sparks", zone.Transform, "SmallStar", 26, new()
        {
            Duration = 0.1f, StartColor = Paint.Any(0xffffff, 0xffe27a, 0xff9ad0), Shape = ParticleShape.Circle, ShapeSize = new(2),
            Speed = new(2, 6), Life = new(0.5f, 0.9f), Size = new(0.4f, 0.9f),
        });
    }

    /// <summary>On both sides, in turn and never in a row.</summary>
    void Grow(Random chance, float from, float to, params ReadOnlySpan<Growth> kinds)
    {
        // Each kind walks the stretch by itself, so plants of different kinds may stand close
        // together. The first comes within one Every of the start, and each further gap is 0.6 to
        // 1.4 times Every: 9 to 21 for the meadow's trees. The side is drawn anew for each plant.
        // An empty or reversed stretch gets none.
        foreach (var kind in kinds)
            for (float at = from + chance.NextSingle() * kind.Every; at < to; at += kind.Every * Between(chance, 0.6f, 1.4f))
                Plant(chance, kind, at, chance.Next(2) * 2 - 1);
    }

    /// <summary>
    /// The same walk as in Grow, with the side fixed to the right. It draws no number for the side,
    /// so swapping one for the other changes all that is scattered later.
    /// </summary>
    void GrowRight(Random chance, float from, float to, params ReadOnlySpan<Growth> kinds)
    {
        foreach (var kind in kinds)
            for (float at = from + chance.NextSingle() * kind.Every; at < to; at += kind.Every * Between(chance, 0.6f, 1.4f))
                Plant(chance, kind, at, 1);
    }

    void Plant(Random chance, Growth kind, float at, int side)
    {
        // The product of two draws leans towards zero and averages a quarter, so plants crowd near
        // the road and thin out behind. A tree between 10 and 34 stands at 16 on average.
        float away = float.Lerp(kind.Near, kind.Far, chance.NextSingle() * chance.NextSingle());
        float size = kind.Size * (1 + kind.Spread * Between(chance, -1, 1));
        PutBeside(kind.Model, at, side * away, scale: size, turn: Between(chance, -40, 40), isFar: true);
    }

    /// <summary>
    /// Works with a negative start too. NextSingle stays below 1, so the upper end is a bound and
    /// not a value to count on.
    /// </summary>
    static float Between(Random chance, float from, float to) => from + (to - from) * chance.NextSingle();
}
