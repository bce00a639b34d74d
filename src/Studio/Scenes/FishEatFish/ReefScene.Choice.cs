/*
 * Builds the screens around a round: the choice of a fish with its preview, and the result.
 * BuildChoice makes the grid of cells and the stage, then has BuildPreview make the panel that
 * shares its controller; BuildResult stands alone. The methods only create objects, hand them to
 * the controllers' fields and switch the screens off, so that the controllers decide what is
 * shown. The fish come as copies of the templates under "choice/" and "result/", which must be in
 * Content first. Lists made from School.Forms keep its order, so one index means the same fish in
 * all of them.
 */
using Lumetto.LittleGame.FishEatFish;
using Zorbly.FishEatFish;

namespace Studio.FishEatFish;

// Before a round, and after it.
sealed partial class ReefScene
{
    const float cell = 112, gap = 8;

    /// <summary>From the middle of the shown fish to the button below it.</summary>
    const float room = 118;

    SelectFishUIController BuildChoice(RectTransform ui, out UnlockUIController preview)
    {
        var root = Group("Choice", ui);
        var pages = new SceneObject("Page", root);
        RectTransformOf(pages).Place(new(0.5f), new(22, -14), new(620, 380));
        pages.Add<FitToScreen>().LargestScale = 1.2f;
        var choice = new SceneObject("Cells", pages.Transform).Add<SelectFishUIController>();
        // Three cells and two gaps make a square of 3 * 112 + 2 * 8 = 352.
        RectTransformOf(choice).Place(new(0.5f), new(-122, 0), new(3 * cell + 2 * gap));
        // Has to be set before BuildPreview is called, which copies this field into the preview's
        // controller.
        choice.selectFishUI = root.Object;
        // Nine is fixed here and in the three by three arithmetic of BuildCell, while the shown
        // fish follow School.Forms. A change in the number of forms needs a change here, too.
        for (int i = 0; i < 9; i++) BuildCell(choice.Transform, i);

        var stage = new SceneObject("Stage", pages.Transform);
        RectTransformOf(stage).Place(new(0.5f), new(196, 62), new(240, 240));
        var light = Picture(stage.Transform, "Light", "Glow", new(0.5f), default, new(330, 330));
        light.Color = Color.Hex(0xf4ffff, 0.55f);
        choice.showFishGos = [.. School.Forms.Select(form => Show(form))];
        choice.normalFish = [.. School.Forms.Select(_ => Look("Plain"))];
        choice.grayDarkFish = Look("Locked");
        choice.unlockEffect = Content.Get<SceneObject>("screens/Opening");
        var shine = Content.AddBurst("Shine", stage.Transform, "Spark", 40, new()
        {
            Duration = 0.3f, Size = new(20, 60), Speed = new(80, 260),
            StartColor = new(Color.Hex(0xffe14a), Color.White, Color.Hex(0xff9ad0)), InWorld = false,
            SortingOrder = 9, Life = new(0.8f, 1.3f),
        });
        // Played on start but switched off below: the burst comes when the object is switched on.
        shine.PlayOnStart = true;
        choice.fishUnlockEffect = shine.Object;
        shine.Object.Active = false;

        // An invisible area that takes the touch. The ground and the sign hang below it, so they
        // swell together with it.
        var start = Picture(pages.Transform, "Start", null, new(0.5f), new(196, -118), new(216, 116));
        start.Alpha = 0;
        Press(start);
        start.Object.Add(new TweenChangeSize { maxScale = 1.08f, effectDuration = 0.6f });
        var button = start.Object.Add<UnlockButton>();
        Picture(start.Transform, "Ground", "ButtonWideGreen", new(0.5f), default, new(216, 112));
        var tick = Picture(start.Transform, "Sign", "Play", new(0.5f), default, new(92, 92));
        button.buttonPictures = [tick];
        // In both arrays the first entry is the look of a locked fish and the second that of a
        // free one; they have to keep the same order.
        button.bgSprites = [Sprite("ButtonWide"), Sprite("ButtonWideGreen")];
        button.gouSprites = [Sprite("Lock"), Sprite("Play")];
        choice.unlockButton = button;

        preview = BuildPreview(ui, choice);
        // Made after the fish and the light, as an invisible area over them, because the fish are
        // models and not pictures that could be pressed.
        var look = Picture(stage.Transform, "Look", null, new(0.5f), default, new(230, 190));
        look.Alpha = 0;
        Press(look).Clicked.Calls.Add(new() { Target = choice, Method = nameof(SelectFishUIController.TouchFish) });
        root.Object.Active = false;
        return choice;

        SceneObject Show(FishForm form)
        {
            var fish = Content.Get<SceneObject>("choice/" + form.Name).Copy(stage.Transform);
            fish.Transform.LocalPosition = new(-16, 0, -260);
            // How far the fish reaches down: half its height plus the deepest point of the keel,
            // whose points have a negative y. Without a keel, DefaultIfEmpty supplies a 0, where
            // Max alone would throw.
            float depth = form.Size.Y + form.Keel.Select(static point => -point.Y).DefaultIfEmpty().Max();
            // The smaller of two scales wins, one for the length and one for the room above the
            // button. A Size.Z of 1 allows 88.4; a depth of 1.4 allows only 118 / 1.4, about 84,
            // and decides. The 0.9 keeps short fish from being blown up.
            fish.Transform.LocalScale = new(MathF.Min(104 * 0.85f / MathF.Max(0.9f, form.Size.Z), room / depth)); // fins and tails need room, too
            fish.Transform.LocalEuler = new(0, -52, 0);
            fish.Active = false;
            return fish;
        }
    }

    void BuildCell(Transform grid, int i)
    {
        // Counts from the upper left, row by row: cell 0 lies at (-120, 120), cell 5 in the last
        // column of the middle row at (120, 0).
        var ground = Picture(grid, "Cell" + i, "FishCell", new(0.5f), new((i % 3 - 1) * (cell + gap), (1 - i / 3) * (cell + gap)), new(cell));
        Picture(ground.Transform, "Fish", "Fish" + i, new(0.5f), default, new(cell * 0.86f));
        // The pictures of the fish are ordered as locked, then free. The ground has the same
        // picture twice, so it looks alike in both states.
        var one = ground.Object.Add(new FishCell
        {
            bgSprites = [Sprite("FishCell"), Sprite("FishCell")],
            fishSprites = [Sprite($"Fish{i}Locked"), Sprite("Fish" + i)],
            glass = Picture(ground.Transform, "Glass", "Glow", new(0.5f), default, new(cell * 0.8f)).Object,
        });
        one.glass.Get<Image>()!.Color = Color.White.WithAlpha(0.25f);
        one.cellLock = Picture(ground.Transform, "Lock", "Lock", new(0.8f, 0.22f), default, new(34, 38)).Object;
        // The frame is 125 wide and so reaches about 63 from the middle, just short of the
        // neighbour's edge at 64.
        one.chooseEffect = Picture(ground.Transform, "Chosen", "FishCellChosen", new(0.5f), default, new(cell * 1.12f)).Object;
        one.chooseEffect.Active = false;
        Press(ground).Clicked.Calls.Add(new() { Target = one, Method = nameof(FishCell.OnCellClick) });
    }

    /// <summary>
    /// Reads choice.selectFishUI, so the choice must have been given its root before.
    /// </summary>
    UnlockUIController BuildPreview(RectTransform ui, SelectFishUIController choice)
    {
        var preview = Group("Preview", ui).Object.Add(new UnlockUIController { selectFishUI = choice.selectFishUI });
        var panel = Picture(preview.Transform, "Panel", "Panel", new(0.5f), default, new(440, 400));
        panel.Kind = ImageKind.Sliced;
        // Any touch beside the fish leads back, also beside the panel. A press swells what is pressed, so that it can't be the
        // panel, which opens and closes by its size.
        var around = Picture(panel.Transform, "Around", null, new(0.5f), default, new(3000, 1200));
        around.Alpha = 0;
        Press(around).Add<UnlockBackBT>();
        Picture(panel.Transform, "Sea", "FishCell", new(0.5f), default, new(398, 358)).Color = Color.Hex(0xa8ecff);
        Picture(around.Transform, "Sign", "Back", new(0.5f), new(206, 186), new(78));
        var gift = Picture(panel.Transform, "Gift", "Glow", new(0.5f), default, new(300, 300));
        Press(gift);
        gift.Object.Add(new TweenChangeSize { maxScale = 1.06f, effectDuration = 0.8f });
        gift.Object.Add<AdvertisementUnlock>();
        // A click on the gift also calls Cheer, besides what AdvertisementUnlock and the press do
        // on the same object.
        var touch = new EventTrigger.Answer { Kind = EventKind.PointerClick };
        touch.Event.Calls.Add(new() { Target = preview, Method = nameof(UnlockUIController.Cheer) });
        gift.Object.Add<EventTrigger>().Answers.Add(touch);
        // One invisible frame per form with the fish inside, so that switching a frame switches
        // its fish. The scale fits the longer of length and height: a Size.Z of 1 with a Size.Y of
        // 0.5 gives 125, with a Size.Y of 1 about 114.
        preview.fishImages = [.. School.Forms.Select((form, i) =>
        {
            var frame = Picture(gift.Transform, "Fish" + i, null, new(0.5f), default, new(290, 290));
            frame.Alpha = 0;
            var fish = Content.Get<SceneObject>("choice/" + form.Name).Copy(frame.Transform);
            fish.Transform.LocalPosition = new(8, 0, -260);
            fish.Transform.LocalScale = new(125 / MathF.Max(form.Size.Z, form.Size.Y * 1.1f));
            fish.Transform.LocalEuler = new(0, -52, 0);
            return frame;
        })];
        // All are off at first, since the frames lie on top of each other and would show every
        // fish at once.
        foreach (var image in preview.fishImages) image.Object.Active = false;
        preview.Object.Active = false;
        return preview;
    }

    GameOverUIController BuildResult(RectTransform ui)
    {
        // The crown's height is worked out from the fish below it: 135 is the scale of the result
        // templates, and 78 is added above the back. A Size.Y of 0.6 gives 159.
        var result = Group("Result", ui).Object.Add(new GameOverUIController
        {
            gameoverFishPrefebs = [.. School.Forms.Select(form => Content.Get<SceneObject>("result/" + form.Name))],
            crownHeights = [.. School.Forms.Select(static form => 135 * form.Size.Y + 78)],
            bezierMulX = -5.5f, bezierMulY = -1.2f, stars = [Sprite("BigStarEmpty"), Sprite("BigStar")],
        });
        result.swimStartPoint = Place("From", 620, 60);
        result.swimTargetPoint = Place("To", 0, -90);
        // Both rows are built in full. The stars of the row of four are smaller, yet it is wider:
        // about 471 against 389, within the 600 of the group.
        var three = Stars("Three", 3, 128);
        result.threeStars = three.Group;
        result.threeStarsImage = three.Images;
        result.threeStarEffect = three.Effect;
        var four = Stars("Four", 4, 116);
        result.fourStars = four.Group;
        result.fourStarsImage = four.Images;
        result.fourStarEffect = four.Effect;

        result.crown = Crown(result.Transform);
        // Needs both rows and the crown, so it comes after them.
        result.Object.Add<ResultTouches>().Prizes = [.. three.Images.Concat(four.Images)
            .Select(static star => star.Box), RectTransformOf(result.crown)];

        var ribbons = Confetti(result.Transform);
        ribbons.PlayOnStart = true;
        result.ribbons = ribbons.Object;
        ribbons.Object.Active = false;

        // Hangs beside the result and not in it, so it lies above it and remains when the result
        // is switched off. Its alpha starts at 0.
        var flash = Picture(ui, "Flash", null, new(0.5f), default, new(3000, 1200));
        flash.Color = Color.Hex(0x7fdcec, 0);
        result.toSelectFishBG = flash.Object.Add<ToSelectFishBG>();
        result.toSelectFishBG.turnBG = flash;
        flash.Object.Active = false;
        result.Object.Active = false;
        return result;

        Transform Place(string name, float x, float y)
        {
            var place = new SceneObject(name, result.Transform);
            RectTransformOf(place).Place(new(0.5f), new(x, y), new(10));
            // Set after the box is placed, which decides x and y; only the depth is replaced here.
            place.Transform.LocalPosition = place.Transform.LocalPosition with { Z = 300 }; // behind all pictures
            return place.Transform;
        }

        StarRow Stars(string name, int count, float size)
        {
            var group = new SceneObject(name, result.Transform);
            RectTransformOf(group).Place(new(0.5f), new(0, 128), new(600, 160));
            var images = new Image[count];
            var sparkles = new SceneObject("Sparkles", group.Transform).Add(new StarEffect { stars = new SceneObject[count] });
            for (int i = 0; i < count; i++)
            {
                // The row is centred and arched. Of three stars the outer ones lie at x = -131 and
                // 131 and 16 lower than the middle one; of four, the outer ones are 24 lower and
                // the inner ones 8.
                float x = (i - (count - 1) / 2f) * size * 1.02f, y = -MathF.Abs(i - (count - 1) / 2f) * 16;
                images[i] = Picture(group.Transform, "Star" + i, "BigStarEmpty", new(0.5f), new(x, y), new(size));
                // The delay grows by 0.3 per star, so the sparkles go along the row from left to
                // right once all are switched on.
                var sparkle = Content.AddBurst("Sparkle" + i, sparkles.Transform, "Spark", 14, new()
                {
                    Duration = 0.3f, Size = new(14, 34), Speed = new(60, 190), Life = new(0.4f, 0.9f),
                    StartColor = new(Color.Hex(0xffe14a), Color.White), InWorld = false,
                    Delay = 0.3f * (i + 1), SortingOrder = 8,
                });
                sparkle.PlayOnStart = true;
                sparkle.Transform.LocalPosition = new(x, y, 0);
                sparkles.stars[i] = sparkle.Object;
                sparkle.Object.Active = false;
            }
            sparkles.Object.Active = false;
            return new(group, images, sparkles);
        }
    }

    /// <summary>With one light for when it brings a new fish, and another for when the child has them all.</summary>
    SceneObject Crown(Transform parent)
    {
        // Both looks are left switched on below it; it is the crown as a whole that starts hidden.
        var crown = new SceneObject("Crown", parent);
        RectTransformOf(crown).Place(new(0.5f), new(0, 148), new(200, 200));
        // The order of the children is WithFish, then All, the second one larger and with a pink
        // glow.
        for (int i = 0; i < 2; i++)
        {
            var look = new SceneObject(i == 0 ? "WithFish" : "All", crown.Transform);
            var glow = Picture(look.Transform, "Glow", "Glow", new(0.5f), default, new(i == 0 ? 380 : 460));
            glow.Color = Color.Hex(i == 0 ? 0xfff2a0 : 0xffb8dc, 0.75f);
            Picture(look.Transform, "Crown", "BigCrown", new(0.5f), default, new(i == 0 ? 200 : 230));
        }
        crown.Add<CrownToss>();
        crown.Active = false;
        return crown;
    }

    /// <summary>
    /// A burst of 60 and then 60 a second for 4.5 seconds make about 330 pieces; the last are gone
    /// after 4.5 + 3.8 = 8.3 seconds. They start without speed, so the pull alone brings them down.
    /// BuildResult turns PlayOnStart on.
    /// </summary>
    ParticleSystem Confetti(Transform parent) => Content.AddEffect("Confetti", parent, picture: null, new()
    {
        Rate = 60, PlayOnStart = false, Loop = false, Duration = 4.5f, Bursts = [new(0, 60)], InWorld = false, SortingOrder = 9,
        Shape = ParticleShape.Box, ShapeSize = new(560, 130, 1), Life = new(2.8f, 3.8f), Speed = 0, Size = new(14, 32),
        Angle = new(0, 360), Spin = new(-300, 300), Pull = new(0, -170, 0),
        StartColor = new(Color.Hex(Paint.Red), Color.Hex(Paint.Yellow), Color.Hex(Paint.Green), Color.Hex(Paint.Pink), Color.White),
    }, new(0, 460, 0));

    readonly record struct StarRow(SceneObject Group, Image[] Images, StarEffect Effect);
}
