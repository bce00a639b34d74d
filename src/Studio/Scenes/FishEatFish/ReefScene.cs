/*
 * Puts together the reef scene: the main camera, the reef, the spawner of other fish, the screens
 * and the game manager with its tables. Build calls the steps in an order that matters, because
 * later steps look up by name what earlier ones made. Places in the sea are empty objects below
 * one Points root, made by Point and handed to the components as transforms. Several tables run
 * parallel to School.Forms or Hunters.Forms, so one index must mean the same fish in all of them.
 */
using Lumetto.LittleGame.FishEatFish;
using Zorbly.FishEatFish;

namespace Studio.FishEatFish;

/// <summary>The whole game is one scene: the reef, its tables, and the screens before it.</summary>
/// <param name="recorded">The repository's folder of recorded content.</param>
sealed partial class ReefScene(string recorded) : SceneDesign
{
    /// <summary>Half the size of the map, on the plane of the child's fish.</summary>
    const float mapX = 7, mapY = 2.85f;

    public override string Name => EatFishGameManager.SceneName;

    /// <summary>
    /// BuildCamera goes before BuildSpawner, which finds MapLow and MapHigh below points.
    /// BuildScreens goes before BuildManager, which searches ui, and before the camera can be given
    /// its UIToWorldPoint.
    /// </summary>
    protected override void Build()
    {
        var points = Root("Points").Transform;
        var camera = BuildCamera(points);
        BuildReef();
        BuildSpawner(points);
        var screens = BuildScreens(out var ui);
        BuildManager(points, ui);
        camera.uIToWorldPoint = screens.Get<UIToWorldPoint>()!;
        Root("Sounds").Add<GameAudioManage>().AudioClips.AddRange(FishSounds.All(Content, recorded));
    }

    // ---- what is seen, and from where ----

    CameraController BuildCamera(Transform points)
    {
        var view = Root("MainCamera").Add<Camera>();
        view.Object.Tag = Camera.MainTag;
        view.IsOrthographic = true;
        view.OrthographicSize = 2.6f;
        view.Far = 200;
        // Everything except the Ui layer, the exact opposite of the mask of the screens' camera,
        // so no object is drawn by both.
        view.CullingMask = ~(1 << Layers.Ui);
        view.Clear = CameraClear.Sky;
        view.Transform.LocalEuler = new(FishTools.CameraAngle, 0, 0);

        // There are four sizes, as many as in each row of playerFishSizeTable. At 16:9 the
        // largest, 2.75, shows about 4.9 units to either side, still inside the map's 7. The
        // lesson keeps to a smaller area, 4.4 by 2.4.
        var camera = view.Object.Add(new CameraController
        {
            sizes = [1.4f, 1.8f, 2.25f, 2.75f], overviewPoint = Eye("Overview", 0, 0),
            startPoint = Eye("Start", 0, -0.6f), mapLeftDownPoint = Sea("MapLow", -mapX, -mapY),
            mapRightUpPoint = Sea("MapHigh", mapX, mapY), mapLeftDownPointGuide = Sea("LessonLow", -4.4f, -2.4f),
            mapRightUpPointGuide = Sea("LessonHigh", 4.4f, 2.4f), boundaryAreaDownLength = 70,
            boundaryAreaUpLength = 125, boundaryAreaHorizontalLength = 50,
            verticalAreaLengthUp = 130, // below the score and the way home
        });
        return camera;

        // Eye places a viewpoint: it starts from a spot on the player's plane and lets FishTools
        // carry it to depth -110 for the tilted camera. Sea leaves the spot on the plane.
        Transform Eye(string name, float x, float y) =>
            Point(points, name, FishTools.PositionChangeZInCamera(new(x, y, FishTools.PlayerPlane), -110));
        Transform Sea(string name, float x, float y) => Point(points, name, new(x, y, FishTools.PlayerPlane));
    }

    static Transform Point(Transform points, string name, Vector3 place)
    {
        var point = new SceneObject(name, points).Transform;
        point.LocalPosition = place;
        return point;
    }

    // ---- the tables ----

    void BuildManager(Transform points, RectTransform ui)
    {
        var thing = Root("Game");
        thing.Add<GoldenTimeController>().goldenDuration = 25;
        // The closing int.MaxValue is a threshold that play does not reach, so easy has two
        // evolutions and normal three. Golden time comes after the last of them: 350 lies above
        // 185, and 480 above 300. The five entries of aiFishSpeed and aiPoint match the five sizes
        // in each aiFishSizeTable row.
        var game = thing.Add(new EatFishGameManager
        {
            easyGoldenPoint = 350, normalGoldenPoint = 480, easyEvolutionPoints = [45, 185, int.MaxValue],
            normalEvolutionPoints = [45, 150, 300, int.MaxValue], startSmallFishGuideDuration = 1.5f,
            playerSpeed = [2.6f], aiFishSpeed = [1.5f, 1.5f, 0.75f, 0.75f, 0.75f], aiPoint = [1, 1, 2, 2, 3],
        });
        foreach (var form in School.Forms)
        {
            float build = 0.85f / form.Size.Z; // all of them begin equally long
            // The root tempers the correction for length. A form with Size.Z = 0.85 keeps the
            // listed sizes; one four times as long, 3.4, gets a build of 0.25 and a factor of 0.5,
            // so 0.33 becomes 0.165.
            game.playerFishSizeTable.Add(new() { sizeTable = [.. new[] { 0.33f, 0.42f, 0.56f, 0.8f }.Select(size => size * MathF.Sqrt(build))] });
            game.aiFishSizeTable.Add(new() { sizeTable = [0.19f, 0.27f, 0.42f, 0.54f, 0.8f] });
        }
        game.playerPrefebs = [.. School.Forms.Select(form => Content.Get<SceneObject>("fish/" + form.Name))];
        game.creatPlayerPoint = Point(points, "Child", new(0, -0.5f, FishTools.PlayerPlane));
        game.smallGuideFishPoint = Point(points, "SmallFish", new(1.1f, -0.2f, FishTools.PlayerPlane));
        // Depends on the names given in BuildScreens, like the searches for Switch and Difficulty
        // below.
        game.bubbleFollowMouse = ui.Find("Touches/Follow")!.Object;
        game.bubbleClickPrefeb = Content.Get<SceneObject>("screens/ClickBubble");
        game.fishBone = Content.Get<SceneObject>("screens/Bone");
        game.playerBubble = BuildBubble();
        game.toSelectFishEffect = ui.Find("Switch")!.Get<ParticleSystem>()!;
        game.winDebug = thing.Add<FishWinDebug>();
        game.difficultyText = ui.Find("Difficulty")!.Get<RichTextLabel>()!;
    }

    PlayerBubble BuildBubble()
    {
        var bubble = Root("PlayerBubble").Add<PlayerBubble>();
        var skin = new SceneObject("Skin", bubble.Transform);
        var water = new SceneObject("Water", skin.Transform).Add(new SpriteRenderer
        {
            Sprite = Content.Get<Sprite>("pictures/Water"), SortingOrder = 6,
        });
        // The scale sits on the innermost object, so the skin and the bubble itself keep a scale
        // of 1.
        water.Transform.LocalScale = new(1.6f);
        bubble.Object.Active = false;
        return bubble;
    }

    void BuildSpawner(Transform points)
    {
        var spawner = Root("Spawner").Add<AIFishCreator>();
        spawner.maxFishCount0 = 40;
        spawner.maxFishCount1 = 38;
        spawner.maxBiggerCount = 1;
        spawner.normalCreatInterval = 0.55f;
        spawner.goldenCreatInterval = 0.25f;
        // This array and the next three follow the order of Hunters.Forms and have equal lengths,
        // so one index gives a fish, its shadow trigger and its two looks.
        spawner.aiFishPrefebs = [.. Hunters.Forms.Select(form => Content.Get<SceneObject>("fish/" + form.Name))];
        spawner.aiFishShadowTriggers = [.. Hunters.Forms.Select(form => Content.Get<SceneObject>("shadow/" + form.Name))];
        spawner.normalSprites = [.. Hunters.Forms.Select(_ => Look("Plain"))];
        spawner.goldenSprites = [.. Hunters.Forms.Select(_ => Look("Gold"))];
        // Copies the obstacles as they are now; any added later would not reach the spawner.
        spawner.obstacles = [.. obstacles];
        spawner.mapLeftDownPoint = points.Find("MapLow")!;
        spawner.mapRightUpPoint = points.Find("MapHigh")!;
        spawner.playerLeftLimitPoint = Point(points, "NearLeft", new(-mapX + 2, 0, FishTools.PlayerPlane));
        spawner.playerRightLimitPoint = Point(points, "NearRight", new(mapX - 2, 0, FishTools.PlayerPlane));
        var way = new List<Transform>();
        // Lays 18 points in three rows, y = -1.7, 0 and 1.7, each row shifted 0.5 to the right of
        // the one before. Way0 is at x = -6.75 and Way17 at 6.75, just inside the map's 7, so a
        // wider spacing would leave it. The count is read before the point is added, so names
        // start at 0.
        for (int row = 0; row < 3; row++)
            for (int i = 0; i < 6; i++)
                way.Add(Point(points, $"Way{way.Count}", new((i - 2.5f) * 2.5f + (row - 1) * 0.5f, (row - 1) * 1.7f, FishTools.PlayerPlane)));
        spawner.pathPoints = [.. way];
    }

    Texture2D Look(string name) => (Texture2D)Content.Get<Sprite>("looks/" + name).Texture;
}
