using Lumetto.Zorbly;

namespace Studio;

// Two stretches of sea on which the car surfs.
sealed partial class RunnerScene
{
    void BuildWaves()
    {
        var path = manager.Object.Get<PathManager>()!;
        path.bolangPath = Waves(0, Land.FirstWaves, Land.FirstWavesEnd, "波浪");
        path.bolangPath2 = Waves(1, Land.SecondWaves, Land.SecondWavesEnd, "最后一个波浪");
    }

    /// <summary>Little whales that play beside the car while it surfs.</summary>
    SceneObject Leapers(Transform place, float from, float to)
    {
        var all = new SceneObject("Leapers", place);
        int number = 0;
        for (float at = from + 30; at < to - 10; at += 22)
        {
            var leaper = new SceneObject("Leaper", all.Transform);
            Stand(leaper.Transform, at, number % 2 == 0 ? -11 : 11, 0.5f, 180);
            leaper.Add<Animator>().Controller = Content.Get<RuntimeAnimatorController>($"motions/Leap{number++ % RunnerMotions.Leaps}");
            Put("Whale", new SceneObject("Root", leaper.Transform).Transform, default, 1.1f, 0, isFar: true);
        }
        all.Active = false;
        return all;
    }

    /// <summary>The sea, its entry, its camera point and its exit. Gives the points along its middle.</summary>
    List<Transform> Waves(int number, float from, float to, string name)
    {
        var place = Root(name).Transform;
        var sea = new SceneObject("Sea", place) { Layer = 9 };
        sea.Transform.LocalPosition = Land.Middle(from, to);
        // What is seen moves, what carries the car doesn't.
        var mesh = new SceneObject("Root", sea.Transform).Add<MeshRenderer>().Mesh = Content.Get<Mesh>($"land/waves{number}");
        sea.Add(new MeshCollider { Mesh = mesh, IsTrigger = true }); // rays feel it; the car would bump into its edge
        var swell = sea.Add(new Animator { Controller = Content.Get<RuntimeAnimatorController>("motions/Swell") });
        var leapers = Leapers(place, from, to);

        var points = new List<Transform>();
        for (float at = from; at < to + 40; at += Road.Step) points.Add(Point(at, 0));

        var entry = WaveZone("Entry", from + 2).Add(new BolangTrigger
        {
            target = [Point(to + 16, -Road.Lane), Point(to + 16, 0), Point(to + 16, Road.Lane)],
        });
        // First, since the car asks for its way as soon as it swims.
        WaveZone("相机设置点", from - 5).Add(new BolangTrigger
        {
            bolangIndex = number, target = entry.target, anim = [swell], meshBuilder = leapers,
        });
        WaveZone("Exit", to + 1).Add(new BolangExit { anim = [swell], meshBuilder = leapers });
        // What lies behind needn't be drawn.
        WaveZone("Behind", to + 54).Add(new OpenBolang { bolang = sea, isShow = false });
        return points;

        SceneObject WaveZone(string what, float at)
        {
            var zone = Zone(what, at);
            zone.Transform.SetParent(place);
            return zone;
        }

        Transform Point(float at, float side)
        {
            var point = new SceneObject($"{at}", place).Transform;
            point.LocalPosition = Land.Road.At(at, side);
            return point;
        }
    }
}
