namespace Lumetto.LittleGame.FishEatFish;

/// <summary>How far it is to the golden bottle. Small fish mark where the child's fish grows.</summary>
public sealed class ScoreSlider : Component
{
    const float markDepth = -115; // before the bar, as bones and lights fly there

    /// <summary>Still dark, and lit.</summary>
    public Sprite[] sliderFishSprites = [], sliderBottleSprites = [];
    public SceneObject sliderFishPrefeb = null!, evolutionEffect = null!;
    public Image bottle = null!;

    /// <summary>How large the marks are; there are as many as numbers.</summary>
    public List<float> normalFishSizes = [], easyFishSizes = [];

    readonly List<Image> sliderFish = [];

    static EatFishGameManager Game => EatFishGameManager.Instance!;
    List<float> fishSizes => Game.difficulty == Difficulty.Easy ? easyFishSizes : normalFishSizes;

    public void Init()
    {
        foreach (var mark in sliderFish) mark.Object.Destroy();
        sliderFish.Clear();
        float width = ((RectTransform)Transform).Size.X;
        for (int i = 0; i < fishSizes.Count; i++)
        {
            var mark = sliderFishPrefeb.Copy(Transform);
            mark.Transform.LocalPosition = new(width * Game.evolutionPoints[i] / Game.goldenPoint - width / 2, 0, markDepth);
            mark.Transform.LocalScale = new(fishSizes[i], fishSizes[i], 1);
            sliderFish.Add(mark.Get<Image>()!);
            sliderFish[i].Sprite = sliderFishSprites[0];
        }
        bottle.Sprite = sliderBottleSprites[0];
    }

    public void SetSliderValue(int score)
    {
        Transform[0].Get<Image>()!.FillAmount = (float)score / Game.goldenPoint;
        int level = Game.playerFish == null ? 0 : Game.playerFish.level;
        if (level < sliderFish.Count && score >= Game.evolutionPoints[level]) Light(sliderFish[level], sliderFishSprites[1]);
        if (score >= Game.goldenPoint) Light(bottle, sliderBottleSprites[1]);
    }

    /// <summary>A burst over the mark that was just passed. Returns its place in the world.</summary>
    public Vector3 ShowEvolutionEffect()
    {
        int passed = Math.Clamp(Game.playerFish!.level - 1, 0, sliderFish.Count - 1);
        var place = sliderFish[passed].Transform.Position with { Z = Transform.Position.Z };
        evolutionEffect.Transform.Position = place;
        evolutionEffect.Transform.LocalScale = new(fishSizes[passed] / 0.7f);
        evolutionEffect.Active = false;
        evolutionEffect.Active = true;
        return place;
    }

    /// <summary>While it's talked about, the golden bottle shines and wants to be filled. It hangs lower then, where there is room for it.</summary>
    /// <returns>Where it is seen meanwhile.</returns>
    public Vector3 ShowBottle()
    {
        bottle.Sprite = sliderBottleSprites[1];
        var thing = bottle.Transform;
        var home = thing.LocalPosition;
        var below = home - new Vector3(0, 80, 0);
        thing.LocalMoveTo(below, 0.3f).Ease(Ease.OutBack);
        thing.ScaleTo(1.6f, 0.35f).Ease(Ease.InOutSine).Yoyo(8).OnEnd(() =>
        {
            thing.LocalScale = Vector3.One;
            thing.LocalMoveTo(home, 0.3f);
            if (Game.currentPoint < Game.goldenPoint) bottle.Sprite = sliderBottleSprites[0];
        });
        return Transform.ToWorld(below);
    }

    /// <summary>Where the bones fly to for a fish of this level: its next mark, and at last the bottle.</summary>
    public Vector3 GetSliderFishPos(int index) =>
        (AIFishCreator.Instance!.aiFishKind == index + 2 || index >= sliderFish.Count ? bottle : sliderFish[index]).Transform.Position;

    static void Light(Image mark, Sprite lit)
    {
        if (ReferenceEquals(mark.Sprite, lit)) return;
        mark.Sprite = lit;
        mark.Transform.ScaleTo(mark.Transform.LocalScale * 1.4f, 0.15f).Yoyo(2);
    }
}
