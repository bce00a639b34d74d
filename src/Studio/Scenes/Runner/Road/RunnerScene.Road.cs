using Lumetto.Zorbly;

namespace Studio;

// The road, its land, and what stands on it.
sealed partial class RunnerScene
{
    readonly Dictionary<int, Transform> pieces = [];

    void BuildRoad()
    {
        pieces.Clear();
        var way = Root("道路").Transform;
        var air = new SceneObject("飞行路", way).Transform;
        var path = manager.Object.Add<PathManager>();
        var points = new List<Transform>();
        for (int i = 0; i < Land.Road.Count; i++)
        {
            float at = i * Road.Step;
            // Over the waves the car finds its way itself, and the path goes on behind them.
            if (Land.IsWaves(at)) continue;
            var point = new SceneObject($"{i}", at is >= Land.TakeOff and < Land.Landing ? air : way).Transform;
            point.LocalPosition = Land.Road.Point(i);
            points.Add(point);
        }
        path.pppp = [.. points];

        var land = Root("Land").Transform;
        var shown = manager.Object.Add(new EffectController { distance = 215 });
        for (float from = 0; from < Land.Road.Length; from += Land.PieceLength)
        {
            float to = MathF.Min(from + Land.PieceLength, Land.Road.Length);
            var piece = new SceneObject($"{from}", land);
            piece.Transform.LocalPosition = Land.Middle(from, to);
            piece.Active = from < 200;
            new SceneObject("Ground", piece.Transform).Add<MeshRenderer>().Mesh = Content.Get<Mesh>($"land/{from}");
            pieces[(int)(from / Land.PieceLength)] = piece.Transform;
            shown.effectList.Add(piece);
        }
    }

    /// <summary>Puts a copy of a model beside the road or on it, facing the coming car, as a part of the land around it.</summary>
    /// <param name="model">Its name.</param>
    /// <param name="distance">Along the road.</param>
    /// <param name="side">To the right.</param>
    /// <param name="height">Over the road; on the ground if not given.</param>
    SceneObject PutBeside(string model, float distance, float side, float? height = null, float scale = 1, float turn = 0, bool isFar = false)
    {
        var thing = Put(model, PieceAt(distance), default, scale, 0, isFar);
        Stand(thing.Transform, distance, side, height, turn);
        return thing;
    }

    /// <summary>Puts a copy of a prop on the road.</summary>
    SceneObject PutProp(string name, float distance, float side, float height = 0)
    {
        var prop = Content.Get<SceneObject>("props/" + name).Copy(PieceAt(distance));
        Stand(prop.Transform, distance, side, height, 0);
        return prop;
    }

    static void Stand(Transform thing, float distance, float side, float? height, float turn)
    {
        var place = height is { } over ? Land.Road.At(distance, side, over) : Land.Stand(distance, side);
        thing.LocalPosition = place - thing.Parent!.LocalPosition;
        thing.LocalEuler = new(0, Land.Road.Yaw(distance) + 180 + turn, 0);
    }

    /// <summary>An invisible box across the road.</summary>
    SceneObject Zone(string name, float distance, float side = 0, float width = 13, float depth = 2)
    {
        var piece = PieceAt(distance);
        var zone = new SceneObject(name, piece);
        zone.Transform.LocalPosition = Land.Road.At(distance, side, 2) - piece.LocalPosition;
        zone.Transform.LocalEuler = new(0, Land.Road.Yaw(distance), 0);
        zone.Add(new BoxCollider { IsTrigger = true, Size = new(width, 8, depth) });
        return zone;
    }

    Transform PieceAt(float distance) => pieces[Math.Clamp((int)(distance / Land.PieceLength), 0, pieces.Count - 1)];
}
