/*
 * Lays out the course's props and the tunes that place them. BuildProps turns each scored stretch
 * into a CourseStretch through Write, which reads the letters beat by beat, and Note, which fixes
 * each letter's spot on a road piece. The same step also fills the pools with their prop
 * templates.
 */
using Lumetto.Zorbly;
using Zorbly.Runner;

namespace Studio;

// Rockets, roadblocks and strips, as the course tells them.
sealed partial class RunnerScene
{
    void BuildProps()
    {
        manager.Object.Add(new Course
        {
            Props = Array.ConvertAll(RunnerProps.OnTheCourse, Prop),
            Rewards = SkyPictures.Templates(Content),
            Stretches = Array.ConvertAll(RunnerCourse.Score, stretch => new CourseStretch
            {
                Tunes = Array.ConvertAll(stretch.Tunes, tune => Write(stretch.From, tune)),
            }),
        });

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

    /// <summary>Puts a tune's letters on the road, in the order in which the car meets them.</summary>
    CourseTune Write(float from, RunnerCourse.Tune tune)
    {
        string[] lanes = [tune.Left, tune.Middle, tune.Right];
        var notes = new List<CourseNote>();
        int row = 0, last = 0;
        for (int beat = 0; beat < lanes.Max(static lane => lane.Length); beat++)
        {
            for (int lane = 0; lane < lanes.Length; lane++)
            {
                char letter = beat < lanes[lane].Length ? lanes[lane][beat] : ' ';
                if (letter == ' ') continue;
                if (letter == '*')
                {
                    // Rockets with fewer than Rest beats between them share a row, and two on one
                    // beat always do. A first rocket at beat Rest or later opens row 1, not row 0,
                    // because last starts at 0.
                    if (beat - last >= RunnerCourse.Rest) row++;
                    last = beat;
                }
                notes.Add(Note(RunnerProps.Named(letter), row, from + beat * RunnerCourse.Beat, (lane - 1) * Road.Lane));
            }
        }
        return new() { Notes = [.. notes] };
    }

    CourseNote Note(string prop, int row, float at, float side)
    {
        // Prop is an index into OnTheCourse, the array from which BuildProps fills Course.Props,
        // so both keep one order. Place is an offset from the piece's position, not a spot in the
        // world.
        var piece = PieceAt(at);
        return new()
        {
            Prop = Array.IndexOf(RunnerProps.OnTheCourse, prop),
            Row = row,
            Piece = piece,
            Place = Land.Road.At(at, side, Land.WaveHeight(at)) - piece.LocalPosition,
            Turn = Land.Road.Yaw(at) + 180,
        };
    }
}
