using Lumetto.Zorbly;

namespace Studio;

// Rockets, roadblocks and strips, as the course tells them.
sealed partial class RunnerScene
{
    void BuildProps()
    {
        var groups = manager.Object.Get<ObjectShow>()!.AllObjects;
        foreach (var (from, left, middle, right) in RunnerCourse.Score)
        {
            Lay(-1, left);
            Lay(0, middle);
            Lay(1, right);

            void Lay(int lane, string notes)
            {
                for (int i = 0; i < notes.Length; i++)
                {
                    if (notes[i] == ' ') continue;
                    float at = from + i * RunnerCourse.Beat, height = Land.WaveHeight(at);
                    var prop = PutProp(RunnerProps.Named(notes[i]), at, lane * Road.Lane, height);
                    if (notes[i] is not ('*' or '>')) groups.Add(prop);
                }
            }
        }

        var pools = Root("Pools").Add<PropsPools>();
        pools.Transform.LocalPosition = new(0, -500, 0); // out of sight until they are placed
        pools.zhangai1 = Prop("Barrier");
        pools.zhangai2 = Prop("Cones");
        pools.zhangai3 = Prop("Hay");
        pools.paozhang = Prop(RunnerProps.Cracker);
        pools.jiasu = Prop("Mat");
        pools.rongqiPreb = Prop("Row");
        pools.zhangaiCount = 4;
        pools.rongqiCount = 6;

        SceneObject Prop(string name) => Content.Get<SceneObject>("props/" + name);
    }
}
