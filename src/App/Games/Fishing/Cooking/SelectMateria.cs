/*
 * Turns a press on a listed food into a copy that follows the finger, and puts that copy on the
 * board or throws it away. OnPointerDown makes the copy, OnDrag moves it, and OnEndDrag hands it
 * to Put or Cancel; OnPointerUp cancels a press that never became a drag. DragObject is the food
 * in hand and null otherwise. The third food that is put down starts the cutting section and
 * passes what is to be cut to allfoods.
 */
using Lumetto.Zorbly;
using Zorbly.Fishing;

namespace Gofishing;

/// <summary>Food is dragged from the list onto the cutting board.</summary>
public sealed class SelectMateria : Singleton<SelectMateria>, IPointerDown, IDrag, IEndDrag, IPointerUp
{
    /// <summary>So far to the left, in screen units, the finger wants the food and not the list.</summary>
    const float wish = 80;

    /// <summary>
    /// Indexed by the value of MateriaFood, so both must keep the same order.
    /// </summary>
    static readonly string[] voices = [Voices.Yam, Voices.Corn, Voices.Meat, Voices.SweetPotato, Voices.Worm, Voices.Seaweed, Voices.Shrimp, Voices.YellowFish];
    /// <summary>
    /// One for each place on the board. MouseSplitStosh finds the same tags in the same order to
    /// know whose cuts it counts, so the two lists must agree.
    /// </summary>
    static readonly string[] tags = ["Player", "GameController", "Drag and Drop Root"];

    /// <summary>For each place on the board, where to look next if it is taken.</summary>
    static readonly Dictionary<string, int[]> placesFor = new() { ["位置1"] = [0, 1, 2], ["位置2"] = [1, 0, 2], ["位置3"] = [2, 0, 1] };

    /// <summary>Show the free places on the board while food is held.</summary>
    public SceneObject[] Lineboard = new SceneObject[3];
    public Camera? foodcamera;
    public Button? upBtn, downBtn;
    public FoodmateriaName? foodmateriaName;

    /// <summary>The places on the board. One without a child is free.</summary>
    public Transform[] foodpos = new Transform[3];

    /// <summary>Takes the food once all three lie there.</summary>
    public Transform? allfoods;
    [NotAuthored] public FishFoodname[] selectitem = [];
    [NotAuthored] public bool isDrag;
    [NotAuthored] public SceneObject? DragObject;
    Vector2 starPos;
    int _number;
    FishPagemove list = null!;

    /// <summary>The food that is listed nearest to a height of the screen.</summary>
    internal FishFoodname? ListedAt(float height)
    {
        // Stays null if nothing is listed; of two equally near, the first is kept.
        FishFoodname? nearest = null;
        float best = float.PositiveInfinity;
        foreach (var item in selectitem)
        {
            float far = MathF.Abs(foodcamera!.WorldToScreen(item.Transform.Position).Y - height);
            if (far < best) (nearest, best) = (item, far);
        }
        return nearest;
    }

    public void OnPointerDown(PointerEvent pointer)
    {
        if (MakeFoodcontrol.Instance.selectfood.Count >= 3 || pointer.Hit.Object?.Get<FishFoodname>() is not { } item) return;
        if (DragObject != null) DragObject.Destroy();
        DragObject = null;
        MakeFoodcontrol.Instance.showCuttingTip(false);
        AudioManager.PlayVoiceForDescription(voices[(int)item.selfFood]);
        // Models are found by the name of the enum value. Without a match nothing is held, though
        // the voice has already spoken.
        if (foodmateriaName!._fooditem.Find(food => food.Name == item.selfFood.ToString()) is not { } template) return;

        DragObject = template.Copy();
        DragObject.Name = item.selfFood.ToString();
        DragObject.Active = true;
        // The copy carries its own label, since MoveCutfoodpos later reads the colour from the
        // food on the board.
        var label = DragObject.GetOrAdd<FishFoodname>();
        label.selfFood = item.selfFood;
        label.colorFood = item.colorFood;
        Frame(item).Sprite = FishUImessage.Instance.selectafterImage;
        ShowPlaces(true);
        _number = 0;
        isDrag = false;
        starPos = pointer.Position;
        Follow(pointer.Position);
    }

    public void OnDrag(PointerEvent pointer)
    {
        // Once set, this stays set even if the finger comes back; OnEndDrag judges the final
        // position again.
        if (pointer.Position.X < starPos.X - wish) isDrag = true;
        Follow(pointer.Position);
    }

    public void OnPointerUp(PointerEvent pointer)
    {
        // A real drag is left to OnEndDrag. If that has already run, nothing is held any more and
        // Cancel only tidies up, so the order of the two events does not matter.
        if (!isDrag) Cancel();
    }

    public void OnEndDrag(PointerEvent pointer)
    {
        isDrag = false;
        ResetFrames();
        Log.Info($"{starPos.X - pointer.Position.X}");
        // Both must hold: the finger ends more than 80 to the left of its start, so below 520 from
        // 600, and the ray there meets the board. Otherwise no ray is cast and the food is
        // cancelled.
        var hits = pointer.Position.X < starPos.X - wish && DragObject != null ? Physics.RaycastAll(foodcamera!.ScreenRay(pointer.Position)) : [];
        if (DragObject != null && Array.Exists(hits, static hit => hit.Object.Name == "砧板")) Put(hits);
        else Cancel();
        // Only lets go of the reference; food that was put down stays on the board.
        DragObject = null;
    }

    public void MoveCutfoodpos()
    {
        foreach (var food in MakeFoodcontrol.Instance.selectfood)
        {
            // Adds the name of the enum value, so 黄, 白 and 绿 chosen in this order give 黄白绿.
            MakeFoodcontrol.selectColor += food.Get<FishFoodname>()!.colorFood;
            // Only the first child, the part to be cut, moves over; the labelled parent stays at
            // its place.
            food.Transform[0].SetParent(allfoods);
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        list = Transform[1].Object.GetInChildren<FishPagemove>(includeInactive: true)!;
        upBtn!.Clicked.Listen(() => Turn(1));
        downBtn!.Clicked.Listen(() => Turn(-1));
    }

    protected override void OnStarted()
    {
        list.RangeImage();
        // The way back starts from the callback, because the list ignores a scroll while it is
        // still moving.
        this.InvokeWaitForSeconds(() => list.enableScolle(1, () => list.enableScolle(-1)), 0.7f);
    }

    protected override void OnEnabled() => selectitem = [.. Object.GetAllInChildren<FishFoodname>(includeInactive: true)];

    protected override void OnPaused(bool paused)
    {
        if (!paused) Cancel();
    }

    void Turn(int direction)
    {
        list.ScrollPage(direction, 0.4f);
        AudioManager.PlaySound(Sounds.TurnPage);
    }

    /// <summary>The food hangs under the finger, one unit below the camera.</summary>
    void Follow(Vector2 finger)
    {
        if (DragObject == null) return;
        var (from, way) = foodcamera!.ScreenRay(finger);
        // Goes along the ray until its height is one below the camera. With the camera at 5, a
        // start at 4.7 and a slope of -0.5, that is 1.4 steps, down to 4. The ray must not be
        // level, or way.Y would be zero.
        DragObject.Transform.Position = from + way * ((foodcamera.Transform.Position.Y - 1 - from.Y) / way.Y);
    }

    void Put(RayHit[] hits)
    {
        // Needs a free place, which holds as long as OnPointerDown refuses a fourth food.
        _number = Array.FindIndex(foodpos, static place => place.ChildCount == 0);
        foreach (var hit in hits)
        {
            // Takes the place that was hit, or the next free one in its order: for 位置2 that is
            // index 1, then 0, then 2.
            int free = Array.FindIndex(placesFor.GetValueOrDefault(hit.Object.Name, [0, 1, 2]), place => foodpos[place].ChildCount == 0);
            if (free >= 0) _number = placesFor.GetValueOrDefault(hit.Object.Name, [0, 1, 2])[free];
        }
        var food = DragObject!;
        food.Transform.SetParent(foodpos[_number]);
        food.Transform.LocalPosition = default;
        // ShowPlaces switches whole objects on and off, so with its renderer off a taken place
        // stays unseen from now on.
        Lineboard[_number].Get<Renderer>()!.Enabled = false;
        food.SetLayer(Layers.Default, true);
        var piece = food.Transform[0].Object;
        // The knife's ray meets this child, so the tag belongs here and not on the parent.
        piece.Tag = tags[_number];
        piece.Get<Cuttable>()!.Fall();
        AudioManager.PlaySound(Sounds.PutFood);
        ShowPlaces(false);

        var chosen = MakeFoodcontrol.Instance.selectfood;
        chosen.Add(food);
        if (chosen.Count != 3) return;
        MakeFoodcontrol.Instance.ChangeMakeSection(MakefoodSection.切食材);
        MoveCutfoodpos();
    }

    void Cancel()
    {
        // Also runs with nothing in hand, after a pause for example, and then only resets the
        // frames and hides the places.
        if (DragObject != null) DragObject.Destroy();
        DragObject = null;
        isDrag = false;
        ResetFrames();
        ShowPlaces(false);
    }

    void ShowPlaces(bool show)
    {
        foreach (var line in Lineboard) line.Active = show;
    }

    void ResetFrames()
    {
        foreach (var item in selectitem) Frame(item).Sprite = FishUImessage.Instance.selectbeforImage;
    }

    /// <summary>The picture around the food's own.</summary>
    static Image Frame(FishFoodname item) => item.Transform.Parent!.Object.Get<Image>()!;
}
