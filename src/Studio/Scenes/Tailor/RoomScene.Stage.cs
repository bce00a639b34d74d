/*
 * Builds the show, which stands 100 units to the right of the room, and hands it back as one
 * Catwalk that holds its places, evening light, sounds, fans and effects. BuildStage reads
 * parts.Album, so the album has to exist before it runs. Models and effects hang below the stage
 * root and use its coordinates, whereas the places made by Spot are roots of their own and carry
 * far in their x.
 */
using DressingHouse;

namespace Studio.Tailor;

sealed partial class RoomScene
{
    Catwalk BuildStage()
    {
        var stage = Root("Stage").Transform;
        stage.LocalPosition = new(far, 0, 0);
        Put("RoomFloor", stage, new(0, -0.42f, 0), 10);
        Put("StageBack", stage, new(0, 0, 5.2f), 12.5f, 180);
        Put("StageStar", stage, new(0, 3.25f, 4.6f), 0.85f, 180);
        var way = Put("Runway", stage, default, 10, 180);
        // These sizes are multiplied by the runway's scale of 10: 0.9 by 0.32 by 1 becomes 9 by
        // 3.2 by 10 units, much wider than the 3 units of the runway itself.
        way.Add(new BoxCollider { Center = new(0, 0.05f, 0), Size = new(0.9f, 0.32f, 1) });
        var walk = way.Add(new Catwalk
        {
            Album = parts.Album, Cheer = Sound("effects/cheer"), Click = Sound("dressing/camera"), Win = Sound("effects/win"),
            Drums = Sound("effects/drum_roll"), Music = Music("show", isPlaying: false),
        });
        walk.Lights = Root("Evening");
        walk.Lights.Add<SceneLook>().Look = new()
        {
            Sun = new(1.05f, 0.9f, 0.8f), FromAbove = new(0.78f, 0.68f, 1), FromBelow = new(0.75f, 0.45f, 0.7f),
            Tint = new(0.96f, 0.9f, 1), ToSun = new(0, 0.8f, -0.9f),
        };
        walk.Lights.Active = false;
        walk.View = Spot("ViewStage", new(far, 2.9f, -9.6f), new(far, 1.5f, 0));
        walk.Entrance = Spot("Entrance", new(far, 0, 3.6f), new(far, 0, 5));
        // The lens in AddAlbum aims 1.25 above this very spot, so the two have to be moved
        // together.
        walk.Front = Spot("Front", new(far, 0, -1.6f), new(far, 0, 0));
        AddFan("Hippo", -2.6f, 1.7f, 0.95f);
        AddFan("Hedgehog", 2.7f, 1.4f, 0.9f);
        AddFan("Rabbit", -3, -1.2f, 0.8f);
        AddFan("Octopus", 2.9f, -1.1f, 0.5f, height: 0.05f); // its arms hang below it
        var light = Content.Add("materials/Beam", new Material("Glow") { Color = Color.Hex(0xffe9a0, 0.3f), MainTexture = Sprite("Beam").Texture });
        var cone = new Lightbeam { Settings = new() { RadiusTop = 0.12f, RadiusBottom = 0.95f, Length = 5.4f } };
        var beam = Content.Add("meshes/Beam", cone.GenerateMesh(reverseDirection: false));
        foreach (float x in (float[])[-2.9f, 2.9f]) Beam(stage, x, beam, light); // none in the middle, where it would veil those who wait
        // Rate 0 gives no steady stream. The confetti below pours 60 a second for 4 seconds once
        // it is started, about 240 pieces.
        walk.Flashes = Content.AddEffect("Flashes", stage, "Glow", new()
        {
            Rate = 0, Duration = 0.5f, Shape = ParticleShape.Box, ShapeSize = new(7, 0.8f, 0.5f), Life = new(0.12f, 0.3f), Speed = new(0.5f, 1.8f),
            Size = new(0.6f, 1.5f),
        }, new(0, 0.7f, -1.5f));
        walk.Confetti = Content.AddEffect("Confetti", stage, "BrushDot", new()
        {
            Rate = 60, PlayOnStart = false, Loop = false, Duration = 4, Shape = ParticleShape.Box, ShapeSize = new(7, 0.2f, 4), Life = new(2, 3),
            Speed = new(0.5f, 1.8f), Size = new(0.14f, 0.34f), SizeOverLife = AnimationCurve.Linear(0, 1, 1, 0.6f), Spin = new(-220, 220),
            Pull = new(0, -1.6f, 0), StartColor = Paint.Any(0xff4f4a, 0xffc72e, 0x3d9dff, 0xff7fc8, 0x55c94a),
        }, new(0, 5, -1));
        return walk;

        // A fan on the right is turned to 218 degrees and one on the left to 142, so both look
        // inwards and towards the viewer.
        void AddFan(string animal, float x, float z, float size, float height = -0.4f)
        {
            var fan = Put(animal, stage, new(x, height, z), size, 180 + (x > 0 ? 38 : -38));
            walk.Fans.Add(fan.Get<Animator>()!);
        }
    }

    void Beam(Transform stage, float x, Mesh cone, Material light)
    {
        var lamp = Put("Spotlight", stage, new(x, 4.9f, 0.6f), 0.8f);
        // The lean is mirrored: x = 2.9 gives -17.4 degrees and x = -2.9 gives 17.4, so each lamp
        // points down and in towards the middle. The beam is its child and leans with it.
        lamp.Transform.LocalEuler = new(12, 0, -x * 6);
        new SceneObject("Beam", lamp.Transform).Add(new MeshRenderer { Mesh = cone, SharedMaterial = light });
    }
}
