using Lumetto.Zorbly;
using Zorbly.Runner;

namespace Studio;

/// <summary>What stands on the road and answers the car, ready to be copied.</summary>
static class RunnerProps
{
    public const string Cracker = "Cracker", Charger = "Charger";

    /// <summary>How deep below a thing the car still touches it: on the crest of a wave only the car's picture is as high as that.</summary>
    const float depth = 2.5f;

    static readonly RunnerProp[] all =
    [
        // Fireworks are caught from far, roadblocks met only in the middle: help that stays unnoticed.
        new(Cracker, Zhangai.propType.炮仗, zhangaiType.炮仗, new(2, 2.3f, 1.5f)),
        new("Barrier", Zhangai.propType.路障, zhangaiType.障碍1, new(1.3f, 2, 0.5f)),
        new("Cones", Zhangai.propType.路障, zhangaiType.障碍2, new(1.3f, 2, 0.5f)),
        new("Hay", Zhangai.propType.路障, zhangaiType.障碍3, new(1.3f, 2, 0.5f)),
        new("球", Zhangai.propType.路障, zhangaiType.None, new(1.6f, 2.4f, 1.4f)),
        new("Mat", Zhangai.propType.加速带, zhangaiType.加速带, new(2.6f, 2, 3)),
    ];

    /// <summary>What a tune may put on the road.</summary>
    public static readonly string[] OnTheCourse = [.. all.Select(static prop => prop.Name)];

    public static string Named(char letter) => letter switch
    {
        '*' => Cracker,
        '1' => "Barrier",
        '2' => "Cones",
        '3' => "Hay",
        'o' => "球",
        _ => "Mat",
    };

    public static void AddRunnerProps(this Pack pack)
    {
        foreach (var (name, kind, pool, reach) in all)
        {
            var prop = SceneObject.NewTemplate(name);
            prop.Add<MeshRenderer>().Mesh = pack.Get<Mesh>("meshes/" + (name == "球" ? "BeachBall" : name));
            Answer(prop, kind, reach).type = pool;
            var touch = prop.Get<BoxCollider>()!;
            touch.Size += new Vector3(0, depth, 0);
            touch.Center -= new Vector3(0, depth / 2, 0);
            if (name == Cracker)
            {
                prop.Add<Spinning>();
                prop.Transform.LocalScale = new(1.3f); // each one counts
            }
            pack.Add("props/" + name, prop);
        }

        // Containers for a row: lanes as those see them who come towards it.
        var row = SceneObject.NewTemplate("Row");
        for (int lane = 0; lane < 3; lane++)
            new SceneObject($"{lane + 1}", row.Transform).Transform.LocalPosition = new((1 - lane) * Road.Lane, 1, 0);
        pack.Add("props/Row", row);

        // Its x runs along the road.
        var charger = SceneObject.NewTemplate(Charger);
        var station = pack.Get<SceneObject>("models/" + Charger).Copy(charger.Transform);
        station.Transform.LocalEuler = new(0, 90, 0);
        Answer(new("Zone", charger.Transform), Zhangai.propType.充电道具, new(3, 4, 10));
        pack.Add("props/" + Charger, charger);
    }

    /// <summary>Lets something answer the car that comes so near.</summary>
    public static Zhangai Answer(SceneObject thing, Zhangai.propType kind, Vector3 reach)
    {
        thing.Add(new BoxCollider { IsTrigger = true, Size = reach, Center = new(0, reach.Y / 2, 0) });
        var answer = thing.Add(new Zhangai { _prop = kind });
        return answer;
    }

    readonly record struct RunnerProp(string Name, Zhangai.propType Kind, zhangaiType Pool, Vector3 Reach);
}
