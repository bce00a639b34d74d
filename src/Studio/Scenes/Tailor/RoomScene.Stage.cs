using DressingHouse;

namespace Studio.Tailor;

sealed partial class RoomScene
{
    Catwalk BuildStage()
    {
        var stage = Root("Stage").Transform;
        stage.LocalPosition = new(far, 0, 0);
        Put("RoomFloor", stage, new(0, -0.42f, 0), 10);
        Put("StageBack", stage, new(0, 0, 5.2f), 1.25f, 180);
        var way = Put("Runway", stage, default, 10, 180);
        way.Add(new BoxCollider { Center = new(0, 0.05f, 0), Size = new(0.9f, 0.32f, 1) });
        var walk = way.Add(new Catwalk
        {
            Album = parts.Album, Cheer = Sound("effects/cheer"), Click = Sound("dressing/camera"), Win = Sound("effects/win"), Drums = Sound("effects/drum_roll"), Music = Music("show", isPlaying: false),
        });
        walk.View = Spot("ViewStage", new(far, 3.1f, -11), new(far, 1.35f, 0));
        walk.Entrance = Spot("Entrance", new(far, 0, 3.6f), new(far, 0, 5));
        walk.Front = Spot("Front", new(far, 0, -1.6f), new(far, 0, 0));
        foreach (var (who, x, z, scale) in ((string, float, float, float)[])[("Hippo", -3.2f, 0.7f, 0.95f), ("Hedgehog", 2.9f, 0.9f, 0.9f), ("Rabbit", -2.9f, -1.9f, 0.85f), ("Octopus", 3.1f, -1.7f, 0.8f)])
        {
            var fan = Put(who, stage, new(x, -0.4f, z), scale, 180 + (x > 0 ? 38 : -38));
            walk.Fans.Add(fan.Get<Animator>()!);
        }
        foreach (float x in (float[])[-2.4f, 0, 2.4f]) Beam(stage, x);
        walk.Flashes = Puffs("Flashes", stage, "Glow", new(0.6f, 1.5f), 0);
        walk.Flashes.PlayOnStart = true;
        walk.Flashes.Loop = true;
        walk.Flashes.Life = new(0.12f, 0.3f);
        walk.Flashes.Shape = ParticleShape.Box;
        walk.Flashes.ShapeSize = new(7, 0.8f, 0.5f);
        walk.Flashes.Transform.LocalPosition = new(0, 0.7f, -1.5f);
        walk.Confetti = Puffs("Confetti", stage, "SmallStar", new(0.14f, 0.34f), 0);
        walk.Confetti.Rate = 60;
        walk.Confetti.Duration = 4;
        walk.Confetti.Shape = ParticleShape.Box;
        walk.Confetti.ShapeSize = new(7, 0.2f, 4);
        walk.Confetti.Transform.LocalPosition = new(0, 5, -1);
        walk.Confetti.Pull = new(0, -1.6f, 0);
        walk.Confetti.Life = new(2, 3);
        walk.Confetti.Spin = new(-220, 220);
        walk.Confetti.SizeOverLife = AnimationCurve.Linear(0, 1, 1, 0.6f);
        return walk;
    }

    void Beam(Transform stage, float x)
    {
        var lamp = Put("Spotlight", stage, new(x, 5.1f, 0.4f), 1, 0);
        lamp.Transform.LocalEuler = new(18, 0, x * 5);
    }
}
